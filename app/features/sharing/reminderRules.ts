import { strings } from '../../config/strings';
import { isReminder, type ReminderRecord, type ReminderRequest, WEEKDAYS, type Weekday } from './reminders';

export type ReminderDays = Record<Weekday, 0 | 1>;

/** A day on a tile, in a sentence and in a list. */
export const DAY_TEXTS = {
  day_mon: { tile: 'monday', name: 'mon', letter: 'mondayText' },
  day_tue: { tile: 'tuesday', name: 'tue', letter: 'tuesdayText' },
  day_wed: { tile: 'wednesday', name: 'wed', letter: 'wednesdayText' },
  day_thu: { tile: 'thursday', name: 'thu', letter: 'thursdatText' },
  day_fri: { tile: 'friday', name: 'fri', letter: 'fridayText' },
  day_sat: { tile: 'saturday', name: 'sat', letter: 'saturdayText' },
  day_sun: { tile: 'sunday', name: 'sun', letter: 'sundayText' },
} as const;

export const daysWith = (isOn: (day: Weekday) => boolean) =>
  Object.fromEntries(WEEKDAYS.map((day) => [day, isOn(day) ? 1 : 0])) as ReminderDays;

/** "You will be reminded on Monday, Wednesday" */
export function selectionStatement(days: ReminderDays): string {
  const chosen = WEEKDAYS.filter((day) => days[day] === 1);
  if (chosen.length === 0) return strings('no_selected_days');
  if (chosen.length === WEEKDAYS.length) return strings('reminded_everyday');
  return strings('reminded_on') + chosen.map((day) => strings(DAY_TEXTS[day].name)).join(',');
}

/** Whether another reminder of the child rings at this time. */
export const isTimeTaken = (list: readonly ReminderRecord[], time: string, edited?: ReminderRecord): boolean =>
  list.some((entry) => entry.reminder_time === time && !(edited && isReminder(entry, edited)));

/** A stored reminder as it is sent, with what changes. */
export const requestFor = (kid_id: number, reminder: ReminderRecord, change: Partial<ReminderRequest>) =>
  ({
    kid_id,
    reminder_time: reminder.reminder_time,
    ...daysWith((day) => Boolean(reminder[day])),
    reminder_id: reminder.id,
    state: reminder.state ? 1 : 0,
    ...change,
  }) satisfies ReminderRequest;
