import { act, renderHook } from '@testing-library/react-native';
import { connectionReported } from './outbox/connection';
import { fetchImageAndStore } from './pictures';
import { usePicture } from './usePicture';

jest.mock('./pictures', () => ({ fetchImageAndStore: jest.fn() }));
const load = jest.mocked(fetchImageAndStore);

it('asks again for a picture that has failed, for as long as its card is there', async () => {
  jest.useFakeTimers();
  load.mockResolvedValue(undefined);
  const card = () => renderHook(() => usePicture({ path: 'a/1.png', url: 'https://a.example/1.png' }));
  const { result, unmount } = card();
  await act(() => jest.advanceTimersByTimeAsync(4000));
  expect(load).toHaveBeenCalledTimes(1);
  load.mockResolvedValue('file:///a/1.png');
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(result.current).toBe('file:///a/1.png');
  unmount();

  load.mockClear().mockResolvedValue(undefined);
  const waiting = card();
  await act(() => jest.advanceTimersByTimeAsync(400_000)); // the rests grow to minutes
  load.mockClear();
  await act(async () => connectionReported(true));
  expect(load).toHaveBeenCalledTimes(1);
  waiting.unmount();

  load.mockClear().mockResolvedValue(undefined);
  const gone = card();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  gone.unmount();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(load).toHaveBeenCalledTimes(1);
});
