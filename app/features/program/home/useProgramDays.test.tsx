import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { dayjs } from '../../../core/helpers/dates';
import { useAppSelector } from '../../../core/store/hooks';
import { updateFullCatalog } from '../../children/kidsActions';
import type { KidRecord } from '../../children/records';
import { selectedKid } from '../../children/selectors';
import type { ExerciseRecord } from '../exercises';
import { generateKidsCategory } from '../generateActivityCategory';
import { useProgramDays } from './useProgramDays';

jest.mock('expo-video', () => ({}));

const { makeStore } = jest.requireActual<typeof import('../../../shell/store')>('../../../shell/store');

const kid = (months: number) => {
  const dob = dayjs().subtract(months, 'month').format('YYYY-MM-DD');
  return { id: 1, name: 'Ada', dob, duedate: '' } as KidRecord;
};
const activity = (id: number, month: number, flag: `milestone_${string}`) =>
  ({ id, month, public: 1, category: 'Gross Motor', [flag]: 1 }) as unknown as ExerciseRecord;

it('builds the lists for the child: one that a refresh brings, and one that grows', () => {
  const store = makeStore();
  const exercises = [
    activity(1, 10, 'milestone_crawling'),
    activity(2, 12, 'milestone_walking'),
    activity(3, 30, 'milestone_running'),
  ];
  store.dispatch({ type: 'FETCH_EXERCISES_COUNT_SUCCESS', exercises });
  renderHook(() => useProgramDays(useAppSelector(selectedKid)), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  const groups = () => store.getState().exercises._wlMilestones.map(({ milestone }) => milestone);
  expect(groups()).toEqual(['Crawling', 'Walking', 'Running']);

  act(() => void store.dispatch({ type: 'GET_KID', kid: kid(11) }));
  expect(groups()).toEqual(['Crawling']);
  jest.useFakeTimers({ now: dayjs().add(1, 'month').toDate() });
  act(() => void store.dispatch({ type: 'DATE_CHANGED', currentDate: dayjs().format('YYYY-MM-DD') }));
  jest.useRealTimers();
  expect(groups()).toEqual(['Walking']);
});

it('lists all groups while the whole catalogue is chosen', () => {
  const store = makeStore();
  const exercises = [activity(1, 10, 'milestone_crawling'), activity(3, 30, 'milestone_running')];
  store.dispatch({ type: 'FETCH_EXERCISES_COUNT_SUCCESS', exercises });
  store.dispatch({ type: 'GET_KID', kid: kid(10) });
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
