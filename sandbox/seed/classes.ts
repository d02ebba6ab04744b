import { reviews } from '../content/reviews';
import { DAY, HOUR, MINUTE, serverText, utcText } from '../core/dates';
import type { ClassGroup, Enrolment, Review, State } from '../core/state';

/** The class list that editors choose by hand, in pages */
export const customSlider = {
  en: { title: 'Our favorites', data: [[1, 13, 31, 14, 32, 15, 61, 16, 33, 62], [17, 34, 18], [35]] },
  es: { title: 'Nuestras favoritas' }, // the editors have chosen nothing yet
};

/** What the list of a topic's classes names beyond them, as the real server's sometimes does. */
export const TOPIC_EXTRAS: Record<number, number[]> = { 10: [12, 91] };

const WEEK = 7 * DAY;

/** Dates of a class from the moment of the seed: its groups, each with the starts of its lessons */
const DATES: Record<number, number[][]> = {
  1: [3 * DAY, 4 * DAY, 30 * HOUR, 90 * MINUTE].map((start) => [0, 1, 2, 3].map((week) => start + week * WEEK)),
  2: [[20 * MINUTE]],
  3: [[28 * MINUTE]],
  4: [[2 * DAY], [5 * DAY]],
  5: [[-DAY, DAY, 3 * DAY]],
  6: [[-3 * HOUR, 5 * HOUR, 24.5 * HOUR, 3 * DAY]],
  7: [[5 * DAY], [5 * DAY]],
  9: [[6 * DAY]],
  10: [
    [-10 * DAY, -9 * DAY],
    [8 * DAY, 9 * DAY],
  ],
  11: [[-35 * DAY]],
  12: [[-40 * DAY], [9 * DAY]],
  ...Object.fromEntries([2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13].map((days, at) => [13 + at, [[days * DAY]]])),
  25: [[-30 * MINUTE]],
  26: [[7 * DAY]],
  61: [[5 * DAY], [6 * DAY]],
  62: [[6 * DAY]],
  63: [[7 * DAY], [8 * DAY]],
  64: [[8 * DAY], [9 * DAY]],
  65: [[9 * DAY]],
  81: [[2 * DAY]],
  82: [[3 * DAY]],
  83: [[4 * DAY]],
  87: [[5 * DAY]],
  88: [[6 * DAY]],
  91: [[7 * DAY]],
  92: [[7 * DAY]],
  93: [[7 * DAY]],
};

const ON_DEMAND = [31, 32, 33, 34, 35, 36, 37, 38, 39, 40, 41, 42, 43, 44, 45, 46, 47, 48, 84, 85, 86];

/** An editor has given these groups new dates, so that their later lessons have the lower ids. */
export const BACKWARDS = [601];

/** Every place of these groups is taken. */
const FULL: Record<number, number> = { 102: 12, 401: 10, 402: 10 };

/** Lessons for one family, whose place is still free. */
const PRIVATE = [61, 62, 63, 64, 65, 87, 88];

/** Which recordings of past groups are still shown */
const RECORDINGS: Record<number, boolean[]> = { 1001: [true, false] };

export function seedGroups(planted: number): ClassGroup[] {
  const dated = Object.entries(DATES).flatMap(([classId, groups]) =>
    groups.map((starts, at) =>
      newGroup(
        Number(classId),
        at + 1,
        starts.map((start) => planted + start),
      ),
    ),
  );
  return [...dated, ...ON_DEMAND.map((classId) => newGroup(classId, 1, [null]))];
}

function newGroup(classId: number, n: number, starts: (number | null)[]): ClassGroup {
  const id = classId * 100 + n;
  const usual = starts[0] === null ? 20 + ((classId * 37) % 90) : (classId * 5) % 8;
  const others = FULL[id] ?? (PRIVATE.includes(classId) ? 0 : usual);
  return { id, classId, starts, others, recordings: RECORDINGS[id] ?? [] };
}

const HELD_BY_PARENT = [1201, 1101, 1001, 3701, 3801, 3901, 4001, 4101, 4201, 4301, 4401, 4501, 4601, 4701, 4801];
const HELD_LATELY = [601, 103, 201, 301, 6501];

/** Watched positions of lessons, by class: 38 half, 39 nearly and 41 quite to the end, the others begun */
const WATCHED: Record<number, string> = {
  38: '00:00:06',
  39: '00:00:49',
  41: '00:00:12',
  ...Object.fromEntries([42, 43, 44, 45, 46, 47, 48].map((classId) => [classId, '00:00:03'])),
};

export function seedHeldClasses(planted: number): Pick<State, 'enrolments' | 'positions'> {
  const places: [userId: number, groupId: number][] = [
    ...[...HELD_BY_PARENT, ...HELD_LATELY].map((groupId): [number, number] => [1, groupId]),
    [8, 103],
    [9, 103],
    [16, 8201],
    [16, 8401],
  ];
  const enrolments: Enrolment[] = places.map(([userId, groupId], at) => ({
    id: at + 1,
    userId,
    groupId,
    created: serverText(planted - (40 - at) * DAY),
  }));
  const positions = Object.entries(WATCHED).map(([classId, position], at) => ({
    userId: 1,
    sessionId: Number(classId) * 10 + 1,
    position,
    date: serverText(planted - 2 * DAY + at * HOUR),
  }));
  return { enrolments, positions };
}

/** Written by account 1 itself */
const OWN_REVIEW = 12;

export const seedReviews = (planted: number): Review[] =>
  reviews.map((review, at) => ({
    ...review,
    id: at + 1,
    userId: review.classId === OWN_REVIEW ? 1 : null,
    date: utcText(planted - (at + 3) * 20 * HOUR),
  }));
