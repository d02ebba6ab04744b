export type Key = (string | number | undefined)[];

/** How the queue knows the records that a user can change. Requests about one record follow each other. */
export const keyOf = {
  activity: (kidId: number, id: number): Key => ['activity', kidId, id],
  program: (kidId: number, day: string): Key => ['program', kidId, day],
  milestone: (kidId: number, id: number): Key => ['milestone', kidId, id],
  growth: (kidId: number, day: string): Key => ['growth', kidId, day],
  materials: (kidId: number): Key => ['materials', kidId],
  /** By its id, or, as long as the server has not given it one, by its time. */
  reminder: (kidId: number, idOrTime: number | string | undefined): Key => ['reminder', kidId, idOrTime],
  access: (kidId: number, email: string): Key => ['access', kidId, email],
  /** Whom a professional has invited as a child's parent. */
  parent: (kidId: number): Key => ['parent', kidId],
  article: (id: number): Key => ['article', id],
  class: (id: number): Key => ['class', id],
  poll: (id: number): Key => ['poll', id],
  feedback: (id: number): Key => ['feedback', id],
  chat: (groupId: number, kind: string): Key => ['chat', groupId, kind],
  lesson: (id: number): Key => ['lesson', id],
  enrolment: (id: number): Key => ['enrolment', id],
  message: (groupId: number, id: number): Key => ['message', groupId, id],
};
