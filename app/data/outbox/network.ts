import type { AnyAppAction } from '../../core/store/types';

/** The requests that may wait for the connection. Saved queues name them, so these names never change. */
export type QueuedName =
  | 'addKidHistoryType'
  | 'updateKidHistoryType'
  | 'postTodayProgram'
  | 'updateKidMaterial'
  | 'saveKidsMilestone'
  | 'addVitals'
  | 'deleteVitals'
  | 'addReminders'
  | 'deleteReminder'
  | 'deleteSharedUser'
  | 'updateKidInvitationApi'
  | 'classBookmarkUpdate'
  | 'toggleArticleFavourite'
  | 'postUserPoll'
  | 'addChat'
  | 'deleteChat';

/** A waiting request as plain data, the same in memory and in the saved state. */
export interface QueueEntry {
  function: QueuedName;
  args: unknown[];
  /** Who asked for it; nobody else ever sends it. */
  user: number;
  /** A later entry of the same user, name and key takes the place of this one; without a key all are kept. */
  key?: string;
  /** The child it belongs to. */
  kid?: number;
}

export interface NetworkState {
  isConnected: boolean;
  actionQueue: QueueEntry[];
}

export const CONNECTION_CHANGED = 'CONNECTION_CHANGED';
export const REQUEST_QUEUED = 'REQUEST_QUEUED';
export const REQUEST_DEQUEUED = 'REQUEST_DEQUEUED';
export const QUEUE_DROPPED = 'QUEUE_DROPPED';

export const connectionChanged = (isConnected: boolean) => ({ type: CONNECTION_CHANGED, isConnected }) as const;
export const requestQueued = (entry: QueueEntry) => ({ type: REQUEST_QUEUED, entry }) as const;
export const requestDequeued = (entry: QueueEntry) => ({ type: REQUEST_DEQUEUED, entry }) as const;
/** For an account that no longer exists. */
export const queueDropped = (user: number) => ({ type: QUEUE_DROPPED, user }) as const;

const initialState: NetworkState = { isConnected: true, actionQueue: [] };

const replaces = (later: QueueEntry, waiting: QueueEntry) =>
  later.key !== undefined &&
  later.key === waiting.key &&
  later.function === waiting.function &&
  later.user === waiting.user;

export function network(state = initialState, action: AnyAppAction): NetworkState {
  switch (action.type) {
    case CONNECTION_CHANGED:
      return state.isConnected === action.isConnected ? state : { ...state, isConnected: action.isConnected };
    case REQUEST_QUEUED:
      return {
        ...state,
        actionQueue: [...state.actionQueue.filter((waiting) => !replaces(action.entry, waiting)), action.entry],
      };
    case REQUEST_DEQUEUED:
      return state.actionQueue.includes(action.entry)
        ? { ...state, actionQueue: state.actionQueue.filter((entry) => entry !== action.entry) }
        : state;
    case QUEUE_DROPPED:
      return state.actionQueue.some((entry) => entry.user === action.user)
        ? { ...state, actionQueue: state.actionQueue.filter((entry) => entry.user !== action.user) }
        : state;
    default:
      return state;
  }
}
