/*
 * Checks that reading an answer replaces only those lists of the store that have changed. Each
 * test reads an answer into empty lists, and all but the last then read a second one against that
 * result, which takes the place of the store. Sameness is tested by identity, because an equal
 * copy would still count as a change.
 */
import { type KidsData, readKidsAnswer } from './kidsAnswer';
import type { KidAnswer } from './records';

const NOTHING: KidsData = {
  kids: [],
  _wl_kids: {},
  _wl_today: {},
  _wl_history: {},
  _wl_kids_material: {},
  milestones: {},
  _wl_vitals: {},
  _wl_reminders: {},
  _wl_shared_users: {},
};

function answered(id: number, kid: Partial<KidAnswer> = {}): KidAnswer {
  return {
    id,
    name: `Kid ${id}`,
    dob: '2024-01-01',
    duedate: '',
    gender: '',
    role: 'Mother',
    cdate: '2024-01-01 10:00:00',
    kids_mdate: '2024-01-01 10:00:00',
    image_exists_bool: 0,
    image_mdate: '',
    access_level: 1,
    access_reports_milestones: 1,
    access_reports_activities: 1,
    access_content_milestones: 2,
    access_content_vitals: 2,
    access_sharing_kid: 1,
    history: [],
    milestones: [],
    vitals: [],
    reminder: [],
    shared_users: [],
    preferences: '',
    ...kid,
  };
}

const done = (content_id: number, d: string) => ({ kid_id: 1, content_id, f: 0, d, c: 1, a: 0, h: 0, n: '' });
const reached = (id: number) => ({
  id,
  s: 1 as const,
  d: '2024-05-01',
  uc: 0 as const,
  month: 4,
  category: '',
  category_es: '',
});

// Without a zone this is local time, so the local date is 10 June 2024 wherever the tests run.
// Program days follow the clock.
beforeEach(() => jest.useFakeTimers({ now: new Date('2024-06-10T12:00') }));
afterEach(() => jest.useRealTimers());

it('changes nothing when the server has nothing new', () => {
  // A function, so that the second read gets new objects with equal content, as from a real
  // refresh.
  const answer = () => [
    answered(1, {
      history: [done(7, '2024-06-01')],
      milestones: [reached(3)],
      vitals: [{ date: '2024-02-01', weight: 5 }],
    }),
    answered(2, { dob: '2024-03-01' }),
  ];
  const stored = readKidsAnswer(NOTHING, answer());
  const again = readKidsAnswer(stored, answer());
  for (const name of Object.keys(stored) as (keyof KidsData)[]) expect(again[name]).toBe(stored[name]);
});

it('keeps what has not changed beside what has', () => {
  const stored = readKidsAnswer(NOTHING, [answered(1, { history: [done(7, '2024-06-01')] }), answered(2)]);
  const next = readKidsAnswer(stored, [
    answered(1, { history: [done(7, '2024-06-01'), done(8, '2024-06-10')] }),
    answered(2),
  ]);
  expect(Object.keys(next._wl_history[1] ?? {})).toEqual(['7', '8']);
  expect(next._wl_history[1]?.[7]).toBe(stored._wl_history[1]?.[7]);
  // The history is no part of a child's profile, so a new mark leaves this list untouched.
  expect(next.kids).toBe(stored.kids);
});

it('lets children go that the server no longer lists, but never a day of a program', () => {
  const stored = readKidsAnswer(NOTHING, [answered(1), answered(2)]);
  // Leaves child 1 a single day, long past, so that the days around today are missing again.
  stored._wl_today = { past: { ...stored._wl_today.past, 1: { '2024-01-01': [3, 17] } } };
  const next = readKidsAnswer(stored, [answered(1)]);
  expect(Object.keys(next._wl_kids)).toEqual(['1']);
  expect(next._wl_history).toEqual({});
  const days = next._wl_today.past?.[1] ?? {};
  expect(days['2024-01-01']).toEqual([3, 17]);
  // The old day and the six from four days back to tomorrow: 1 + 6 = 7.
  expect(Object.keys(days)).toHaveLength(7);
});

it('orders the children youngest first', () => {
  // Child 2 is not born yet, child 3 is from April and child 1 from January.
  const kids = [answered(1), answered(2, { dob: '', duedate: '2024-08-01' }), answered(3, { dob: '2024-04-01' })];
  expect(readKidsAnswer(NOTHING, kids).kids.map(({ id }) => id)).toEqual([2, 3, 1]);
});
