import type { ClassScheduleRecord } from '../../data/database/records';
import type { EnrolmentRecord } from '../attendedClasses/records';
import type { JoinedClass, TopicEntry } from '../classCatalogue/records';
import { isHeld } from './classContent';
import { fullLength, titleCase } from './classFigures';
import { countdown, secondsToHms } from './countdown';
import { relatedIds } from './relatedClasses';
import { preferencesText } from './scheduleSuggestion';
import { startDates, timeRange } from './startDates';

it.each([
  [7199, '1 hr 59 mins 59 sec'],
  [3600, '1 hr '],
  [120, '2 mins '],
  [61, '1 min 1 sec'],
  [0, ''],
  [-5, ''],
])('%d seconds are "%s"', (seconds, text) => {
  expect(secondsToHms(seconds)).toBe(text);
});

it('counts down in the last two hours before a class', () => {
  const before = (seconds: number) => countdown('2026-03-10 17:00:00', Date.UTC(2026, 2, 10, 17) - seconds * 1000);
  expect([7200, 7199, 1, 0].map(before)).toEqual(['', '1 hr 59 mins 59 sec', '1 sec', '']);
});

describe('start dates', () => {
  const row = (id: number, group: number, utc_date_time: string | null, enrolledCount = 0) =>
    ({ id, classes_schedule_id: group, utc_date_time, enrolledCount }) as ClassScheduleRecord;
  const held = (classes_schedule_id: number) => ({ classes_schedule_id }) as EnrolmentRecord;

  it('come by their first lesson, and say which are taken', () => {
    const rows = [
      row(1, 12, '2026-03-12 17:00:00', 8),
      row(2, 11, '2026-03-19 17:00:00'),
      row(3, 11, '2026-03-12 17:00:00'),
      row(4, 13, '2026-03-11 17:00:00', 8),
      row(5, 14, null),
    ];
    const dates = startDates(rows, { class_size_max: 8 }, { active: [held(13)], past: [held(11)] });
    expect(dates.map(({ id, rows: lessons, ...flags }) => [id, lessons.map((lesson) => lesson.id), flags])).toEqual([
      [13, [4], { isEnrolled: true, isFull: true }],
      [11, [3, 2], { isEnrolled: true, isFull: false }],
      [12, [1], { isEnrolled: false, isFull: true }],
    ]);
  });

  it('are never full without a limit', () => {
    expect(startDates([row(1, 11, '2026-03-12 17:00:00', 500)], { class_size_max: 0 }, {})[0]?.isFull).toBe(false);
  });

  it('end with the length of the first lesson, where that is known', () => {
    const hour = [{ duration: '01:30:00' }];
    expect(timeRange('2026-03-12 17:00:00', hour, 'en')).toMatch(/^\d+:00 [ap]m - \d+:30 [ap]m$/);
    expect(timeRange('2026-03-12 17:00:00', [], 'en')).toMatch(/^\d+:00 [ap]m$/);
  });
});

it.each([
  ['live', ['01:30:00', '02:00:00'], 90],
  ['on-demand', ['00:10:30', '00:20:45'], 31],
  ['on-demand', [], 0],
] as const)('a class that is %s with lessons of %j takes %d minutes', (type, durations, minutes) => {
  expect(
    fullLength(
      type,
      durations.map((duration) => ({ duration })),
    ),
  ).toBe(minutes);
});

it('writes topics with capitals', () => {
  expect(titleCase('BABY care & más')).toBe('Baby Care & Más');
});

it('finds the other classes of the topic, each once', () => {
  const topics = [{ classes_topic_id: 3, classes_ids: '[12,7,12,30]' }] as TopicEntry[];
  expect(relatedIds({ id: 7, classes_topic_id: 3 }, topics)).toEqual([12, 30]);
  expect(relatedIds({ id: 7, classes_topic_id: 4 }, topics)).toEqual([]);
  expect(relatedIds({ id: 7, classes_topic_id: 3 })).toEqual([]);
});

it('tells the instructors which days and times would suit, in their order', () => {
  expect(preferencesText(['tuesday', 'monday'], ['evening', 'morning'])).toBe(
    'Preferred Day:  Monday, Tuesday <br/> Preferred time: Morning,Evening',
  );
});

describe('an on-demand class is held', () => {
  const content = (type: JoinedClass['type'], purchasesBool: number) => ({
    classObj: { id: 31, type } as JoinedClass,
    schedules: [{ purchasesBool } as ClassScheduleRecord],
    sessions: [],
  });
  const listed = { ondemand: [{ class_id: 31 } as EnrolmentRecord] };

  it.each([
    ['by its stored date', content('on-demand', 1), {}, true],
    ['by a new enrolment that the stored date does not know', content('on-demand', 0), listed, true],
    ['not without either', content('on-demand', 0), {}, false],
    ['not when it is live: another date can still be chosen', content('live', 1), {}, false],
  ])('%s', (_, of, enrolments, expected) => {
    expect(isHeld(of, enrolments)).toBe(expected);
  });
});
