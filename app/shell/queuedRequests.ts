import type { QueuedName } from '../data/outbox/network';
import type { QueuedCreator } from '../data/outbox/queuedRequest';
import { addChat, deleteChat } from '../features/attendedClasses/chat/chats';
import { positionReport } from '../features/attendedClasses/positions';
import { addKidHistoryType, updateKidHistoryType } from '../features/children/historyActions';
import { saveProfile } from '../features/children/profileRequest';
import { postTodayProgram } from '../features/children/programActions';
import { classBookmarkUpdate } from '../features/classCatalogue/bookmarks';
import { moveRequest } from '../features/classEnrolment/rescheduling/moveRequest';
import { toggleArticleFavourite } from '../features/feed/articleActions';
import { postUserPoll } from '../features/feed/polls';
import { saveKidsMilestone } from '../features/milestones/kidsMilestonesActions';
import { addVitals, deleteVitals } from '../features/milestones/vitalsActions';
import { postUserFeedbackQuestions } from '../features/onboarding/feedbackActions';
import { saveKidMaterials } from '../features/program/materialsActions';
import { addInvitation } from '../features/sharing/invitationsActions';
import { addReminders, deleteReminder } from '../features/sharing/remindersActions';
import { deleteSharedUser, saveKidInvitation, updateKidInvitationApi } from '../features/sharing/sharedUsersActions';

/**
 * The creators of the requests that may wait in the queue, by the names under which they are saved. Each stands behind
 * a function, so that the start need not run the code of all features.
 */
export const queuedRequests: Record<QueuedName, () => QueuedCreator> = {
  addKidHistoryType: () => addKidHistoryType,
  updateKidHistoryType: () => updateKidHistoryType,
  postTodayProgram: () => postTodayProgram,
  updateKidMaterial: () => saveKidMaterials,
  saveKidsMilestone: () => saveKidsMilestone,
  addVitals: () => addVitals,
  deleteVitals: () => deleteVitals,
  addReminders: () => addReminders,
  deleteReminder: () => deleteReminder,
  addKidInvitationApi: () => saveKidInvitation,
  addInvitation: () => addInvitation,
  deleteSharedUser: () => deleteSharedUser,
  updateKidInvitationApi: () => updateKidInvitationApi,
  classBookmarkUpdate: () => classBookmarkUpdate,
  addChat: () => addChat,
  deleteChat: () => deleteChat,
  toggleArticleFavourite: () => toggleArticleFavourite,
  postUserPoll: () => postUserPoll,
  postUserFeedbackQuestions: () => postUserFeedbackQuestions,
  sessionStatusUpdate: () => positionReport,
  moveEnrolment: () => moveRequest,
  editKid: () => saveProfile,
};
