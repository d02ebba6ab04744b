import type { Action, Reducer } from 'redux';
import { LOGOUT_SUCCESS } from '../actionTypes';
import { withFields } from '../helpers/references';

/** Whether a field stays when the session ends. */
type Choice = (field: string) => boolean;

/** The fields of each slice that the next user of this device finds. */
export type Kept<S> = { readonly [K in keyof S]?: readonly (keyof S[K] & string)[] | Choice };

export const everyField: Choice = () => true;

export function isKept<S>(kept: Kept<S>, slice: keyof S, field: string): boolean {
  const choice: readonly string[] | Choice = kept[slice] ?? [];
  return typeof choice === 'function' ? choice(field) : choice.includes(field);
}

/**
 * Empties all slices when a session ends, except for the named fields. So a new slice is emptied, too, without a word
 * of its own.
 */
export function endSessions<S extends object, A extends Action>(
  reducer: (state: NoInfer<S> | undefined, action: A) => S,
  kept: Kept<NoInfer<S>>,
): Reducer<S, A> {
  return (state, action) => {
    if (action.type !== LOGOUT_SUCCESS || !state) return reducer(state, action);
    const next = reducer(undefined, action);
    for (const name of Object.keys(kept) as (keyof S)[]) {
      const outlives = Object.entries(state[name] as object).filter(([field]) => isKept(kept, name, field));
      next[name] = withFields(next[name] as object, Object.fromEntries(outlives)) as S[keyof S];
    }
    return next;
  };
}
