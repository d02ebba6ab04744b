import { openApp as openTestApp, sandboxForTests, signIn, until } from '../../../test/openApp';

const sandbox = sandboxForTests();

async function openApp() {
  const store = openTestApp(sandbox);
  const app = {
    ...store,
    ...(require('../attendedClasses/enrolments') as typeof import('../attendedClasses/enrolments')),
    ...(require('./enrol') as typeof import('./enrol')),
    ...(require('./rescheduling/moveRequest') as typeof import('./rescheduling/moveRequest')),
  };
  store.connect();
  await signIn(sandbox, app, 'parent');
  await app.dispatch(app.myClasses('en'));
  return app;
}

const ENROL = { method: 'POST', path: 'classes/payment/enroll' };
const CANCEL = { method: 'PUT', path: 'classes/cancelenrollment' };

it.each([
  ['is taken although the answer got lost', 101, { ...ENROL, unheard: 1 }, 'SUCCESS'],
  ['is held already', 103, undefined, 'SUCCESS'],
  ['is not taken when the server fails', 101, { ...ENROL, status: 500 }, 'FAILED'],
])('a place %s', async (_, schedule_id, fault, outcome) => {
  const app = await openApp();
  if (fault) await sandbox.control('fail', fault);
  const body = { schedule_id, profile_id: '', pdate: '2026-03-10 10:00:00', amount: '0' } as const;
  expect(await app.dispatch(app.enrollClasses(body, { id: 1, type: 'live' }))).toBe(outcome);
});

it('shows a place at once, and none that is given up, whatever the next lists say', async () => {
  const app = await openApp();
  const shown = () => app.getState().learn.myClassesObj.active?.map((held) => held.classes_schedule_id) ?? [];
  const [{ classes_registrations_id } = { classes_registrations_id: 0 }] =
    app.getState().learn.myClassesObj.active?.filter((held) => held.classes_schedule_id === 103) ?? [];
  await sandbox.control('habits', { stale: 60_000 });
  const body = { schedule_id: 101, profile_id: '', pdate: '2026-03-10 10:00:00', amount: '0' } as const;
  await app.dispatch(app.enrollClasses(body, { id: 1, type: 'live' }));
  await app.dispatch(app.cancelClassEnrollment({ classes_registrations_id }));
  expect(shown()).toContain(101);
  await app.dispatch(app.myClasses('en'));
  expect(shown()).toContain(101);
  expect(shown()).not.toContain(103);
  await app.dispatch(app.myClasses('es'));
  expect(shown()).not.toContain(101); // each language has lists of its own
  await sandbox.control('habits');
  await app.dispatch(app.myClasses('en'));
  const listed = app.getState().learn.myClassesObj.active?.filter((held) => held.class_id === 1);
  expect(listed).toEqual([expect.objectContaining({ classes_schedule_id: 101, mdate: expect.stringMatching(/./) })]);
});

it.each([
  ['the booking meets a server in trouble', { ...ENROL, status: 503 }],
  ['the answer to the booking gets lost', { ...ENROL, unheard: 1 }],
  ['it is not told that the old place is gone', { ...CANCEL, unheard: 1 }],
])(
  'moves an enrolment when %s, though lists are some seconds old',
  async (_, fault) => {
    const app = await openApp();
    const [held] = app.getState().learn.myClassesObj.active?.filter(({ class_id }) => class_id === 1) ?? [];
    const registrationId = held?.classes_registrations_id ?? 0;
    await sandbox.control('habits', { stale: 5000 });
    await sandbox.control('fail', fault);
    app.dispatch(app.moveRequest({ classId: 1, title: 'Sleep', registrationId, others: [], lang: 'en', groupId: 101 }));
    await until(() => app.getState().network.actionQueue.length > 0);
    await until(() => {
      app.dispatch({ type: 'CONNECTION_CHANGED', isConnected: true }); // it seemed to be gone with an answer
      return app.getState().network.actionQueue.length === 0;
    });
    const { active = [] } = (await app.dispatch(app.myClasses('en'))) ?? {};
    expect(active.filter(({ class_id }) => class_id === 1).map((each) => each.classes_schedule_id)).toEqual([101]);
    expect(app.getState().network.lost).toEqual([]);
  },
  60_000,
);

it.each([
  [
    'ends at once, also when the list cannot be refreshed',
    { method: 'GET', path: 'classes/myclasses', status: 500 },
    'SUCCESS',
  ],
  ['ends although the answer got lost', { ...CANCEL, unheard: 1 }, 'SUCCESS'],
  ['stays when the server fails', { ...CANCEL, status: 500 }, 'FAILED'],
])('an enrolment %s', async (_, fault, outcome) => {
  const app = await openApp();
  const held = () => app.getState().learn.myClassesObj.active?.map((each) => each.classes_registrations_id) ?? [];
  const [classes_registrations_id = 0] = held();
  await sandbox.control('fail', fault);
  expect(await app.dispatch(app.cancelClassEnrollment({ classes_registrations_id }))).toBe(outcome);
  expect(held().includes(classes_registrations_id)).toBe(outcome === 'FAILED');
});

it('an enrolment has ended when another phone was first, also once the lists know it', async () => {
  const app = await openApp();
  const [{ classes_registrations_id } = { classes_registrations_id: 0 }] =
    app.getState().learn.myClassesObj.active ?? [];
  const cancel = () => app.dispatch(app.cancelClassEnrollment({ classes_registrations_id }));
  await cancel();
  await app.dispatch(app.myClasses('en'));
  expect(await cancel()).toBe('SUCCESS');
  expect(await app.dispatch(app.cancelClassEnrollment({ classes_registrations_id: 0 }))).toBe('FAILED');
});

it('moves an enrolment once, whichever phone was first, and keeps it when the new date has no room', async () => {
  const app = await openApp();
  const inClass = async () => {
    const { active = [] } = (await app.dispatch(app.myClasses('en'))) ?? {};
    return active.filter(({ class_id }) => class_id === 1);
  };
  const [{ classes_registrations_id: registrationId } = { classes_registrations_id: 0 }] = await inClass();
  const move = { classId: 1, title: 'Sleep', registrationId, others: [], lang: 'en' } as const;
  expect(await app.dispatch(app.moveRequest({ ...move, groupId: 101 }))).toBe('moved');
  expect(await app.dispatch(app.moveRequest({ ...move, groupId: 104 }))).toBe('elsewhere'); // by what an older list says
  const held = await inClass();
  expect(held.map((date) => date.classes_schedule_id)).toEqual([101]);

  const registration = held[0]?.classes_registrations_id ?? 0;
  const next = { ...move, registrationId: registration };
  expect(await app.dispatch(app.moveRequest({ ...next, groupId: 102 }))).toBe('unchanged');
  expect(await inClass()).toEqual(held);
  expect(app.getState().network.lost).toEqual([]);

  await sandbox.control('fail', { ...ENROL, status: 400 }); // somebody has taken the last place at that moment
  expect(await app.dispatch(app.moveRequest({ ...next, groupId: 104 }))).toBe('lost');
  expect(await inClass()).toEqual([]);
  expect(app.getState().network.lost.map(({ line }) => line)).toEqual([expect.stringContaining('Sleep')]);
});

it.each([
  ['another phone has given up the old one', undefined, CANCEL, 'elsewhere', []],
  ['another phone gives up the old one at that moment', CANCEL, CANCEL, 'elsewhere', []],
  ['an earlier try arrives at that moment', ENROL, ENROL, 'moved', [104]],
])('books one date at most when %s', async (_, own, { method, path }, outcome, booked) => {
  const app = await openApp();
  const inClass = async () => {
    const { active = [] } = (await app.dispatch(app.myClasses('en'))) ?? {};
    return active.filter(({ class_id }) => class_id === 1);
  };
  const [{ classes_registrations_id } = { classes_registrations_id: 0 }] = await inClass();
  const { token } = app.getState().login.payload as { token: string };
  const send = globalThis.fetch;
  const other = () =>
    send(`${sandbox.url}/v4.8/${path}`, {
      method,
      headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${token}` },
      body: JSON.stringify({ classes_registrations_id, schedule_id: 104 }),
    });
  if (!own) await other();
  globalThis.fetch = async (address, options) => {
    if (String(address).endsWith(own?.path ?? '-')) await other();
    return send(address, options);
  };
  const move = {
    classId: 1,
    title: 'Sleep',
    registrationId: classes_registrations_id,
    others: [],
    lang: 'en',
  } as const;
  expect(await app.dispatch(app.moveRequest({ ...move, groupId: 104 }))).toBe(outcome);
  expect((await inClass()).map((held) => held.classes_schedule_id)).toEqual(booked);
  globalThis.fetch = send;
});

it('gives an old place up only once the device has saved that it does', async () => {
  const app = await openApp();
  const { provideSaving } = require('../../data/outbox/sendRequest') as typeof import('../../data/outbox/sendRequest');
  const [held] = app.getState().learn.myClassesObj.active?.filter(({ class_id }) => class_id === 1) ?? [];
  const steps: string[] = [];
  provideSaving(async () => {
    steps.push(`saved with ${app.getState().network.sent.length} try`);
  });
  const send = globalThis.fetch;
  globalThis.fetch = (address, options) => {
    if (String(address).endsWith(CANCEL.path)) steps.push('given up');
    return send(address, options);
  };
  const registrationId = held?.classes_registrations_id ?? 0;
  const move = { classId: 1, title: 'Sleep', registrationId, others: [], lang: 'en', groupId: 101 } as const;
  expect(await app.dispatch(app.moveRequest(move))).toBe('moved');
  globalThis.fetch = send;
  expect(steps).toEqual(['saved with 1 try', 'given up']);
});

it('books for nobody who signs in while the old place is given up', async () => {
  const app = await openApp();
  const [held] = app.getState().learn.myClassesObj.active?.filter(({ class_id }) => class_id === 1) ?? [];
  const registrationId = held?.classes_registrations_id ?? 0;
  const { token } = app.getState().login.payload as { token: string };
  const booking: unknown[] = [];
  const send = globalThis.fetch;
  globalThis.fetch = async (address, options) => {
    if (String(address).endsWith(ENROL.path)) booking.push(new Headers(options?.headers).get('Authorization'));
    const answer = await send(address, options);
    if (String(address).endsWith(CANCEL.path)) {
      app.dispatch({ type: 'LOGOUT_SUCCESS' });
      await signIn(sandbox, app, 'guest');
    }
    return answer;
  };
  app.dispatch(app.moveRequest({ classId: 1, title: 'Sleep', registrationId, others: [], lang: 'en', groupId: 101 }));
  await until(() => booking.length > 0);
  globalThis.fetch = send;
  expect(booking).toEqual([`Bearer ${token}`]);
});

it('keeps the newer of two lists of classes, in whatever order they come', async () => {
  const app = await openApp();
  const [held] = app.getState().learn.myClassesObj.active ?? [];
  await sandbox.control('fail', { method: 'GET', path: 'classes/myclasses', delay: 500 });
  const slow = app.dispatch(app.myClasses('en'));
  await new Promise((resolve) => setTimeout(resolve, 100)); // requests sent at once may arrive in any order
  app.dispatch({ type: 'FETCH_MY_CLASSES_SUCCESS', myClassesObj: {}, myClassesObjMdate: '' });
  await app.dispatch(app.myClasses('es'));
  const { myClassesObj } = app.getState().learn;
  await slow;
  expect(held).toBeDefined();
  expect(app.getState().learn.myClassesObj).toBe(myClassesObj);
});
