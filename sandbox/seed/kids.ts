/*
 * Plants the children of the sample accounts, with ages counted back from the day of the seed, so
 * that they are equally old whenever it is planted. Table rows become full records first; then a
 * few chosen children are filled in place with measurements, milestones, marks, programs and
 * reminders. The filling looks for content by the date of birth, so it has to come after the
 * records are built.
 */
import type { Sources } from '../core/catalogue';
import { daysLater, monthsBetween, monthsLater } from '../core/dates';
import type { Kid, Reminder, ReminderDays } from '../core/state';
import { drawPicture } from '../media/drawing';
import { type MarkKind, markActivity } from '../model/history';

type Row = [id: number, ownerId: number, name: string, gender: Kid['gender'], months: number, days: number];

/** Children by their age on the day of the seed. */
const BORN: Row[] = [
  [101, 1, 'Leo', 'male', 14, 5],
  [102, 1, 'Mia', 'female', 5, 4],
  [103, 1, 'Noa', 'female', 26, 10],
  [111, 2, 'Ida', 'female', 0, 2],
  [112, 2, 'Ben', 'male', 2, 0],
  [113, 2, 'Eva', 'female', 10, 0],
  [114, 2, 'Tom', 'male', 22, 0],
  [115, 2, 'Lia', 'female', 36, 0],
  [121, 4, 'Max', 'male', 30, 0],
  [122, 4, 'Zoe', 'female', 38, 0],
  [123, 4, 'Kim', 'female', 40, 0],
  [131, 5, 'Sam', 'male', 41, 0],
  [132, 5, 'Amy', 'female', 45, 0],
  [141, 6, 'Eli', 'male', 0, 16],
  [142, 6, 'Ana', 'female', 8, 0],
  [151, 8, 'Joy', 'female', 8, 0],
  [152, 8, 'Rob', 'male', 30, 0],
  [153, 8, 'Liz', 'female', 18, 0],
  [161, 12, 'Ari', 'male', 12, 0],
  [171, 13, 'Pia', 'female', 3, 0],
  [172, 13, 'Jon', 'male', 7, 0],
  [173, 13, 'Eve', 'female', 13, 0],
  [174, 13, 'Ned', 'male', 19, 0],
  [175, 13, 'Fay', 'female', 25, 0],
  [181, 14, 'Abe', 'male', 1, 0],
  [182, 14, 'Bea', 'female', 4, 0],
  [183, 14, 'Cal', 'male', 9, 0],
  [184, 14, 'Dot', 'female', 15, 0],
  [185, 14, 'Eli', 'male', 21, 0],
  [186, 14, 'Flo', 'female', 36, 0],
  [191, 15, 'Gus', 'male', 6, 0],
  [192, 15, 'Hal', 'male', 12, 0],
  [193, 15, 'Isa', 'female', 24, 0],
  [201, 16, 'Sol', 'female', 14, 0],
  [202, 16, 'Luis', 'male', 5, 0],
];

/** Expected in so many days */
const EXPECTED: [id: number, ownerId: number, days: number][] = [
  [104, 1, 60],
  [143, 6, 20],
];

/**
 * Ids of accounts, not of children: newKid gives the children of these owners another role.
 */
const PROFESSIONALS = [14, 15];

interface Seed {
  sources: Sources;
  today: string;
  /** Modification date of everything planted */
  date: string;
}

export function seedKids(seed: Seed): Kid[] {
  const { today } = seed;
  // Months are taken off first, then days: Leo is born 14 months before today and then five days
  // earlier. As months differ in length, the other order could end on another day.
  const born = BORN.map(([id, ownerId, name, gender, months, days]) =>
    newKid(seed, { id, ownerId, name, gender, dob: daysLater(monthsLater(today, -months), -days) }),
  );
  const expected = EXPECTED.map(([id, ownerId, days]) =>
    newKid(seed, { id, ownerId, duedate: daysLater(today, days) }),
  );
  const kids = [...born, ...expected].sort((a, b) => a.id - b.id);
  // The cast hides a failed search: with an id that is in neither table, the assignments below
  // would throw.
  const kid = (id: number) => kids.find((candidate) => candidate.id === id) as Kid;
  // Two early births: 141 was born 16 days ago and is due in 40, so 56 days early; 142 was due 35
  // days after birth.
  kid(141).duedate = daysLater(today, 40);
  kid(142).duedate = daysLater(kid(142).dob, 35);
  kid(101).photo = photoOf('Leo', seed);
  kid(161).photo = photoOf('Ari', seed);
  fillLeo(kid(101), seed);
  fillMia(kid(102), seed);
  fillNoa(kid(103), seed);
  fillEva(kid(113), seed);
  return kids;
}

/**
 * `known` comes last and so wins over the defaults. The lists and `programs` are made anew in each
 * call, because the fill functions change them in place and shared ones would mix the children's
 * data.
 */
const newKid = ({ date }: Seed, known: Partial<Kid> & Pick<Kid, 'id' | 'ownerId'>): Kid => ({
  role: PROFESSIONALS.includes(known.ownerId) ? 'Development Professional' : 'Mother',
  name: '',
  gender: '',
  dob: '',
  duedate: '',
  created: '2024-03-02 10:00:00',
  changed: date,
  photo: null,
  history: [],
  milestones: [],
  vitals: [],
  reminders: [],
  preferences: '',
  programs: {},
  ...known,
});

/**
 * Keeps each drawn picture by name, so planting again does not draw it again. The date is not kept
 * but taken from the current seed.
 */
const photos = new Map<string, string>();

function photoOf(name: string, { date }: Seed): Kid['photo'] {
  const base64 = photos.get(name) ?? drawPicture('I am', name).toString('base64');
  photos.set(name, base64);
  return { type: 'image/png', base64, date };
}

/** Public activities for a child's age, one category after the other. */
function activitiesFor({ sources, today }: Seed, { dob }: Kid): number[] {
  // Activities of the child's present month and the next one fit. The seven rounds below change
  // the order without losing any: ten come out as places 0, 7, 1, 8, 2, 9, 3, 4, 5, 6.
  const month = monthsBetween(dob, today);
  const suitable = sources.activities
    .filter((activity) => activity.public !== false && [month, month + 1].includes(activity.month))
    .map(({ id }) => id);
  // Neighbours in the content are alike: take every seventh.
  return [0, 1, 2, 3, 4, 5, 6].flatMap((start) => suitable.filter((_id, at) => at % 7 === start));
}

/** Five activities for each of some days, the first `from` days ago. */
function plan(seed: Seed, kid: Kid, from: number, to: number): void {
  const activities = activitiesFor(seed, kid);
  for (let ago = from; ago >= to; ago -= 1) {
    // Moves on by five a day and wraps early enough to leave five to take. With 18 activities the
    // divisor is 13, so the days start at 0, 5, 10, 2, 7. With five or fewer, each day gets the
    // whole list.
    const first = ((from - ago) * 5) % Math.max(1, activities.length - 5);
    kid.programs[daysLater(seed.today, -ago)] = activities.slice(first, first + 5);
  }
}

/**
 * `at` is a place in the same order that plan uses, so places 0 to 4 are also the first planned
 * day. A place beyond the list is skipped.
 */
function mark(seed: Seed, kid: Kid, marks: [at: number, kind: MarkKind, daysAgo: number][]): void {
  const activities = activitiesFor(seed, kid);
  for (const [at, kind, daysAgo] of marks) {
    const activity = activities[at];
    if (activity) markActivity(kid.history, activity, kind, 1, daysLater(seed.today, -daysAgo));
  }
}

/** Ticks the milestones of a month for which `isReached` holds; `at` is a milestone's place in its category. */
function reach(seed: Seed, kid: Kid, month: number, isReached: (category: number, at: number) => boolean): void {
  const places = new Map<number, number>();
  const reached = seed.sources.milestones.filter((milestone) => {
    if (milestone.month !== month || milestone.public === false) return false;
    // Counted before isReached is asked, so a place depends only on the order of the sources, not
    // on what was ticked.
    const at = places.get(milestone.category) ?? 0;
    places.set(milestone.category, at + 1);
    return isReached(milestone.category, at);
  });
  // The day the month was over, or today if that is still to come; sorting needs dates whose text
  // order is their order in time. For Mia, at five months and four days, month 4 gives the day she
  // turned five months and month 5 gives today.
  const [d = seed.today] = [monthsLater(kid.dob, month + 1), seed.today].sort();
  kid.milestones.push(...reached.map(({ id }) => ({ id, d, uc: 0 as const })));
}

const NO_DAY: ReminderDays = { day_sun: 0, day_mon: 0, day_tue: 0, day_wed: 0, day_thu: 0, day_fri: 0, day_sat: 0 };
const EVERY_DAY: ReminderDays = { day_sun: 1, day_mon: 1, day_tue: 1, day_wed: 1, day_thu: 1, day_fri: 1, day_sat: 1 };

function reminder({ date, today }: Seed, id: number, time: string, days: ReminderDays, state: 0 | 1): Reminder {
  // Read in the time zone of the running process: two hours ahead of UTC, 08:00 AM becomes
  // 06:00:00. A time that Date cannot read makes toISOString throw.
  const utc = new Date(`${today} ${time}`).toISOString().slice(11, 19);
  return { id, userId: 1, reminder_time: time, utc_time: utc, ...days, state, mdate: date };
}

function fillLeo(leo: Kid, seed: Seed): void {
  const growth: [monthsAgo: number, weight: number, height: number, head: number][] = [
    [9, 7.4, 66, 42.5],
    [6, 8.6, 71, 44.6],
    [3, 9.4, 74.5, 45.8],
  ];
  // The state keeps one last id for the measurements of all children, so the numbers must not
  // overlap: 1 to 3 here, 11 to 18 for Mia.
  leo.vitals = growth.map(([monthsAgo, weight, height, head], at) => ({
    id: 1 + at,
    date: monthsLater(seed.today, -monthsAgo),
    weight,
    height,
    head,
  }));
  // Eleven days, the latest ten days ago, so Leo has no program for today.
  plan(seed, leo, 20, 10);
  leo.reminders = [
    reminder(seed, 1, '08:00 AM', EVERY_DAY, 0),
    reminder(seed, 2, '09:30 AM', EVERY_DAY, 1),
    reminder(seed, 3, '05:15 PM', { ...NO_DAY, day_tue: 1, day_sat: 1 }, 1),
  ];
}

function fillMia(mia: Kid, seed: Seed): void {
  const birth = mia.dob;
  const growth: [date: string, weight: number, height: number | '', head: number][] = [
    [daysLater(birth, 2), 3.2, 49.5, 34],
    [monthsLater(birth, 1), 4.2, 53.6, 36.4],
    [monthsLater(birth, 2), 5.1, 57, 38.2],
    [monthsLater(birth, 3), 5.8, 59.7, 39.5],
    [daysLater(monthsLater(birth, 3), 15), 10.6, 60.9, 40], // a typing error, far outside the bands
    [monthsLater(birth, 4), 6.4, 62.1, 40.6],
    [monthsLater(birth, 5), 6.9, 64, 41.4],
    [seed.today, 7, '', 41.5],
  ];
  mia.vitals = growth.map(([date, weight, height, head], at) => ({ id: 11 + at, date, weight, height, head }));

  // Different degrees of progress: two categories in month 1, nothing in month 2, everything
  // public in month 3, two per category in month 4, and a single one in four categories of month
  // 5.
  reach(seed, mia, 1, (category) => category <= 2);
  reach(seed, mia, 3, () => true);
  reach(seed, mia, 4, (_category, at) => at < 2);
  reach(seed, mia, 5, (category, at) => category >= 2 && category <= 5 && at === 0);

  // Place 11 is completed on three different days, and place 3 is both completed and a favorite.
  mark(seed, mia, [
    [0, 'completed', 49],
    [1, 'completed', 43],
    [2, 'completed', 36],
    [3, 'completed', 30],
    [4, 'completed', 22],
    [5, 'completed', 15],
    [6, 'completed', 9],
    [7, 'completed', 4],
    [8, 'completed', 4],
    [9, 'completed', 4],
    [10, 'completed', 2],
    [11, 'completed', 12],
    [11, 'completed', 5],
    [11, 'completed', 1],
    [3, 'favorites', 28],
    [12, 'favorites', 10],
    [13, 'favorites', 1],
    [14, 'archived', 6],
    [15, 'advanced', 0],
    [16, 'advanced', 20],
    [17, 'advanced', 21],
  ]);
  plan(seed, mia, 6, 0);
}

function fillNoa(noa: Kid, seed: Seed): void {
  reach(seed, noa, 24, (category) => category <= 4);
  reach(seed, noa, 25, (category, at) => category <= 3 && at === 0);
}

function fillEva(eva: Kid, seed: Seed): void {
  mark(seed, eva, [
    [0, 'completed', 3],
    [1, 'favorites', 2],
    [2, 'archived', 5],
    [3, 'advanced', 1],
  ]);
  plan(seed, eva, 5, 0);
}
