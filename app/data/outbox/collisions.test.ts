import { lookAfter } from './collisions';
import type { Source } from './sources';

const USER = { login: { payload: { userId: 1, token: 'a' } } };

it.each([
  ['at the same moment', 10_000, { weight: '7' }],
  ['hours later, when this phone wakes', 3 * 3_600_000, undefined],
])('what another phone has taken back %s', async (_, after, expected) => {
  jest.useFakeTimers();
  const source = { name: 'kids', read: async () => ({ ok: true, status: 200, data: { weight: '6' } }) };
  const again = jest.fn();
  const dispatch = (action: unknown) => (typeof action === 'function' ? action(dispatch, () => USER) : action);
  dispatch(
    lookAfter('growth', {
      set: { weight: '7' },
      before: { weight: '6' },
      source: source as unknown as Source<object>,
      held: (there) => there,
      earlier: undefined,
      again,
    }),
  );
  jest.setSystemTime(Date.now() + after - 10_000);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(again.mock.calls[0]?.[0]).toEqual(expected);
});
