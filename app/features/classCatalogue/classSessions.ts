import { secondsToHHMMSS, totalSeconds } from '../../core/helpers/durations';

interface Dated {
  utc_date_time: string;
  classes_schedule_id: number;
}

/**
 * A class's schedules, each as its lessons in order; they come by their first lesson, and two that start together by
 * their id.
 */
export function getOrderedSchedules<T extends Dated>(sessions: T[] | null | undefined): T[][] {
  const groups = new Map<number, T[]>();
  for (const session of sessions ?? []) {
    const group = groups.get(session.classes_schedule_id);
    if (group) group.push(session);
    else groups.set(session.classes_schedule_id, [session]);
  }
  const byStart = (a: Dated | undefined, b: Dated | undefined) => {
    if (!a || !b || a.utc_date_time === b.utc_date_time) return 0;
    return a.utc_date_time < b.utc_date_time ? -1 : 1;
  };
  return [...groups]
    .map(([id, group]) => ({ id, lessons: group.sort(byStart) }))
    .sort((a, b) => byStart(a.lessons[0], b.lessons[0]) || a.id - b.id)
    .map(({ lessons }) => lessons);
}

interface Lesson {
  duration?: string | null;
  position?: string | null;
}

const sum = (times: (string | null | undefined)[]) =>
  times.reduce((seconds, time) => seconds + (time ? totalSeconds(time) : 0), 0);

/** The length of an on-demand class; the hours go on past a day. */
export const getOndemandClassDuraion = (sessions: Lesson[]): string =>
  secondsToHHMMSS(sum(sessions.map(({ duration }) => duration)));

/** How much of a class has been watched, in percent. */
export function getCompletionProgress({ sessions }: { sessions?: Lesson[] | null }): number | string {
  // older databases hold the word
  const positions = (sessions ?? []).map(({ position }) => position).filter((at) => at && at !== 'undefined');
  const total = sum((sessions ?? []).map(({ duration }) => duration));
  if (positions.length === 0 || total === 0) return 0;
  return ((100 * sum(positions)) / total).toFixed(2);
}
