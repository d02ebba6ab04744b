/*
 * Answers from a group's starts, the clock and the enrolments whether the group can be joined, is
 * over or holds a user. The first and last lessons are taken by position, so starts must stand in
 * order of time; null marks a lesson without a date.
 */
import { HOUR } from '../../core/dates';
import type { Sandbox } from '../../core/sandbox';
import type { Account, ClassGroup, Enrolment } from '../../core/state';

/** Places are offered until shortly before the first lesson, and a group is over some time after its last. */
const LEAD = 2 * HOUR;
const LONGEST_LESSON = 2 * HOUR;

export const groupsOf = ({ state }: Sandbox, classId: number): ClassGroup[] =>
  state.groups.filter((group) => group.classId === classId);

export const findGroup = ({ state }: Sandbox, id: number): ClassGroup | undefined =>
  state.groups.find((group) => group.id === id);

export const startOf = (group: ClassGroup): number | null => group.starts[0] ?? null;

/**
 * An undated start counts as 0, the epoch, so such a group is not offered as open.
 */
const isAhead = (group: ClassGroup, from: number) => (startOf(group) ?? 0) > from;

/** Groups that can still be joined in time, the next one first. */
export const openGroups = (sandbox: Sandbox, classId: number): ClassGroup[] =>
  groupsOf(sandbox, classId)
    .filter((group) => isAhead(group, sandbox.clock.now() + LEAD))
    .sort((a, b) => (startOf(a) ?? 0) - (startOf(b) ?? 0));

export const isOver = ({ clock }: Sandbox, group: ClassGroup): boolean => {
  const last = group.starts.at(-1) ?? null;
  // A last lesson at 10:00 makes the group over from 12:00 on; with an undated last lesson it is
  // not over.
  return last !== null && last + LONGEST_LESSON <= clock.now();
};

/**
 * Unlike in isAhead, an undated lesson counts as still to come here.
 */
export const hasLessonAhead = ({ clock }: Sandbox, { starts }: ClassGroup): boolean =>
  starts.some((start) => start === null || start > clock.now());

export const enrolledIn = ({ state }: Sandbox, group: ClassGroup): number =>
  group.others + state.enrolments.filter(({ groupId }) => groupId === group.id).length;

/**
 * Without an account the id compared is undefined, which fits no enrolment.
 */
export const enrolmentIn = ({ state }: Sandbox, groupId: number, account: Account | null): Enrolment | undefined =>
  state.enrolments.find((enrolment) => enrolment.groupId === groupId && enrolment.userId === account?.id);
