import { strings } from '../../config/strings';
import { KIDS_MILESTONES_UPDATED, KIDS_MILESTONES_UPDATED_FAILED } from '../../core/actionTypes';
import { commonProperties, sendToAll } from '../../core/analytics/events';
import { signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { Http, type Reply } from '../../data/http';
import { isQueued, type QueuedCreator, queuedRequest } from '../../data/outbox/queuedRequest';
import { keyOf } from '../../data/outbox/records';
import { deviceProperties } from '../../platform/model';
import type { KidMilestoneRecord } from './kidsMilestones';

/** A save that takes longer is reported to analytics. */
const SLOW_SAVE = 2000;

type MilestoneChange = [
  checked: boolean,
  kidId: number,
  milestone_id: number,
  /** "YYYY-MM-DD"; empty for an untick. */
  achieveddate: string,
  /** 1 when the user chose the day. */
  uc: 0 | 1 | undefined,
  month: number,
  category: string,
  category_es: string,
];

/** What the server last sent or confirmed of milestones with a save on its way; not known after a restart. */
const confirmed = new Map<string, KidMilestoneRecord | undefined>();

const payloadOf = (...change: MilestoneChange) => {
  const [checked, kidId, milestone_id, achieveddate, uc = 0, month, category, category_es] = change;
  return { kidId, milestone_id, achieveddate, uc, checked, month, category, category_es };
};

/** Shows a tick, an untick or a new day at once. `saveKidsMilestone` with the same values follows it. */
export const kidMilestoneUpdate =
  (...change: MilestoneChange): AppThunk =>
  (dispatch, getState) => {
    const [, kidId, milestoneId] = change;
    const save = saveKidsMilestone(...change);
    if (!isQueued(getState(), save)) confirmed.set(save.meta.key, getState().kidsMilestones[kidId]?.[milestoneId]);
    dispatch({ type: KIDS_MILESTONES_UPDATED, payload: payloadOf(...change) });
  };

const reportSlowSave =
  (checked: boolean, loadTime: number): AppThunk =>
  (_, getState) => {
    if (loadTime <= SLOW_SAVE) return;
    const { user_id, app_version, date } = commonProperties(getState());
    const name = checked ? 'wl_milestone_checked_time' : 'wl_milestone_unchecked_time';
    sendToAll(name, { user_id, app_version, date, loadTime, ...deviceProperties });
  };

const isSaved = (reply: Reply) => reply.ok && reply.status === 200;

/** Saves what `kidMilestoneUpdate` has shown; a refusal puts back what the server holds. */
export const saveKidsMilestone: QueuedCreator<MilestoneChange, void> = queuedRequest({
  name: 'saveKidsMilestone',
  key: (...[, kidId, milestoneId]: MilestoneChange) => keyOf.milestone(kidId, milestoneId),
  kid: (_, kidId) => kidId,
  send:
    (checked, kidId, milestoneId, achieveddate, uc = 0) =>
    async (dispatch, getState) => {
      const started = Date.now();
      const body = { milestone_id: String(milestoneId), achieveddate, uc: String(uc) };
      const reply = await Http.put(`kids/${kidId}/milestones`, body, { token: signedIn(getState()).token });
      if (isSaved(reply)) dispatch(reportSlowSave(checked, Date.now() - started));
      return reply;
    },
  settle:
    (reply, ...change) =>
    (dispatch, getState) => {
      const payload = payloadOf(...change);
      const { kidId, milestone_id, checked, achieveddate, uc, month, category, category_es } = payload;
      const save = saveKidsMilestone(...change);
      const { key } = save.meta;
      if (isSaved(reply)) confirmed.set(key, { s: checked, d: achieveddate, uc, month, category, category_es });
      if (isQueued(getState(), save)) return; // only the last one counts
      if (isSaved(reply)) {
        dispatch({ type: KIDS_MILESTONES_UPDATED, payload });
      } else if (confirmed.has(key)) {
        const record = confirmed.get(key);
        dispatch({ type: KIDS_MILESTONES_UPDATED_FAILED, payload: { kidId, milestone_id, record } });
      }
      confirmed.delete(key);
    },
  lost: () => strings('not_saved_milestone'),
});
