import { POST_SURVEY_FAILED, POST_SURVEY_SUCCESS, SURVEY_FETCH_SUCCESS } from '../../core/actionTypes';
import { list, record, text } from '../../data/answers/readers';

/** One question of the onboarding survey, in the language it was asked for. */
export interface SurveyRecord {
  question_text: string;
  options: { option_text: string }[];
}

export const surveyRecord = record<SurveyRecord>({
  question_text: text,
  options: list(record({ option_text: text })),
});

export interface SurveyState {
  surveys: SurveyRecord[];
  surveyVersion: string;
  posySurveySuccess: boolean;
  postSurveyFailed: boolean;
}

export type SurveyAction =
  | { type: typeof SURVEY_FETCH_SUCCESS; surveys: SurveyRecord[]; surveyVersion: string }
  | { type: typeof POST_SURVEY_SUCCESS | typeof POST_SURVEY_FAILED };

/** Where the server names none. */
export const FIRST_VERSION = '1.0';

const initialState: SurveyState = {
  surveys: [],
  surveyVersion: FIRST_VERSION,
  posySurveySuccess: false,
  postSurveyFailed: false,
};

export function survey(state = initialState, action: SurveyAction): SurveyState {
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
