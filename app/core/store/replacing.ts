/** For reducers that only copy fields of an action into the state: which fields, by the type of the action. */
export type Replacements<S> = Readonly<Record<string, readonly (keyof S)[]>>;

/** The actions that such a table describes. */
export type ReplacingAction<S, R extends Replacements<S>> = {
  [T in keyof R]: { type: T } & Pick<S, R[T][number]>;
}[keyof R];

/** The fields that such an action changes; undefined for any other action. */
export function replacedBy<S>(replacements: Replacements<S>, action: { type: string }): Partial<S> | undefined {
  const names = replacements[action.type];
  return names && (Object.fromEntries(names.map((name) => [name, (action as S)[name]])) as Partial<S>);
}
