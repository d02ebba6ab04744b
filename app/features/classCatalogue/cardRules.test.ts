import {
  getButtonTiltle,
  getClassStartDateTitle,
  getFrequencyLabel,
  getMeetingsLabel,
  groupStarts,
  isClassFull,
  isShowReschedule,
  type ShownClass,
} from './cardRules';
import { ratingOf } from './ratings';

const lesson = (fields: Partial<ShownClass>) => ({ type: 'live', class_size_max: 8, ...fields }) as ShownClass;
const dates = (...enrolled: number[]) =>
  enrolled.map((enrolledCount, at) => ({ classes_schedule_id: at, utc_date_time: null, enrolledCount }));

it.each([
  ['one date with room', { schedules: dates(8, 5) }, false],
  ['no date with room', { schedules: dates(8, 9) }, true],
  ['no limit', { schedules: dates(8, 9), class_size_max: 0 }, false],
  ['no dates', { schedules: [] }, false],
  ['nothing to attend', { schedules: dates(8), type: 'on-demand' }, false],
] as const)('tells a full class: %s', (_, fields, full) => {
  expect(isClassFull(lesson(fields as Partial<ShownClass>))).toBe(full);
});

describe('an enrolled class of one hour', () => {
  const now = new Date('2026-03-10T20:00').getTime();
  const inMinutes = (minutes: number, seconds = 0) => {
    const start = new Date(now + (minutes * 60 + seconds) * 1000).toISOString();
    return lesson({
      utc_date_time: start.slice(0, 19).replace('T', ' '),
      session: { duration: '01:00:00' },
      isShowRescheduleView: true,
    });
  };
  beforeEach(() => jest.useFakeTimers({ now }));
  afterEach(() => jest.useRealTimers());

  it.each([
    ['begins now', inMinutes(0), 'In progress', 'Join Now'],
    ['ends now', inMinutes(-60), 'In progress', 'Join Now'],
    ['ended a second ago', inMinutes(-60, -1), /^Today, /, 'Go To Classroom'],
    ['begins this evening', inMinutes(3 * 60), 'Today, 11:00 pm', 'Go To Classroom'],
    ['begins in the morning', inMinutes(13 * 60), 'Tomorrow, 9:00 am', 'Go To Classroom'],
    ['begins in three days', inMinutes(72 * 60), /^Mar 13, \d+:00 [ap]m$/, 'Go To Classroom'],
  ])('%s', (_, enrolled, badge, button) => {
    expect(getClassStartDateTitle(enrolled, 'en')?.title).toEqual(
      typeof badge === 'string' ? badge : expect.stringMatching(badge),
    );
    expect(getButtonTiltle(enrolled)).toBe(button);
  });

  it('can be moved until 25 hours before it begins', () => {
    expect(isShowReschedule(inMinutes(25 * 60))).toBe(true);
    expect(isShowReschedule(inMinutes(25 * 60 - 1))).toBe(false);
    expect(isShowReschedule({ ...inMinutes(25 * 60), isShowRescheduleView: false })).toBe(false);
  });
});

it('dates a class by the first lesson of each group, and groups that begin together once', () => {
  const date = (classes_schedule_id: number, utc_date_time: string | null) => ({
    classes_schedule_id,
    utc_date_time,
    enrolledCount: 0,
  });
  const schedules = [
    date(2, '2026-03-20 10:00:00'),
    date(1, '2026-03-19 10:00:00'),
    date(1, '2026-03-12 10:00:00'),
    date(3, '2026-03-12 10:00:00'),
    date(4, null),
  ];
  expect(groupStarts(schedules)).toEqual(['2026-03-12 10:00:00', '2026-03-20 10:00:00']);
});

it.each([
  [0, 5, undefined],
  [3, 4.0, undefined],
  [3, 4.04, { average: '4', stars: 4 }],
  [3, 4.2, { average: '4.2', stars: 4 }],
  [6, 2.96, { average: '3', stars: 3 }],
  [12, 4.46, { average: '4.5', stars: 4.5 }],
  [12, 4.9, { average: '4.9', stars: 5 }],
])('rates a class with %d reviews of %d on average', (reviews, average, shown) => {
  const rating = ratingOf({ total_reviews_count: String(reviews), avg_rating: String(average) });
  expect(rating).toEqual(shown && { ...shown, reviews });
});

it('counts lessons, which may come as text', () => {
  expect(getFrequencyLabel(lesson({ class_session_count: '4' }))).toBe('4 Sessions');
  expect(getFrequencyLabel(lesson({ type: 'on-demand', class_session_count: 1 }))).toBe('1 Lesson');
  expect(getMeetingsLabel({ class_session_count: 1 })).toBe('Meets Once');
  expect(getMeetingsLabel({ class_session_count: '2.7' })).toBe('Meets 2 times');
});
