import { act, renderHook } from '@testing-library/react-native';
import { provideLayersAtRest } from '../../platform/layersAtRest';
import { lockLandscape, restoreOrientation } from '../../platform/orientation';
import { useLandscape } from './useLandscape';

jest.mock('../../platform/orientation', () => ({ lockLandscape: jest.fn(), restoreOrientation: jest.fn() }));

let arrive: () => void;
beforeEach(() => {
  jest.clearAllMocks();
  provideLayersAtRest(
    () =>
      new Promise((resolve) => {
        arrive = resolve;
      }),
  );
});

it.each([
  ['closed', 1],
  ['closed on its way in', 0],
])('brings portrait back when the film is %s', async (_, locked) => {
  const film = renderHook(({ shown }: { shown: boolean }) => useLandscape(shown), { initialProps: { shown: true } });
  if (locked) await act(async () => arrive());
  film.rerender({ shown: false });
  await act(async () => arrive());
  expect(lockLandscape).toHaveBeenCalledTimes(locked);
  expect(restoreOrientation).toHaveBeenCalledTimes(1);
});

it('brings portrait back when the screen goes while the film runs', () => {
  const film = renderHook(() => useLandscape(true));
  film.unmount();
  expect(restoreOrientation).toHaveBeenCalledTimes(1);
});
