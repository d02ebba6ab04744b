import { DATE_FORMAT } from '../../config/constants';
import { deviceLocale, strings } from '../../config/strings';
import {
  DELETE_VITAL_FAILED,
  DELETE_VITAL_SUCCESS,
  KIDS_VITALS_FETCHED,
  UPDATE_BIRTH_VITALS,
  UPDATE_CURRENT_VITALS,
  UPDATE_GROWTH_SETTINGS,
} from '../../core/actionTypes';
import { formatDate } from '../../core/helpers/dates';
import { signedIn } from '../../core/store/session';
import type { AppThunk, Outcome } from '../../core/store/types';
import { Http, type Reply } from '../../data/http';
import { isQueued, type QueuedCreator, queuedRequest } from '../../data/outbox/queuedRequest';
import { keyOf } from '../../data/outbox/records';
import { getBirthData, getCurrentData } from '../children/ages';
import { updateWlVitalsMdate } from '../children/kidsActions';
import { selectedKid } from '../children/selectors';
import { shortDay } from './dayText';
import type { VitalRecord } from './vitals';

/** A new entry, a changed one, a removal. */
export type VitalMode = 0 | 1 | 2;

interface Saved {
  vital_id?: number | string;
}

/** @param weightSetting kilograms, @param lengthSetting centimetres; false for pounds and inches */
export const saveGrowthSetting = (weightSetting: boolean, lengthSetting: boolean) =>
  ({ type: UPDATE_GROWTH_SETTINGS, weightSetting, lengthSetting }) as const;
export const setBirthData = (birthVitals: Partial<VitalRecord>) =>
  ({ type: UPDATE_BIRTH_VITALS, birthVitals }) as const;
export const setCurrentData = (currentVitals: Partial<VitalRecord>) =>
  ({ type: UPDATE_CURRENT_VITALS, currentVitals }) as const;

/** A child has one entry a day: a save for a day that has one replaces its measures, also by empty ones. */
function withEntry(entries: VitalRecord[], entry: VitalRecord): VitalRecord[] {
  if (!entries.some(({ date }) => date === entry.date)) return [...entries, entry];
  const { date, weight, height, head } = entry;
  return entries.map((known) =>
    known.date === date ? { ...known, date, weight, height, head, id: entry.id ?? known.id } : known,
  );
}

/** Changes a child's growth entries here, without a request. A removal needs the day alone. */
export const updateKidVital =
  (entry: VitalRecord, mode: VitalMode, kidId?: number): AppThunk =>
  (dispatch, getState) => {
    const selected = selectedKid(getState());
    const kid = kidId ?? selected?.id;
    if (kid === undefined) return;
    const { _wl_vitals } = getState().vitals;
    const entries = _wl_vitals[kid] ?? [];
    const changed = mode === 2 ? entries.filter(({ date }) => date !== entry.date) : withEntry(entries, entry);
    const vitals = mode === 2 && entries.length === 0 ? _wl_vitals : { ..._wl_vitals, [kid]: changed };
    if (kid === selected?.id) {
      dispatch(setBirthData(getBirthData(vitals, selected) ?? {}));
      dispatch(setCurrentData(getCurrentData(vitals, selected) ?? {}));
    }
    dispatch({ type: KIDS_VITALS_FETCHED, _wl_vitals: vitals });
    dispatch(updateWlVitalsMdate(formatDate(Date.now(), DATE_FORMAT)));
  };

const growthEntryOf = ({ date }: Pick<VitalRecord, 'date'>) =>
  strings('not_saved_growth', { day: shortDay(date, deviceLocale().startsWith('es') ? 'es' : 'en') });

/** Saves an entry; online it shows once the server has it. */
export const addVitals = queuedRequest({
  name: 'addVitals',
  key: ({ date }: VitalRecord, _mode: VitalMode, kidId: number) => keyOf.growth(kidId, date),
  kid: (_entry, _mode, kidId) => kidId,
  awaited: true,
  send: (entry, _mode, kidId) => (_, getState) =>
    Http.post<Saved>(`kids/${kidId}/vitals`, entry, { token: signedIn(getState()).token }),
  settle:
    (reply: Reply<Saved>, entry, mode, kidId) =>
    (dispatch, getState): Outcome | 'NO_ANSWER' => {
      if (!reply.ok && !('status' in reply)) return 'NO_ANSWER';
      const saved = reply.ok && (reply.status === 200 || reply.status === 201) && reply.data?.vital_id !== undefined;
      if (!saved) return 'FAILED';
      const isDeleted = isQueued(getState(), deleteVitals(kidId, undefined, entry.date));
      if (!isDeleted) dispatch(updateKidVital({ ...entry, id: reply.data.vital_id }, mode, kidId));
      return 'SUCCESS';
    },
  lost: growthEntryOf,
});

/** Deletes a child's entry of a day on the server. The caller has removed it here before. */
export const deleteVitals: QueuedCreator<[number, VitalRecord['id'], string], Outcome> = queuedRequest({
  name: 'deleteVitals',
  key: (kidId: number, _id: VitalRecord['id'], date: string) => keyOf.growth(kidId, date),
  kid: (kidId) => kidId,
  send: (kidId, _id, date) => (_, getState) =>
    Http.delete(`kids/${kidId}/vitalsByDate/${date}`, {}, { token: signedIn(getState()).token }),
  settle:
    (reply) =>
    (dispatch): Outcome => {
      const deleted = reply.ok && reply.status === 200;
      dispatch(
        deleted
          ? { type: DELETE_VITAL_SUCCESS, deleteVitalSuccess: true }
          : { type: DELETE_VITAL_FAILED, deleteVitalFailed: true },
      );
      return deleted ? 'SUCCESS' : 'FAILED';
    },
  lost: (_kidId, _id, date) => growthEntryOf({ date }),
});
