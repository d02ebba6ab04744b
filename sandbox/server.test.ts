import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { DAY } from './core/dates';
import { startServer, stopServers } from './testServer';

afterEach(stopServers);

/** The delta protocol: how each kind names its count and last date. */
const KINDS = [
  { kind: 'activities', path: '/exercises', count: 'exercisesDeltaCount', date: 'exercisesLastDate' },
  { kind: 'materials', path: '/materials', count: 'materailsDeltaCount', date: 'materailsLastDate' },
  { kind: 'products', path: '/affiliates', count: 'affiliatesDeltaCount', date: 'affiliatesLastDate' },
  { kind: 'milestones', path: '/milestones', count: 'count', date: 'milestoneLastDate' },
  { kind: 'articles', path: '/articles', count: 'count', date: 'lastModifiedDate' },
  { kind: 'tips', path: '/tips', count: 'count', date: 'lastModifiedDate' },
  { kind: 'topicTags', path: '/classes/tags', count: 'count', date: 'lastModifiedDate' },
];

describe.each(KINDS)('content of the kind $kind', ({ kind, path, count, date }) => {
  it('is sent whole at first and afterwards only as far as it has changed', async () => {
    const { asApp, control } = await startServer();
    const sync = async (held: { count: number; date: string }) =>
      (await asApp('GET', `${path}?lang=en&syncCount=${held.count}&mdate=${encodeURIComponent(held.date)}`)).body;

    const whole = await sync({ count: 0, date: '' });
    const held = { count: whole[count], date: whole[date] };
    expect(held.count).toBeGreaterThan(0);
    expect((await sync(held)).data).toEqual([]);

    const { id } = (await control('change', { kind, op: 'touch', lang: 'en' })).body;
    const changed = await sync(held);
    expect(changed[date] > held.date).toBe(true);
    expect(changed[count]).toBe(held.count);
    expect(JSON.stringify(changed.data)).toContain(`"id":${id},`);
    expect(JSON.stringify(changed.data).length).toBeLessThan(JSON.stringify(whole.data).length / 2);
  });
});

it('sends everything again to a client that holds withdrawn activities, and names the live tips', async () => {
  const { asApp, control } = await startServer();
  const activities = (await asApp('GET', '/exercises?lang=en')).body;
  const tips = (await asApp('GET', '/tips?lang=en')).body;
  const { id: activity } = (await control('change', { kind: 'activities', op: 'withdraw' })).body;
  const { id: tip } = (await control('change', { kind: 'tips', op: 'withdraw', lang: 'en' })).body;

  const since = (answer: { count?: number; exercisesDeltaCount?: number }, date: string) =>
    `lang=en&syncCount=${answer.count ?? answer.exercisesDeltaCount}&mdate=${encodeURIComponent(date)}`;
  const later = (await asApp('GET', `/exercises?${since(activities, activities.exercisesLastDate)}`)).body;
  expect(later.data).toHaveLength(activities.exercisesDeltaCount - 1);
  expect(later.data.map((record: { id: number }) => record.id)).not.toContain(activity);

  // Tips name their date in milliseconds.
  const milliseconds = String(Date.parse('2024-05-01T10:00:00Z'));
  const laterTips = (await asApp('GET', `/tips?${since(tips, milliseconds)}`)).body;
  expect(laterTips.isDeleted).toBe(true);
  expect(laterTips.data).not.toEqual([]);
  expect(laterTips.deletedResponse.split(',').map(Number)).not.toContain(tip);
  expect(laterTips.deletedResponse.split(',')).toHaveLength(tips.count - 1);
});

describe('marks on an activity', () => {
  const DAY_1 = '2026-03-08';
  const DAY_2 = '2026-03-09';
  const done = { d: `${DAY_1},${DAY_2}`, c: 2 };
  it.each([
    [
      'just right on another day',
      { type: 'completed', status: 1, d: '2026-03-10' },
      { d: `${done.d},2026-03-10`, c: 3 },
    ],
    ['just right once more on a day', { type: 'completed', status: 1, d: DAY_2 }, { ...done, c: 3 }],
    ['just right taken back', { type: 'completed', status: -1, d: DAY_2 }, { d: DAY_1, c: 1 }],
    ['too easy', { type: 'archived', status: 1, d: DAY_2 }, { d: DAY_1, c: 1, a: 1, ad: DAY_2, h: 0 }],
    ['too easy taken back', { type: 'archived', status: -1, d: DAY_2 }, { ...done, a: -1, ad: '', h: 0 }],
    ['too difficult', { type: 'advanced', status: 1, d: DAY_2 }, { d: DAY_1, c: 1, h: 1, hd: DAY_2, a: 0 }],
    ['too difficult taken back', { type: 'advanced', status: -1, d: DAY_2 }, { ...done, h: -1, hd: '', a: 0 }],
    ['a bookmark', { type: 'favorites', status: 1, d: DAY_2 }, { ...done, f: 1, fd: DAY_2 }],
    ['a bookmark taken back', { type: 'favorites', status: -1, d: DAY_2 }, { ...done, f: -1, fd: null }],
  ])('%s', async (_name, mark, expected) => {
    const parent = await (await startServer()).signIn('parent');
    const first = { content_id: 91, dates: DAY_1, completed: '1', favorites: '0', archived: '0', advanced: '0' };
    expect((await parent('POST', '/kids/103/histories', first)).status).toBe(201);
    await parent('PUT', '/kids/103/histories', { content_id: 91, type: 'completed', status: 1, d: DAY_2 });

    expect((await parent('PUT', '/kids/103/histories', { content_id: 91, ...mark })).status).toBe(200);
    const kids = (await parent('GET', '/users/1/kids')).body.data;
    const noa = kids.find((kid: { id: number }) => kid.id === 103);
    expect(noa.history).toEqual([expect.objectContaining({ kid_id: 103, content_id: 91, ...expected })]);
  });
});

describe('access to a child', () => {
  const growth = { weight: 9, height: 70, head: 44, vitals_date: '2026-03-10', date: '2026-03-10' };
  const milestone = { milestone_id: '101', achieveddate: '2026-03-10', uc: '0' };
  it.each([
    ['the owner adds growth', 'ages', 'POST', '/kids/113/vitals', growth, 201],
    ['a guest with the right adds growth', 'guest', 'POST', '/kids/114/vitals', growth, 201],
    ['a guest who may only look does not', 'guest', 'POST', '/kids/115/vitals', growth, 401],
    ['a guest who may only look ticks no milestone', 'guest', 'PUT', '/kids/113/milestones', milestone, 401],
    ['a guest deletes no child', 'guest', 'DELETE', '/kids/115', undefined, 401],
    ['a stranger reads nothing', 'parent', 'GET', '/kids/113/programHistory', undefined, 401],
    ['a waiting invitation opens nothing', 'invited', 'GET', '/kids/151/programHistory', undefined, 401],
  ] as const)('%s', async (_name, account, method, path, body, status) => {
    const caller = await (await startServer()).signIn(account);
    const answer = await caller(method, path, body);
    expect(answer.status).toBe(status);
    if (status === 401) expect(answer.body.errors[0].code).toBe(5007);
  });
});

it('shares a child from the invitation to the end of the access', async () => {
  const { signIn } = await startServer();
  const [owner, anna] = [await signIn('family'), await signIn('anna')];
  const access_param = {
    access_level: 3,
    access_reports_milestones: 1,
    access_reports_activities: 1,
    access_content_milestones: 1,
    access_content_vitals: 0,
    access_sharing_kid: 0,
    sharing_user_id: 8,
  };
  const body = { kid_id: 152, user_id: '', email: ' Anna@example.test', name: 'Anna', role: 'Aunt', access_param };
  const invited = await owner('POST', '/invitations', { ...body, invitation_id: '' });
  expect(invited.status).toBe(201);
  const { invitation_id } = invited.body;
  expect((await owner('POST', '/invitations', { ...body, invitation_id: '' })).status).toBe(400);

  const answer = { status: '1', invitation_id, kid_id: 152 };
  expect((await owner('PUT', '/invitations', answer)).status).toBe(401);
  expect((await anna('PUT', '/invitations', answer)).body).toEqual({});
  const rob = (await anna('GET', '/users/11/kids')).body.data.find((kid: { id: number }) => kid.id === 152);
  expect(rob).toMatchObject({ role: 'Aunt', access_level: 3, access_content_vitals: 0 });

  expect((await anna('DELETE', '/invitations?user_id=8&kid_id=152')).status).toBe(401);
  expect((await owner('DELETE', '/invitations?user_id=8&kid_id=152')).status).toBe(400);
  expect((await owner('DELETE', '/invitations?user_id=11&kid_id=152')).status).toBe(200);
  expect((await anna('GET', '/kids/152/programHistory')).status).toBe(401);
});

it('counts a like and a vote once, however often they are sent', async () => {
  const parent = await (await startServer()).signIn('parent');
  const likes = async () => (await parent('GET', '/tips/analytics')).body.data[0].liked_count as number;
  const before = await likes();
  for (const favorite of ['1', '1']) await parent('POST', '/tips', { tip_id: 201, favorite });
  expect(await likes()).toBe(before + 1);
  for (const favorite of ['0', '0']) await parent('POST', '/tips', { tip_id: 201, favorite });
  expect(await likes()).toBe(before);

  const votes = async (poll: number) =>
    (await parent('GET', '/userpoll')).body.data[poll - 1].poll.options.map(
      (option: { voted: number }) => option.voted,
    );
  const vote = (user_poll_id: number, user_poll_option_id: number) =>
    parent('POST', '/userpoll', { user_poll_id, user_poll_option_id, others: '' });
  await vote(1, 11);
  await vote(1, 12);
  expect(await votes(1)).toEqual([0, 1, 0]);
  await vote(3, 31); // has ended
  expect(await votes(3)).toEqual([0, 0, 0]);
});

it('gives rising modification dates within one second', async () => {
  const { signIn, control } = await startServer();
  const parent = await signIn('parent');
  const dates: string[] = [];
  for (const id of [13, 14, 13]) {
    await control('change', { kind: 'classes', op: 'touch', id });
    dates.push((await parent('GET', `/classes?ids=${id}`)).body.data[0].mdate);
  }
  expect(new Set(dates).size).toBe(3);
  expect([...dates].sort()).toEqual(dates);
});

it('refuses tokens as the app expects it', async () => {
  const { signIn, control, asApp, call } = await startServer();
  const parent = await signIn('parent');
  expect((await call('nonsense', 'GET', '/location')).body.errors[0].code).toBe(4001);
  expect((await asApp('GET', '/users/1/kids')).status).toBe(401);
  expect(await parent('GET', '/users/2/kids')).toMatchObject({ status: 401, body: { errors: [{ code: 1001 }] } });

  await control('session', { user_id: 1 });
  expect((await parent('GET', '/users/1')).status).toBe(403);
  expect((await parent('GET', '/users/1/kids')).status).toBe(401);

  await control('session', { public: true });
  expect((await asApp('GET', '/exercises?lang=en')).status).toBe(401);
  expect((await asApp('POST', '/login', {})).status).toBe(403);
});

it.each([
  ['this machine', '127.0.0.1', 'localhost:4800', 200, 200],
  ['a phone in the network', '192.168.1.7', '192.168.1.5:4800', 200, 403],
  ['a page that has given the server a name', '127.0.0.1', 'evil.example.test:4800', 403, 403],
])('answers %s', async (_, remoteAddress, host, api, controls) => {
  const { app } = await startServer();
  const ask = async (url: string) => (await app.inject({ url, remoteAddress, headers: { host } })).statusCode;
  expect([await ask('/v4.8/token'), await ask('/test/outbox')]).toEqual([api, controls]);
  expect(await ask('/%74est/outbox')).toBe(controls);
});

it('takes and gives back a place in a class', async () => {
  const parent = await (await startServer()).signIn('parent');
  const enrol = (schedule_id: number) =>
    parent('POST', '/classes/payment/enroll', { schedule_id, profile_id: '', pdate: '', amount: '0' });
  const group = async () =>
    (await parent('GET', '/classes?ids=7')).body.data[0].schedules.find(
      (row: { classes_schedule_id: number }) => row.classes_schedule_id === 701,
    );
  const before = await group();
  expect((await enrol(701)).status).toBe(201);
  expect(await group()).toMatchObject({ purchasesBool: 1, enrolledCount: before.enrolledCount + 1 });
  for (const refused of [701, 102, 1101, 9999]) expect((await enrol(refused)).body.errors[0].code).toBe(1002);

  const { active } = (await parent('GET', '/classes/myclasses?lang=en')).body.data;
  const { classes_registrations_id } = active.find(
    (place: { classes_schedule_id: number }) => place.classes_schedule_id === 701,
  );
  expect((await parent('PUT', '/classes/cancelenrollment', { classes_registrations_id })).body).toEqual({});
  expect(await group()).toMatchObject({ purchasesBool: 0, enrolledCount: before.enrolledCount });
});

it('sends a reminder on its day in the user’s own time zone', async () => {
  const { signIn, control, app } = await startServer();
  const parent = await signIn('parent');
  const pushes = async () => {
    const sent: { data: { messageActionId: string } }[] = (await app.inject('/test/outbox')).json();
    return sent.filter(({ data }) => data.messageActionId === '103').length;
  };
  const days = { day_mon: 0, day_tue: 0, day_thu: 0, day_fri: 0, day_sat: 0, day_sun: 0 };
  // Wednesday morning in Auckland is Tuesday evening in UTC, three hours from the start.
  const reminder = { reminder_time: '09:00 AM', utc_time: '20:00:00', day_wed: 1, ...days, state: 1 };
  const saved = await parent('POST', '/kids/103/reminder', { kid_id: 103, reminder_id: '', ...reminder });
  expect(saved.status).toBe(201);
  await control('advance', { ms: 2 * 3_600_000 });
  expect(await pushes()).toBe(0);
  await control('advance', { ms: 7 * DAY });
  expect(await pushes()).toBe(1);
});

describe('the state file', () => {
  const folder = mkdtempSync(join(tmpdir(), 'sandbox-'));
  const state = join(folder, 'state.json');
  afterAll(() => rmSync(folder, { recursive: true }));

  it('brings back what users did, keeps sessions, and holds no secret in the clear', async () => {
    const first = await startServer({ state });
    const login = { email: 'parent@example.test', password: 'test1234', uuid: 'phone', lang: 'en', auth0_verified: 0 };
    const { token } = (await first.asApp('POST', '/login', login)).body;
    await first.call(token, 'PUT', '/kids/103/materials', { preferences: '{"12":"1"}' });
    await first.app.close();

    const kept = readFileSync(state, 'utf8');
    expect(kept).toContain('{\\"12\\":\\"1\\"}');
    for (const secret of [token, 'test1234']) expect(kept).not.toContain(secret);

    const second = await startServer({ state, at: '2026-03-20 18:00:00' });
    const kids = (await second.call(token, 'GET', '/users/1/kids')).body.data;
    expect(kids.find((kid: { id: number }) => kid.id === 103).preferences).toBe('{"12":"1"}');
    const upcoming = await second.call(token, 'GET', '/classes/browse/upcoming?lang=en&offset=0&pagecount=10');
    expect(upcoming.body.data.upcoming).toHaveLength(10);
  });
});
