/*
 * Turns the chosen days and times of day into one line of text and posts it as a suggestion for a
 * class. The two constant lists fix which choices exist and in what order they are written.
 */
import { strings } from '../../config/strings';
import { report } from '../../core/analytics/report';
import type { AppThunk, Outcome } from '../../core/store/types';
import { capitalize } from '../../widgets/capitalize';
import { postSuggestClass } from '../classCatalogue/requests';

/** The short names on the tiles, each with the name that the instructors read. */
export const CLASS_DAYS = [
  { day: 'monday', name: 'mon' },
  { day: 'tuesday', name: 'tue' },
  { day: 'wednesday', name: 'wed' },
  { day: 'thursday', name: 'thu' },
  { day: 'friday', name: 'fri' },
  { day: 'saturday', name: 'sat' },
  { day: 'sunday', name: 'sun' },
] as const;
export type ClassDay = (typeof CLASS_DAYS)[number]['day'];

export const TIMES = ['morning', 'afternoon', 'evening'] as const;
export type TimeOfDay = (typeof TIMES)[number];

/** "Preferred Day:  Monday, Tuesday <br/> Preferred time: Morning,Evening" */
export function preferencesText(days: readonly ClassDay[], times: readonly TimeOfDay[]): string {
  // Filtering the fixed list instead of mapping the argument keeps the order of the week and drops
  // duplicates: ['sunday', 'monday', 'sunday'] gives Monday's name, then Sunday's.
  const dayNames = CLASS_DAYS.filter(({ day }) => days.includes(day)).map(({ name }) => capitalize(strings(name)));
  const timeNames = TIMES.filter((time) => times.includes(time)).map((time) => capitalize(strings(time)));
  // An array in a template is joined by bare commas, and an empty one leaves nothing after its
  // label.
  return `Preferred Day: ${dayNames} <br/> Preferred time: ${timeNames}`;
}

/** Tells the instructors when a class would suit. */
export const suggestSchedule =
  (classId: number, days: readonly ClassDay[], times: readonly TimeOfDay[]): AppThunk<Promise<Outcome>> =>
  (dispatch) => {
    dispatch(report('wl_classes_schedule_suggest'));
    const user_message = preferencesText(days, times);
    return dispatch(postSuggestClass({ class_id: String(classId), type: 'schedule', user_message }));
  };
