import { openApp as openTestApp, sandboxForTests, signIn, until } from '../../../test/openApp';

const sandbox = sandboxForTests();

/** The app of a signed-in user, with the user's children, and what it asks in alerts. */
async function openApp(account: string) {
  const store = openTestApp(sandbox);
  const alerts = require('../../platform/alert') as typeof import('../../platform/alert');
  const asked: Parameters<typeof alerts.showAlert>[] = [];
  jest.spyOn(alerts, 'showAlert').mockImplementation((...alert) => {
    asked.push(alert);
  });
  const app = {
    ...store,
    ...(require('./invitationsActions') as typeof import('./invitationsActions')),
    ...(require('./remindersActions') as typeof import('./remindersActions')),
    ...(require('./sharedUsersActions') as typeof import('./sharedUsersActions')),
    ...(require('../accounts/account') as typeof import('../accounts/account')),
    ...(require('../children/kidsActions') as typeof import('../children/kidsActions')),
    ...(require('../../data/outbox/network') as typeof import('../../data/outbox/network')),
    asked,
    /** Presses a button of the last alert. */
    press: (text: string) =>
      asked
        .at(-1)?.[2]
        ?.find((button) => button.text === text)
        ?.onPress?.(),
  };
  require('../../core/store/sessionFlags').setPushNotficationLogin(true); // the home feed has been shown
  store.connect();
  await signIn(sandbox, app, account);
  await app.dispatch(app.getUser());
  await app.dispatch(app.getKids());
  return app;
}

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

it('learns of invitations ahead of the pictures for who has no child yet, and may enter the same one again', async () => {
  const app = await openApp('empty');
  const { inOrder } = require('../../data/order') as typeof import('../../data/order');
  let isShown = false;
  const picture = () => new Promise((resolve) => setTimeout(resolve, 5000));
  inOrder(() => 'shown', picture).then(() => {
    isShown = true;
  });
  await app.dispatch(app.fetchUserInvitations());
  expect(app.getState().invitations.invitations).not.toBe('');
  expect(isShown).toBe(false);
});

it('does not ask in the middle of a touch, nor about what is withdrawn until the screen is left alone', async () => {
  const app = await openApp('invited');
  const { noteTouch } = require('../../platform/touches') as typeof import('../../platform/touches');
  noteTouch();
  await app.dispatch(app.fetchUserInvitations());
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(app.asked).toHaveLength(0);
  app.dispatch({ type: 'INVITATION_FETCH_SUCCESS', invitations: { data: {} } });
  await new Promise((resolve) => setTimeout(resolve, 1700));
  expect(app.asked).toHaveLength(0);
  expect(app.getState().invitations.showDialog).toBe(false);
});

it('sends nothing when the invitation was withdrawn while it was asked about', async () => {
  const app = await openApp('invited');
  await app.dispatch(app.fetchUserInvitations());
  await until(() => app.asked.length === 1);
  app.dispatch({ type: 'INVITATION_FETCH_SUCCESS', invitations: { data: {} } });
  app.dispatch(app.showAcceptChild());
  await sandbox.requests();
  app.press('No');
  await until(() => app.asked.length === 2);
  expect(app.asked[1]?.[0]).toBe('Sharing access has been revoked');
  expect(await sandbox.requests()).toEqual([]);
});

it('says nothing about an invitation that is answered after the session has ended', async () => {
  const app = await openApp('invited');
  await app.dispatch(app.fetchUserInvitations());
  await until(() => app.asked.length === 1);
  app.dispatch({ type: 'LOGOUT_SUCCESS' });
  await sandbox.requests();
  app.press('Yes');
  expect(app.asked).toHaveLength(1);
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
  const reminder = (reminder_time: string) => {
    const set = { reminder_time, ...everyDay, state: 1 as const };
    return { kid_id, reminder_id: '' as const, reminder_time, set, mdate: '' };
  };
  const times = () => app.getState().reminders._wl_reminders[kid_id]?.map(({ reminder_time }) => reminder_time);
  app.dispatch(app.connectionChanged(false));
  for (const time of ['08:00 AM', '09:00 AM', '10:00 AM']) {
    app.dispatch(app.updateReminders(reminder(time)));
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

it('tells the server anew when to ring once the clocks have changed', async () => {
  const app = await openApp('parent');
  const offset = jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(480);
  const before = app.getState().reminders._wl_reminders;
  const isOn = Object.values(before).flatMap((list) => list.filter(({ state }) => state === 1));
  const saved = async () => (await sandbox.requests()).filter((path) => path.endsWith('/reminder')).length;
  app.dispatch(app.keepReminderTimes());
  expect(app.getState().network.actionQueue).toEqual([]);
  await saved();

  offset.mockReturnValue(420);
  app.dispatch(app.keepReminderTimes());
  app.dispatch(app.keepReminderTimes());
  await until(() => app.getState().network.actionQueue.length === 0);
  expect(await saved()).toBe(isOn.length);
  expect(isOn.length).toBeGreaterThan(0);

  // signed in anew, with reminders from before the change
  offset.mockImplementation(function (this: Date) {
    return this.getTime() > Date.now() - 1000 ? 480 : 420;
  });
  app.dispatch({ type: 'REMINDER_CLOCK_NOTED', clockOffset: undefined as never });
  await new Promise((resolve) => setTimeout(resolve, 2000));
  app.dispatch(app.keepReminderTimes());
  await until(() => app.getState().network.actionQueue.length === 0);
  expect(await saved()).toBe(isOn.length);
  offset.mockRestore();
  const settingsOf = (lists: typeof before) =>
    Object.values(lists).flatMap((list) => list.map(({ mdate: _, ...settings }) => settings));
  expect(settingsOf(app.getState().reminders._wl_reminders)).toEqual(settingsOf(before));
  expect(app.asked).toEqual([]);
});

it('shows who still has access when the server refuses a removal', async () => {
  const app = await openApp('family');
  const shared = () => app.getState().sharedUsers._wl_shared_users[151]?.map(({ email }) => email);
  const before = shared();
  const caregiver = app
    .getState()
    .sharedUsers._wl_shared_users[151]?.find(({ email }) => email.startsWith('caregiver'));
  if (!caregiver) throw new Error('no caregiver');
  await sandbox.control('fail', { method: 'DELETE', path: '/invitations', status: 400 });
  const removal = app.dispatch(app.deleteSharedUser({ kidId: 151, sharedUser: caregiver }));
  expect(shared()).toHaveLength((before?.length ?? 0) - 1);
  await removal;
  await until(() => shared()?.length === before?.length);
  expect(app.asked).toHaveLength(1);
});

it('says so when the other parent has just invited the same person', async () => {
  const app = await openApp('family');
  const { Http } = require('../../data/http') as typeof import('../../data/http');
  const { signedIn } = require('../../core/store/session') as typeof import('../../core/store/session');
  const { userId, token } = signedIn(app.getState());
  const people = () => app.getState().sharedUsers._wl_shared_users[151] ?? [];
  const access_params = people()[0]?.access_params ?? '';
  const access_param = { ...JSON.parse(access_params), access_level: 3 };
  const person = { email: 'grandma@example.test', name: 'Rose' };
  const invitation = { ...person, kid_id: 151, user_id: userId, role: 'Grandma', invitation_id: '', access_param };
  expect(await Http.post('invitations', invitation, { token })).toMatchObject({ ok: true });
  const entry = { ...person, relation: 'Grandma', access_params, user_id: '' as const };
  expect(await app.dispatch(app.addKidInvitationApi(invitation, entry))).toBe('FAILED');
  expect(app.asked).toEqual([['Already shared with this email address. Try another.']]);
  expect(people().filter(({ email }) => email === person.email)).toHaveLength(1);
});

it('brings a professional’s invitation to the parent once, though the connection fails after it has arrived', async () => {
  const app = await openApp('pro');
  const { selectedKid } = require('../children/selectors') as typeof import('../children/selectors');
  const { parentAddressOf, invitationsOf } = require('./selectors') as typeof import('./selectors');
  const kid_id = selectedKid(app.getState())?.id ?? 0;
  const { signedIn } = require('../../core/store/session') as typeof import('../../core/store/session');
  const user_id = signedIn(app.getState()).userId;
  const invite = (email: string) => app.dispatch(app.addInvitation({ user_id, email, kid_id }));
  const addresses = () => invitationsOf(app.getState(), kid_id).map(({ email }) => email);

  app.dispatch(app.connectionChanged(false));
  invite('mam@example.test');
  invite('mama@example.test');
  expect(parentAddressOf(app.getState(), kid_id)).toBe('mama@example.test');
  await sandbox.control('fail', { method: 'GET', path: '/users/*/invitations', status: 503 });
  app.dispatch(app.connectionChanged(true));
  await until(() => addresses().length > 0);
  expect(addresses()).toEqual(['mama@example.test']);

  invite('papa@example.test');
  await until(() => addresses()[0] === 'papa@example.test');
  expect(addresses()).toHaveLength(1);
  expect(app.asked).toHaveLength(0);

  await sandbox.control('fail', { method: 'PUT', path: '/invitations', status: 400 });
  invite('nobody@example.test');
  await until(() => app.asked.length === 1);
  expect(app.asked[0]?.[1]).toContain('nobody@example.test');
  await until(() => parentAddressOf(app.getState(), kid_id) === 'papa@example.test');
});
