/** The fields that an action sets to its own fields of the same name, by the action's type. */
export type Replacements<S> = Readonly<Record<string, readonly (keyof S)[]>>;

/** The actions that such a table describes. */
export type ReplacingAction<S, R extends Replacements<S>> = {
  [T in keyof R]: { type: T } & Pick<S, R[T][number]>;
}[keyof R];

/** What an action of the table changes; undefined for any other. */
export function replacedBy<S>(replacements: Replacements<S>, action: { type: string }): Partial<S> | undefined {
  const names = replacements[action.type];
  return names && (Object.fromEntries(names.map((name) => [name, (action as S)[name]])) as Partial<S>);
}
