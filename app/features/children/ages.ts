import { TODAY_DATE_FORMAT, WL_MAX_AGE } from '../../config/constants';
import { counted, strings } from '../../config/strings';
import { dayjs, daysBetween, fromServerClock, today } from '../../core/helpers/dates';
import { takenBy, type VitalRecord } from '../milestones/vitals';

// The app counts ages in eight ways, which differ at month ends, around a due date and between time zones. Each has its
// users: what a child may play, what the feed shows and what a form accepts hang on the exact count.

type MaybeDate = string | null | undefined;

/** What is needed to count the age of a child. */
export interface KidDates {
  id?: number;
  dob?: MaybeDate;
  duedate?: MaybeDate;
}

const MS_PER_DAY = 86_400_000;
/** A pregnancy of 40 weeks. */
const PREGNANCY_DAYS = 280;

/** The day from which an age counts: a child born early, or not yet born, counts from its due date. */
const referenceDate = (dob: MaybeDate, kid: KidDates | null | undefined) => kid?.duedate || dob;

/** Years and months between a day and today, as the calendar's numbers differ; a month counts once its day is reached. */
function calendarAge(date: string) {
  const [year = Number.NaN, month = Number.NaN, day = Number.NaN] = date
    .split('-')
    .map((part) => Number.parseInt(part, 10));
  const now = dayjs();
  return { years: now.year() - year, months: now.month() + 1 - month - (now.date() < day ? 1 : 0) };
}

/** Whole months of age, negative before the reference date; 0 without a date. It chooses the child's activities. */
export function _wl_calculateAge(dob: MaybeDate, kidId?: number | null, kid?: KidDates | null): number {
  const date = referenceDate(dob, Number(kidId) > 0 ? kid : undefined);
  if (!date) return 0;
  const { years, months } = calendarAge(date);
  return 12 * years + months;
}

/** Whole years of age; 0 without a date. */
export function _wl_calculateBirthYear(dob: MaybeDate, kidId?: number | null, kid?: KidDates | null): number {
  const date = referenceDate(dob, Number(kidId) > 0 ? kid : undefined);
  if (!date) return 0;
  const { years, months } = calendarAge(date);
  return months < 0 ? years - 1 : years;
}

/** Whole months since a date, where the real date of birth counts; -1 without a date. */
export function _wl_calculateMonths(date: MaybeDate): number {
  if (!date) return -1;
  const from = dayjs(date);
  const now = dayjs();
  const months = now.diff(from, 'month');
  // From the day after the third birthday on a child counts as older than 36 months.
  return months === 36 && (from.date() < now.date() || from.month() < now.month()) ? 37 : months;
}

/**
 * Whether a child is too old for the daily program, so that classes take its place. A child that was born early has the
 * program for longer, by as much as it was early.
 */
export const hasOutgrownProgram = (kid: KidDates | undefined): boolean =>
  _wl_calculateAge(kid?.dob, kid?.id, kid) > WL_MAX_AGE;

/** The same by the real date of birth, for texts about its development. */
export const isOlderByBirth = (kid: KidDates | undefined): boolean => _wl_calculateMonths(kid?.dob) > WL_MAX_AGE;

/**
 * Days since a date: yesterday gives 0, today and tomorrow give -1, later days count down; -1 without a date. Both days
 * are moved back by a month first, which changes the count near month ends.
 */
export function _wl_calculateAgeDays(date: MaybeDate): number {
  if (!date) return -1;
  return dayjs().subtract(1, 'month').diff(dayjs(date).subtract(1, 'month'), 'day') - 1;
}

/** Calendar days since the reference date, for the days of the home feed; -1 without a date. */
export function _wl_calculateAgeForFeed(dob: MaybeDate, kid?: KidDates | null): { totalDays: number } | -1 {
  const date = referenceDate(dob, kid);
  return date ? { totalDays: daysBetween(date, Date.now()) } : -1;
}

/** Whole spans of 24 hours since a date, from clock time to clock time; -1 without a date. */
export function _wl_calculateAgeForStats(date: MaybeDate): number {
  if (!date) return -1;
  const now = new Date();
  const then = dayjs(date).toDate();
  then.setHours(now.getHours(), now.getMinutes(), now.getSeconds(), now.getMilliseconds());
  return Math.trunc((now.getTime() - then.getTime()) / MS_PER_DAY);
}

export interface AgeWindow {
  startMonth: number;
  endMonth: number;
}

/** The months of age whose activities suit the child; undefined without a child or a readable date. */
export function getKidMonths(kid: KidDates | null | undefined): AgeWindow | undefined {
  if (kid?.id === undefined) return undefined;
  const age = _wl_calculateAge(kid.dob, kid.id, kid);
  if (Number.isNaN(age)) return undefined;
  if (age <= 1) return { startMonth: 0, endMonth: 1 };
  const months = age <= 21 ? 1 : age <= 24 ? 2 : age <= 30 ? 3 : 4;
  return { startMonth: age - months, endMonth: age };
}

/**
 * The text under a child's name.
 *
 * @param months of `_wl_calculateAge`
 * @param years of `_wl_calculateBirthYear`
 */
export function getKidAgeText(months: number, kid: KidDates, years: number): string {
  if (kid.duedate && !kid.dob) return calculatePregnancyWeek(kid.duedate);
  const adjusted = kid.duedate ? ` ${strings('adjusted_age')}` : '';
  if (months <= 0) return strings('newborn') + adjusted;
  if (months <= 36) return `${counted(months, 'months')}${adjusted}`;
  return `${counted(years, 'years')}${adjusted}`;
}

/** The age text of a child. */
export const ageText = (kid: KidDates) =>
  getKidAgeText(_wl_calculateAge(kid.dob, kid.id, kid), kid, _wl_calculateBirthYear(kid.dob, kid.id, kid));

/** Children youngest first; of the same age in their order. */
export const youngestFirst = <K extends KidDates>(kids: K[]): K[] =>
  kids
    .map((kid) => ({ kid, age: _wl_calculateAge(kid.dob, kid.id, kid) }))
    .sort((a, b) => a.age - b.age)
    .map(({ kid }) => kid);

const pregnantFor = (weeks: number) => counted(weeks, 'weeks_pregnant');

export const calculatePregnancyWeek = (duedate: string) => pregnantFor(40 - dayjs(duedate).diff(dayjs(), 'week'));

/** @param days since the reference date, negative before the birth */
export const calculateWeeks = (days: number | string) => pregnantFor(Math.ceil((PREGNANCY_DAYS + Number(days)) / 7));

/** The due date lies more than four weeks ahead: the child gets the whole catalogue instead of an age's activities. */
export const isDueLater = (kid: KidDates | undefined) =>
  Boolean(kid?.duedate) && _wl_calculateAgeDays(kid?.duedate) < -28;

/** A child not yet born has a due date instead of a date of birth, or a date of birth still ahead. */
export const isUnborn = (kid: KidDates | null | undefined) =>
  Boolean(kid?.dob ? !kid.duedate && dayjs(kid.dob).isAfter(dayjs()) : kid?.duedate);

/** In months. A child born before its due date counts as newborn until then. */
export function countedAge(kid: KidDates | undefined): number {
  const age = kid ? _wl_calculateAge(kid.dob, kid.id, kid) : 0;
  return isUnborn(kid) ? age : Math.max(age, 0);
}

/** Born early, and still more than four weeks before the original due date. */
export function isPrematureBaby(kid: KidDates | null | undefined): { isPremature: boolean } {
  return { isPremature: Boolean(kid?.dob) && isDueLater(kid ?? undefined) };
}

/** A due date between today and the length of a pregnancy ahead. */
export function isValidDueDate(date: string): boolean {
  const day = dayjs(date).format(TODAY_DATE_FORMAT);
  return day >= today() && day <= dayjs().add(PREGNANCY_DAYS, 'day').format(TODAY_DATE_FORMAT);
}

/** The day on this device on which a child was created. */
export const getKidCreatedDate = (cdate: string) => fromServerClock(cdate).format(TODAY_DATE_FORMAT);

const byDate = (entries: VitalRecord[] | undefined) =>
  [...(entries ?? [])].sort((a, b) => (a.date < b.date ? -1 : a.date > b.date ? 1 : 0));

type VitalsByKid = Record<number, VitalRecord[]> | undefined;

/** The child's growth entry at birth: the earliest since then, if it is from the first week. */
export function getBirthData(vitals: VitalsByKid, kid: KidDates | null | undefined): VitalRecord | undefined {
  const dob = kid?.dob;
  if (kid?.id === undefined || !dob) return undefined;
  const first = byDate(vitals?.[kid.id]).find(({ date }) => date >= dob);
  const weekOld = dayjs(dob).add(7, 'day').format(TODAY_DATE_FORMAT);
  return first && first.date.slice(0, weekOld.length) <= weekOld ? first : undefined;
}

/** The child's latest growth entry. */
export function getCurrentData(vitals: VitalsByKid, kid: KidDates | null | undefined): VitalRecord | undefined {
  return kid?.id === undefined ? undefined : byDate(takenBy(today(), vitals?.[kid.id] ?? [], kid.dob)).at(-1);
}
