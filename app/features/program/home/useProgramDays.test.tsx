import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { dayjs } from '../../../core/helpers/dates';
import { useAppSelector } from '../../../core/store/hooks';
import { selectedKid } from '../../children/selectors';
import { useProgramDays } from './useProgramDays';

jest.mock('expo-video', () => ({}));

const { makeStore } = jest.requireActual<typeof import('../../../shell/store')>('../../../shell/store');

it('builds the lists anew for a child that a refresh brings', () => {
  const store = makeStore();
  const exercises = [
    { id: 1, month: 10, public: 1, category: 'Gross Motor', milestone_crawling: 1 },
    { id: 2, month: 30, public: 1, category: 'Gross Motor', milestone_running: 1 },
  ];
  store.dispatch({ type: 'FETCH_EXERCISES_COUNT_SUCCESS', exercises });
  renderHook(() => useProgramDays(useAppSelector(selectedKid)), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  const groups = () => store.getState().exercises._wlMilestones.map(({ milestone }) => milestone);
  expect(groups()).toEqual(['Crawling', 'Running']);

  const dob = dayjs().subtract(10, 'month').format('YYYY-MM-DD');
  act(() => void store.dispatch({ type: 'GET_KID', kid: { id: 1, name: 'Ada', dob, duedate: '' } }));
  expect(groups()).toEqual(['Crawling']);
});
