import { openApp as openTestApp, sandboxForTests, signIn } from '../../../test/openApp';
import type { JoinedClass } from '../classCatalogue/records';

const mockOpened: { route: string; params: Record<string, unknown> }[] = [];
jest.mock('../../core/navigation/service', () => {
  const open = (route: string, params: Record<string, unknown>) => {
    mockOpened.push({ route, params });
  };
  return { navigate: open, pushScreen: open, replaceBy: open };
});

const sandbox = sandboxForTests();

async function openApp() {
  const store = openTestApp(sandbox);
  const app = {
    ...store,
    ...(require('../attendedClasses/enrolments') as typeof import('../attendedClasses/enrolments')),
    ...(require('./classContent') as typeof import('./classContent')),
    ...(require('./enrolmentSteps') as typeof import('./enrolmentSteps')),
  };
  store.connect();
  await signIn(sandbox, app, 'parent');
  await app.dispatch(app.myClasses('en'));
  mockOpened.length = 0;
  return app;
}

/** As the server's search finds it. */
const found = (id: number, type: JoinedClass['type']) => ({ id, type, title: 'Found' }) as JoinedClass;
const isThere = () => true;

it('completes what the search has found, and keeps a class that is not public as it was found', async () => {
  const app = await openApp();
  const { classObj, schedules, sessions } = await app.dispatch(app.loadContent(found(1, 'live'), true));
  expect(classObj).toMatchObject({ title: 'Gentle Sleep for the First Year', teacher: { first_name: 'Laura' } });
  expect([new Set(schedules.map((row) => row.classes_schedule_id)).size, sessions.length]).toEqual([4, 4]);
  const hidden = found(91, 'live');
  expect((await app.dispatch(app.loadContent(hidden, true))).classObj).toBe(hidden);
});

it('confirms a new class, and opens one that is held', async () => {
  const app = await openApp();
  const start = async (id: number) => {
    const content = await app.dispatch(app.loadContent(found(id, 'on-demand'), true));
    // a list that is older than the enrolment
    const schedules = content.schedules.map((row) => ({ ...row, purchasesBool: 0 }));
    await app.dispatch(app.getStarted({ ...content, schedules }, isThere));
    return mockOpened.pop();
  };
  expect(await start(32)).toMatchObject({
    route: 'PurchaseCardAndroid',
    params: { onDemad: true, sessions: [{ classes_schedule_id: 3201 }] },
  });
  expect(await start(42)).toMatchObject({ route: 'MyClassDetails', params: { isFromDetail: true } });
});

const LIVE = { id: 1, type: 'live' } as const;

it('opens the new class, also before the server lists it, or the list of all when it is not stored', async () => {
  const app = await openApp();
  await app.dispatch(app.openNewClass(LIVE, 103, isThere));
  expect(mockOpened.pop()).toMatchObject({
    route: 'MyClassDetails',
    params: { isActiveClasses: true, myClassObj: { classes_registrations_id: 17 } },
  });
  expect(app.getState().learn.shareClassPopup).toBe(true);

  await app.dispatch(app.openNewClass(LIVE, 104, isThere));
  expect(mockOpened.pop()).toMatchObject({
    route: 'MyClassDetails',
    params: { class: { classes_schedule_id: 104 }, scheduleSessions: { length: 4 } },
  });
  await app.dispatch(app.openNewClass({ id: 9999, type: 'live' }, 104, isThere));
  expect(mockOpened.pop()).toEqual({ route: 'Learn', params: { screen: 'MyClasses' } });

  await app.dispatch(app.openNewClass(LIVE, 103, () => false));
  expect(mockOpened).toEqual([]);
});
