import type { Action, Reducer } from 'redux';

export const STATE_LOADED = 'STATE_LOADED';

export interface StateLoaded {
  type: typeof STATE_LOADED;
  /** The saved fields of each slice. */
  slices: Record<string, object>;
}

export type Savable<T> = unknown extends T
  ? T
  : T extends Date | Map<unknown, unknown> | Set<unknown> | ((...args: never) => unknown)
    ? never
    : { [K in keyof T]: Savable<T[K]> };

/** Slices are saved field by field, as JSON. So no field can be a `Date`: it would come back as a text. */
type Slices<S> = { [K in keyof S]: S[K] extends readonly unknown[] ? never : Savable<S[K]> };

const isStateLoaded = (action: Action): action is StateLoaded => action.type === STATE_LOADED;

/**
 * Makes the state read-only, so that code which changes it in place fails in development: such a change would be
 * neither shown nor saved.
 */
function frozen<T>(value: T): T {
  if (typeof value !== 'object' || value === null || Object.isFrozen(value)) return value;
  Object.freeze(value);
  for (const part of Object.values(value)) frozen(part);
  return value;
}

/**
 * Puts the saved fields over the initial ones. A field that was not saved keeps its initial value, and so does a whole
 * slice that has changed since the start.
 */
export function mergeSavedState<S extends Slices<S>, A extends Action>(
  reducer: Reducer<S, A>,
): Reducer<S, A | StateLoaded> {
  let initial: S | undefined;
  const reduce = (state: S | undefined, action: A | StateLoaded): S => {
    if (!isStateLoaded(action) || !state) {
      const next = reducer(state, action as A);
      if (!state) initial = next;
      return next;
    }
    const merged = { ...state } as Record<string, object>;
    for (const [name, saved] of Object.entries(action.slices)) {
      const slice = merged[name];
      if (slice && slice === (initial as Record<string, object>)[name]) merged[name] = { ...slice, ...saved };
    }
    return merged as S;
  };
  return __DEV__ ? (state, action) => frozen(reduce(state, action)) : reduce;
}
