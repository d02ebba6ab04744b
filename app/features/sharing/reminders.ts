import {
  CLEAR_KIDS_STATE,
  KIDS_BADGES,
  KIDS_REMINDERS_FETCHED,
  NOTIFICATION_ASKED,
  REGISTRATION_VALUE_FETCHED,
  REMINDER_CLOCK_NOTED,
  REMINDER_FAILED,
  SAVE_REMINDER_DATA,
  SAVING_REMINDER,
  SHOW_REMINDER,
  SUCCESS_REMINDER,
} from '../../core/actionTypes';
import { withFields } from '../../core/helpers/references';
import { each, flag, numberOrNone, record, text } from '../../data/answers/readers';
import { timeOfDay } from './reminderTime';

export const WEEKDAYS = ['day_mon', 'day_tue', 'day_wed', 'day_thu', 'day_fri', 'day_sat', 'day_sun'] as const;
export type Weekday = (typeof WEEKDAYS)[number];

export interface ReminderSettings extends Record<Weekday, 0 | 1> {
  /** Local time of day, as in "09:41 AM". */
  reminder_time: string;
  /** On or off. */
  state: 0 | 1;
}

/** A play reminder of a child. */
export interface ReminderRecord extends ReminderSettings {
  /** Empty until the server has stored the reminder. */
  id: number | '';
  mdate: string;
}

export const reminderRecord = record<ReminderRecord>({
  id: numberOrNone,
  reminder_time: timeOfDay,
  mdate: text,
  ...each(flag, 'state', ...WEEKDAYS),
});

type ReminderKey = Pick<ReminderRecord, 'id' | 'reminder_time'>;

/** Whether the server has not stored a reminder yet. */
export const isNewReminder = (id: number | string | undefined) => id === '' || id === undefined;

/**
 * Ids may come as numbers or texts. What the server has not stored yet has none and is known by its time, which no other
 * reminder of the child has; so it is found again once it is stored.
 */
export const isReminder = (reminder: ReminderKey, { id, reminder_time }: ReminderKey) =>
  isNewReminder(id) ? reminder.reminder_time === reminder_time : String(reminder.id) === String(id);

/** A play reminder as the app sends it. */
export interface ReminderRequest extends ReminderSettings {
  kid_id: number;
  /** Empty for a new reminder. */
  reminder_id: number | '';
  utc_time?: string;
  /** For which its editor has tried to save a new one before. */
  formerTime?: string;
}

/** The badge that the home feed shows for a child's day. */
export interface DailyBadgeRecord {
  date: string;
  currentBadge: number;
  /** The day of the child's first badge. */
  startingDate: string;
}

export interface RemindersState {
  /** By child, in the server's order. */
  _wl_reminders: Record<number, ReminderRecord[]>;
  /** What the device's clock was behind UTC, in minutes, when the server learned last when to ring. */
  clockOffset?: number;
  /** An account was created on this device; the next start offers a reminder. */
  registrationValue: boolean;
  showReminderVal: boolean;
  savingReminder: boolean;
  /** The system was asked for permission to send push messages. */
  notificationValue: boolean;
  /** Waits while the user is in the system's settings. */
  savedReminder: ReminderRequest | { kid_id?: undefined };
  /** By child; each list holds one badge. */
  _wl_badges: Record<number, DailyBadgeRecord[]>;
}

export type RemindersAction =
  | { type: typeof KIDS_REMINDERS_FETCHED; _wl_reminders: RemindersState['_wl_reminders'] }
  | {
      type: typeof REGISTRATION_VALUE_FETCHED | typeof SHOW_REMINDER | typeof NOTIFICATION_ASKED;
      payload: boolean;
    }
  | { type: typeof REMINDER_CLOCK_NOTED; clockOffset: number }
  | { type: typeof SAVE_REMINDER_DATA; payload: RemindersState['savedReminder'] }
  | { type: typeof KIDS_BADGES; _wl_badges: RemindersState['_wl_badges'] }
  | {
      type: typeof SAVING_REMINDER | typeof SUCCESS_REMINDER | typeof REMINDER_FAILED | typeof CLEAR_KIDS_STATE;
    };

const initialState: RemindersState = {
  _wl_reminders: {},
  registrationValue: false,
  showReminderVal: false,
  savingReminder: false,
  notificationValue: false,
  savedReminder: {},
  _wl_badges: {},
};

export function reminders(state = initialState, action: RemindersAction): RemindersState {
  switch (action.type) {
    case KIDS_REMINDERS_FETCHED:
      return withFields(state, { _wl_reminders: action._wl_reminders });
    case REMINDER_CLOCK_NOTED:
      return withFields(state, { clockOffset: action.clockOffset });
    case REGISTRATION_VALUE_FETCHED:
      return withFields(state, { registrationValue: action.payload });
    case SHOW_REMINDER:
      return withFields(state, { showReminderVal: action.payload });
    case SAVING_REMINDER:
      return withFields(state, { savingReminder: true });
    case SUCCESS_REMINDER:
    case REMINDER_FAILED:
      return withFields(state, { savingReminder: false });
    case NOTIFICATION_ASKED:
      return withFields(state, { notificationValue: action.payload });
    case SAVE_REMINDER_DATA:
      return withFields(state, { savedReminder: action.payload });
    case KIDS_BADGES:
      return withFields(state, { _wl_badges: action._wl_badges });
    case CLEAR_KIDS_STATE:
      return withFields(state, { _wl_reminders: initialState._wl_reminders });
    default:
      return state;
  }
}
