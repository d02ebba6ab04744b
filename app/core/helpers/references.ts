import isEqual from 'fast-deep-equal';

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * Returns `next`, but keeps each part of `previous` that is equal to it. So a refresh that brings the same data again
 * draws and saves nothing.
 */
export function reuse<T>(previous: unknown, next: T): T {
  if (isEqual(previous, next)) return previous as T;
  if (Array.isArray(previous) && Array.isArray(next)) {
    return next.map((item, index) => reuse(previous[index], item)) as T;
  }
  if (isRecord(previous) && isRecord(next)) {
    return Object.fromEntries(Object.entries(next).map(([name, value]) => [name, reuse(previous[name], value)])) as T;
  }
  return next;
}

/** The state with some fields changed. The same object when they have these values already. */
export function withFields<S extends object>(state: S, fields: Partial<S>): S {
  const changes = Object.entries(fields) as [keyof S, S[keyof S]][];
  return changes.some(([name, value]) => !Object.is(state[name], value)) ? { ...state, ...fields } : state;
}

/** The record without one key. The same object when it has no such key. */
export function without<V>(record: Record<number, V>, key: number): Record<number, V> {
  if (!(key in record)) return record;
  const { [key]: _, ...rest } = record;
  return rest;
}
