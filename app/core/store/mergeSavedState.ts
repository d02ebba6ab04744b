import type { Reducer } from 'redux';
import type { AnyAppAction } from './types';

export const STATE_LOADED = 'STATE_LOADED';

/**
 * Lays the saved slices over the initial ones, field by field: a field that the file lacks keeps its initial value. A
 * slice that has changed since the start keeps its value.
 */
export function mergeSavedState<S extends object>(reducer: Reducer<S, AnyAppAction>): Reducer<S, AnyAppAction> {
  let initial: S | undefined;
  return (state, action) => {
    if (action.type !== STATE_LOADED || !state) {
      const next = reducer(state, action);
      initial ??= next;
      return next;
    }
    const merged = { ...state } as Record<string, object>;
    for (const [name, saved] of Object.entries(action.slices as Record<string, object>)) {
      const slice = merged[name];
      if (slice && slice === (initial as Record<string, object>)[name]) merged[name] = { ...slice, ...saved };
    }
    return merged as S;
  };
}
