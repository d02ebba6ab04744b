import { KIDS_MILESTONES_UPDATED, KIDS_MILESTONES_UPDATED_FAILED } from '../../core/actionTypes';
import { commonProperties, sendToAll } from '../../core/analytics/events';
import { signedIn } from '../../core/store/session';
import type { AppThunk, RootState } from '../../core/store/types';
import { Http, type Reply } from '../../data/http';
import { queuedRequest } from '../../data/outbox/queuedRequest';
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

/** The saves of one milestone of one child. They go out one after the other, and only the last one counts. */
interface Saves {
  /** What the server last sent or confirmed; unknown after a restart. */
  confirmed?: { record: KidMilestoneRecord | undefined };
  underWay: number;
  turn: Promise<unknown>;
}

const saves = new Map<string, Saves>();

const keyOf = (kidId: number, milestoneId: number) => JSON.stringify([kidId, milestoneId]);

const laterOneWaits = ({ network }: RootState, key: string) =>
  (saves.get(key)?.underWay ?? 0) > 0 ||
  network.actionQueue.some((entry) => entry.function === 'saveKidsMilestone' && entry.key === key);

const payloadOf = (...change: MilestoneChange) => {
  const [checked, kidId, milestone_id, achieveddate, uc = 0, month, category, category_es] = change;
  return { kidId, milestone_id, achieveddate, uc, checked, month, category, category_es };
};

/** Shows a tick, an untick or a new day at once. `saveKidsMilestone` with the same values follows it. */
export const kidMilestoneUpdate =
  (...change: MilestoneChange): AppThunk =>
  (dispatch, getState) => {
    const [, kidId, milestoneId] = change;
    const key = keyOf(kidId, milestoneId);
    if (!laterOneWaits(getState(), key)) {
      const record = getState().kidsMilestones[kidId]?.[milestoneId];
      saves.set(key, { confirmed: { record }, underWay: 0, turn: Promise.resolve() });
    }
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

/** Saves what `kidMilestoneUpdate` has shown; a failure puts back what the server holds. */
export const saveKidsMilestone = queuedRequest({
  name: 'saveKidsMilestone',
  key: (...[, kidId, milestoneId]: MilestoneChange) => [kidId, milestoneId],
  kid: (_, kidId) => kidId,
  whenCutOff: 'report',
  send:
    (checked, kidId, milestoneId, achieveddate, uc = 0) =>
    async (dispatch, getState) => {
      const key = keyOf(kidId, milestoneId);
      const own = saves.get(key) ?? { underWay: 0, turn: Promise.resolve() };
      saves.set(key, own);
      const save = async () => {
        const started = Date.now();
        const body = { milestone_id: String(milestoneId), achieveddate, uc: String(uc) };
        const reply = await Http.put(`kids/${kidId}/milestones`, body, { token: signedIn(getState()).token });
        if (isSaved(reply)) dispatch(reportSlowSave(checked, Date.now() - started));
        return reply;
      };
      own.underWay += 1;
      const turn = own.turn.then(save);
      own.turn = turn;
      const reply = await turn;
      own.underWay -= 1;
      return reply;
    },
  settle:
    (reply, ...change) =>
    (dispatch, getState) => {
      const payload = payloadOf(...change);
      const { kidId, milestone_id, checked, achieveddate, uc, month, category, category_es } = payload;
      const key = keyOf(kidId, milestone_id);
      const own = saves.get(key);
      if (isSaved(reply) && own) {
        own.confirmed = { record: { s: checked, d: achieveddate, uc, month, category, category_es } };
      }
      if (laterOneWaits(getState(), key)) return;
      saves.delete(key);
      if (isSaved(reply)) {
        dispatch({ type: KIDS_MILESTONES_UPDATED, payload });
      } else if (own?.confirmed) {
        const { record } = own.confirmed;
        dispatch({ type: KIDS_MILESTONES_UPDATED_FAILED, payload: { kidId, milestone_id, record } });
      }
    },
});
