import { TODAY_DATE_FORMAT } from '../../config/constants';
import {
  CLEAR_KIDS_STATE,
  DELETE_VITAL_FAILED,
  DELETE_VITAL_SUCCESS,
  KIDS_VITALS_FETCHED,
  UPDATE_BIRTH_VITALS,
  UPDATE_CURRENT_VITALS,
  UPDATE_GROWTH_SETTINGS,
} from '../../core/actionTypes';
import { dayjs, formatDate } from '../../core/helpers/dates';
import { withFields } from '../../core/helpers/references';
import { each, measure, numberOrNone, record, text } from '../../data/answers/readers';

/** Empty when not measured. */
export type Measure = number | '';

export interface Measures {
  /** Kilograms. */
  weight?: Measure;
  /** Centimetres. */
  height?: Measure;
  /** Centimetres around the head. */
  head?: Measure;
}

/** One growth entry of a child, always in metric units. A child has one for each day at most. */
export interface VitalRecord extends Measures {
  /** Missing until the server has stored the entry. */
  id?: number | '';
  date: string;
  vitals_date?: string;
}

/** An entry as the server sends it. */
export const vitalRecord = record<Required<VitalRecord>>({
  id: numberOrNone,
  ...each(text, 'date', 'vitals_date'),
  ...each(measure, 'weight', 'height', 'head'),
});

/**
 * The entries between birth and today. Estimates from before the birth say nothing about how a child grows. Later ones
 * come from a phone with a wrong clock; one day ahead is allowed, for a parent in another time zone.
 */
export function takenBy(today: string, entries: readonly VitalRecord[], dob: string | null | undefined): VitalRecord[] {
  const tomorrow = formatDate(dayjs(today).add(1, 'day'), TODAY_DATE_FORMAT);
  return entries.filter(({ date }) => date >= (dob ?? '') && date.slice(0, tomorrow.length) <= tomorrow);
}

export interface VitalsState {
  /** Shown in kilograms; else in pounds and ounces. */
  weightSetting: boolean;
  /** Shown in centimetres; else in inches. */
  lengthSetting: boolean;
  /** The entries of each child, in no order. */
  _wl_vitals: Record<number, VitalRecord[]>;
  /** The selected child's latest entry and its entry at birth, as of the last local change; empty when there is none. */
  currentVitals: Partial<VitalRecord>;
  birthVitals: Partial<VitalRecord>;
  deleteVitalSuccess: boolean;
  deleteVitalFailed: boolean;
}

export type VitalsAction =
  | { type: typeof UPDATE_GROWTH_SETTINGS; weightSetting: boolean; lengthSetting: boolean }
  | { type: typeof KIDS_VITALS_FETCHED; _wl_vitals: VitalsState['_wl_vitals'] }
  | { type: typeof UPDATE_CURRENT_VITALS; currentVitals: VitalsState['currentVitals'] }
  | { type: typeof UPDATE_BIRTH_VITALS; birthVitals: VitalsState['birthVitals'] }
  | { type: typeof DELETE_VITAL_SUCCESS | typeof DELETE_VITAL_FAILED | typeof CLEAR_KIDS_STATE };

const initialState: VitalsState = {
  weightSetting: true,
  lengthSetting: true,
  _wl_vitals: {},
  currentVitals: {},
  birthVitals: {},
  deleteVitalSuccess: false,
  deleteVitalFailed: false,
};

export function vitals(state = initialState, action: VitalsAction): VitalsState {
  switch (action.type) {
    case UPDATE_GROWTH_SETTINGS:
      return withFields(state, { weightSetting: action.weightSetting, lengthSetting: action.lengthSetting });
    case KIDS_VITALS_FETCHED:
      return withFields(state, { _wl_vitals: action._wl_vitals });
    case UPDATE_CURRENT_VITALS:
      return withFields(state, { currentVitals: action.currentVitals });
    case UPDATE_BIRTH_VITALS:
      return withFields(state, { birthVitals: action.birthVitals });
    case DELETE_VITAL_SUCCESS:
      return withFields(state, { deleteVitalSuccess: true, deleteVitalFailed: false });
    case DELETE_VITAL_FAILED:
      return withFields(state, { deleteVitalSuccess: false, deleteVitalFailed: true });
    case CLEAR_KIDS_STATE: {
      const { _wl_vitals, currentVitals, birthVitals } = initialState;
      return withFields(state, { _wl_vitals, currentVitals, birthVitals });
    }
    default:
      return state;
  }
}
