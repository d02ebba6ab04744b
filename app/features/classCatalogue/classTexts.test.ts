import { getCompletionProgress, getOndemandClassDuraion, getOrderedSchedules } from './classSessions';
import { getAgeFormat, getClassType } from './classTexts';
import { getAvgStar } from './ratings';
import { getTopic } from './topicTags';

it.each([
  [-5, '-5'],
  [-1, 'Prenatal'],
  [0, 'Newborn'],
  ['', 'Newborn'],
  ['1', '1 Month'],
  [12, '12 months'],
  [35, '35 months'],
  [36, '3 years'],
  [47, '3 years'],
  [48, '4 years'],
  ['soon', ''],
])('an age of %j months reads %j', (months, expected) => {
  expect(getAgeFormat(months)).toBe(expected);
});

it('names class types shorter in the popular list', () => {
  expect(getClassType('live', 'popular')).toBe('Live | Group');
  expect(getClassType('live', 'upcoming')).toBe('Live | Group Class');
});

it('has no Spanish topic without a Spanish name', () => {
  expect(getTopic({ category_name_en: 'Sleep' }, 'en')).toBe('SLEEP');
  expect(getTopic({ category_name_en: 'Sleep', category_name_es: '' }, 'es')).toBe('');
});

it.each([
  [4.49, 4],
  [4.5, '4.5'],
  [4.89, '4.5'],
  [4.9, 5],
])('shows a rating of %d as %s stars', (rating, expected) => {
  expect(getAvgStar(rating)).toBe(expected);
});

describe('schedules', () => {
  const row = (classes_schedule_id: number, utc_date_time: string) => ({ classes_schedule_id, utc_date_time });

  it('come by their first lesson, each with its lessons in order', () => {
    const rows = [row(1, '2026-03-03 17:00:00'), row(2, '2026-03-08 17:00:00'), row(2, '2026-03-01 17:00:00')];
    expect(getOrderedSchedules(rows)).toEqual([[rows[2], rows[1]], [rows[0]]]);
  });

  it('stay both when they start together', () => {
    const rows = [row(9, '2026-03-01 17:00:00'), row(4, '2026-03-01 17:00:00')];
    expect(getOrderedSchedules(rows)).toEqual([[rows[1]], [rows[0]]]);
  });
});

it('adds up lessons beyond a day', () => {
  expect(getOndemandClassDuraion([{ duration: '25:00:00' }, { duration: '00:30:00' }, {}])).toBe('25:30:00');
});

it.each([
  [[{ duration: '00:10:00', position: '00:05:00' }, { duration: '00:10:00' }], '25.00'],
  [[{ duration: '00:10:00', position: 'undefined' }], 0],
  [[{ position: '00:05:00' }], 0],
  [undefined, 0],
])('case %#: %s percent watched', (sessions, expected) => {
  expect(getCompletionProgress({ sessions })).toBe(expected);
});
