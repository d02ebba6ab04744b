import type { Store } from 'redux';
import type { ThunkAction, ThunkDispatch } from 'redux-thunk';
// biome-ignore lint/style/noRestrictedImports: the type of the whole state is all that points up
import type { reducers } from '../../shell/rootReducer';
import type { StateLoaded } from './mergeSavedState';

/** The whole state: what each reducer of the root reducer returns, under its key. */
export type RootState = { [K in keyof typeof reducers]: ReturnType<(typeof reducers)[K]> };

/** Leaves out reducers that take any text as a type: with them the compiler would accept misspelt actions. */
type Named<A> = A extends { type: infer T } ? (string extends T ? never : A) : never;

/** Every action: what each reducer says that it takes. */
export type AppAction = Named<Parameters<(typeof reducers)[keyof typeof reducers]>[1]> | StateLoaded;

/** An action that is a function: it gets the store's `dispatch` and `getState`. */
export type AppThunk<R = void> = ThunkAction<R, RootState, unknown, AppAction>;
export type AppDispatch = ThunkDispatch<RootState, unknown, AppAction>;
export type AppStore = Store<RootState, AppAction> & { dispatch: AppDispatch };
export type GetState = () => RootState;

/** The result of a request, for whoever dispatched it. */
export type Outcome = 'SUCCESS' | 'FAILED';
