import { combineReducers } from 'redux';
import { token } from '../../data/publicToken';
import { language } from '../../features/accounts/language';
import { login } from '../../features/accounts/login';
import { acceptTerms, forgotPassword, logout, resetPassword } from '../../features/accounts/requestFlags';
import { user } from '../../features/accounts/user';
import { chatgpt } from '../../features/assistant/conversation';
import { survey } from '../../features/onboarding/survey';
import { device } from '../store/device';
import { form } from '../store/form';
import { mergeSavedState } from '../store/mergeSavedState';
import { network } from '../store/network';
import { promos } from '../store/promos';

/** Every slice of the state under its key. */
export const reducers = {
  network,
  form,
  token,
  device,
  promos,
  login,
  user,
  language,
  acceptTerms,
  forgotPassword,
  resetPassword,
  logout,
  survey,
  chatgpt,
};

export const rootReducer = mergeSavedState(combineReducers(reducers));
