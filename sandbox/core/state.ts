import { mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import type { Lang } from '../content/types';

export type Flag = 0 | 1;

export interface Account {
  id: number;
  email: string;
  /** null: the account signs in at its organisation alone. */
  password: string | null;
  firstName: string;
  lastName: string;
  lang: Lang;
  companyName: string;
  professional: { maxKids: number } | null;
  termsAccepted: string | null;
  feedbackGiven: Flag;
  created: string;
  verified: boolean;
  /** Devices that sign out when they next ask for the account. */
  signOut: string[];
  likedTips: number[];
  likedVideos: number[];
  bookmarkedArticles: number[];
  bookmarkedClasses: { id: number; date: string }[];
  /** Which relationships a share can be given: 2 and 3, or 1 to 4. */
  userTypes: number[];
  /** "n of 5 live classes attended"; null shows no reward. */
  classesAttended: number | null;
}

export interface Mark {
  content_id: number;
  f: 1 | 0 | -1;
  fd: string | null;
  d: string;
  c: number;
  a: 1 | 0 | -1;
  ad: string;
  h: 1 | 0 | -1;
  hd: string;
}

export interface Vital {
  id: number;
  date: string;
  weight: number | '';
  height: number | '';
  head: number | '';
}

export const WEEKDAYS = ['day_sun', 'day_mon', 'day_tue', 'day_wed', 'day_thu', 'day_fri', 'day_sat'] as const;

export type ReminderDays = Record<(typeof WEEKDAYS)[number], Flag>;

export interface Reminder extends ReminderDays {
  id: number;
  userId: number;
  reminder_time: string;
  utc_time: string;
  state: Flag;
  mdate: string;
}

export interface Access {
  access_level: 1 | 2 | 3 | 4;
  access_reports_milestones: Flag;
  access_reports_activities: Flag;
  access_content_milestones: 0 | 1 | 2;
  access_content_vitals: 0 | 1 | 2;
  access_sharing_kid: Flag;
}

export interface Kid {
  id: number;
  ownerId: number;
  /** The owner's relationship to the child */
  role: string;
  name: string;
  gender: 'female' | 'male' | '';
  dob: string;
  duedate: string;
  created: string;
  changed: string;
  photo: { type: string; base64: string; date: string } | null;
  history: Mark[];
  milestones: { id: number; d: string; uc: Flag }[];
  vitals: Vital[];
  reminders: Reminder[];
  preferences: string;
  /** Day to activity ids */
  programs: Record<string, number[]>;
}

/** An invitation to a child and, once accepted, the access that it gives. */
export interface Share {
  id: number;
  kidId: number;
  senderId: number;
  userId: number | null;
  email: string;
  /** Missing for whom a professional has invited by address. */
  name: string | null;
  role: string;
  status: 0 | 1 | -1;
  access: Access;
  changed: string;
}

export interface Device {
  uuid: string;
  id: number;
  platform: string;
  pushToken: string;
}

/** The people who attend one run of a class together; its lessons start one after the other. */
export interface ClassGroup {
  id: number;
  classId: number;
  /** One moment for each lesson; null: no date (on-demand). */
  starts: (number | null)[];
  /** How many others hold a place */
  others: number;
  /** Once it is over: which lessons' recordings are still shown */
  recordings: boolean[];
}

export interface Enrolment {
  id: number;
  userId: number;
  groupId: number;
  created: string;
}

export interface Review {
  id: number;
  classId: number;
  userId: number | null;
  firstName: string;
  lastName: string;
  rating: number;
  text: string;
  /** UTC */
  date: string;
}

export interface ChatMessage {
  id: number;
  groupId: number;
  kind: 'class' | '1on1';
  /** Whose talk with the instructor this is; null in the chat of the whole group. */
  withUser: number | null;
  userId: number;
  teacherId: number | null;
  firstName: string;
  lastName: string;
  message: string;
  /** UTC */
  date: string;
  deleted: Flag;
}

/** What became of a record of the sample content since the seed. Its fields are those of the answers. */
export interface ContentChange {
  kind: string;
  id: number;
  date: string;
  withdrawn?: boolean;
  /** An added record begins as a copy of this one. */
  copyOf?: number;
  fields?: ChangedFields;
}

/** Fields of the answers in one language, or in both. */
export type ChangedFields = Partial<Record<Lang | 'both', Record<string, unknown>>>;

export interface State {
  version: 1;
  /** When the seed was planted; its days are counted from here. */
  planted: number;
  /** By how many days the class dates were moved on since. */
  classDaysMoved: number;
  publicToken: number;
  /** The last modification date given, by kind */
  lastDates: Record<string, string>;
  /** The last id given, by kind */
  lastIds: Record<string, number>;
  accounts: Account[];
  /** By the token's hash */
  sessions: Record<string, { userId: number; uuid: string; ended: boolean }>;
  passwordResets: Record<string, number>;
  /** Hashes of mailed codes, by address */
  codes: Record<string, string>;
  devices: Device[];
  kids: Kid[];
  shares: Share[];
  contentChanges: ContentChange[];
  /** Views, likes and shares that users added: "articles:801:views" */
  counts: Record<string, number>;
  votes: { userId: number; pollId: number; optionId: number }[];
  groups: ClassGroup[];
  enrolments: Enrolment[];
  reviews: Review[];
  positions: { userId: number; sessionId: number; position: string; date: string }[];
  chats: ChatMessage[];
  /** Up to which message a user has read a chat: "8:103:class" */
  chatsRead: Record<string, number>;
  settings: {
    location?: unknown;
    remote_config?: Record<string, unknown>;
    /** The app's version in the store; without one it is not there */
    store_version?: string;
    /** False: the ad service has no banner to show */
    ads?: boolean;
    /** Totals of the class overview that a test sets */
    browse?: Record<string, unknown>;
  };
}

/** The state as it was left, or null when there is none. An unreadable file is set aside, never overwritten. */
export function loadState(file: string): State | null {
  let text: string;
  try {
    text = readFileSync(file, 'utf8');
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code === 'ENOENT') return null;
    throw error;
  }
  try {
    const state = JSON.parse(text) as State;
    if (state.version === 1) return state;
  } catch {}
  renameSync(file, `${file}.unreadable`);
  return null;
}

export function saveState(file: string, state: State): void {
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(`${file}.new`, JSON.stringify(state), { mode: 0o600 });
  renameSync(`${file}.new`, file);
}
