import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { LayerHost } from '../../../widgets/layers/LayerHost';
import type { KidRecord } from '../records';
import { HeaderTitle } from './HeaderTitle';

const mockNavigate = jest.fn();
let mockRoute = 'Activities-1';

jest.mock('../../../core/navigation/service', () => ({
  navigate: (name: string) => mockNavigate(name),
  notePlace: () => {
    const place = mockRoute;
    return () => mockRoute === place;
  },
}));
jest.mock('expo-video', () => ({}));
jest.mock('../../../widgets/layers/anchor', () => ({
  ...jest.requireActual('../../../widgets/layers/anchor'),
  useAnchor: () => ({ frame: { x: 0, y: 0, width: 100, height: 40 }, open: () => undefined, close: () => undefined }),
}));

const { makeStore } = jest.requireActual<typeof import('../../../shell/store')>('../../../shell/store');

const kid = (id: number, name: string) => ({ id, name, dob: '2025-01-10', duedate: '' }) as KidRecord;
const ada = kid(1, 'Ada');
const ben = kid(2, 'Ben');

it.each([
  ['opens the home feed for the chosen child', 'Activities-1', [['My Feed']]],
  ['leaves alone who has gone elsewhere meanwhile', 'Classes-1', []],
])('%s', (_, routeAfterwards, opened) => {
  jest.useFakeTimers();
  mockNavigate.mockClear();
  mockRoute = 'Activities-1';
  globalThis.fetch = () => new Promise(() => undefined);
  const store = makeStore();
  store.dispatch({ type: 'UPDATE_KIDS_EMPTY_STATE', kids: [ada, ben], _wl_kids: { 1: ada, 2: ben } });
  store.dispatch({ type: 'GET_KID', kid: ada });
  render(
    <Provider store={store}>
      <LayerHost>
        <HeaderTitle />
      </LayerHost>
    </Provider>,
  );

  fireEvent.press(screen.getByRole('radio', { name: /Ben/ }));
  mockRoute = routeAfterwards;
  act(() => jest.advanceTimersByTime(100));
  expect(store.getState().kids.kid).toBe(ben);
  expect(mockNavigate.mock.calls).toEqual(opened);
});
