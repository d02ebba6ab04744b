import type { Action, Reducer } from 'redux';
import type { ThunkAction, ThunkDispatch } from 'redux-thunk';
// biome-ignore lint/style/noRestrictedImports: the type of the whole state is all that points up
import type { reducers } from '../../shell/rootReducer';

/** The whole state: what each reducer of the root reducer returns, under its key. */
export type RootState = {
  [K in keyof typeof reducers]: (typeof reducers)[K] extends Reducer<infer S, never> ? S : never;
};

export interface AnyAppAction extends Action<string> {
  // biome-ignore lint/suspicious/noExplicitAny: each slice types the fields of its own actions
  [field: string]: any;
}

/** A deferred step: runs with the store's `dispatch` and `getState`. */
export type AppThunk<R = void> = ThunkAction<R, RootState, unknown, AnyAppAction>;
export type AppDispatch = ThunkDispatch<RootState, unknown, AnyAppAction>;
export type GetState = () => RootState;

/** How a request has ended, as its action tells whoever dispatched it. */
export type Outcome = 'SUCCESS' | 'FAILED';
