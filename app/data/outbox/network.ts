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
  | 'postUserFeedbackQuestions'
  | 'addChat'
  | 'deleteChat'
  | 'sessionStatusUpdate'
  | 'moveEnrolment';

/** A request that the server has not answered yet, as plain data, the same in memory and in the saved state. */
export interface QueueEntry {
  id: string;
  function: QueuedName;
  /** What the user has changed, as the recipe of the request takes it. */
  change: object;
  /** Who asked for it; nobody else ever sends it. */
  user: number;
  /** The record it changes: requests with the same key go out one after the other. */
  key: string;
  /** The record whose place that one takes. */
  instead?: string;
  /** The child it belongs to. */
  kid?: number;
  /** Since when, in milliseconds since 1970, and how often the server has failed to take it, and how often after days. */
  failing?: { since: number; times: number; overdue?: number };
}

/**
 * A request that has left and has no answer. The server may have taken it, may still be at work on it, or may never have
 * seen it.
 */
export interface Try extends Omit<QueueEntry, 'failing'> {
  /** The id of the entry that was sent. */
  entry: string;
  /** When it left, in milliseconds since 1970. */
  at: number;
  /** The server is no longer at work on it. */
  isOver?: true;
  /** What was there before the first try, where nothing else tells two entries apart. */
  before?: unknown;
  /** What the server has taken for the same record since: it holds, even if this try should arrive after it. */
  later?: QueueEntry;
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
  tries: Try[];
  /** Until the user has read of it. */
  lost: LostChange[];
}

export const CONNECTION_CHANGED = 'CONNECTION_CHANGED';
export const REQUEST_QUEUED = 'REQUEST_QUEUED';
export const REQUEST_CHANGED = 'REQUEST_CHANGED';
export const REQUEST_DEQUEUED = 'REQUEST_DEQUEUED';
export const TRY_NOTED = 'TRY_NOTED';
export const TRIES_ENDED = 'TRIES_ENDED';
export const CHANGE_LOST = 'CHANGE_LOST';
export const LOSS_READ = 'LOSS_READ';
export const QUEUE_READ = 'QUEUE_READ';
export const QUEUE_DROPPED = 'QUEUE_DROPPED';

export const connectionChanged = (isConnected: boolean) => ({ type: CONNECTION_CHANGED, isConnected }) as const;
/** @param replaced the id of an entry whose place it takes */
export const requestQueued = (entry: QueueEntry, replaced?: string) =>
  ({ type: REQUEST_QUEUED, entry, replaced }) as const;
/** A waiting request keeps its place. */
export const requestChanged = (id: string, fields: Partial<Pick<QueueEntry, 'change' | 'failing'>>) =>
  ({ type: REQUEST_CHANGED, id, fields }) as const;
export const requestDequeued = (id: string) => ({ type: REQUEST_DEQUEUED, id }) as const;
/** Notes a try, or what has become known of it. */
export const tryNoted = (noted: Try) => ({ type: TRY_NOTED, noted }) as const;
export const triesEnded = (ids: string[]) => ({ type: TRIES_ENDED, ids }) as const;
export const changeLost = (change: LostChange) => ({ type: CHANGE_LOST, change }) as const;
export const lossRead = (ids: string[]) => ({ type: LOSS_READ, ids }) as const;
/** The saved queue, once each entry is complete. */
export const queueRead = (entries: QueueEntry[], tries: Try[]) => ({ type: QUEUE_READ, entries, tries }) as const;
/** For an account, or one of its children, that no longer exists. */
export const queueDropped = (user: number, kid?: number) => ({ type: QUEUE_DROPPED, user, kid }) as const;

export type NetworkAction = ReturnType<
  | typeof connectionChanged
  | typeof requestQueued
  | typeof requestChanged
  | typeof requestDequeued
  | typeof tryNoted
  | typeof triesEnded
  | typeof changeLost
  | typeof lossRead
  | typeof queueRead
  | typeof queueDropped
>;

const initialState: NetworkState = { isConnected: true, actionQueue: [], tries: [], lost: [] };

function withQueue(state: NetworkState, actionQueue: QueueEntry[]): NetworkState {
  return actionQueue.length === state.actionQueue.length ? state : { ...state, actionQueue };
}

export function network(state = initialState, action: NetworkAction): NetworkState {
  const { actionQueue } = state;
  switch (action.type) {
    case CONNECTION_CHANGED:
      return state.isConnected === action.isConnected ? state : { ...state, isConnected: action.isConnected };
    case REQUEST_QUEUED:
      return { ...state, actionQueue: [...actionQueue.filter(({ id }) => id !== action.replaced), action.entry] };
    case REQUEST_CHANGED: {
      const { id, fields } = action;
      return { ...state, actionQueue: actionQueue.map((entry) => (entry.id === id ? { ...entry, ...fields } : entry)) };
    }
    case TRY_NOTED:
      return { ...state, tries: [...state.tries.filter(({ id }) => id !== action.noted.id), action.noted] };
    case TRIES_ENDED: {
      const tries = state.tries.filter(({ id }) => !action.ids.includes(id));
      return tries.length === state.tries.length ? state : { ...state, tries };
    }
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
      return { ...state, actionQueue: action.entries, tries: action.tries };
    case QUEUE_DROPPED: {
      const stays = ({ user, kid }: QueueEntry) =>
        user !== action.user || (action.kid !== undefined && kid !== action.kid);
      const lost = action.kid === undefined ? state.lost.filter(({ user }) => user !== action.user) : state.lost;
      return { ...state, actionQueue: actionQueue.filter(stays), tries: state.tries.filter(stays), lost };
    }
    default:
      return state;
  }
}
