/*
 * Drives `createEndOfList` with a distance the tests can change, where less than 30 counts as the
 * end.
 */
import { createEndOfList } from './endOfList';

function list(distance: number) {
  const onEnd = jest.fn();
  const place = { distance };
  return { onEnd, place, end: createEndOfList(() => place.distance < 30, onEnd) };
}

it('asks once for each fling that reaches the end', () => {
  const { onEnd, end, place } = list(700);
  end.fling();
  end.scrolled();
  expect(onEnd).toHaveBeenCalledTimes(0);
  place.distance = 10;
  end.scrolled();
  end.scrolled();
  expect(onEnd).toHaveBeenCalledTimes(1);
  // Already at the end, the fling asks by itself, without a scroll after it.
  end.fling();
  expect(onEnd).toHaveBeenCalledTimes(2);
});

it('asks nothing when the end is reached without a fling', () => {
  const { onEnd, end } = list(0);
  end.scrolled();
  expect(onEnd).not.toHaveBeenCalled();
});

it('takes the start of a scroll in a browser as the fling', () => {
  const { onEnd, end } = list(0);
  for (const now of [1000, 1100, 1200]) end.moved(now);
  expect(onEnd).toHaveBeenCalledTimes(1);
  // The 400 ms since the last move are a pause, so this counts as a new fling.
  end.moved(1600);
  expect(onEnd).toHaveBeenCalledTimes(2);
});
