import { installNodeNetwork } from '../../../test/network';
import { startSandbox, type TestSandbox } from '../../../test/sandbox';

jest.setTimeout(30_000);

let sandbox: TestSandbox;

beforeAll(async () => {
  installNodeNetwork();
  sandbox = await startSandbox();
});
afterAll(() => sandbox.close());
beforeEach(() => sandbox.control('reset'));

/** The app's store with a signed-in user whose home feed has been shown. */
async function openApp(account: string) {
  jest.resetModules();
  const settings = { ...jest.requireActual('../../config/settings'), BASE_URL: `${sandbox.url}/v4.8` };
  jest.doMock('../../config/settings', () => settings);
  const { makeStore } = require('../../core/shell/store') as typeof import('../../core/shell/store');
  const { Http } = require('../../data/http') as typeof import('../../data/http');
  const alerts = require('../../platform/alert') as typeof import('../../platform/alert');
  const modules = {
    ...(require('./invitationsActions') as typeof import('./invitationsActions')),
    ...(require('./remindersActions') as typeof import('./remindersActions')),
    ...(require('./sharedUsersActions') as typeof import('./sharedUsersActions')),
    ...(require('../children/kidsActions') as typeof import('../children/kidsActions')),
    ...(require('../../core/store/network') as typeof import('../../core/store/network')),
  };
  require('../../core/store/sessionFlags').setPushNotficationLogin(true);
  const asked: Parameters<typeof alerts.showAlert>[] = [];
  jest.spyOn(alerts, 'showAlert').mockImplementation((...args) => {
    asked.push(args);
  });
  installNodeNetwork(); // loading the app's modules puts React Native's own in place
  const { dispatch, getState } = makeStore();

  const { token } = ((await Http.get('token')) as { data: { token: string } }).data;
  const body = { email: `${account}@example.test`, password: 'test1234', uuid: 'u', lang: 'en', auth0_verified: 0 };
  const login = (await Http.post('login', body, { token })) as { data: { userId: number; token: string } };
  dispatch({ type: 'LOGIN_SUCCESS', payload: login.data });
  const user = await Http.get<{ data: object }>(`users/${login.data.userId}`, {}, { token: login.data.token });
  dispatch({ type: 'GET_USER_SUCCESS', user: user.ok && user.data.data });
  await dispatch(modules.getKids());
  const press = (text: string) =>
    asked
      .at(-1)?.[2]
      ?.find((button) => button.text === text)
      ?.onPress?.();
  return { ...modules, dispatch, getState, asked, press };
}

const until = async (holds: () => boolean) => {
  for (const end = Date.now() + 5000; !holds(); ) {
    if (Date.now() > end) throw new Error(`Waited in vain until ${holds}`);
    await new Promise((resolve) => setTimeout(resolve, 10));
  }
};

it('asks about one invitation after the other, and joins the program', async () => {
  const app = await openApp('invited');
  await app.dispatch(app.fetchUserInvitations());
  await until(() => app.asked.length === 1);
  await app.dispatch(app.fetchUserInvitations());
  const first = app.getState().invitations.acceptChild;
  app.press('Yes');
  await until(() => app.asked.length === 2);
  expect(Object.keys(app.getState().kids._wl_kids)).toContain(String(first.id && first.kid_id));
  expect(app.getState().invitations.acceptChild.id).not.toBe(first.id);
});

it('sends nothing when the invitation was withdrawn while it was asked about', async () => {
  const app = await openApp('invited');
  await app.dispatch(app.fetchUserInvitations());
  await until(() => app.asked.length === 1);
  app.dispatch({ type: 'INVITATION_FETCH_SUCCESS', invitations: { data: {} } });
  app.dispatch(app.showAcceptChild({ data: {} }));
  await sandbox.requests();
  app.press('No');
  await until(() => app.asked.length === 2);
  expect(app.asked[1]?.[0]).toBe('Sharing access has been revoked');
  expect(await sandbox.requests()).toEqual([]);
});

it('keeps an invitation for later when the account is full', async () => {
  const app = await openApp('full');
  await app.dispatch(app.fetchUserInvitations());
  await until(() => app.asked.length === 1);
  expect(app.asked[0]?.[1]).toMatch(/Keep Invitation for later/);
  app.press('Yes');
  await app.dispatch(app.fetchUserInvitations());
  expect(app.asked).toHaveLength(1);
  app.dispatch(app.blockInvitePopup(false));
  await app.dispatch(app.fetchUserInvitations());
  await until(() => app.asked.length === 2);
});

const everyDay = { day_mon: 1, day_tue: 1, day_wed: 1, day_thu: 1, day_fri: 1, day_sat: 1, day_sun: 1 } as const;

it('sends reminders made offline as they were last, and none that was removed', async () => {
  const app = await openApp('parent');
  const kid_id = 103;
  const reminder = (reminder_time: string) => ({
    kid_id,
    reminder_time,
    ...everyDay,
    reminder_id: '' as const,
    state: 1 as const,
  });
  const times = () => app.getState().reminders._wl_reminders[kid_id]?.map(({ reminder_time }) => reminder_time);
  app.dispatch(app.connectionChanged(false));
  for (const time of ['08:00 AM', '09:00 AM', '10:00 AM']) {
    app.dispatch(app.updateReminders(reminder(time), '', ''));
    app.dispatch(app.addReminders(reminder(time)));
  }
  app.dispatch(app.forgetUnsentReminder(kid_id, '09:00 AM'));
  expect(times()).toEqual(['08:00 AM', '10:00 AM']);

  app.dispatch(app.connectionChanged(true));
  await until(() => app.getState().network.actionQueue.length === 0);
  await app.dispatch(app.getKids(true));
  await app.dispatch(app.getKids(true));
  expect(times()).toEqual(['08:00 AM', '10:00 AM']);
  expect(app.getState().reminders._wl_reminders[kid_id]?.every(({ id }) => typeof id === 'number')).toBe(true);
  expect(app.getState().reminders.savingReminder).toBe(false);
});

it('shows who still has access when the server refuses a removal', async () => {
  const app = await openApp('family');
  const shared = () => app.getState().sharedUsers._wl_shared_users[151]?.map(({ email }) => email);
  const before = shared();
  const caregiver = app
    .getState()
    .sharedUsers._wl_shared_users[151]?.find(({ email }) => email.startsWith('caregiver'));
  if (!caregiver) throw new Error('no caregiver');
  await sandbox.control('fail', { method: 'DELETE', path: '/invitations', status: 500 });
  const removal = app.dispatch(app.deleteSharedUser(caregiver, 151));
  expect(shared()).toHaveLength((before?.length ?? 0) - 1);
  await removal;
  await until(() => shared()?.length === before?.length);
  expect(app.asked).toHaveLength(1);
});

it.each([
  ['09:41 AM', 9, 41],
  ['12:15 AM', 0, 15],
  ['12:00 PM', 12, 0],
  ['11:30 PM', 23, 30],
])('takes %s for a reminder in UTC', async (time, hours, minutes) => {
  const { utcTime } = require('./reminderTime') as typeof import('./reminderTime');
  const local = new Date();
  local.setHours(hours, minutes, 0, 0);
  expect(utcTime(time)).toBe(local.toISOString().slice(11, 19));
});
