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
import { formatDate, spokenDay } from '../../core/helpers/dates';
import { signedIn } from '../../core/store/session';
import type { AppThunk, Outcome } from '../../core/store/types';
import { numberOrNone, record } from '../../data/answers/readers';
import { Http, type Reply } from '../../data/http';
import { isQueued, type QueuedCreator, queuedRequest } from '../../data/outbox/queuedRequest';
import { keyOf } from '../../data/outbox/records';
import { getBirthData, getCurrentData } from '../children/ages';
import { updateWlVitalsMdate } from '../children/kidsActions';
import { inKid, ofKid } from '../children/kidsSource';
import { selectedKid } from '../children/selectors';
import type { Measures, VitalRecord } from './vitals';

/** A new entry, a changed one, a removal. */
export type VitalMode = 0 | 1 | 2;

interface Saved {
  vital_id: number | '';
}

const savedVital = record<Saved>({ vital_id: numberOrNone });

/** @param weightSetting kilograms, @param lengthSetting centimetres; false for pounds and inches */
export const saveGrowthSetting = (weightSetting: boolean, lengthSetting: boolean) =>
  ({ type: UPDATE_GROWTH_SETTINGS, weightSetting, lengthSetting }) as const;
export const setBirthData = (birthVitals: Partial<VitalRecord>) =>
  ({ type: UPDATE_BIRTH_VITALS, birthVitals }) as const;
export const setCurrentData = (currentVitals: Partial<VitalRecord>) =>
  ({ type: UPDATE_CURRENT_VITALS, currentVitals }) as const;

const NOT_MEASURED = { weight: '', height: '', head: '' } as const;

/** A child has one entry a day: the measures that are given join those of a day that has one. None is left without any. */
function withEntry(entries: VitalRecord[], entry: VitalRecord): VitalRecord[] {
  const known = entries.find(({ date }) => date === entry.date);
  if (Object.keys(measuresOf({ ...known, ...entry })).length === 0) return withoutDay(entries, entry.date);
  if (!known) return [...entries, { ...NOT_MEASURED, vitals_date: entry.date, ...entry }];
  const names = Object.keys(entry) as (keyof VitalRecord)[];
  if (names.every((name) => known[name] === entry[name])) return entries;
  return entries.map((other) => (other === known ? { ...known, ...entry, id: entry.id ?? known.id } : other));
}

/** What was measured of an entry. */
function measuresOf(entry: Measures | undefined): Measures {
  const { weight, height, head } = entry ?? {};
  return Object.fromEntries(Object.entries({ weight, height, head }).filter(([, measure]) => measure));
}

/** What was measured on a day, with "" for what was not. */
const measuredOn = (entries: VitalRecord[], day: string) => ({
  ...NOT_MEASURED,
  ...measuresOf(entries.find(({ date }) => date === day)),
});

const withoutDay = (entries: VitalRecord[], day: string | undefined): VitalRecord[] =>
  entries.some(({ date }) => date === day) ? entries.filter(({ date }) => date !== day) : entries;

/** Changes a child's growth entries here, without a request. A removal needs the day alone. */
export const updateKidVital =
  (entry: VitalRecord, mode: VitalMode, kidId?: number): AppThunk =>
  (dispatch, getState) => {
    const selected = selectedKid(getState());
    const kid = kidId ?? selected?.id;
    if (kid === undefined) return;
    const { _wl_vitals } = getState().vitals;
    const entries = _wl_vitals[kid] ?? [];
    const changed = mode === 2 ? withoutDay(entries, entry.date) : withEntry(entries, entry);
    const vitals = mode === 2 && entries.length === 0 ? _wl_vitals : { ..._wl_vitals, [kid]: changed };
    if (kid === selected?.id) {
      dispatch(setBirthData(getBirthData(vitals, selected) ?? {}));
      dispatch(setCurrentData(getCurrentData(vitals, selected) ?? {}));
    }
    dispatch({ type: KIDS_VITALS_FETCHED, _wl_vitals: vitals });
    dispatch(updateWlVitalsMdate(formatDate(Date.now(), DATE_FORMAT)));
  };

const growthEntryOf = ({ date }: Pick<VitalRecord, 'date'>) =>
  strings('not_saved_growth', { day: spokenDay(date, deviceLocale().startsWith('es') ? 'es' : 'en') });

/** The day of a growth entry. */
interface GrowthDay {
  kidId: number;
  /** "YYYY-MM-DD" */
  date: string;
}

export interface GrowthChange extends GrowthDay {
  /** The measures that this parent has entered or emptied; the others are those of the server. */
  set: Measures;
  mode: VitalMode;
  /** The day that the entry leaves for this one. */
  from?: string;
  /** What was measured on that day, should an earlier try have taken it away. */
  moved?: Measures;
}

/** The day's entry with what changes, and with the measures that come from another day. */
function changedEntry(entries: VitalRecord[] = [], { date, from, moved, set }: GrowthChange): VitalRecord {
  const on = (day: string) => entries.find((entry) => entry.date === day);
  if (!from) return { date, ...set };
  const left = on(from);
  return { date, ...(left ? measuresOf(left) : { ...measuresOf(moved), ...measuresOf(on(date)) }), ...set };
}

/** Shows a change of an entry. */
export const showGrowth =
  (change: GrowthChange, id?: VitalRecord['id']): AppThunk =>
  (dispatch, getState) => {
    const { kidId, mode, from } = change;
    const entry = changedEntry(getState().vitals._wl_vitals[kidId], change);
    dispatch(updateKidVital({ ...entry, ...(id === undefined ? {} : { id }) }, mode, kidId));
    if (from) dispatch(updateKidVital({ date: from }, 2, kidId));
  };

/** Saves an entry, also one that moves to another day; online it shows once the server has it. */
export const addVitals = queuedRequest({
  name: 'addVitals',
  key: ({ date }: GrowthChange) => keyOf.growth(date),
  movedFrom: ({ from }) => (from ? keyOf.growth(from) : undefined),
  ...inKid(({ kidId }: GrowthChange) => kidId, {
    applyTo: (kid, change) => ({
      ...kid,
      vitals: withEntry(withoutDay(kid.vitals ?? [], change.from), changedEntry(kid.vitals, change)),
    }),
    fieldsOf: ({ vitals = [] }, { date, from }) => ({
      ...measuredOn(vitals, date),
      ...(from ? { left: !vitals.some((entry) => entry.date === from) } : {}),
    }),
  }),
  awaited: true,
  isNew: () => false, // a day has one entry
  findCreated: (kids, { kidId, date }): Saved => {
    const entry = kids.find(({ id }) => id === kidId)?.vitals?.find((other) => other.date === date);
    return { vital_id: entry?.id ?? '' };
  },
  sendWhole: (kids, { kidId, date, from }) =>
    ofKid(kids, kidId, ({ vitals = [] }) => async (_, getState) => {
      const { token } = signedIn(getState());
      const clear = (day: string) => Http.delete(`kids/${kidId}/vitalsByDate/${day}`, {}, { token });
      const entry = vitals.find((other) => other.date === date);
      if (!entry) {
        const cleared = await clear(date);
        return cleared.ok ? { ...cleared, data: { vital_id: '' as const } } : cleared;
      }
      const { weight, height, head } = { ...NOT_MEASURED, ...entry };
      const body = { weight, height, head, vitals_date: date, date };
      const saved = await Http.post(`kids/${kidId}/vitals`, body, { token, reads: savedVital });
      if (!saved.ok || !from) return saved;
      const left = await clear(from);
      return left.ok ? saved : left;
    }),
  settle:
    (reply: Reply<Saved>, change) =>
    (dispatch, getState): Outcome | 'NO_ANSWER' => {
      if (!reply.ok && !('status' in reply)) return 'NO_ANSWER';
      if (!reply.ok || reply.data?.vital_id === undefined) return 'FAILED';
      const isDeleted = isQueued(getState(), deleteVitals(change));
      if (!isDeleted) dispatch(showGrowth(change, reply.data.vital_id));
      return 'SUCCESS';
    },
  lost: growthEntryOf,
});

/** Deletes a child's entry of a day on the server. The caller has removed it here before. */
export const deleteVitals: QueuedCreator<GrowthDay, Outcome> = queuedRequest({
  name: 'deleteVitals',
  key: ({ date }: GrowthDay) => keyOf.growth(date),
  each: false,
  ...inKid(({ kidId }: GrowthDay) => kidId, {
    applyTo: (kid, { date }) => ({ ...kid, vitals: withoutDay(kid.vitals ?? [], date) }),
    fieldsOf: ({ vitals = [] }, { date }) => measuredOn(vitals, date),
  }),
  send:
    ({ kidId, date }) =>
    (_, getState) =>
      Http.delete(`kids/${kidId}/vitalsByDate/${date}`, {}, { token: signedIn(getState()).token }),
  settle:
    (reply) =>
    (dispatch): Outcome => {
      dispatch({ type: reply.ok ? DELETE_VITAL_SUCCESS : DELETE_VITAL_FAILED });
      return reply.ok ? 'SUCCESS' : 'FAILED';
    },
  lost: growthEntryOf,
});
