import type { PushPermission } from '../../../platform/push.types';

interface Phone {
  isIOS: boolean;
  permission: PushPermission;
}

/** A phone on which the home feed can be opened. */
function openPhone({ isIOS, permission }: Phone) {
  jest.resetModules();
  const push = { permission: jest.fn(async () => permission), askPermission: jest.fn(async () => permission) };
  const showAlert = jest.fn();
  jest.doMock('../../../platform/push', () => ({ push: { ...push, openSettings: async () => undefined } }));
  jest.doMock('../../../platform/touches', () => ({ whenUntouched: async () => undefined }));
  jest.doMock('../../../platform/alert', () => ({ showAlert }));
  jest.doMock('../../../platform/device', () => ({ ...jest.requireActual('../../../platform/device'), isIOS }));
  const { applyMiddleware, legacy_createStore } = require('redux') as typeof import('redux');
  const { thunk } = require('redux-thunk') as typeof import('redux-thunk');
  const { rootReducer } = require('../../../shell/rootReducer');
  const { checkPermission } = require('./pushPermission') as typeof import('./pushPermission');
  const store = legacy_createStore(rootReducer, applyMiddleware(thunk));
  return {
    asked: push.askPermission,
    invited: showAlert,
    answer: (text: string) =>
      showAlert.mock.lastCall[2].find((button: { text: string }) => button.text === text).onPress(),
    async openFeed(times = 1) {
      for (let time = 0; time < times; time += 1) await store.dispatch(checkPermission() as never);
    },
  };
}

it('invites once on an iPhone, and after "Later" only at every twentieth opening', async () => {
  const phone = openPhone({ isIOS: true, permission: 'denied' });
  await phone.openFeed();
  expect(phone.invited).toHaveBeenCalledTimes(1);
  phone.answer('Later');
  await phone.openFeed(20);
  expect(phone.invited).toHaveBeenCalledTimes(1);
  await phone.openFeed();
  expect(phone.invited).toHaveBeenCalledTimes(2);
  phone.answer('Later');
  await phone.openFeed(19);
  expect(phone.invited).toHaveBeenCalledTimes(2);
  await phone.openFeed();
  expect(phone.invited).toHaveBeenCalledTimes(3);
  expect(phone.asked).not.toHaveBeenCalled();
});

it.each<[string, Phone, number]>([
  ['asks at each opening on Android', { isIOS: false, permission: 'denied' }, 2],
  ['asks nothing once messages are allowed', { isIOS: true, permission: 'granted' }, 0],
])('%s', async (_, kind, times) => {
  const phone = openPhone(kind);
  await phone.openFeed(2);
  expect(phone.asked).toHaveBeenCalledTimes(times);
  expect(phone.invited).not.toHaveBeenCalled();
});
