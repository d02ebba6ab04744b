import { Http } from '../data/http';
import { onReachabilityChange, probe } from '../platform/connectivity';
import { watchConnectivity } from './connectivityWatcher';
import { store } from './store';

jest.mock('../platform/connectivity');
const mockState = { network: { isConnected: true } };
jest.mock('./store', () => ({ store: { getState: () => mockState, dispatch: jest.fn() } }));
jest.useFakeTimers();

const reports = () =>
  jest.mocked(store.dispatch).mock.calls.map(([action]) => (action as unknown as { isConnected: boolean }).isConnected);

it('takes neither the late failure of an older probe nor a blocked one for a lost connection', async () => {
  const answers: ((connected: boolean) => void)[] = [];
  jest.mocked(probe).mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  watchConnectivity();
  const [networkReturns] = jest.mocked(onReachabilityChange).mock.calls[0] ?? [];
  networkReturns?.();

  answers[1]?.(true);
  await jest.advanceTimersByTimeAsync(0);
  answers[0]?.(false);
  await jest.advanceTimersByTimeAsync(0);
  expect(reports()).toEqual([true]);

  mockState.network.isConnected = false;
  networkReturns?.();
  globalThis.fetch = async () => new Response('{}');
  await Http.put('users');
  answers[2]?.(false);
  await jest.advanceTimersByTimeAsync(0);
  expect(reports()).toEqual([true, true]);
});
