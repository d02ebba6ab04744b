import type { QueueEntry } from './network';

export type Key = (string | number | undefined)[];

/** How the queue knows the records that a user can change. Those of a child are the child's: the queue adds its id. */
export const keyOf = {
  activity: (id: number): Key => ['activity', id],
  program: (day: string): Key => ['program', day],
  milestone: (id: number): Key => ['milestone', id],
  growth: (day: string): Key => ['growth', day],
  materials: (): Key => ['materials'],
  profile: (): Key => ['profile'],
  /** By its id, or, as long as the server has not given it one, by its time. */
  reminder: (idOrTime: number | string | undefined): Key => ['reminder', idOrTime],
  access: (idOrEmail: string): Key => ['access', idOrEmail],
  /** Whom a professional has invited as a child's parent. */
  parent: (): Key => ['parent'],
  article: (id: number): Key => ['article', id],
  class: (id: number): Key => ['class', id],
  poll: (id: number): Key => ['poll', id],
  feedback: (id: number): Key => ['feedback', id],
  chat: (groupId: number, kind: string): Key => ['chat', groupId, kind],
  lesson: (id: number): Key => ['lesson', id],
  enrolment: (id: number): Key => ['enrolment', id],
  message: (groupId: number, id: number): Key => ['message', groupId, id],
};

type Keyed = Pick<QueueEntry, 'user' | 'key' | 'movedFrom'>;

/** Whether two requests change the same record. */
export function isSameRecord(one: Keyed, other: Keyed): boolean {
  const keys = [other.key, other.movedFrom];
  return (
    one.user === other.user && (keys.includes(one.key) || (one.movedFrom !== undefined && keys.includes(one.movedFrom)))
  );
}

/** All requests about a record, and about those whose place it has taken, or that have taken its place, and so on. */
export function ofSameRecord<R extends Keyed>(requests: R[], request: Keyed): R[] {
  const among = (known: Keyed[]) => requests.filter((other) => known.some((one) => isSameRecord(other, one)));
  let found = among([request]);
  for (let size = 0; found.length > size; found = among(found)) size = found.length;
  return found;
}

/** Whether a request changes what an earlier one of its kind makes or changes. */
export const goesOnWith = (later: QueueEntry, earlier: QueueEntry): boolean =>
  later.function === earlier.function && [later.key, later.movedFrom].includes(earlier.key);
