import { combineReducers } from 'redux';
import { device } from '../core/store/device';
import { endSessions, everyField, type Kept } from '../core/store/endOfSession';
import { form, isDraft } from '../core/store/form';
import { mergeSavedState } from '../core/store/mergeSavedState';
import type { RootState } from '../core/store/types';
import { justSavedReducer } from '../data/justSaved';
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
  justSaved: justSavedReducer,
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

/**
 * What stays after a logout: what belongs to this installation, its settings, and content that is the same for
 * everybody. Requests and losses name the user that they belong to.
 */
export const KEPT: Kept<RootState> = {
  network: everyField,
  token: everyField,
  device: everyField,
  language: everyField,
  category: [
    'tags',
    'articleIds_en',
    'articleIds_es',
    'mdate',
    'articlesSyncCount',
    'tips_mdate',
    'shouldSync',
    'shoulSyncTips',
  ],
  tips: everyField,
  feedVideos: everyField,
  survey: ['surveys', 'surveyVersion'],
  learn: ['topicTags', 'mdate', 'topicTagsSyncCount'],
  milestones: everyField,
  affiliates: everyField,
  materials: ['materials', 'materialsCount', 'materialsSyncCount', 'mdate', 'lastFetchDatetime'],
  exercises: [
    'exercises',
    'exercisesCount',
    'exercisesSyncCount',
    'mdate',
    'lastFetchDatetime',
    'relatedActivities',
    'shouldSync',
    'categories',
    'selectedCategory',
    'selectedCategoryIndex',
    'updateCategoryCount',
    'places',
    'selectedPlace',
    'selectedPlaceIndex',
    'updatePlaceCount',
    '_wlMilestones',
  ],
  user: ['language', 'utmAttributes', 'teacherCodeAttribute', 'remoteConfigValues', 'appTrackingEnabled', 'addingUser'],
  resetPassword: ['loading'], // a sign-in that is under way also ends the session of the last user
  addChild: ['showVideoValue', 'currentDate', 'onboardingTextVal', 'isFirstTimeRegister'], // the welcome page
  kids: ['tdate', 'currentDate'],
  vitals: ['weightSetting', 'lengthSetting'],
  form: (name) => !isDraft(name), // what is being typed into a sign-in screen
};

export const rootReducer = mergeSavedState(endSessions(combineReducers(reducers), KEPT));
