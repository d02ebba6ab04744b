import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore as createStore } from 'redux';
import { kids } from '../../children/kids';
import { deepLinkData } from '../../children/kidsActions';
import type { JoinedClass } from '../records';
import { useLinkedEnrolment } from './useLinkedEnrolment';

let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockIsFocused }));

const enrolled = { id: 1, classes_registration_id: 17, isShowRescheduleView: true } as JoinedClass;

it.each([
  ['opens a class that can be moved', 'redirect_reschedule', enrolled, true, true, 1],
  ['waits for the tab to load', 'redirect_reschedule', enrolled, true, false, 0],
  ['waits for the tab to come into view', 'redirect_reschedule', enrolled, false, true, 0],
  [
    'leaves one without another date',
    'redirect_reschedule',
    { ...enrolled, isShowRescheduleView: false },
    true,
    true,
    0,
  ],
  ['leaves a link that holds but a text', 'redirect_reschedule', '17', true, true, 0],
  ['leaves a link that leads elsewhere', 'redirect_classes_details', enrolled, true, true, 0],
])('%s', async (_, page, record, isFocused, isLoaded, times) => {
  mockIsFocused = isFocused;
  const store = createStore(combineReducers({ kids }));
  const open = jest.fn();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  renderHook(() => useLinkedEnrolment(isLoaded, open), { wrapper });
  await act(async () => {
    store.dispatch(deepLinkData(page, record, '', ''));
  });
  expect(open).toHaveBeenCalledTimes(times);
  expect(store.getState().kids.deepLinkDta).toEqual(times ? '' : record);
});
