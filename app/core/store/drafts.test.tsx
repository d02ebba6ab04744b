import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore as createStore } from 'redux';
import { leaveLayers } from '../layers';
import { draftOf, form } from './form';
import { mergeSavedState } from './mergeSavedState';
import { createPersistor } from './persistor';
import { useDraft } from './useDraft';
import { useForm } from './useForm';

const reducer = combineReducers({
  form,
  login: () => ({ payload: '' }),
  network: () => ({ actionQueue: [], tries: [] }),
});

/** One run of the app. */
async function start() {
  const store = createStore(mergeSavedState(reducer as never));
  const persistor = createPersistor(store as never);
  await persistor.load();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  return {
    open: <T,>(hook: () => T) => renderHook(hook, { wrapper }),
    end: persistor.flush,
  };
}

it('keeps a text in its place through a restart, until it is emptied', async () => {
  const first = await start();
  const field = first.open(() => useDraft('chat', 7));
  act(() => void field.result.current[1]('On our way'));
  const login = first.open(() => useForm('login'));
  act(() => void login.result.current.change({ password: 'secret1' }));
  field.unmount();
  await first.end();

  const second = await start();
  const text = (place: number) => second.open(() => useDraft('chat', place)).result.current[0];
  expect([text(7), text(8)]).toEqual(['On our way', '']);
  expect(second.open(() => useForm('login')).result.current.value('password')).toBe('');
  const again = second.open(() => useDraft('chat', 7));
  act(() => void again.result.current[1](''));
  await second.end();
  expect((await start()).open(() => useDraft('chat', 7)).result.current[0]).toBe('');
});

it('holds only what was entered, and follows the record in all else', async () => {
  const { open } = await start();
  let record = { name: 'Ada', role: 'Mother', day: '' };
  const { result, rerender } = open(() => useForm('child', record));
  const enter = (values: object) => act(() => void result.current.change(values));
  enter({ name: 'Adda', role: 'Aunt' });
  enter({ name: 'Ada' }); // typed back
  record = { name: 'Eva', role: 'Father', day: '2026-03-10' };
  rerender({});
  const shown = () => (['name', 'role', 'day'] as const).map(result.current.value);
  expect([shown(), result.current.entered]).toEqual([['Eva', 'Aunt', '2026-03-10'], { role: 'Aunt' }]);

  record = { ...record, role: 'Aunt' }; // saved
  rerender({});
  record = { ...record, role: 'Other' };
  rerender({});
  expect([shown(), result.current.entered]).toEqual([['Eva', 'Other', '2026-03-10'], {}]);
});

it.each([
  ['its parent closes it', draftOf('review', 7), false, false, ''],
  ['a link closes it', draftOf('review', 7), true, false, 'Warm'],
  ['a link closes it while it is being sent', draftOf('review', 7), true, true, ''],
  ['a link closes one that is no draft', 'review', true, false, ''],
])('a form when %s', async (_, name, isLedAway, isSent, left) => {
  const { open } = await start();
  const review = open(() => useForm<'text'>(name));
  act(() => void review.result.current.change({ text: 'Warm' }));
  if (isLedAway) leaveLayers();
  review.unmount();
  if (isSent) act(() => review.result.current.done());
  expect(open(() => useForm<'text'>(name)).result.current.value('text')).toBe(left);
});
