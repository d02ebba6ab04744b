import { DATE_FORMAT, SYNC_TIME } from '../../config/constants';
import {
  _12_HOURS_SYNC_COMPLETED,
  _12_HOURS_SYNC_FAILED,
  CLEAR_SYNC_STATE,
  SYNC_COMPLETED,
  SYNC_FAILED,
} from '../../core/actionTypes';
import { dayjs, formatDate } from '../../core/helpers/dates';
import { withFields } from '../../core/helpers/references';

/**
 * The results of the last syncs. Times are texts by the device's clock; with an empty one the next `sync` asks again.
 */
export interface SyncState {
  lastSyncDatetime: string;
  syncCompleted: boolean;
  syncFailed: boolean;
  /** No result yet since the start, a sign-out or a change of language. */
  syncing: boolean;
  /** Of the views and likes. The home feed starts over when it changes. */
  _12HoursSyncLastSynctime: string;
}

export type SyncAction =
  | { type: typeof SYNC_COMPLETED; lastSyncDatetime: string }
  | { type: typeof SYNC_FAILED | typeof CLEAR_SYNC_STATE }
  | { type: typeof _12_HOURS_SYNC_COMPLETED; time: string }
  | { type: typeof _12_HOURS_SYNC_FAILED };

const initialState: SyncState = {
  lastSyncDatetime: '',
  syncCompleted: false,
  syncFailed: false,
  syncing: true,
  _12HoursSyncLastSynctime: '',
};

const now = () => formatDate(Date.now(), DATE_FORMAT);

export function syncReducer(state = initialState, action: SyncAction): SyncState {
  switch (action.type) {
    case SYNC_COMPLETED:
      return {
        ...state,
        lastSyncDatetime: action.lastSyncDatetime,
        syncCompleted: true,
        syncFailed: false,
        syncing: false,
      };
    case SYNC_FAILED:
      return withFields(state, { lastSyncDatetime: '', syncCompleted: false, syncFailed: true, syncing: false });
    case CLEAR_SYNC_STATE:
      return withFields(state, { lastSyncDatetime: '', syncCompleted: false, syncFailed: false, syncing: true });
    case _12_HOURS_SYNC_COMPLETED:
      return { ...state, _12HoursSyncLastSynctime: action.time };
    case _12_HOURS_SYNC_FAILED:
      return withFields(state, { _12HoursSyncLastSynctime: '' });
    default:
      return state;
  }
}

export const clearSyncState = () => ({ type: CLEAR_SYNC_STATE }) as const;
export const syncCompleted = (lastSyncDatetime: string) => ({ type: SYNC_COMPLETED, lastSyncDatetime }) as const;
export const syncFailed = () => ({ type: SYNC_FAILED }) as const;
export const countersCompleted = () => ({ type: _12_HOURS_SYNC_COMPLETED, time: now() }) as const;
export const countersFailed = () => ({ type: _12_HOURS_SYNC_FAILED }) as const;

/** A date text of the device's clock and a time "HH:mm:ss" later. */
export function addTime(date: string, duration: string): string {
  const [hours = 0, minutes = 0, seconds = 0] = duration.split(':').map(Number);
  return formatDate(dayjs(date).add(hours, 'hour').add(minutes, 'minute').add(seconds, 'second'), DATE_FORMAT);
}

/** Whether it is time for another sync. A last one that lies in the future comes from a clock that was wrong. */
export const isDue = (last: string) => last === '' || now() >= addTime(last, SYNC_TIME) || last > now();
