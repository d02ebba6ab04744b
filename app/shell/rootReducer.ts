import { combineReducers } from 'redux';
import { device } from '../core/store/device';
import { form } from '../core/store/form';
import { mergeSavedState } from '../core/store/mergeSavedState';
import { network } from '../data/outbox/network';
import { token } from '../data/publicToken';
import { syncReducer } from '../data/sync/syncState';
import { language } from '../features/accounts/language';
import { loginReducer } from '../features/accounts/login';
import {
  acceptTermsReducer,
  forgotPasswordReducer,
  logoutReducer,
  resetPasswordReducer,
} from '../features/accounts/requestFlags';
import { user } from '../features/accounts/user';
import { chatgpt } from '../features/assistant/conversation';
import { addChildReducer } from '../features/children/addChild';
import { kids } from '../features/children/kids';
import { learn } from '../features/classCatalogue/learn';
import { category } from '../features/feed/category';
import { feedVideos } from '../features/feed/feedVideos';
import { tips } from '../features/feed/tips';
import { kidsMilestones } from '../features/milestones/kidsMilestones';
import { milestones } from '../features/milestones/milestones';
import { vitals } from '../features/milestones/vitals';
import { promos } from '../features/onboarding/promos';
import { survey } from '../features/onboarding/survey';
import { affiliates } from '../features/program/affiliates';
import { exercises } from '../features/program/exercises';
import { materials } from '../features/program/materials';
import { invitations } from '../features/sharing/invitations';
import { reminders } from '../features/sharing/reminders';
import { sharedUsers } from '../features/sharing/sharedUsers';

/** Every slice of the state under its key. */
export const reducers = {
  network,
  form,
  token,
  device,
  promos,
  sync: syncReducer,
  category,
  tips,
  feedVideos,
  learn,
  login: loginReducer,
  user,
  language,
  acceptTerms: acceptTermsReducer,
  forgotPassword: forgotPasswordReducer,
  resetPassword: resetPasswordReducer,
  logout: logoutReducer,
  survey,
  chatgpt,
  kids,
  addChild: addChildReducer,
  kidsMilestones,
  milestones,
  vitals,
  reminders,
  sharedUsers,
  invitations,
  exercises,
  materials,
  affiliates,
};

export const rootReducer = mergeSavedState(combineReducers(reducers));
