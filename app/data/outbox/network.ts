import type { AnyAppAction } from '../../core/store/types';

/** The requests that stand in the queue until the server has answered. Saved queues name them, so these names never change. */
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
  | 'addKidInvitationApi'
  | 'addInvitation'
  | 'deleteSharedUser'
  | 'updateKidInvitationApi'
  | 'classBookmarkUpdate'
  | 'toggleArticleFavourite'
  | 'postUserPoll'
  | 'addChat'
  | 'deleteChat'
  | 'sessionStatusUpdate';

/** A request that the server has not answered yet, as plain data, the same in memory and in the saved state. */
export interface QueueEntry {
  id: string;
  function: QueuedName;
  args: unknown[];
  /** Who asked for it; nobody else ever sends it. */
  user: number;
  /** The record it changes: requests with the same key go out one after the other. */
  key: string;
  /** The child it belongs to. */
  kid?: number;
  /** An earlier try may have reached the server. Kept only where a second one would count twice. */
  sent?: { before?: unknown };
  /** Since when, in milliseconds since 1970, and how often the server has failed to take it. */
  failing?: { since: number; times: number };
}

/** What the server has not taken, in words. */
export interface LostChange {
  id: string;
  user: number;
  line: string;
}

export interface NetworkState {
  isConnected: boolean;
  /** Oldest first. */
  actionQueue: QueueEntry[];
  /** Until the user has read of it. */
  lost: LostChange[];
}

export const CONNECTION_CHANGED = 'CONNECTION_CHANGED';
export const REQUEST_QUEUED = 'REQUEST_QUEUED';
export const REQUEST_NOTED = 'REQUEST_NOTED';
export const REQUEST_DEQUEUED = 'REQUEST_DEQUEUED';
export const CHANGE_LOST = 'CHANGE_LOST';
export const LOSS_READ = 'LOSS_READ';
export const QUEUE_READ = 'QUEUE_READ';
export const QUEUE_DROPPED = 'QUEUE_DROPPED';

export const connectionChanged = (isConnected: boolean) => ({ type: CONNECTION_CHANGED, isConnected }) as const;
/** @param replaced the id of an entry whose place it takes */
export const requestQueued = (entry: QueueEntry, replaced?: string) =>
  ({ type: REQUEST_QUEUED, entry, replaced }) as const;
/** Keeps with an entry what became of a try. */
export const requestNoted = (id: string, notes: Pick<QueueEntry, 'sent' | 'failing'>) =>
  ({ type: REQUEST_NOTED, id, notes }) as const;
export const requestDequeued = (id: string) => ({ type: REQUEST_DEQUEUED, id }) as const;
export const changeLost = (change: LostChange) => ({ type: CHANGE_LOST, change }) as const;
export const lossRead = (ids: string[]) => ({ type: LOSS_READ, ids }) as const;
/** The saved queue, once each entry is complete. */
export const queueRead = (entries: QueueEntry[]) => ({ type: QUEUE_READ, entries }) as const;
/** For an account, or one of its children, that no longer exists. */
export const queueDropped = (user: number, kid?: number) => ({ type: QUEUE_DROPPED, user, kid }) as const;

const initialState: NetworkState = { isConnected: true, actionQueue: [], lost: [] };

function withQueue(state: NetworkState, actionQueue: QueueEntry[]): NetworkState {
  return actionQueue.length === state.actionQueue.length ? state : { ...state, actionQueue };
}

export function network(state = initialState, action: AnyAppAction): NetworkState {
  const { actionQueue } = state;
  switch (action.type) {
    case CONNECTION_CHANGED:
      return state.isConnected === action.isConnected ? state : { ...state, isConnected: action.isConnected };
    case REQUEST_QUEUED:
      return { ...state, actionQueue: [...actionQueue.filter(({ id }) => id !== action.replaced), action.entry] };
    case REQUEST_NOTED:
      return {
        ...state,
        actionQueue: actionQueue.map((entry) => (entry.id === action.id ? { ...entry, ...action.notes } : entry)),
      };
    case REQUEST_DEQUEUED:
      return withQueue(
        state,
        actionQueue.filter(({ id }) => id !== action.id),
      );
    case CHANGE_LOST:
      return { ...state, lost: [...state.lost, action.change] };
    case LOSS_READ:
      return { ...state, lost: state.lost.filter(({ id }) => !action.ids.includes(id)) };
    case QUEUE_READ:
      return { ...state, actionQueue: action.entries };
    case QUEUE_DROPPED:
      return withQueue(
        action.kid === undefined ? { ...state, lost: state.lost.filter(({ user }) => user !== action.user) } : state,
        actionQueue.filter(({ user, kid }) => user !== action.user || (action.kid !== undefined && kid !== action.kid)),
      );
    default:
      return state;
  }
}
