import isEqual from 'fast-deep-equal';
import { openApp as openTestApp, sandboxForTests, signIn, until } from '../../test/openApp';
import type { RootState } from '../core/store/types';
import type { QueuedName } from '../data/outbox/network';
import type { Enrolments } from '../features/attendedClasses/records';
import type { KidAnswer } from '../features/children/records';
import type { VitalRecord } from '../features/milestones/vitals';
import { queuedRequests } from './queuedRequests';

jest.mock('../platform/push', () => ({ push: {} }));

const KID = 101;
const CHAT = 103;
const LESSON = 421;
const NEW_DATE = 602;
/** Only for what never comes: a busy machine is no fault. */
const PATIENCE = 20_000;
const TODAY = new Date().toISOString().slice(0, 10);

// hanging requests fail sooner than in life
const TIMEOUT = 20_000;
const wait = globalThis.setTimeout;
globalThis.setTimeout = ((step: () => void, ms?: number) => wait(step, ms === TIMEOUT ? 500 : ms)) as typeof setTimeout;
jest.mock('../config/constants', () => ({
  ...jest.requireActual('../config/constants'),
  AT_WORK: 1000,
  ANSWER_AGE: 0,
}));

const sandbox = sandboxForTests();

/** The app of a parent, and how everything is entered that must not be lost. */
function openApp() {
  const store = openTestApp(sandbox);
  const app = {
    ...store,
    ...(require('../core/store/mergeSavedState') as typeof import('../core/store/mergeSavedState')),
    ...(require('../core/store/sessionFlags') as typeof import('../core/store/sessionFlags')),
    ...(require('../core/store/olderRequests') as typeof import('../core/store/olderRequests')),
    ...(require('../data/outbox/network') as typeof import('../data/outbox/network')),
    ...(require('../data/outbox/queuedRequest') as typeof import('../data/outbox/queuedRequest')),
    ...(require('../data/outbox/requests') as typeof import('../data/outbox/requests')),
    ...(require('../data/outbox/sources') as typeof import('../data/outbox/sources')),
    ...(require('../data/sync/userRefresh') as typeof import('../data/sync/userRefresh')),
    ...(require('../features/activities/recordOutcome') as typeof import('../features/activities/recordOutcome')),
    ...(require('../features/children/kidsActions') as typeof import('../features/children/kidsActions')),
    ...(require('../features/classCatalogue/bookmarks') as typeof import('../features/classCatalogue/bookmarks')),
    ...(require('../features/attendedClasses/chat/chats') as typeof import('../features/attendedClasses/chat/chats')),
    ...(require('../features/attendedClasses/enrolments') as typeof import('../features/attendedClasses/enrolments')),
    ...(require('../features/classEnrolment/rescheduling/moveRequest') as typeof import('../features/classEnrolment/rescheduling/moveRequest')),
    ...(require('../features/attendedClasses/positions') as typeof import('../features/attendedClasses/positions')),
    ...(require('../features/feed/articleActions') as typeof import('../features/feed/articleActions')),
    ...(require('../features/feed/polls') as typeof import('../features/feed/polls')),
    ...(require('../features/milestones/growth/entryActions') as typeof import('../features/milestones/growth/entryActions')),
    ...(require('../features/milestones/kidsMilestonesActions') as typeof import('../features/milestones/kidsMilestonesActions')),
    ...(require('../features/program/materialsActions') as typeof import('../features/program/materialsActions')),
    ...(require('../features/sharing/reminderRules') as typeof import('../features/sharing/reminderRules')),
    ...(require('../features/sharing/reminderSaving') as typeof import('../features/sharing/reminderSaving')),
  };
  store.connect();
  return app;
}

type App = ReturnType<typeof openApp>;

/** What the server holds, as another phone would see it. */
async function onServer({ getState }: App) {
  const { token, userId } = getState().login.payload as { token: string; userId: number };
  const get = async (path: string) => {
    const answer = await fetch(`${sandbox.url}/v4.8/${path}`, { headers: { Authorization: `Bearer ${token}` } });
    return (await answer.json()).data;
  };
  const kids: KidAnswer[] = await get(`users/${userId}/kids`);
  return {
    kid: kids.find(({ id }) => id === KID) as KidAnswer,
    classes: (await get('classes/bookmark?lang=en')) as { class_id: number }[],
    articles: (await get('articles/bookmark?lang=en')) as { article_id: number }[],
    polls: (await get('userpoll')) as { id: number; poll: { options: { id: number; voted: number }[] } }[],
    positions: (await get('classes/positions?mdate=')) as { classes_session_id: number; position: string }[],
    held:
      ((await get('classes/myclasses?lang=en')) as Enrolments).active?.filter(({ class_id }) => class_id === 6) ?? [],
    messages: (await get(`classes/${CHAT}/chats/class?offset=0&limit=1`)) as { message: string }[],
  };
}

type Server = Awaited<ReturnType<typeof onServer>>;

const growth = (app: App, at: number) => app.getState().vitals._wl_vitals[KID]?.[at] as VitalRecord;
const dates: string[] = [];
const measured = { weight: 9.9, height: 76, head: 46 };
const everyDay = { day_mon: 1, day_tue: 1, day_wed: 1, day_thu: 1, day_fri: 1, day_sat: 1, day_sun: 1 } as const;

/** Milestones that another child has reached. */
const milestones: number[] = [];

function tick(app: App, at: number, ...days: string[]) {
  for (const day of days) {
    const names = { month: 3, category: 'Speech', category_es: 'Lenguaje' };
    const mark = { checked: true, achieveddate: day, uc: 0 as const, ...names };
    const change = { kidId: KID, milestone_id: milestones[at] ?? 0, ...mark };
    app.dispatch(app.kidMilestoneUpdate(change));
    app.dispatch(app.saveKidsMilestone(change));
  }
}

/** How each thing is entered, and how often the server has it. */
const ENTRIES: Record<string, [enter: (app: App) => unknown, count: (server: Server) => number]> = {
  'milestone tick': [
    (app) => tick(app, 0, TODAY),
    ({ kid }) => kid.milestones.filter(({ id, d }) => id === milestones[0] && d === TODAY).length,
  ],
  'two days for a milestone, the last': [
    (app) => tick(app, 1, '2026-01-02', '2026-01-03'),
    ({ kid }) => kid.milestones.filter(({ id, d }) => id === milestones[1] && d === '2026-01-03').length,
  ],
  'activity done': [
    (app) => app.dispatch(app.saveMark(KID, 9, 'completed', 1, TODAY)),
    ({ kid }) => kid.history.find(({ content_id }) => content_id === 9)?.c ?? 0,
  ],
  'activity done, then bookmarked': [
    (app) => {
      app.dispatch(app.saveMark(KID, 10, 'completed', 1, TODAY));
      app.dispatch(app.saveMark(KID, 10, 'favorites', 1, TODAY));
    },
    ({ kid }) => kid.history.find(({ content_id, f }) => content_id === 10 && f === 1)?.c ?? 0,
  ],
  'class bookmark': [
    (app) => app.dispatch(app.updateClassBookmark(1, 14)),
    ({ classes }) => classes.filter(({ class_id }) => class_id === 14).length,
  ],
  'article bookmark removed': [
    (app) => app.dispatch(app.bookmarkArticle(802)),
    ({ articles }) => (articles.some(({ article_id }) => article_id === 802) ? 0 : 1),
  ],
  vote: [
    (app) => app.dispatch(app.vote(1, 12)),
    ({ polls }) => polls[0]?.poll.options.filter(({ id, voted }) => id === 12 && voted).length ?? 0,
  ],
  'two materials': [
    (app) =>
      [12, 15].forEach((id) => {
        app.dispatch(app.updateKidMaterialSuccess(KID, id, 1));
        app.dispatch(app.updateKidMaterial(KID, id, 1));
      }),
    ({ kid }) => (/"12":"1".*"15":"1"/.test(kid.preferences) ? 1 : 0),
  ],
  'growth, new': [
    (app) => app.dispatch(app.saveEntry(KID, { ...measured, date: TODAY, vitals_date: TODAY } as VitalRecord)),
    ({ kid }) => kid.vitals?.filter(({ date }) => date === TODAY).length ?? 0,
  ],
  'growth, changed': [
    (app) => app.dispatch(app.saveEntry(KID, { ...growth(app, 0), ...measured }, growth(app, 0))),
    ({ kid }) => kid.vitals?.filter(({ date, weight }) => date === dates[0] && weight === 9.9).length ?? 0,
  ],
  'growth, deleted': [
    (app) => app.dispatch(app.removeEntry(KID, growth(app, 1))),
    ({ kid }) => (kid.vitals?.some(({ date }) => date === dates[1]) ? 0 : 1),
  ],
  'reminder switched': [
    (app) => {
      const reminder = app.getState().reminders._wl_reminders[KID]?.find(({ id }) => id === 1);
      return reminder && app.dispatch(app.saveReminder(app.requestFor(KID, reminder, { state: 1 }), reminder));
    },
    ({ kid }) => kid.reminder?.filter(({ id, state }) => id === 1 && state === 1).length ?? 0,
  ],
  'reminder, new': [
    (app) => {
      const record = { kid_id: KID, reminder_time: '07:07 PM', ...everyDay, reminder_id: '', state: 1 } as const;
      return app.dispatch(app.saveReminder(record));
    },
    ({ kid }) => kid.reminder?.filter(({ reminder_time }) => reminder_time === '07:07 PM').length ?? 0,
  ],
  'chat message': [
    (app) => app.dispatch(app.addChat({ groupId: CHAT, kind: 'class', message: 'See you on Monday' })),
    ({ messages }) => messages.filter(({ message }) => message === 'See you on Monday').length,
  ],
  'place in a lesson': [
    (app) => app.dispatch(app.sessionStatusUpdate({ session_id: LESSON, position: '00:00:07' })),
    ({ positions }) => positions.filter((at) => at.classes_session_id === LESSON && at.position === '00:00:07').length,
  ],
  'class moved to another date': [
    (app) => {
      const held = app.getState().learn.myClassesObj.active?.find(({ class_id }) => class_id === 6);
      const registrationId = held?.classes_registrations_id ?? 0;
      return app.dispatch(
        app.moveRequest({ classId: 6, title: 'Talk', registrationId, groupId: NEW_DATE, others: [], lang: 'en' }),
      );
    },
    ({ held }) => (held.some((date) => date.classes_schedule_id === NEW_DATE) ? held.length : 0),
  ],
};

/** Journeys and `test/family.ts` try these. */
const TRIED_ELSEWHERE: QueuedName[] = [
  'editKid',
  'postTodayProgram',
  'deleteReminder',
  'addKidInvitationApi',
  'addInvitation',
  'deleteSharedUser',
  'updateKidInvitationApi',
  'postUserFeedbackQuestions',
  'deleteChat',
];

/** Refreshes show these once they have arrived: the chat and the lesson draw them before, a date is not booked before. */
const SHOWN_LATER: QueuedName[] = ['addChat', 'sessionStatusUpdate', 'moveEnrolment'];

const NAMES = Object.keys(ENTRIES);
/** Their screens wait for the answer and keep what was typed. */
const ON_SCREENS = ['growth, new', 'growth, changed', 'reminder switched', 'reminder, new', 'chat message'];

const table = (outcome: (name: string) => string) => Object.fromEntries(NAMES.map((name) => [name, outcome(name)]));
const ALL_ARRIVE = table(() => 'arrives');

const enter = (app: App, names = NAMES) => Promise.all(names.map((name) => ENTRIES[name]?.[0](app)));

async function start() {
  const app = openApp();
  await signIn(sandbox, app, 'parent');
  await app.dispatch(app.getKids());
  const date = { class_id: 6, utc_date_time: '2099-03-10 17:00:00' };
  await sandbox.control('change', { kind: 'schedules', op: 'add', id: NEW_DATE, fields: date });
  await app.dispatch(app.myClasses('en'));
  await app.dispatch(app.getUserPollData());
  await app.dispatch(app.getBookMarkedArticles());
  await app.dispatch(app.getClassMessages(CHAT, 'class', 0, 1));
  milestones.splice(0, 2, ...Object.keys(app.getState().kidsMilestones[102] ?? {}).map(Number));
  dates.splice(0, 2, growth(app, 0).date, growth(app, 1).date);
  return app;
}

/** Once nothing waits any more: what became of each entry. */
async function outcome(app: App, results: unknown[] = []) {
  await until(() => app.getState().network.actionQueue.length === 0);
  const server = await onServer(app);
  return table((name) => {
    const count = ENTRIES[name]?.[1](server) ?? 0;
    const isTold = [false, 'FAILED'].includes(results[NAMES.indexOf(name)] as never);
    return count > 1 ? `arrives ${count} times` : count === 1 ? 'arrives' : isTold ? 'told' : 'lost';
  });
}

it.each([
  ['the server is busy', { status: 503 }],
  ['the server fails', { status: 500 }],
  ['no answer comes', { silent: true }],
  ['the answer is lost', { unheard: true }],
])('brings what is entered while %s, or tells it, and never twice', async (_, fault) => {
  const app = await start();
  await sandbox.control('fail', { method: '*', path: '**', times: 18, ...fault });
  const results = await enter(app);
  await sandbox.control('heal');
  app.dispatch(app.connectionChanged(true));
  const became = await outcome(app, results);
  const isOnScreen = (name: string) => ON_SCREENS.includes(name) && became[name] === 'told';
  expect(became).toEqual(table((name) => (isOnScreen(name) ? 'told' : 'arrives')));

  // the forms are still open: the parent tries once more
  await enter(
    app,
    ON_SCREENS.filter((name) => [false, 'FAILED'].includes(results[NAMES.indexOf(name)] as never)),
  );
  expect(await outcome(app)).toEqual(ALL_ARRIVE);
});

it('brings what was entered offline to a server that is busy on the return', async () => {
  const app = await start();
  app.dispatch(app.connectionChanged(false));
  await enter(app);
  await sandbox.control('fail', { method: '*', path: '**', times: 20, status: 503 });
  app.dispatch(app.connectionChanged(true));
  expect(await outcome(app)).toEqual(ALL_ARRIVE);
});

it('shows what waits to each refresh, as the server does once it has arrived', async () => {
  const app = await start();
  app.dispatch(app.connectionChanged(false));
  await enter(app);
  const waiting = app.getState().network.actionQueue;
  // a new request needs an entry in `ENTRIES`
  const tried = [...waiting.map((entry) => entry.function), ...TRIED_ELSEWHERE];
  expect(Object.keys(queuedRequests).filter((name) => !tried.includes(name as QueuedName))).toEqual([]);

  /** Those that an answer of the server's does not show. */
  async function hidden() {
    const found = [];
    for (const entry of waiting) {
      const source = app.sourceOf(app.recipeOf(entry), entry.change);
      const there = source && (await app.dispatch(source.read()));
      const { applyTo } = app.recipeOf(entry) as { applyTo?: ((data: unknown, change: object) => unknown) | null };
      if (there?.ok && !isEqual(applyTo?.(there.data, entry.change) ?? there.data, there.data))
        found.push(entry.function);
    }
    return found;
  }
  const names = waiting.map((entry) => entry.function);
  expect(await hidden()).toEqual(names.filter((name) => !SHOWN_LATER.includes(name)));
  app.dispatch(app.connectionChanged(true));
  await until(() => app.getState().network.actionQueue.length === 0);
  expect(await hidden()).toEqual([]);

  // what the server refuses would stay on screen if no refresh asked for it
  await sandbox.requests();
  for (const entry of waiting.filter((one) => !SHOWN_LATER.includes(one.function))) {
    await app.dispatch(app.sourceOf(app.recipeOf(entry), entry.change)!.read());
  }
  let missing = await sandbox.requests();
  app.setPushNotficationLogin(true);
  app.dispatch(app.periodicSync());
  for (const end = Date.now() + PATIENCE; missing.length > 0 && Date.now() < end; ) {
    const asked = await sandbox.requests();
    missing = missing.filter((path) => !asked.includes(path));
  }
  expect(missing).toEqual([]);
});

it('takes back a refused mark while another change of the child waits', async () => {
  const app = await start();
  await sandbox.control('fail', { method: 'POST', path: '/kids/*/histories', status: 400 });
  await sandbox.control('fail', { method: 'PUT', path: '/kids/*/milestones', status: 503, times: 50 });
  await enter(app, ['activity done', 'milestone tick']);
  await until(() => app.getState().network.actionQueue.length === 1);
  await app.dispatch(app.getKids());
  expect(app.getState().kids._wl_history[KID]?.[9]).toBeUndefined();
  expect(app.getState().kidsMilestones[KID]?.[milestones[0] ?? 0]).toMatchObject({ s: 1, d: TODAY });
});

it.each([
  ['before they arrive', { silent: true }],
  ['before their answers', { delay: 500, unheard: true }],
])('goes on with what was under way when the app was closed %s', async (_, fault) => {
  const app = await start();
  for (const method of ['POST', 'PUT', 'DELETE']) {
    await sandbox.control('fail', { method, path: '**', times: 50, ...fault });
  }
  enter(app);
  await new Promise((resolve) => setTimeout(resolve, 250));
  const slices = JSON.parse(JSON.stringify(app.getState())) as RootState;
  app.dispatch({ type: 'LOGOUT_SUCCESS' }); // whatever this app still does has no effect
  await new Promise((resolve) => setTimeout(resolve, 1000));
  await sandbox.control('heal');

  const next = openApp();
  next.dispatch({ type: next.STATE_LOADED, slices });
  next.dispatch(next.connectionChanged(true));
  expect(await outcome(next)).toEqual(ALL_ARRIVE);
});

it('sends what version 4.8.1 has left in its queue', async () => {
  const app = await start();
  const [tick, unset] = [TODAY, { favorites: '0', archived: '0', advanced: '0' }];
  const reminder = { kid_id: KID, reminder_time: '07:07 PM', ...everyDay, reminder_id: '', state: 1 };
  const entry = { ...measured, date: TODAY, vitals_date: TODAY };
  const actionQueue = [
    ['saveKidsMilestone', true, KID, milestones[0], tick, 0, 3, 'Speech', 'Lenguaje'],
    ['addKidHistoryType', { content_id: 9, dates: TODAY, completed: '1', ...unset }, KID],
    ['classBookmarkUpdate', 14, { class_id: 14, favorite: 1 }],
    ['postUserPoll', { user_poll_id: 1, user_poll_option_id: 12, others: '' }],
    ['updateKidMaterial', KID, 15, 1, { 12: '1', 15: '1', mdate: '' }], // the later one held the earlier
    ['addVitals', entry, 0, KID],
    ['deleteVitals', KID, 2, dates[1]],
    ['addReminders', reminder],
    ['addChat', CHAT, { message: 'See you on Monday' }, 0],
    ['sessionStatusUpdate', { session_id: LESSON, position: '00:00:07' }],
  ].map(([name, ...args], at) => ({ id: `${at}`, function: name, args, user: 1 }));
  const user = app.getState().login.payload as { userId: number };
  for (const waiting of actionQueue) waiting.user = user.userId;
  const slices = { ...app.getState(), network: { isConnected: true, actionQueue, lost: [] } };

  const next = openApp();
  next.nameChanges(slices as never);
  next.dispatch({ type: next.STATE_LOADED, slices: JSON.parse(JSON.stringify(slices)) });
  next.dispatch(next.connectionChanged(true));
  const became = await outcome(next);
  expect(NAMES.filter((name) => became[name] === 'arrives')).toEqual([
    'milestone tick',
    'activity done',
    'class bookmark',
    'vote',
    'two materials',
    'growth, new',
    'growth, deleted',
    'reminder, new',
    'chat message',
    'place in a lesson',
  ]);
});
