import { POST_SURVEY_FAILED, POST_SURVEY_SUCCESS, SURVEY_FETCH_SUCCESS } from '../../core/actionTypes';
import type { AnyAppAction, AppThunk } from '../../core/store/types';
import { Http } from '../../data/http';
import { withPublicToken } from '../../data/publicToken';

/** One question of the onboarding survey, in the language it was asked for. */
export interface SurveyRecord {
  question_text: string;
  options: { option_text: string }[];
}

export interface SurveyState {
  surveys: SurveyRecord[];
  surveyVersion: string;
  posySurveySuccess: boolean;
  postSurveyFailed: boolean;
}

const FIRST_VERSION = '1.0';

const initialState: SurveyState = {
  surveys: [],
  surveyVersion: FIRST_VERSION,
  posySurveySuccess: false,
  postSurveyFailed: false,
};

export function survey(state = initialState, action: AnyAppAction): SurveyState {
  switch (action.type) {
    case SURVEY_FETCH_SUCCESS:
      return { ...state, surveys: action.surveys, surveyVersion: action.surveyVersion };
    case POST_SURVEY_SUCCESS:
      return { ...state, posySurveySuccess: true, postSurveyFailed: false };
    case POST_SURVEY_FAILED:
      return { ...state, posySurveySuccess: false, postSurveyFailed: true };
    default:
      return state;
  }
}

interface SurveyAnswer {
  survey_version?: string;
  data: SurveyRecord[];
}

/** Fetches the survey in the app's language; without an answer the old one stays. */
export const getSurveys = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const lang = getState().language.language;
  const reply = await dispatch(withPublicToken((token) => Http.get<SurveyAnswer>('survey', { lang }, { token })));
  if (!reply.ok || reply.status !== 200 || !reply.data.data) return;
  const { data: surveys, survey_version } = reply.data;
  dispatch({ type: SURVEY_FETCH_SUCCESS, surveys, surveyVersion: survey_version || FIRST_VERSION });
};
