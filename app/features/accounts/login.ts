import {
  CLEAR_LOGIN_STATE,
  INCORRECT_PASSWORD,
  LOGGING,
  LOGIN_FAIL,
  LOGIN_LOADING_COMPLETED,
  LOGIN_SUCCESS,
} from '../../core/actionTypes';
import { clearForm } from '../../core/store/form';
import type { Session } from '../../core/store/session';
import type { FailureSummary } from '../../data/failure';

/** The code of a sign-in that was refused for its password. */
export const PASSWORD_MISMATCH = 7002;

export interface LoginState {
  /** A sign-in from a sign-in screen is running, with the loading after it. */
  loading: boolean;
  /** The answer of the sign-in; signed out: the empty text. */
  payload: Session | '';
  /** This session began with a sign-up for the child that was entered before it. */
  isSignUp: boolean;
  error: FailureSummary | '';
  errorCode: number;
}

export type LoginAction =
  | { type: typeof LOGIN_SUCCESS; payload: Session; isSignUp?: boolean }
  | ReturnType<
      | typeof loginFailed
      | typeof incorrectPassword
      | typeof loginLoading
      | typeof loadingCompleted
      | typeof clearLoginState
    >;

const initialState: LoginState = { loading: false, payload: '', isSignUp: false, error: '', errorCode: 0 };

export function loginReducer(state = initialState, action: LoginAction): LoginState {
  switch (action.type) {
    case LOGGING:
      return { ...state, loading: true };
    case LOGIN_SUCCESS:
      return { ...state, payload: action.payload, isSignUp: action.isSignUp === true };
    case LOGIN_FAIL:
      return { ...state, error: action.error, loading: false };
    case INCORRECT_PASSWORD:
      // sent with each typed letter
      return state.errorCode === action.errorCode && !state.loading
        ? state
        : { ...state, errorCode: action.errorCode, loading: false };
    case LOGIN_LOADING_COMPLETED:
      return { ...state, loading: false };
    case CLEAR_LOGIN_STATE:
      return initialState;
    default:
      return state;
  }
}

export const loginFailed = (error: FailureSummary) => ({ type: LOGIN_FAIL, error }) as const;
export const incorrectPassword = (errorCode: number) => ({ type: INCORRECT_PASSWORD, errorCode }) as const;
export const loginLoading = () => ({ type: LOGGING }) as const;
export const loadingCompleted = () => ({ type: LOGIN_LOADING_COMPLETED }) as const;
export const clearLoginState = () => ({ type: CLEAR_LOGIN_STATE }) as const;
export const resetLoginForm = () => clearForm('login');

/** Typing takes the line about the wrong password away; what is typed is not kept here. */
export const onEmailChange = () => incorrectPassword(0);
export const onPasswordChange = () => incorrectPassword(0);
