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
  | 'moveEnrolment'
  | 'editKid';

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
  /** Another record whose place that one takes. */
  movedFrom?: string;
  /** The child it belongs to. */
  kid?: number;
  /** It was sent before, and another phone has undone it. That happens once, else two parents who differ never end. */
  isRepeated?: true;
  /** Since when, in milliseconds since 1970, and how often the server has failed to take it, and how often after days. */
  failing?: { since: number; times: number; overdue?: number };
}

/** A request that has left this phone, kept for as long as an answer of the server's may not show what has become of it. */
export interface SentRequest extends Omit<QueueEntry, 'failing'> {
  /** The id of the queue entry; each try of it is a request of its own. */
  entry: string;
  /** In milliseconds since 1970, as the next one. */
  leftAt: number;
  /** When it was known that the server has taken it. */
  takenAt?: number;
  /** The server is done with it. Without an answer it may still be at work. */
  isOver?: true;
  /** What this phone knew of the record before. */
  before?: unknown;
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
  /** Oldest first. */
  sent: SentRequest[];
  /** Until the user has read of it. */
  lost: LostChange[];
}

export const CONNECTION_CHANGED = 'CONNECTION_CHANGED';
export const REQUEST_QUEUED = 'REQUEST_QUEUED';
export const REQUEST_CHANGED = 'REQUEST_CHANGED';
export const REQUEST_DEQUEUED = 'REQUEST_DEQUEUED';
export const REQUEST_SENT = 'REQUEST_SENT';
export const SENT_FORGOTTEN = 'SENT_FORGOTTEN';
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
/** Notes a request that leaves, and later what has become of it. */
export const requestSent = (request: SentRequest) => ({ type: REQUEST_SENT, request }) as const;
export const sentForgotten = (ids: string[]) => ({ type: SENT_FORGOTTEN, ids }) as const;
export const changeLost = (change: LostChange) => ({ type: CHANGE_LOST, change }) as const;
export const lossRead = (ids: string[]) => ({ type: LOSS_READ, ids }) as const;
/** The saved queue, once each entry is complete. */
export const queueRead = (entries: QueueEntry[], sent: SentRequest[]) => ({ type: QUEUE_READ, entries, sent }) as const;
/** For an account, or one of its children, that no longer exists. */
export const queueDropped = (user: number, kid?: number) => ({ type: QUEUE_DROPPED, user, kid }) as const;

export type NetworkAction = ReturnType<
  | typeof connectionChanged
  | typeof requestQueued
  | typeof requestChanged
  | typeof requestDequeued
  | typeof requestSent
  | typeof sentForgotten
  | typeof changeLost
  | typeof lossRead
  | typeof queueRead
  | typeof queueDropped
>;

const initialState: NetworkState = { isConnected: true, actionQueue: [], sent: [], lost: [] };

function withQueue(state: NetworkState, actionQueue: QueueEntry[]): NetworkState {
  return actionQueue.length === state.actionQueue.length ? state : { ...state, actionQueue };
}

/** In its place, if it was noted before. */
const withSent = (sent: SentRequest[], request: SentRequest) =>
  sent.some(({ id }) => id === request.id)
    ? sent.map((other) => (other.id === request.id ? request : other))
    : [...sent, request];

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
    case REQUEST_DEQUEUED:
      return withQueue(
        state,
        actionQueue.filter(({ id }) => id !== action.id),
      );
    case REQUEST_SENT:
      return { ...state, sent: withSent(state.sent, action.request) };
    case SENT_FORGOTTEN: {
      const sent = state.sent.filter(({ id }) => !action.ids.includes(id));
      return sent.length === state.sent.length ? state : { ...state, sent };
    }
    case CHANGE_LOST:
      return { ...state, lost: [...state.lost, action.change] };
    case LOSS_READ:
      return { ...state, lost: state.lost.filter(({ id }) => !action.ids.includes(id)) };
    case QUEUE_READ:
      return { ...state, actionQueue: action.entries, sent: action.sent };
    case QUEUE_DROPPED: {
      const stays = ({ user, kid }: QueueEntry) =>
        user !== action.user || (action.kid !== undefined && kid !== action.kid);
      const lost = action.kid === undefined ? state.lost.filter(({ user }) => user !== action.user) : state.lost;
      return { ...state, actionQueue: actionQueue.filter(stays), sent: state.sent.filter(stays), lost };
    }
    default:
      return state;
  }
}
