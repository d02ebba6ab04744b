import isEqual from 'fast-deep-equal';
import type { Language } from '../config/strings';
import { JUST_SAVED, NOT_SAVED } from '../core/actionTypes';
import type { AppThunk, RootState } from '../core/store/types';
import type { Reply } from './http';

// The outbox looks after most changes. Some are sent by their screens: the account, the children as such, answers to
// invitations, likes, places in classes. The server may answer from a copy that is some seconds old, which would take them
// off the screen again and into the next change. So whatever reads such records passes them through `withJustSaved`.

/** For so long an answer may show what stood there before. */
const OLD_NEWS = 60_000;

export const isRecent = (at: number) => Math.abs(Date.now() - at) < OLD_NEWS;

interface Change {
  of: 'user' | 'kids' | 'invitations' | 'tips' | 'feedvideos' | `${'live' | 'on-demand'} places ${Language}`;
  id: number;
  /** The changed fields as they were; absent for a record that was not there. */
  from?: object;
  /** And as they are now; absent for one that is gone. */
  to?: object;
}

type Noted = Change & { at: number };

export interface JustSavedState {
  /** In their order. */
  changes: Noted[];
}

export type JustSavedAction = { type: typeof JUST_SAVED | typeof NOT_SAVED; change: Noted };

export function justSavedReducer(state: JustSavedState = { changes: [] }, action: JustSavedAction): JustSavedState {
  switch (action.type) {
    case JUST_SAVED:
      return { changes: [...state.changes.filter(({ at }) => isRecent(at)), action.change] };
    case NOT_SAVED:
      return { changes: state.changes.filter((change) => change !== action.change) };
    default:
      return state;
  }
}

/** To be told once the server has taken a change. */
export const justSaved = (change: Change) => ({ type: JUST_SAVED, change: { ...change, at: Date.now() } }) as const;

/** Sends a change that shows already. */
export const sendShown =
  <T>(change: Change, request: () => Promise<Reply<T>>): AppThunk<Promise<Reply<T>>> =>
  async (dispatch) => {
    const noted = dispatch(justSaved(change));
    const reply = await request();
    if (!reply.ok) dispatch({ ...noted, type: NOT_SAVED });
    return reply;
  };

/** Only what stands as it did before a change is old news: any other value is somebody else's, and holds. */
function changed<T extends object>(record: T, { from = {}, to = {} }: Change): T {
  const isOld = ([field]: [string, unknown]) =>
    isEqual(record[field as keyof T], (from as Record<string, unknown>)[field]);
  const news = Object.entries(to).filter(isOld);
  return news.length === 0 ? record : { ...record, ...Object.fromEntries(news) };
}

/** What an answer tells of such records, with what this phone has saved since. */
export const withJustSaved = <T extends object>(
  of: Change['of'],
  records: T[],
  idOf: (record: T) => number | undefined,
  { justSaved }: RootState,
): T[] =>
  justSaved.changes
    .filter((change) => change.of === of && isRecent(change.at))
    .reduce((told, change) => {
      const isIt = (record: T) => idOf(record) === change.id;
      if (!change.to) return told.filter((record) => !isIt(record));
      if (change.from) return told.map((record) => (isIt(record) ? changed(record, change) : record));
      return told.some(isIt) ? told : told.concat(change.to as T);
    }, records);
