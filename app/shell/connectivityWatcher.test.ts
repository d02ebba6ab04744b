import { onReachabilityChange, probe } from '../platform/connectivity';
import { watchConnectivity } from './connectivityWatcher';
import { store } from './store';

jest.mock('../platform/connectivity');
jest.mock('./store', () => ({
  store: { getState: () => ({ network: { isConnected: true } }), dispatch: jest.fn() },
}));
jest.useFakeTimers();

it('does not take the late failure of an older probe for a lost connection', async () => {
  const answers: ((connected: boolean) => void)[] = [];
  jest.mocked(probe).mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  watchConnectivity();
  const [networkReturns] = jest.mocked(onReachabilityChange).mock.calls[0] ?? [];
  networkReturns?.();

  answers[1]?.(true);
  await jest.advanceTimersByTimeAsync(0);
  answers[0]?.(false);
  await jest.advanceTimersByTimeAsync(0);
  expect(store.dispatch).toHaveBeenCalledTimes(1);
  expect(store.dispatch).toHaveBeenCalledWith(expect.objectContaining({ isConnected: true }));
});
