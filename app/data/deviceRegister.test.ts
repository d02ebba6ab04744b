import { openApp as openTestApp, sandboxForTests } from '../../test/openApp';

const sandbox = sandboxForTests();

function openApp() {
  const store = openTestApp(sandbox);
  const { deviceRegister } = require('./deviceRegister') as typeof import('./deviceRegister');
  const { getUserLocation } = require('./userLocation') as typeof import('./userLocation');
  const { getUserCountry } = require('../core/store/sessionFlags') as typeof import('../core/store/sessionFlags');
  store.connect();
  return { ...store, deviceRegister, getUserLocation, getUserCountry };
}

it('is one device to the server, also when the first registration has failed', async () => {
  const app = openApp();
  await sandbox.control('fail', { method: 'POST', path: 'users/devices', status: 500 });
  await app.dispatch(app.deviceRegister('push'));
  const { uuid } = app.getState().device;
  expect(uuid).toMatch(/^[\da-f]{8}-[\da-f]{4}-1[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
  await app.dispatch(app.deviceRegister('push'));
  expect(app.getState().device).toMatchObject({ uuid, device_id: expect.any(Number) });
});

it('registers once for all who ask within moments', async () => {
  const app = openApp();
  await Promise.all([app.dispatch(app.deviceRegister('push')), app.dispatch(app.deviceRegister('push'))]);
  await app.dispatch(app.deviceRegister('push'));
  const sent = (await sandbox.requests()).filter((request) => request.includes('users/devices'));
  expect(sent).toHaveLength(1);
});

it.each([
  ['a country', { data: { ip_country_code: 'CA' } }, 'CA', true],
  ['no location', false, '', true],
])('notes the build that got %s', async (_, location, country, noted) => {
  const app = openApp();
  await sandbox.control('settings', { location });
  await app.dispatch(app.getUserLocation());
  expect(app.getUserCountry()).toBe(country);
  expect(app.actions.includes('GET_APP_VERSION')).toBe(noted);
});

it('forgets the country, but not the build, when the lookup fails', async () => {
  const app = openApp();
  await sandbox.control('settings', { location: { data: { ip_country_code: 'US' } } });
  await app.dispatch(app.getUserLocation());
  await sandbox.control('fail', { method: 'GET', path: 'location', status: 500 });
  await app.dispatch(app.getUserLocation());
  expect(app.getState().device.userLocation).toBe('');
  expect(app.actions.filter((type) => type === 'GET_APP_VERSION')).toHaveLength(1);
});
