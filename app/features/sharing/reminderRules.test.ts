/*
 * Checks the sentence that sums up a reminder's days, and the rule that two reminders may not
 * share a time. The edited reminder itself does not count as a clash.
 */
import { daysWith, isTimeTaken, selectionStatement } from './reminderRules';
import type { ReminderRecord, Weekday } from './reminders';

it.each([
  [[], 'You have not selected any days'],
  [['day_wed', 'day_mon'], 'You will be reminded on Monday, Wednesday'],
  [['day_mon', 'day_tue', 'day_wed', 'day_thu', 'day_fri', 'day_sat', 'day_sun'], 'You will be reminded every day'],
])('says for %j: %s', (chosen, sentence) => {
  // The days are picked by a yes-or-no question, so the order of `chosen` is lost: Wednesday
  // before Monday is still read out as Monday, Wednesday.
  expect(selectionStatement(daysWith((day: Weekday) => chosen.includes(day)))).toBe(sentence);
});

const reminder = (id: number | '', reminder_time: string): ReminderRecord => ({
  id,
  reminder_time,
  ...daysWith(() => true),
  state: 1,
  mdate: '',
});

const stored = reminder(1, '08:00 AM');
const unsent = reminder('', '09:00 AM');
/**
 * Both unsent reminders have the id '', so an id alone cannot tell the edited one from the other.
 */
const list = [stored, unsent, reminder('', '10:00 AM')];

it.each([
  ['a new reminder at a free time', '07:00 AM', undefined, false],
  ['a new reminder at the time of another', '08:00 AM', undefined, true],
  ['a reminder that keeps its time', '08:00 AM', stored, false],
  ['a reminder moved to the time of another', '09:00 AM', stored, true],
  ['an unsent reminder that keeps its time', '09:00 AM', unsent, false],
  ['an unsent reminder moved to the time of another unsent one', '10:00 AM', unsent, true],
])('%s', (_, time, edited, taken) => {
  expect(isTimeTaken(list, time, edited)).toBe(taken);
});
