import { renderHook } from '@testing-library/react-native';
import { lockLandscape, restoreOrientation } from '../../platform/orientation';
import { useLandscape } from './useLandscape';

jest.mock('../../platform/orientation', () => ({ lockLandscape: jest.fn(), restoreOrientation: jest.fn() }));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});

it.each([
  ['closed', 1000, 1],
  ['closed at once', 100, 0],
])('brings portrait back when the film is %s', (_, after, locked) => {
  const film = renderHook(({ shown }: { shown: boolean }) => useLandscape(shown), { initialProps: { shown: true } });
  jest.advanceTimersByTime(after);
  film.rerender({ shown: false });
  jest.advanceTimersByTime(1000);
  expect(lockLandscape).toHaveBeenCalledTimes(locked);
  expect(restoreOrientation).toHaveBeenCalledTimes(1);
});

it('brings portrait back when the screen goes while the film runs', () => {
  const film = renderHook(() => useLandscape(true));
  jest.advanceTimersByTime(1000);
  film.unmount();
  expect(restoreOrientation).toHaveBeenCalledTimes(1);
});
