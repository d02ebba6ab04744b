import { strings } from '../../config/strings';
import { KIDS_MILESTONES_UPDATED, KIDS_MILESTONES_UPDATED_FAILED } from '../../core/actionTypes';
import { commonProperties, sendToAll } from '../../core/analytics/events';
import { signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { Http } from '../../data/http';
import { isQueued, type QueuedCreator, queuedRequest } from '../../data/outbox/queuedRequest';
import { keyOf } from '../../data/outbox/records';
import { deviceProperties } from '../../platform/model';
import { inKid } from '../children/kidsSource';
import type { KidMilestoneAnswer, KidMilestoneRecord } from './kidsMilestones';

/** A save that takes longer is reported to analytics. */
const SLOW_SAVE = 2000;

export interface MilestoneChange {
  kidId: number;
  milestone_id: number;
  checked: boolean;
  /** "YYYY-MM-DD"; empty for an untick. */
  achieveddate: string;
  /** 1 when the user chose the day. */
  uc: 0 | 1;
  month: number;
  category: string;
  category_es: string;
}

/** What the server last sent or confirmed of milestones with a save on its way; not known after a restart. */
const confirmed = new Map<string, KidMilestoneRecord | undefined>();

/** Shows a tick, an untick or a new day at once. `saveKidsMilestone` with the same values follows it. */
export const kidMilestoneUpdate =
  (change: MilestoneChange): AppThunk =>
  (dispatch, getState) => {
    const save = saveKidsMilestone(change);
    const { kidId, milestone_id } = change;
    if (!isQueued(getState(), save)) confirmed.set(save.meta.key, getState().kidsMilestones[kidId]?.[milestone_id]);
    dispatch({ type: KIDS_MILESTONES_UPDATED, payload: change });
  };

const reportSlowSave =
  (checked: boolean, loadTime: number): AppThunk =>
  (_, getState) => {
    if (loadTime <= SLOW_SAVE) return;
    const { user_id, app_version, date } = commonProperties(getState());
    const name = checked ? 'wl_milestone_checked_time' : 'wl_milestone_unchecked_time';
    sendToAll(name, { user_id, app_version, date, loadTime, ...deviceProperties });
  };

/** A child's milestones with one of them changed, for what the server may know already. */
function withMilestone(milestones: KidMilestoneAnswer[], change: MilestoneChange): KidMilestoneAnswer[] {
  const { milestone_id: id, checked, achieveddate: d, uc, month, category, category_es } = change;
  const known = milestones.find((milestone) => milestone.id === id);
  // a day that the other parent has confirmed stays so
  if (known ? Boolean(known.s) === checked && known.d === d && known.uc >= uc : !checked) return milestones;
  const record: KidMilestoneAnswer = { id, s: checked ? 1 : 0, d, uc, month, category, category_es };
  return known ? milestones.map((milestone) => (milestone === known ? record : milestone)) : [...milestones, record];
}

/** Saves what `kidMilestoneUpdate` has shown; a refusal puts back what the server holds. */
export const saveKidsMilestone: QueuedCreator<MilestoneChange, void> = queuedRequest({
  name: 'saveKidsMilestone',
  key: ({ milestone_id }: MilestoneChange) => keyOf.milestone(milestone_id),
  each: false,
  ...inKid(({ kidId }: MilestoneChange) => kidId, {
    applyTo: (kid, change) => ({ ...kid, milestones: withMilestone(kid.milestones, change) }),
    fieldsOf: ({ milestones }, { milestone_id }) => {
      const known = milestones.find(({ id }) => id === milestone_id);
      return { reached: known?.s ? known.d : '' };
    },
  }),
  send:
    ({ checked, kidId, milestone_id, achieveddate, uc }) =>
    async (dispatch, getState) => {
      const started = Date.now();
      const body = { milestone_id: String(milestone_id), achieveddate, uc: String(uc) };
      const reply = await Http.put(`kids/${kidId}/milestones`, body, { token: signedIn(getState()).token });
      if (reply.ok) dispatch(reportSlowSave(checked, Date.now() - started));
      return reply;
    },
  settle: (reply, change) => (dispatch, getState) => {
    const { kidId, milestone_id, checked, achieveddate, uc, month, category, category_es } = change;
    const save = saveKidsMilestone(change);
    const { key } = save.meta;
    if (reply.ok) confirmed.set(key, { s: checked, d: achieveddate, uc, month, category, category_es });
    if (isQueued(getState(), save)) return; // only the last one counts
    if (reply.ok) {
      dispatch({ type: KIDS_MILESTONES_UPDATED, payload: change });
    } else if (confirmed.has(key)) {
      const record = confirmed.get(key);
      dispatch({ type: KIDS_MILESTONES_UPDATED_FAILED, payload: { kidId, milestone_id, record } });
    }
    confirmed.delete(key);
  },
  lost: () => strings('not_saved_milestone'),
});
