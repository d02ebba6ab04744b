import { each, flag, list, number, orNull, record, text, word } from '../../data/answers/readers';
import { type KidMilestoneAnswer, kidMilestoneAnswer } from '../milestones/kidsMilestones';
import { type VitalRecord, vitalRecord } from '../milestones/vitals';
import { type ReminderRecord, reminderRecord } from '../sharing/reminders';
import { type AccessParams, accessFields, type SharedUserRecord, sharedUserRecord } from '../sharing/sharedUsers';

/** A child as the store keeps it. Its lists are in slices of their own, by the id of the child. */
export interface KidRecord extends Omit<AccessParams, 'sharing_user_id'> {
  id: number;
  name: string;
  /** "YYYY-MM-DD"; empty for a child not yet born. */
  dob: string;
  /** The expected due date, or the original one of a child born early; else empty. Ages count from it when it is set. */
  duedate: string;
  gender: 'female' | 'male' | '';
  /** The signed-in user's relationship to the child, in English. */
  role: string;
  /** When the child was created, on the server's clock. */
  cdate: string;
  /** When the profile, the photo or the user's access last changed. */
  kids_mdate: string;
  image_exists_bool: 0 | 1;
  /** Part of the photo's address. */
  image_mdate: string;
  /** The programs that the server holds for the recent days; these are not generated again. */
  recentSixDaysProgram?: DayProgram[];
}

/** A child in the answer of the children request. */
export interface KidAnswer extends KidRecord {
  history: HistoryEntry[];
  milestones: KidMilestoneAnswer[];
  vitals: VitalRecord[];
  reminder: ReminderRecord[];
  preferences: string;
  shared_users: SharedUserRecord[];
}

/** Stands for "no child" where a child is expected. */
export interface NoKid {
  id?: undefined;
}

/** A child's state for one activity. Flags are 1 when set, 0 when never set and -1 when withdrawn. */
export interface HistoryEntry {
  kid_id: number;
  content_id: number;
  /** Bookmarked, and the day of it. */
  f: number;
  fd?: string | null;
  /** The days of completion joined by ",", the latest last, and how many there are. */
  d: string;
  c: number;
  /** Too easy, and the day of it. */
  a: number;
  ad?: string;
  /** Too difficult, and the day of it. */
  h: number;
  hd?: string;
  n: string;
}

/** A child's program for one day as it travels: the ids of the activities, as in "[3,17]". */
export interface DayProgram {
  tdate: string;
  today: string;
}

export const dayProgram = record<DayProgram>(each(text, 'tdate', 'today'));

const historyEntry = record<Required<HistoryEntry>>({
  ...each(number, 'kid_id', 'content_id', 'c', 'f', 'a', 'h'),
  ...each(text, 'd', 'ad', 'hd', 'n'),
  fd: orNull(text),
});

export const kidAnswer = record<Required<KidAnswer>>({
  ...accessFields,
  id: number,
  ...each(text, 'name', 'dob', 'duedate', 'role', 'cdate', 'kids_mdate', 'image_mdate', 'preferences'),
  gender: word<KidRecord['gender']>(),
  image_exists_bool: flag,
  recentSixDaysProgram: list(dayProgram),
  history: list(historyEntry),
  milestones: list(kidMilestoneAnswer),
  vitals: list(vitalRecord),
  reminder: list(reminderRecord),
  shared_users: list(sharedUserRecord),
});

/** A child's program for one day: the ids of its activities in their order. An empty list waits to be filled. */
export type ProgramDay = number[];

/** By child, then by day "YYYY-MM-DD". */
export type ProgramDays = Record<number, Record<string, ProgramDay>>;

export interface TodayPrograms {
  past?: ProgramDays;
}

/** By child, then by activity. */
export type HistoryByKid = Record<number, Record<number, HistoryEntry>>;
