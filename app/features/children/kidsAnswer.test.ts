import type { QueuedName, QueueEntry } from '../../data/outbox/network';
import type { ReminderRecord } from '../sharing/reminders';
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

const read = (stored: KidsData, answer: KidAnswer[], changed: unknown[][] = []) =>
  readKidsAnswer(stored, answer, new Set(changed.map((key) => JSON.stringify(key))));

beforeEach(() => jest.useFakeTimers({ now: new Date('2024-06-10T12:00') }));
afterEach(() => jest.useRealTimers());

it('changes nothing when the server has nothing new', () => {
  const answer = () => [
    answered(1, {
      history: [done(7, '2024-06-01')],
      milestones: [reached(3)],
      vitals: [{ date: '2024-02-01', weight: 5 }],
    }),
    answered(2, { dob: '2024-03-01' }),
  ];
  const stored = read(NOTHING, answer());
  const again = read(stored, answer());
  for (const name of Object.keys(stored) as (keyof KidsData)[]) expect(again[name]).toBe(stored[name]);
});

it('keeps what has not changed beside what has', () => {
  const stored = read(NOTHING, [answered(1, { history: [done(7, '2024-06-01')] }), answered(2)]);
  const next = read(stored, [answered(1, { history: [done(7, '2024-06-01'), done(8, '2024-06-10')] }), answered(2)]);
  expect(Object.keys(next._wl_history[1] ?? {})).toEqual(['7', '8']);
  expect(next._wl_history[1]?.[7]).toBe(stored._wl_history[1]?.[7]);
  expect(next.kids).toBe(stored.kids);
});

it('keeps what the server may not know yet, and takes back what it has refused', () => {
  const time = (id: number | '', reminder_time: string) => ({ id, reminder_time, state: 1 }) as ReminderRecord;
  const stored = read(NOTHING, [
    answered(1, {
      history: [done(7, '2024-06-01'), done(8, '2024-06-01')],
      milestones: [reached(3), reached(4)],
      vitals: [
        { date: '2024-02-01', weight: 5 },
        { date: '2024-03-01', weight: 6 },
      ],
      reminder: [time('', '8:00 AM'), time('', '9:00 AM')],
      preferences: '{"12":"1"}',
    }),
  ]);
  const next = read(
    stored,
    [
      answered(1, {
        name: 'Leo',
        history: [done(9, '2024-06-01')],
        milestones: [reached(5)],
        vitals: [{ date: '2024-01-01', weight: 4 }],
        reminder: [time(31, '8:00 AM'), time(32, '7:00 AM')],
      }),
    ],
    [
      ['activity', 1, 7],
      ['activity', 1, 9], // removed here
      ['milestone', 1, 3],
      ['growth', 1, '2024-02-01'],
      ['reminder', 1, '8:00 AM'],
      ['materials', 1],
      ['activity', 99, 8],
    ],
  );
  expect(next._wl_kids[1]?.name).toBe('Leo');
  expect(next._wl_history[1]).toEqual({ 7: done(7, '2024-06-01') });
  expect(Object.keys(next.milestones[1] ?? {})).toEqual(['3', '5']);
  expect(next._wl_vitals[1]?.map(({ date }) => date)).toEqual(['2024-01-01', '2024-02-01']);
  expect(next._wl_reminders[1]).toEqual([time('', '8:00 AM'), time(32, '7:00 AM')]);
  expect(next._wl_kids_material[1]).toBe('{"12":"1"}');
});

it('lays the marks that wait over what the server holds, so that a refused one goes', () => {
  const stored = read(NOTHING, [answered(1, { history: [done(7, '2024-06-01')] })]);
  const refused = { ...done(7, '2024-06-01,2024-06-09'), c: 2 };
  const shown = {
    ...stored,
    _wl_history: { 1: { 7: { ...refused, f: 1, fd: '2024-06-10' }, 8: done(8, '2024-06-10') } },
  };
  const wait = (name: QueuedName, activity: number, mark: object): QueueEntry => ({
    id: `${name} ${activity}`,
    function: name,
    args: [{ content_id: activity, ...mark }, 1],
    user: 1,
    key: JSON.stringify(['activity', 1, activity]),
    kid: 1,
  });
  const waiting = [
    wait('updateKidHistoryType', 7, { d: '2024-06-10', type: 'favorites', status: 1 }),
    wait('addKidHistoryType', 8, {
      dates: '2024-06-10',
      completed: '1',
      favorites: '0',
      archived: '0',
      advanced: '0',
    }),
  ];
  const keys = new Set(waiting.map(({ key }) => key));
  const answer = [answered(1, { history: [done(7, '2024-06-01')] })];
  expect(readKidsAnswer(shown, answer, keys, waiting)._wl_history[1]).toEqual({
    7: { ...done(7, '2024-06-01'), f: 1, fd: '2024-06-10' },
    8: done(8, '2024-06-10'),
  });
});

it('takes all from the server right after a sign-in, whatever waits', () => {
  const next = read(NOTHING, [answered(1, { history: [done(7, '2024-06-01')] })], [['activity', 1, 7]]);
  expect(next._wl_history[1]).toEqual({ 7: done(7, '2024-06-01') });
});

it('lets children go that the server no longer lists, but never a day of a program', () => {
  const stored = read(NOTHING, [answered(1), answered(2)]);
  stored._wl_today = { past: { ...stored._wl_today.past, 1: { '2024-01-01': [3, 17] } } };
  const next = read(stored, [answered(1)], [['activity', 2, 7]]);
  expect(Object.keys(next._wl_kids)).toEqual(['1']);
  expect(next._wl_history).toEqual({});
  const days = next._wl_today.past?.[1] ?? {};
  expect(days['2024-01-01']).toEqual([3, 17]);
  expect(Object.keys(days)).toHaveLength(7);
});

it('orders the children youngest first', () => {
  const kids = [answered(1), answered(2, { dob: '', duedate: '2024-08-01' }), answered(3, { dob: '2024-04-01' })];
  expect(read(NOTHING, kids).kids.map(({ id }) => id)).toEqual([2, 3, 1]);
});
