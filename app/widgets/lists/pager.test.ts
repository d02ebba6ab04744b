/*
 * Checks how the pager moves its offset, handles failures and renews its rows, with `load`
 * replaced by mocks that record the offsets asked for.
 */
import { createPager, type Page } from './pager';

const page = (from: number, count: number): Page<number> => ({
  rows: Array.from({ length: count }, (_, at) => from + at),
  received: count,
});

it('asks for a failed page again and leaves none out', async () => {
  const load = jest.fn<Promise<Page<number> | undefined>, [number]>();
  load.mockResolvedValueOnce(page(0, 2)).mockResolvedValueOnce(undefined).mockResolvedValueOnce(page(2, 1));
  const pager = createPager({ pageSize: 2, load });
  await pager.loadMore();
  await pager.loadMore();
  expect(pager.state()).toMatchObject({ rows: [0, 1], failed: true, hasMore: true });
  await pager.loadMore();
  await pager.loadMore();
  // The failure leaves the offset at 2, so 2 is asked for twice. The last page has 1 row of 2,
  // which ends the list, and the fourth call loads nothing.
  expect(load.mock.calls).toEqual([[0], [2], [2]]);
  expect(pager.state()).toEqual({ rows: [0, 1, 2], loading: false, failed: false, hasMore: false });
});

it('counts what the server sent, not what is shown', async () => {
  const load = jest.fn(async () => page(5, 2));
  const pager = createPager({ pageSize: 2, load, first: { rows: [1], received: 2 } });
  await pager.loadMore();
  expect(load).toHaveBeenCalledWith(2);
  expect(pager.state().rows).toEqual([1, 5, 6]);
});

it('sends one request at a time', async () => {
  const load = jest.fn(async () => page(0, 2));
  const pager = createPager({ pageSize: 2, load });
  // The first call sets `loading` before it waits, so the second returns at once.
  await Promise.all([pager.loadMore(), pager.loadMore()]);
  expect(load).toHaveBeenCalledTimes(1);
});

it('replaces what it has loaded only by as much of the new', async () => {
  const load = jest.fn(async (offset: number) => page(offset, 2));
  const pager = createPager({ pageSize: 2, load });
  await pager.loadMore();
  await pager.loadMore();
  load.mockImplementation(async (offset) => page(offset + 10, 2));
  // Fails only the first request of `renew`, so the old rows stay.
  load.mockRejectedValueOnce(new Error('no connection'));
  await pager.renew();
  expect(pager.state()).toMatchObject({ rows: [0, 1, 2, 3], failed: true });

  const shown: number[] = [];
  pager.subscribe(() => shown.push(pager.state().rows.length));
  // After a failed renewal this starts again from 0 and loads up to the old offset, 4.
  await pager.loadMore();
  expect(pager.state()).toMatchObject({ rows: [10, 11, 12, 13], failed: false });
  // Listeners saw four rows at every change, never a half-renewed list.
  expect(new Set(shown)).toEqual(new Set([4]));
});
