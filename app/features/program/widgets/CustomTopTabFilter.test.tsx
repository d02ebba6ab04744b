import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { dayjs } from '../../../core/helpers/dates';
import { updateFullCatalog } from '../../children/kidsActions';
import type { KidRecord } from '../../children/records';
import { CustomTopTabFilter } from './CustomTopTabFilter';

jest.mock('expo-video', () => ({}));

const { makeStore } = jest.requireActual<typeof import('../../../shell/store')>('../../../shell/store');

const isPressed = (name: string) => screen.getByRole('button', { name }).props['aria-pressed'];

it('follows the lists, also when they return to the child elsewhere', () => {
  const store = makeStore();
  const dob = dayjs().subtract(10, 'month').format('YYYY-MM-DD');
  store.dispatch({ type: 'GET_KID', kid: { id: 1, name: 'Ada', dob, duedate: '' } as KidRecord });
  render(
    <Provider store={store}>
      <CustomTopTabFilter />
    </Provider>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Full Catalog' }));
  expect([isPressed('For Your Child'), isPressed('Full Catalog')]).toEqual([false, true]);

  act(() => void store.dispatch(updateFullCatalog(false)));
  expect([isPressed('For Your Child'), isPressed('Full Catalog')]).toEqual([true, false]);
});
