import { loadingScreensCount } from './showLoadingScreens';

beforeEach(() => jest.useFakeTimers({ now: new Date('2025-08-15T12:00') }));
afterEach(() => jest.useRealTimers());

const user = { cdate: '2025-08-15 10:00:00' };
const kid = { id: 1, dob: '2025-01-15', duedate: '' } as never;
const early = { id: 1, dob: '2025-08-01', duedate: '2025-10-01' } as never;

it.each([
  ['a new account', {}, user, 'fma', '', 0, 1],
  ['the same again that day', {}, user, 'fma', '2025-08-15', 1, undefined],
  ['the day after', kid, user, 'fma', '2025-08-14', 1, 1],
  ['a child born early', early, undefined, 'fma', '', 0, 1],
  ['an account without its date', kid, {}, 'fma', '', 0, undefined],
  ['a later start after one showing', kid, user, 'login', '2025-08-14', 1, 2],
  ['a later start after none', kid, user, 'login', '', 0, undefined],
  ['a later start after two', kid, user, 'login', '2025-08-14', 2, undefined],
  ['a later start without a child', {}, user, 'login', '2025-08-14', 1, undefined],
])('%s', (_, selected, account, parent, shownOn, shownBefore, count) => {
  expect(loadingScreensCount(selected, account, parent, shownOn, shownBefore)).toBe(count);
});
