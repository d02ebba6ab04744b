import {
  ACCEPT_TERMS_FAILED,
  ACCEPT_TERMS_SUCCESS,
  CLEAR_RESET_PASSWORD_STATE,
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
import type { AnyAppAction } from '../../core/store/types';

// Four small slices, each the progress and the outcome of one request.

export interface AcceptTermsState {
  success: boolean;
  failed: boolean;
}

export function acceptTermsReducer(state: AcceptTermsState = { success: false, failed: false }, action: AnyAppAction) {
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

export function forgotPasswordReducer(state = noMailAsked, action: AnyAppAction): ForgotPasswordState {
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

export function resetPasswordReducer(state = noReset, action: AnyAppAction): ResetPasswordState {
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
}

const neverLoggedOut: LogoutState = { loggingOut: false, logoutSuccess: false, logoutFailed: false };

export function logoutReducer(state = neverLoggedOut, action: AnyAppAction): LogoutState {
  switch (action.type) {
    case LOADING_LOGOUT:
      return { ...state, loggingOut: true };
    case LOGOUT_SUCCESS:
      return { logoutSuccess: true, logoutFailed: false, loggingOut: false };
    case LOGOUT_FAILED:
      return { logoutFailed: true, logoutSuccess: false, loggingOut: false };
    default:
      return state;
  }
}
