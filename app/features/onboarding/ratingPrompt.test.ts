import type { AlertButton } from '../../platform/alert';
import { KeyValue } from '../../platform/keyValue';

/** One run of the app on a day of March 2026. @returns the titles of its alerts; each is answered by a button */
async function run(day: number, ...presses: string[]): Promise<string[]> {
  jest.useFakeTimers({ now: new Date(2026, 2, day, 12), doNotFake: ['nextTick', 'queueMicrotask'] });
  jest.resetModules();
  jest.doMock('../../platform/keyValue', () => ({ KeyValue }));
  const titles: string[] = [];
  jest.doMock('../../platform/alert', () => ({
    showAlert(title: string, _: string, buttons: AlertButton[]) {
      titles.push(title);
      const pressed = presses.shift();
      buttons.find(({ text }) => text === pressed)?.onPress?.();
    },
  }));
  jest.doMock('../../platform/touches', () => ({ whenUntouched: async () => undefined }));
  jest.doMock('../../platform/storePage', () => ({ openStorePage: () => titles.push('store') }));
  const { navigationRef } = require('../../core/navigation/service');
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'getRootState').mockReturnValue(undefined);
  jest.spyOn(navigationRef, 'dispatch').mockImplementation((action) => {
    titles.push((action as { payload: { name: string } }).payload.name);
  });
  const { rootReducer } = require('../../shell/rootReducer');
  const { applyMiddleware, legacy_createStore } = require('redux');
  const { thunk } = require('redux-thunk');
  const store = legacy_createStore(rootReducer, applyMiddleware(thunk));
  store.dispatch({ type: 'FETCH_USER_FEEDBACK_SUCCESS', userFeedbackData: { question: { en: 'Why?', es: '' } } });
  const { askUsersForRatingReviews } = require('./ratingPrompt');
  await store.dispatch(askUsersForRatingReviews());
  await store.dispatch(askUsersForRatingReviews()); // the home feed opens again
  return titles;
}

const ENJOYING = 'Are you enjoying Wiggleloom?';
const RATE = 'Please help us by rating us on the App Store.';

afterEach(() => jest.useRealTimers());

it('asks in the sixth run, after a "Not really" on the 21st day alone, and never after a rating', async () => {
  for (const day of [1, 1, 1, 2, 2]) expect(await run(day)).toEqual([]);
  expect(await run(3, 'Not really')).toEqual([ENJOYING, 'UserFeedback']);
  expect(await run(4)).toEqual([]);
  expect(await run(25)).toEqual([]);
  expect(await run(24, 'Yes', 'Maybe Later')).toEqual([ENJOYING, RATE]);
  expect(await run(24, 'Yes', 'Ok')).toEqual([ENJOYING, RATE, 'store']);
  expect(await run(24)).toEqual([]);
});
