import { openApp, sandboxForTests, signIn, until } from '../../test/openApp';
import type { KidAnswer } from '../features/children/records';
import type { VitalRecord } from '../features/milestones/vitals';
import type { ReminderRecord } from '../features/sharing/reminders';
import type { SharedUserRecord } from '../features/sharing/sharedUsers';

jest.mock('../platform/push', () => ({ push: {} }));
jest.mock('../config/constants', () => ({
  ...jest.requireActual('../config/constants'),
  AT_WORK: 1000,
  ANSWER_AGE: 0,
}));

const KID = 101;
const CHAT = 103;
const TODAY = new Date().toISOString().slice(0, 10);
const YESTERDAY = new Date(Date.now() - 86_400_000).toISOString().slice(0, 10);

const sandbox = sandboxForTests();

async function start(account = 'parent') {
  const store = openApp(sandbox);
  const app = {
    ...store,
    ...(require('../data/outbox/network') as typeof import('../data/outbox/network')),
    ...(require('../features/attendedClasses/chat/chats') as typeof import('../features/attendedClasses/chat/chats')),
    ...(require('../features/children/kidsActions') as typeof import('../features/children/kidsActions')),
    ...(require('../features/milestones/growth/entryActions') as typeof import('../features/milestones/growth/entryActions')),
    ...(require('../features/sharing/invitationsActions') as typeof import('../features/sharing/invitationsActions')),
    ...(require('../features/sharing/sharedUsersActions') as typeof import('../features/sharing/sharedUsersActions')),
    ...(require('../features/sharing/reminderSaving') as typeof import('../features/sharing/reminderSaving')),
  };
  store.connect();
  await signIn(sandbox, app, account);
  await app.dispatch(app.getKids());
  return app;
}

type App = Awaited<ReturnType<typeof start>>;

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** The child as another phone would see it, once nothing waits any more. */
async function kidOnServer({ getState }: App, kidId = KID): Promise<KidAnswer> {
  await until(() => getState().network.actionQueue.length === 0);
  const { token, userId } = getState().login.payload as { token: string; userId: number };
  const headers = { Authorization: `Bearer ${token}` };
  const { data } = await (await fetch(`${sandbox.url}/v4.8/users/${userId}/kids`, { headers })).json();
  return data.find(({ id }: KidAnswer) => id === kidId);
}

describe('a growth entry', () => {
  const none = { date: TODAY, vitals_date: TODAY, weight: '', height: '', head: '' } as const;

  it('that is deleted and entered anew has nothing of the deleted one', async () => {
    const app = await start();
    app.dispatch(app.connectionChanged(false));
    await app.dispatch(app.saveEntry(KID, { ...none, weight: 99 }));
    app.dispatch(app.removeEntry(KID, none));
    await app.dispatch(app.saveEntry(KID, { ...none, height: 70 }));
    app.dispatch(app.connectionChanged(true));
    const { vitals = [] } = await kidOnServer(app);
    expect(vitals.find(({ date }) => date === TODAY)).toMatchObject({ weight: '', height: 70 });
  });

  it.each([
    ['deleted', []],
    ['moved', [99]],
  ])('that is made offline and %s leaves what the other parent has entered for its day', async (what, there) => {
    const app = await start();
    app.dispatch(app.connectionChanged(false));
    await app.dispatch(app.saveEntry(KID, { ...none, weight: 99 }));
    const other = await start();
    await other.dispatch(other.saveEntry(KID, { ...none, height: 70 }));
    const own = app.getState().vitals._wl_vitals[KID]?.find(({ date }) => date === TODAY) ?? none;
    const moved = { ...own, date: YESTERDAY, vitals_date: YESTERDAY };
    await app.dispatch(what === 'deleted' ? app.removeEntry(KID, own) : app.saveEntry(KID, moved, own));
    app.dispatch(app.connectionChanged(true));
    const { vitals = [] } = await kidOnServer(app);
    expect(vitals.find(({ date }) => date === TODAY)).toMatchObject({ weight: '', height: 70 });
    expect(vitals.filter(({ date }) => date === YESTERDAY).map(({ weight }) => weight)).toEqual(there);
  });

  it('that moves to another day offline and is deleted there is gone from both', async () => {
    const app = await start();
    const entries = () => app.getState().vitals._wl_vitals[KID] ?? [];
    const [old] = entries() as [VitalRecord];
    app.dispatch(app.connectionChanged(false));
    await app.dispatch(app.saveEntry(KID, { ...old, date: TODAY, vitals_date: TODAY }, old));
    app.dispatch(app.removeEntry(KID, entries().find(({ date }) => date === TODAY) as VitalRecord));
    app.dispatch(app.connectionChanged(true));
    const { vitals = [] } = await kidOnServer(app);
    expect(vitals.filter(({ date }) => [TODAY, old.date].includes(date))).toEqual([]);
  });

  it('that moves while the server fails stands on one day, though its form is still open', async () => {
    const app = await start();
    const [old] = app.getState().vitals._wl_vitals[KID] as [VitalRecord];
    await sandbox.control('fail', { method: 'DELETE', path: '/kids/*/vitalsByDate/*', status: 503 });
    expect(await app.dispatch(app.saveEntry(KID, { ...old, date: TODAY, vitals_date: TODAY }, old))).toBe(true);
    const { vitals = [] } = await kidOnServer(app);
    expect(vitals.filter(({ date }) => [TODAY, old.date].includes(date)).map(({ date }) => date)).toEqual([TODAY]);
  });

  it('that moves to another day and is corrected there leaves the old one', async () => {
    const app = await start();
    const entries = () => app.getState().vitals._wl_vitals[KID] ?? [];
    const [old] = entries() as [VitalRecord];
    app.dispatch(app.connectionChanged(false));
    await app.dispatch(app.saveEntry(KID, { ...old, date: TODAY, vitals_date: TODAY }, old));
    const moved = entries().find(({ date }) => date === TODAY) as VitalRecord;
    await app.dispatch(app.saveEntry(KID, { ...moved, weight: 12.3 }, moved));
    app.dispatch(app.connectionChanged(true));
    const { vitals = [] } = await kidOnServer(app);
    expect(vitals.find(({ date }) => date === TODAY)?.weight).toBe(12.3);
    expect(vitals.some(({ date }) => date === old.date)).toBe(false);
  });
});

describe('a reminder that was made offline', () => {
  const everyDay = { day_mon: 1, day_tue: 1, day_wed: 1, day_thu: 1, day_fri: 1, day_sat: 1, day_sun: 1 } as const;
  const at = (reminder_time: string) =>
    ({ kid_id: KID, reminder_time, ...everyDay, reminder_id: '', state: 1 }) as const;
  const shownAt = (app: App, time: string) =>
    app.getState().reminders._wl_reminders[KID]?.filter(({ reminder_time }) => reminder_time === time) ?? [];

  async function makeOffline() {
    const app = await start();
    app.dispatch(app.connectionChanged(false));
    await app.dispatch(app.saveReminder(at('07:07 PM')));
    return app;
  }

  /** The server has it, and the connection breaks. */
  async function loseAnswer({ dispatch, getState, connectionChanged }: App) {
    await sandbox.control('fail', { method: 'POST', path: '/kids/*/reminder', unheard: true });
    dispatch(connectionChanged(true));
    await until(() => !getState().network.isConnected);
  }

  it('shows once while its answer is lost', async () => {
    const app = await makeOffline();
    await loseAnswer(app);
    await app.dispatch(app.getKids());
    expect(shownAt(app, '07:07 PM')).toHaveLength(1);
  });

  it('is gone when it is deleted while it is being sent', async () => {
    const app = await makeOffline();
    await sandbox.control('fail', { method: 'GET', path: '/users/*/kids', delay: 400 });
    app.dispatch(app.connectionChanged(true));
    await pause(100);
    for (const reminder of shownAt(app, '07:07 PM')) await app.dispatch(app.dropReminder(KID, reminder));
    await pause(500);
    const { reminder = [] } = await kidOnServer(app);
    expect(reminder.map(({ reminder_time }) => reminder_time)).not.toContain('07:07 PM');
  });

  /** The server cannot take it, and it rests. */
  async function failOnce({ dispatch, getState, connectionChanged }: App) {
    await sandbox.control('fail', { method: 'POST', path: '/kids/*/reminder', status: 503 });
    dispatch(connectionChanged(true));
    await until(() => getState().network.actionQueue.some(({ failing }) => failing !== undefined));
  }

  it('is gone when it is deleted after a first try that the server could not take', async () => {
    const app = await makeOffline();
    await failOnce(app);
    for (const reminder of shownAt(app, '07:07 PM')) await app.dispatch(app.dropReminder(KID, reminder));
    const { reminder = [] } = await kidOnServer(app);
    expect(reminder.map(({ reminder_time }) => reminder_time)).not.toContain('07:07 PM');
  });

  it.each([
    ['changed', ['09:07 PM']],
    ['deleted', []],
  ])('follows when a refresh shows it with its id, its correction still waits, and it is %s', async (what, held) => {
    const app = await makeOffline();
    await loseAnswer(app);
    await app.dispatch(app.saveReminder(at('08:07 PM'), shownAt(app, '07:07 PM')[0]));
    await failOnce(app);
    await app.dispatch(app.getKids());
    const [known] = shownAt(app, '08:07 PM') as [ReminderRecord];
    expect(known.id).not.toBe('');
    if (what === 'deleted') await app.dispatch(app.dropReminder(KID, known));
    else await app.dispatch(app.saveReminder({ ...at('09:07 PM'), reminder_id: known.id }, known));
    const { reminder = [] } = await kidOnServer(app);
    const times = reminder.map(({ reminder_time }) => reminder_time);
    expect(times.filter((time) => time.includes(':07'))).toEqual(held);
  });

  it('exists once when its answer is lost and its time is changed twice', async () => {
    const app = await makeOffline();
    await loseAnswer(app);
    await app.dispatch(app.saveReminder(at('08:07 PM'), shownAt(app, '07:07 PM')[0]));
    await app.dispatch(app.saveReminder(at('09:07 PM'), shownAt(app, '08:07 PM')[0]));
    app.dispatch(app.connectionChanged(true));
    const { reminder = [] } = await kidOnServer(app);
    const times = reminder.map(({ reminder_time }) => reminder_time);
    expect(times.filter((time) => time.includes(':07'))).toEqual(['09:07 PM']);
  });
});

describe('a message that says the same as another one', () => {
  const thank = ({ dispatch, addChat }: App) => dispatch(addChat({ groupId: CHAT, kind: 'class', message: 'Thanks!' }));
  const thanks = async ({ dispatch, getClassMessages }: App) =>
    (await dispatch(getClassMessages(CHAT, 'class', 0, 10))).data?.filter(({ message }) => message === 'Thanks!');

  it('arrives after a bad moment', async () => {
    const app = await start();
    expect(await thank(app)).toBe('SUCCESS');
    await sandbox.control('fail', { method: '*', path: '**', times: 50, status: 503 });
    expect(await thank(app)).toBe('FAILED');
    await sandbox.control('heal');
    expect(await thank(app)).toBe('SUCCESS');
    expect(await thanks(app)).toHaveLength(2);
  });

  it('arrives when somebody else has said it meanwhile', async () => {
    const app = await start();
    await sandbox.control('fail', { method: 'POST', path: '/classes/**', status: 503 });
    expect(await thank(app)).toBe('FAILED');
    const other = await start('family');
    expect(await thank(other)).toBe('SUCCESS');
    expect(await thank(app)).toBe('SUCCESS');
    expect(await thanks(app)).toHaveLength(2);
  });

  it('does not count as sent when an answer from before the first one comes late', async () => {
    const app = await start();
    const send = globalThis.fetch;
    let bring = () => {};
    const late = new Promise<void>((resolve) => {
      bring = resolve;
    });
    const read = new Promise<void>((resolve) => {
      globalThis.fetch = async (...request) => {
        const answer = await send(...request);
        resolve();
        await late;
        return answer;
      };
    });
    const reading = thanks(app);
    await read;
    globalThis.fetch = send;
    expect(await thank(app)).toBe('SUCCESS');
    bring();
    await reading;
    await sandbox.control('fail', { method: 'POST', path: '/classes/**', status: 503 });
    expect(await thank(app)).toBe('FAILED');
  });
});

describe('a person who is invited while offline', () => {
  const EMAIL = 'friend@example.test';
  const listed = (app: App) =>
    app.getState().sharedUsers._wl_shared_users[KID]?.find(({ email }) => email === EMAIL) as SharedUserRecord;
  const reports = ({ access_params }: SharedUserRecord) => JSON.parse(access_params).access_reports_milestones;

  async function invite() {
    const app = await start();
    const [owner] = app.getState().sharedUsers._wl_shared_users[KID] as [SharedUserRecord];
    const access_param = { ...JSON.parse(owner.access_params), access_level: 2, access_reports_milestones: 1 };
    const entry = { email: EMAIL, name: 'Fred', relation: 'Uncle', user_id: '' } as const;
    const { email, name, relation: role } = entry;
    app.dispatch(app.connectionChanged(false));
    const invitation = { kid_id: KID, user_id: 1, email, name, role, invitation_id: '', access_param };
    await app.dispatch(app.addKidInvitationApi(invitation, { ...entry, access_params: JSON.stringify(access_param) }));
    return app;
  }

  function setReports(app: App, access_reports_milestones: 0 | 1) {
    const change = { kidId: KID, person: listed(app), set: { access_reports_milestones } };
    app.dispatch(app.updateKidInvitation(app.changedPerson(change.person, change), KID));
    app.dispatch(app.updateKidInvitationApi(change));
  }

  it('gets no access when removed again', async () => {
    const app = await invite();
    app.dispatch(app.deleteSharedUser({ kidId: KID, sharedUser: listed(app) }));
    app.dispatch(app.connectionChanged(true));
    expect((await kidOnServer(app)).shared_users).toHaveLength(1);
  });

  it('has the rights that were changed last, also where an older change must wait', async () => {
    const app = await invite();
    setReports(app, 0);
    await sandbox.control('fail', { method: 'PUT', path: '/invitations/settings', status: 503 });
    app.dispatch(app.connectionChanged(true));
    await until(() => Boolean(listed(app).invitation_id));
    expect(reports(listed(app))).toBe(0);
    await until(() => app.getState().network.actionQueue.some(({ failing }) => failing !== undefined));
    setReports(app, 1);
    const { shared_users = [] } = await kidOnServer(app);
    expect(shared_users.map(reports)).toEqual([1, 1]);
  });
});

describe('a person who accepts while the owner is offline', () => {
  const SHARED = 151;
  const INVITED = 'invited@example.test';
  const isMeant = ({ email }: SharedUserRecord) => email === INVITED;

  /** @param change what the owner does to the invited person */
  async function acceptDuring(change: (app: App, person: SharedUserRecord) => void) {
    const app = await start('family');
    const person = app.getState().sharedUsers._wl_shared_users[SHARED]?.find(isMeant) as SharedUserRecord;
    app.dispatch(app.connectionChanged(false));
    change(app, person);
    const other = await start('invited');
    const invitation_id = Number(person.invitation_id);
    await other.dispatch(other.updateInvitation({ status: '1', invitation_id, kid_id: SHARED }));
    app.dispatch(app.connectionChanged(true));
    return (await kidOnServer(app, SHARED)).shared_users?.find(isMeant);
  }

  it('gets the rights that were changed', async () => {
    const person = await acceptDuring((app, invited) => {
      const set = { access_reports_milestones: 1 } as const;
      app.dispatch(app.updateKidInvitationApi({ kidId: SHARED, person: invited, set }));
    });
    expect(person?.invitation_id).toBe('');
    expect(person?.access_params).toContain('"access_reports_milestones":1');
  });

  it('has no access when it was ended', async () => {
    const person = await acceptDuring((app, invited) =>
      app.dispatch(app.deleteSharedUser({ kidId: SHARED, sharedUser: invited })),
    );
    expect(person).toBeUndefined();
  });
});
