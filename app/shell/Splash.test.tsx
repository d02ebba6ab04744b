import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { Splash } from './Splash';
import { store } from './store';

const mockListeners = { link: 0, push: 0 };
const mockListen = (to: keyof typeof mockListeners) => {
  mockListeners[to] += 1;
  return () => {
    mockListeners[to] -= 1;
  };
};
jest.mock('../platform/links', () => ({ launchLink: async () => null, onLink: () => mockListen('link') }));
jest.mock('../platform/push', () => ({
  push: { onOpened: () => mockListen('push'), launchMessage: async () => undefined },
}));

it('starts one timer and one listener of each kind, however often Android makes the window anew', async () => {
  jest.useFakeTimers();
  const repeat = jest.spyOn(globalThis, 'setInterval');
  for (let windows = 0; windows < 3; windows += 1) {
    const window = render(
      <Provider store={store}>
        <Splash onEnd={() => undefined} />
      </Provider>,
    );
    await act(() => jest.advanceTimersByTimeAsync(1000));
    window.unmount();
  }
  expect(mockListeners).toEqual({ link: 1, push: 1 });
  expect(repeat.mock.calls.filter(([, every]) => every === 30_000)).toHaveLength(1);
});
