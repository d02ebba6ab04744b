import {
  ACCEPT_TERMS_FAILED,
  ACCEPT_TERMS_SUCCESS,
  CLEAR_RESET_PASSWORD_STATE,
  END_NOTED,
  FORGOT_PASSWORD_FAILED,
  FORGOT_PASSWORD_LOADING,
  FORGOT_PASSWORD_SUCCESS,
  LOADING_LOGOUT,
  LOGOUT_FAILED,
  LOGOUT_SUCCESS,
  RESET_PASSWORD_FAILED,
  RESET_PASSWORD_LOADING,
  RESET_PASSWORD_SUCCESS,
} from '../../core/actionTypes';

// Four small slices, each the progress and the outcome of one request.

export interface AcceptTermsState {
  success: boolean;
  failed: boolean;
}

export type AcceptTermsAction = { type: typeof ACCEPT_TERMS_SUCCESS | typeof ACCEPT_TERMS_FAILED };

export function acceptTermsReducer(
  state: AcceptTermsState = { success: false, failed: false },
  action: AcceptTermsAction,
) {
  switch (action.type) {
    case ACCEPT_TERMS_SUCCESS:
      return { success: true, failed: false };
    case ACCEPT_TERMS_FAILED:
      return { success: false, failed: true };
    default:
      return state;
  }
}

export interface ForgotPasswordState {
  forgotPasswordLoading: boolean;
  forgotPasswordSuccess: boolean;
  forgotPasswordFailed: boolean;
}

const noMailAsked: ForgotPasswordState = {
  forgotPasswordLoading: false,
  forgotPasswordSuccess: false,
  forgotPasswordFailed: false,
};

export type ForgotPasswordAction = {
  type: typeof FORGOT_PASSWORD_LOADING | typeof FORGOT_PASSWORD_SUCCESS | typeof FORGOT_PASSWORD_FAILED;
};

export function forgotPasswordReducer(state = noMailAsked, action: ForgotPasswordAction): ForgotPasswordState {
  switch (action.type) {
    case FORGOT_PASSWORD_LOADING:
      return { ...state, forgotPasswordLoading: true };
    case FORGOT_PASSWORD_SUCCESS:
      return { ...state, forgotPasswordSuccess: true, forgotPasswordFailed: false };
    case FORGOT_PASSWORD_FAILED:
      return { ...state, forgotPasswordSuccess: false, forgotPasswordFailed: true };
    default:
      return state;
  }
}

export interface ResetPasswordState {
  loading: boolean;
  resetPasswordSuccess: boolean;
  resetPasswordFailed: boolean;
}

const noReset: ResetPasswordState = { loading: false, resetPasswordSuccess: false, resetPasswordFailed: false };

export type ResetPasswordAction = {
  type:
    | typeof RESET_PASSWORD_LOADING
    | typeof RESET_PASSWORD_SUCCESS
    | typeof RESET_PASSWORD_FAILED
    | typeof CLEAR_RESET_PASSWORD_STATE;
};

export function resetPasswordReducer(state = noReset, action: ResetPasswordAction): ResetPasswordState {
  switch (action.type) {
    case RESET_PASSWORD_LOADING:
      return { ...state, loading: true };
    case RESET_PASSWORD_SUCCESS:
      return { resetPasswordSuccess: true, resetPasswordFailed: false, loading: false };
    case RESET_PASSWORD_FAILED:
      return { resetPasswordSuccess: false, resetPasswordFailed: true, loading: false };
    case CLEAR_RESET_PASSWORD_STATE:
      return noReset;
    default:
      return state;
  }
}

export interface LogoutState {
  loggingOut: boolean;
  logoutSuccess: boolean;
  logoutFailed: boolean;
  /** The session is about to end; a start that finds this ends it. */
  isNoted: boolean;
}

const neverLoggedOut: LogoutState = { loggingOut: false, logoutSuccess: false, logoutFailed: false, isNoted: false };

export type LogoutAction = {
  type: typeof END_NOTED | typeof LOADING_LOGOUT | typeof LOGOUT_SUCCESS | typeof LOGOUT_FAILED;
};

export function logoutReducer(state = neverLoggedOut, action: LogoutAction): LogoutState {
  switch (action.type) {
    case END_NOTED:
      return { ...state, isNoted: true };
    case LOADING_LOGOUT:
      return { ...state, loggingOut: true };
    case LOGOUT_SUCCESS:
      return { ...neverLoggedOut, logoutSuccess: true };
    case LOGOUT_FAILED:
      return { ...neverLoggedOut, logoutFailed: true };
    default:
      return state;
  }
}
