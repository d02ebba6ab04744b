import { sessionOf } from '../../core/store/session';
import type { AppDispatch, GetState } from '../../core/store/types';
import { type QueuedName, type Try, triesEnded } from './network';
import { sourceOf, unawaited } from './queuedRequest';
import { recipeOf, requestOf } from './requests';
import { look, shows } from './sources';
import { isChangedBy, workLeft } from './tries';

/** After an answer that tells nothing. */
const NEXT_LOOK = 30_000;
/** A phone may have slept: by then what stands there may well be the other parent's, where there is little to choose from. */
const TOO_LATE = 600_000;
const IS_CHOICE: Record<QueuedName, boolean> = {
  addKidHistoryType: false,
  updateKidHistoryType: false,
  postTodayProgram: false,
  updateKidMaterial: true,
  saveKidsMilestone: true,
  addVitals: false,
  deleteVitals: false,
  addReminders: false,
  deleteReminder: false,
  addKidInvitationApi: false,
  addInvitation: false,
  deleteSharedUser: true,
  updateKidInvitationApi: true,
  classBookmarkUpdate: true,
  toggleArticleFavourite: true,
  postUserPoll: false,
  postUserFeedbackQuestions: false,
  addChat: false,
  deleteChat: false,
  sessionStatusUpdate: false,
  moveEnrolment: false,
};

/**
 * An older request without an answer may reach its record after a newer one, and undo it. Once the server can no longer be
 * at work on it, the record is looked at, and what was entered last is sent again where the older one holds.
 *
 * @returns what to call when such a try may have been noted, and when the connection or the user has changed
 */
export function followUp(dispatch: AppDispatch, getState: GetState): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isLooking = false;

  const overtaken = (): Try[] => {
    const { network } = getState();
    const user = sessionOf(getState())?.userId;
    const isChangedAgain = (tried: Try) => network.actionQueue.some((entry) => isChangedBy(tried, entry));
    return network.isConnected
      ? network.tries.filter((tried) => tried.later && tried.user === user && !isChangedAgain(tried))
      : [];
  };

  /** @returns whether the server holds the older change; undefined when it does not say */
  async function isUndone(tried: Try): Promise<boolean | undefined> {
    const { later, at } = tried;
    if (IS_CHOICE[tried.function] && Math.abs(Date.now() - at) > TOO_LATE) return false;
    const source = later && sourceOf(recipeOf(later), later.change);
    if (!later || !source) return later !== undefined;
    const there = await dispatch(look(source));
    return there.ok ? shows(source, there.data, tried) && !shows(source, there.data, later) : undefined;
  }

  async function lookAfter() {
    isLooking = true;
    for (const tried of overtaken().filter((one) => workLeft(one) === 0)) {
      const undone = await isUndone(tried).catch(() => false);
      if (undone === undefined) {
        isLooking = false;
        timer = setTimeout(lookAfter, NEXT_LOOK);
        return;
      }
      if (!overtaken().includes(tried)) continue; // the user has changed the record meanwhile, or left
      dispatch(triesEnded([tried.id]));
      if (undone && tried.later) dispatch(unawaited(requestOf(tried.later)));
    }
    isLooking = false;
    plan();
  }

  function plan() {
    clearTimeout(timer);
    const next = overtaken();
    if (!isLooking && next.length > 0) timer = setTimeout(lookAfter, Math.min(...next.map(workLeft)));
  }

  return plan;
}
