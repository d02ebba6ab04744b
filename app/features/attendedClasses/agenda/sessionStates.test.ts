import { dayjs } from '../../../core/helpers/dates';
import type { EnrolmentRecord } from '../records';
import { type AgendaSession, canBeChanged, isRecordingDue, sectionsOf } from './sessionStates';

const NOW = '2026-03-10T17:00:00Z';
beforeEach(() => jest.useFakeTimers({ now: new Date(NOW) }));
afterEach(() => jest.useRealTimers());

const session = (id: number, minutes: number) =>
  ({
    schedule_id: id,
    classes_schedule_id: 7,
    utc_date_time: dayjs.utc(NOW).add(minutes, 'minute').format('YYYY-MM-DD HH:mm:ss'),
    session: { id },
  }) as AgendaSession;

const HOUR = 60;

it.each([
  [-2 * HOUR, 'none', false],
  [-2 * HOUR + 1, 'in_progress', false],
  [24 * HOUR - 1, 'in_progress', false],
  [24 * HOUR, 'scheduled_for', false],
  [25 * HOUR - 1, 'scheduled_for', false],
  [25 * HOUR, 'scheduled_for', true],
])('a lesson %d minutes ahead is %s, to be changed: %s', (minutes, state, changeable) => {
  const lesson = session(1, minutes);
  const sections = sectionsOf([lesson, session(2, 100 * HOUR)]);
  const found = Object.entries(sections).find(([, lessons]) => lessons.includes(lesson));
  expect(found?.[0] ?? 'none').toBe(state);
  expect(canBeChanged(lesson)).toBe(changeable);
});

it('awaits the recording of a lesson for a month', () => {
  expect([-3 * HOUR, -27 * 24 * HOUR, -29 * 24 * HOUR].map((minutes) => isRecordingDue([session(1, minutes)]))).toEqual(
    [true, true, false],
  );
});

it('tells recordings that can be seen from those that have expired', () => {
  const recording = (class_session_id: number, zoom_call_download_url: string, displayBool: boolean) => ({
    class_session_id,
    zoom_call_download_url,
    displayBool,
  });
  const past = [
    { classes_schedule_id: 7, zoom_data: [recording(1, 'a', true), recording(2, '', true), recording(3, 'c', false)] },
  ] as EnrolmentRecord[];
  const lessons = [1, 2, 3, 4].map((id) => session(id, -100 * HOUR));
  const { recorded, expired } = sectionsOf(lessons, past);
  expect([recorded, expired].map((list) => list.map(({ schedule_id }) => schedule_id))).toEqual([[1], [2, 3, 4]]);
});
