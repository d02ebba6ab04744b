import { POST_SURVEY_FAILED, POST_SURVEY_SUCCESS, SURVEY_FETCH_SUCCESS } from '../../core/actionTypes';
import { signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { record, text, wholeList } from '../../data/answers/readers';
import { Http } from '../../data/http';
import { withPublicToken } from '../../data/publicToken';
import type { SurveyBody } from './questionnaire';
import { FIRST_VERSION, surveyRecord } from './survey';

const reads = record({ survey_version: text, data: wholeList(surveyRecord) });

/** Fetches the survey in the app's language; without an answer the old one stays. */
export const getSurveys = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const lang = getState().language.language;
  const reply = await dispatch(withPublicToken((token) => Http.get('survey', { lang }, { token, reads })));
  if (!reply.ok || reply.status !== 200) return;
  const { data: surveys, survey_version } = reply.data;
  dispatch({ type: SURVEY_FETCH_SUCCESS, surveys, surveyVersion: survey_version || FIRST_VERSION });
};

/** Sends a parent's answers. Nobody is told whether they arrive. */
export const postSurvey =
  (body: SurveyBody): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { userId, token } = signedIn(getState());
    const reply = await Http.post(`users/${userId}/survey`, body, { token, arrived: null });
    dispatch({ type: reply.ok && reply.status === 200 ? POST_SURVEY_SUCCESS : POST_SURVEY_FAILED });
  };
