/*
 * Joins a user's enrolments to their groups and classes, and builds lists and answer records from
 * the joined rows. heldBy does the join; watching and myClasses filter its result, and
 * enrolmentRecord turns one row into the fields of an answer. Progress in on-demand classes comes
 * from state.positions, which is tied to a class only through the lesson's number. enrol is the
 * one function here that writes to the state.
 */
import type { Lang } from '../../content/types';
import { fromUtcText, latest, serverText, utcText } from '../../core/dates';
import type { Sandbox } from '../../core/sandbox';
import type { Account, ClassGroup, Enrolment } from '../../core/state';
import { findGroup, isOver, startOf } from './groups';
import { type ClassItem, classOfLesson, lessonId, teacherDate } from './records';

export interface Held {
  enrolment: Enrolment;
  group: ClassGroup;
  item: ClassItem;
}

/** A user's places, the newest first. */
export function heldBy(sandbox: Sandbox, account: Account, lang?: Lang): Held[] {
  // filter makes a new array, so the sort leaves state.enrolments in its own order.
  return sandbox.state.enrolments
    .filter(({ userId }) => userId === account.id)
    .sort((a, b) => b.id - a.id)
    .flatMap((enrolment) => {
      // An enrolment whose group or class is not found drops out here, so callers can rely on both
      // being there.
      const group = findGroup(sandbox, enrolment.groupId);
      const item = group && sandbox.catalogue.find('classes', group.classId);
      return item && (!lang || item.content.lang === lang) ? [{ enrolment, group, item }] : [];
    });
}

export const isOnDemand = ({ item }: Held): boolean => item.content.type === 'on-demand';

/**
 * Reads a length as a time of day on the first day of the epoch: "00:10:00" is 600,000 ms after
 * its start, which gives 600.
 */
const seconds = (duration: string) => fromUtcText(`1970-01-01 ${duration}`) / 1000;

const positionsIn = ({ state }: Sandbox, account: Account, classId: number) =>
  state.positions.filter(({ userId, sessionId }) => userId === account.id && classOfLesson(sessionId) === classId);

/** The part of an on-demand class that the user has seen, 0 to 1. */
export function watchedPart(sandbox: Sandbox, account: Account, { id, content }: ClassItem): number {
  const positions = new Map(
    positionsIn(sandbox, account, id).map(({ sessionId, position }) => [sessionId, seconds(position)]),
  );
  const total = content.lessons.reduce((sum, { duration }) => sum + seconds(duration), 0);
  // A lesson counts for at most its own length, which keeps the result from passing 1. With
  // lessons of 10 and 20 minutes and positions at 15 and 5 minutes, 600 + 300 of 1800 seconds give
  // 0.5.
  const seen = content.lessons.reduce(
    (sum, { duration }, at) => sum + Math.min(positions.get(lessonId(id, at)) ?? 0, seconds(duration)),
    0,
  );
  // Without lessons, or with empty ones only, the division would be 0 by 0.
  return total === 0 ? 0 : seen / total;
}

/** On-demand classes that the user has begun, the last watched one first. */
export function watching(sandbox: Sandbox, account: Account, lang: Lang): Held[] {
  const lastSeen = (held: Held) => latest(positionsIn(sandbox, account, held.item.id).map(({ date }) => date));
  return heldBy(sandbox, account, lang)
    .filter((held) => isOnDemand(held) && lastSeen(held) !== '')
    .sort((a, b) => lastSeen(b).localeCompare(lastSeen(a)));
}

export function enrolmentRecord(sandbox: Sandbox, { enrolment, group, item }: Held, media: string) {
  const start = startOf(group);
  // startOf reads the first lesson and isOver the last. A group that is not past gets no zoom_data
  // key at all, since spreading false adds nothing.
  const isPast = start !== null && isOver(sandbox, group);
  return {
    class_id: item.id,
    classes_schedule_id: group.id,
    classes_registrations_id: enrolment.id,
    mdate: item.date,
    classes_teacher_id: item.content.instructor,
    teacher_mdate: teacherDate(sandbox, item),
    purchased_date: enrolment.created,
    cdate: enrolment.created,
    reviewFlag: sandbox.state.reviews.some(({ classId, userId }) => classId === item.id && userId === enrolment.userId)
      ? 1
      : 0,
    utc_date_time: start === null ? null : utcText(start),
    ...(isPast && {
      zoom_data: group.starts.map((_start, at) => ({
        class_session_id: lessonId(item.id, at),
        zoom_call_download_url: `${media}/videos/recordings/${group.id}-${at + 1}.mp4`,
        displayBool: group.recordings[at] ?? false,
      })),
    }),
  };
}

/** Live classes are over some time after their last lesson; the app shows them then among the past ones. */
export function myClasses(sandbox: Sandbox, account: Account, lang: Lang) {
  const held = heldBy(sandbox, account, lang);
  const dated = held.filter((each) => !isOnDemand(each));
  return {
    active: dated.filter(({ group }) => !isOver(sandbox, group)),
    past: dated.filter(({ group }) => isOver(sandbox, group)),
    ondemand: held.filter(isOnDemand),
    watching: watching(sandbox, account, lang),
  };
}

export function enrol(sandbox: Sandbox, account: Account, group: ClassGroup): void {
  const created = serverText(sandbox.clock.now());
  sandbox.state.enrolments.push({ id: sandbox.nextId('enrolments'), userId: account.id, groupId: group.id, created });
  // The class's record holds enrolment counts and the viewer's places, so it changes with a new
  // enrolment though the content does not.
  sandbox.catalogue.touch('classes', group.classId);
}
