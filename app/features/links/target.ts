/** A page of the app, by the name that push messages give it, and what it shows. */
export interface Target {
  page: string;
  data?: unknown;
}

/** One way to a target. */
export interface Opening {
  /** The link came while the app was open. */
  isRunning: boolean;
  /** While this target was looked up another one may have been opened, or the user has signed out. */
  isWanted(): boolean;
}

export const CLASSES: Target = { page: 'redirect_classes' };

/** The id at the beginning of what a link or a push message holds; undefined when there is none. */
export function leadingId(text: unknown): number | undefined {
  const id = Number(/^\/?(\d+)/.exec(String(text ?? ''))?.[1]);
  return id > 0 && Number.isSafeInteger(id) ? id : undefined;
}

/** The ids that follow a part of a path: "/classes/chat/12/1203" */
export const idsAfter = (part: string, path: unknown): (number | undefined)[] =>
  (String(path).split(part)[1] ?? '').split('/').map(leadingId);
