import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { Provider } from 'react-redux';
import { CHILD_SAVED } from '../core/actionTypes';
import { changeForm } from '../core/store/form';
import { createPersistor } from '../core/store/persistor';
import { changeImage } from '../features/children/addChildActions';
import { CHILD_FORM, valuesOf } from '../features/children/childForm';
import { useReturningForm } from '../features/children/leftForm';
import { useChildForm } from '../features/children/useChildForm';
import { makeStore } from './store';

const PHOTO = { uri: 'data:image/jpeg;base64,AA==', width: 1, height: 1, mime: 'image/jpeg' };

it('finds the child form again when the phone has ended the app as soon as the camera opened', async () => {
  const listeners: ((state: AppStateStatus) => void)[] = [];
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.push(listener as (state: AppStateStatus) => void);
    return { remove: () => undefined } as never;
  });
  const store = makeStore();
  const persistor = createPersistor(store);
  await persistor.load();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  renderHook(() => useReturningForm(useChildForm({ record: valuesOf() }), true), { wrapper });
  act(() => {
    store.dispatch(changeForm(CHILD_FORM, { firstname: 'Mara' }));
    store.dispatch(changeImage(PHOTO));
  });
  await persistor.flush();

  jest.useFakeTimers(); // those of a phone stand still now
  act(() => {
    for (const tell of listeners) tell('background');
  });
  jest.useRealTimers();
  await new Promise((resolve) => setTimeout(resolve)); // the storage answers

  const next = makeStore();
  await createPersistor(next).load();
  const { leftForm } = next.getState().addChild;
  expect([leftForm?.entered, leftForm?.photo]).toEqual([{ firstname: 'Mara' }, PHOTO]);

  // the server has taken the child, while its form still waits for the list
  store.dispatch({ type: CHILD_SAVED });
  for (const tell of listeners) tell('background');
  expect(store.getState().addChild.leftForm).toBeUndefined();
});
