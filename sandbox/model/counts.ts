import type { State } from '../core/state';

/** Views, likes and shares that users added to those of the sample content. */
export const added = (state: State, kind: string, id: number, what: 'views' | 'likes' | 'shares'): number =>
  state.counts[`${kind}:${id}:${what}`] ?? 0;

export function count(state: State, kind: string, id: number, what: 'views' | 'likes' | 'shares', by = 1): void {
  state.counts[`${kind}:${id}:${what}`] = added(state, kind, id, what) + by;
}

/** Adds or removes an id; whether that changed anything. */
export function setListed(list: number[], id: number, wanted: boolean): boolean {
  const at = list.indexOf(id);
  if (wanted === at >= 0) return false;
  if (wanted) list.push(id);
  else list.splice(at, 1);
  return true;
}
