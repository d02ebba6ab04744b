import type { AppThunk } from '../../core/store/types';
import type { HeldClass } from '../attendedClasses/records';
import type { JoinedClass } from '../classCatalogue/records';
import type { PageName } from './openTarget';
import type { TopicChoice } from './topicTargets';

/** Passed on to the page of a class that the user has booked. */
interface HeldTarget {
  class: HeldClass;
  scheduleSessions: HeldClass[];
  myClassId: number;
}

/** What the page is to show: first an id or a path from the link or message, later what was found by it. */
export type LinkData = string | number | null | TopicChoice | JoinedClass | HeldTarget;

/** A page of the app, by the name that push messages give it, and what it shows. */
export interface Target {
  page: string;
  data?: LinkData;
}

/** One that the app itself names. */
export type OwnTarget = Target & { page: PageName };

/** The last step to a page. */
export type Way = AppThunk<unknown>;

/** One way to a target. */
export interface Opening {
  /** The link came while the app was open. */
  isRunning: boolean;
  /** Leads to the catalogue of classes, where the user waits for the rest. */
  waitInCatalogue(): void;
  /**
   * Waits until a condition is true.
   *
   * @returns false if the user has gone elsewhere in the meantime, read on for long, followed another link or signed
   * out
   */
  comes(holds: () => boolean): Promise<boolean>;
}

/**
 * Finds out how to open a target. It returns that as a step, and `openTarget` takes it: looking something up may take
 * long, and must not lead away a user who has gone on.
 */
export type Opener = (
  data: LinkData | undefined,
  opening: Opening,
) => AppThunk<Way | undefined | Promise<Way | undefined>>;

export const CLASSES: OwnTarget = { page: 'redirect_classes' };

/** The id at the beginning of a text from a link or a push message; undefined when there is none. */
export function leadingId(text: unknown): number | undefined {
  const id = Number(/^\/?(\d+)/.exec(String(text ?? ''))?.[1]);
  return id > 0 && Number.isSafeInteger(id) ? id : undefined;
}

/** The ids that follow a part of a path: "/classes/chat/12/1203" */
export const idsAfter = (part: string, path: unknown): (number | undefined)[] =>
  (String(path).split(part)[1] ?? '').split('/').map(leadingId);
