import {
  byName,
  each,
  type Fields,
  list,
  maybe,
  number,
  orNull,
  record,
  text,
  word,
  yes,
} from '../../data/answers/readers';
import type { FeedbackQuestion, UserFeedbackRecord } from '../onboarding/feedbackRecords';

/** The signed-in user's account as the server keeps it. */
export interface UserRecord {
  id: number;
  email: string;
  first_name: string;
  last_name: string;
  dob: string | null;
  /** Professional accounts alone have one. */
  pro: { active_kids: number; max_kids: number } | null;
  terms_of_use_accepted: string | null;
  cdate: string;
  user_feedback_response_status: number;
}

/** The account answer: the record and what is kept apart from it. */
export interface UserAnswer extends UserRecord {
  favorite_tips: { tip_id: number }[];
  /** The devices that are to be signed out, by their uuid. */
  devices?: Record<string, boolean>;
}

const userFields: Fields<UserRecord> = {
  id: number,
  ...each(text, 'email', 'first_name', 'last_name', 'cdate'),
  ...each(orNull(text), 'dob', 'terms_of_use_accepted'),
  pro: orNull(record(each(number, 'active_kids', 'max_kids'))),
  user_feedback_response_status: number,
};

export const userAnswer = record<UserAnswer>({
  ...userFields,
  favorite_tips: list(record({ tip_id: number })),
  devices: maybe(byName(yes)),
});

/** A code of a campaign or an instructor, taken from a link that was opened while signed out. */
export interface AttributionCode {
  code: string;
  create_utc_datetime: string;
}

export interface PollRecord {
  id: number;
  category_name: string;
  /** UTC. */
  voting_end_date: string;
  poll: {
    question: { en: string; es: string };
    options: { id: number; en: string; es: string; number_of_users: number; voted: number }[];
  };
}

const languages = each(text, 'en', 'es');

const pollRecord = record<PollRecord>({
  id: number,
  ...each(text, 'category_name', 'voting_end_date'),
  poll: record({
    question: record(languages),
    options: list(record({ ...each(number, 'id', 'number_of_users', 'voted'), ...languages })),
  }),
});

export interface UserPollData {
  data: PollRecord[];
  lastModifiedDate?: string;
}

export const userPollData = record<UserPollData>({ data: list(pollRecord), lastModifiedDate: maybe(text) });

export interface RemoteConfigValues {
  /** Any text, also "false", offers the tile that explains the daily program. */
  tdPgmConfigVariable: string | false;
  class_tab_icon: string;
  stickyButtonConfigVariable: string;
  premium_loyalty_program_start_date: string;
  kidphoto_visible: boolean;
}

/** How the address's organisation signs its people in. */
export interface DomainInfo {
  code: number;
  auth_method?: 'sso' | 'domain' | 'none' | null;
  company_id?: number;
  auth0_org_id?: string;
  invitation_url?: string;
}

export const domainInfo = record<DomainInfo>({
  code: number,
  auth_method: orNull(word<'sso' | 'domain' | 'none'>()),
  company_id: maybe(number),
  ...each(maybe(text), 'auth0_org_id', 'invitation_url'),
});

/** An empty record: the server has a list of surveys, but none for this app. */
export type UserFeedbackData = UserFeedbackRecord | { question?: FeedbackQuestion };

export type OlderKidView = 'myfeed' | 'activity' | 'milestone' | 'mychild';
