import { offlineStore } from '../../../test/offlineStore';
import { GET_KID } from '../../core/actionTypes';
import { sendEvent } from '../../platform/analytics';
import type { HistoryKind, Mark } from '../children/marks';
import type { HistoryEntry, KidRecord } from '../children/records';
import type { ExerciseRecord } from '../program/exercises';
import { OUTCOMES } from './outcomes';
import { recordOutcome } from './recordOutcome';

jest.mock('../../platform/analytics', () => ({ sendEvent: jest.fn() }));

const TODAY = '2024-06-10';
const YESTERDAY = '2024-06-09';
const entry: HistoryEntry = { kid_id: 1, content_id: 7, f: 0, d: '', c: 0, a: 0, h: 0, n: '' };

const kid = (id: number) => ({ id, name: `Child ${id}` }) as KidRecord;

/** Activity 7 is open for the first of two children. */
function openActivity({
  known,
  tdate = TODAY,
  noKid = false,
}: {
  known?: object;
  tdate?: string;
  noKid?: boolean;
} = {}) {
  return offlineStore({
    exercises: { activity: { id: 7 } as ExerciseRecord },
    kids: {
      kids: [kid(1), kid(2)],
      kid: noKid ? {} : kid(1),
      tdate,
      _wl_history: known ? { 1: { 7: { ...entry, ...known } } } : {},
    },
  });
}

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(`${TODAY}T12:00`) });
  jest.mocked(sendEvent).mockClear();
});
afterEach(() => jest.useRealTimers());

const NOTHING = { completed: '0', favorites: '0', archived: '0', advanced: '0' };

it.each<[string, object | undefined, HistoryKind, Mark, unknown[], Partial<HistoryEntry>]>([
  [
    'done, the first word about it',
    undefined,
    'completed',
    1,
    ['addKidHistoryType', { kidId: 1, entry: { content_id: 7, dates: TODAY, ...NOTHING, completed: '1' } }],
    { d: TODAY },
  ],
  [
    'bookmarked, the first word about it',
    undefined,
    'favorites',
    1,
    ['addKidHistoryType', { kidId: 1, entry: { content_id: 7, dates: TODAY, ...NOTHING, favorites: '1' } }],
    { f: 1, d: '' },
  ],
  [
    'too difficult after it was done',
    { d: TODAY, c: 1 },
    'advanced',
    1,
    ['updateKidHistoryType', { kidId: 1, mark: { content_id: 7, d: TODAY, type: 'advanced', status: 1 } }],
    { h: 1, d: '' },
  ],
  [
    'not done after all',
    { d: TODAY, c: 1 },
    'completed',
    -1,
    ['updateKidHistoryType', { kidId: 1, mark: { content_id: 7, d: TODAY, type: 'completed', status: -1 } }],
    { d: '' },
  ],
])('%s', (_, known, kind, mark, request, after) => {
  const app = openActivity({ known });
  app.dispatch(recordOutcome(kind, mark, true));
  expect(app.waiting()).toEqual([request]);
  expect(app.getState().kids._wl_history[1]?.[7]).toMatchObject(after);
});

it.each([
  ['yesterday', YESTERDAY, YESTERDAY],
  ['tomorrow', '2024-06-11', TODAY],
])('counts a mark while the program stands on %s for a day that has come', (_, tdate, day) => {
  const app = openActivity({ tdate });
  app.dispatch(recordOutcome('completed', 1, true));
  expect(app.waiting()).toEqual([['addKidHistoryType', { kidId: 1, entry: expect.objectContaining({ dates: day }) }]]);
  expect(app.getState().kids._wl_history[1]?.[7]?.d).toBe(day);
});

it('takes a new verdict about an activity of long ago for the only one, and back without a loss', () => {
  const day = '2024-05-10';
  const app = openActivity({ known: { d: day, c: 1 }, tdate: day });
  const known = () => app.getState().kids._wl_history[1]?.[7];
  const verdicts = () => OUTCOMES.filter(({ isSet }) => isSet(known(), day)).map(({ kind }) => kind);
  app.dispatch(recordOutcome('advanced', 1, true));
  expect(known()).toMatchObject({ h: 1, hd: TODAY, d: day }); // it rests from today on
  expect(verdicts()).toEqual(['advanced']);
  app.dispatch(recordOutcome('completed', 1, true)); // it was a slip
  expect(known()).toMatchObject({ h: 0, d: day, c: 1 });
  expect(verdicts()).toEqual(['completed']);
});

it('keeps the marks of two children apart while offline', () => {
  const app = openActivity();
  app.dispatch(recordOutcome('completed', 1, true));
  app.dispatch({ type: GET_KID, kid: kid(2) } as never);
  app.dispatch(recordOutcome('archived', 1, true));
  expect(app.waiting()).toEqual([
    ['addKidHistoryType', { kidId: 1, entry: expect.objectContaining({ archived: '0' }) }],
    ['addKidHistoryType', { kidId: 2, entry: expect.objectContaining({ archived: '1' }) }],
  ]);
  const { _wl_history } = app.getState().kids;
  expect([_wl_history[1]?.[7]?.a, _wl_history[2]?.[7]?.a]).toEqual([0, 1]);
});

it('reports an activity as done once it is marked so, and nothing else', async () => {
  const app = openActivity();
  app.dispatch(recordOutcome('archived', 1, true));
  app.dispatch(recordOutcome('completed', 1, true));
  app.dispatch(recordOutcome('completed', -1, true));
  await jest.advanceTimersByTimeAsync(0);
  expect(jest.mocked(sendEvent).mock.calls.filter(([service]) => service === 'app')).toEqual([
    ['app', 'wl_coreaction', expect.objectContaining({ content_id: '7', source: 'kidpage', kids_count: '2' })],
  ]);
});

it('records nothing without a child', () => {
  const app = openActivity({ noKid: true });
  app.dispatch(recordOutcome('completed', 1, true));
  expect(app.waiting()).toEqual([]);
  expect(app.getState().kids._wl_history).toEqual({});
});

it.each([
  ['a bookmark removed from an activity of another day', { f: 1, d: YESTERDAY }, 'favorites', { id: 7, kid_id: 1 }],
  ["today's completion withdrawn", { d: TODAY }, 'completed', {}],
] as const)('%s leaves open whether it waits for a word', (_, known, kind, waiting) => {
  const app = openActivity({ known });
  app.dispatch(recordOutcome(kind, -1, true));
  expect(app.getState().exercises._wl_lastActivity).toEqual(waiting);
});
