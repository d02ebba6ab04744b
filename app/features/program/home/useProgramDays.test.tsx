import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { dayjs } from '../../../core/helpers/dates';
import { useAppSelector } from '../../../core/store/hooks';
import { updateFullCatalog } from '../../children/kidsActions';
import { selectedKid } from '../../children/selectors';
import { generateKidsCategory } from '../generateActivityCategory';
import { useProgramDays } from './useProgramDays';

jest.mock('expo-video', () => ({}));

const { makeStore } = jest.requireActual<typeof import('../../../shell/store')>('../../../shell/store');

const born = (months: number) => dayjs().subtract(months, 'month').format('YYYY-MM-DD');

it('builds the lists for the child: one that a refresh brings, and one that grows', () => {
  const store = makeStore();
  const exercises = [
    { id: 1, month: 10, public: 1, category: 'Gross Motor', milestone_crawling: 1 },
    { id: 2, month: 12, public: 1, category: 'Gross Motor', milestone_walking: 1 },
    { id: 3, month: 30, public: 1, category: 'Gross Motor', milestone_running: 1 },
  ];
  store.dispatch({ type: 'FETCH_EXERCISES_COUNT_SUCCESS', exercises });
  renderHook(() => useProgramDays(useAppSelector(selectedKid)), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  const groups = () => store.getState().exercises._wlMilestones.map(({ milestone }) => milestone);
  expect(groups()).toEqual(['Crawling', 'Walking', 'Running']);

  act(() => void store.dispatch({ type: 'GET_KID', kid: { id: 1, name: 'Ada', dob: born(11), duedate: '' } }));
  expect(groups()).toEqual(['Crawling']);
  jest.useFakeTimers({ now: dayjs().add(1, 'month').toDate() });
  act(() => void store.dispatch({ type: 'DATE_CHANGED', currentDate: dayjs().format('YYYY-MM-DD') }));
  jest.useRealTimers();
  expect(groups()).toEqual(['Walking']);
});

it('lists all groups while the whole catalogue is chosen', () => {
  const store = makeStore();
  const exercises = [
    { id: 1, month: 10, public: 1, category: 'Gross Motor', milestone_crawling: 1 },
    { id: 3, month: 30, public: 1, category: 'Gross Motor', milestone_running: 1 },
  ];
  store.dispatch({ type: 'FETCH_EXERCISES_COUNT_SUCCESS', exercises });
  store.dispatch({ type: 'GET_KID', kid: { id: 1, name: 'Ada', dob: born(10), duedate: '' } });
  const count = () => store.getState().exercises._wlMilestones.length;
  for (const [isFullCatalog, groups] of [
    [true, 2],
    [false, 1],
  ] as const) {
    store.dispatch(updateFullCatalog(isFullCatalog));
    store.dispatch(generateKidsCategory());
    expect(count()).toBe(groups);
  }
});
