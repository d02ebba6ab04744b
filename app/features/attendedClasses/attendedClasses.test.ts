import { openApp as openTestApp, sandboxForTests, signIn } from '../../../test/openApp';
import { inData, list } from '../../data/answers/readers';
import { classPositionRecord } from '../../data/database/records';

const sandbox = sandboxForTests();

/** The app of the main account: half a dozen enrolments. */
async function openApp() {
  const store = openTestApp(sandbox);
  const app = {
    ...store,
    ...(require('../classCatalogue/loadClasses') as typeof import('../classCatalogue/loadClasses')),
    ...(require('../classEnrolment/enrol') as typeof import('../classEnrolment/enrol')),
    ...(require('./agenda/sessionActions') as typeof import('./agenda/sessionActions')),
    ...(require('./classRoom') as typeof import('./classRoom')),
    ...(require('./enrolledClasses') as typeof import('./enrolledClasses')),
    ...(require('./enrolments') as typeof import('./enrolments')),
    ...(require('./positions') as typeof import('./positions')),
    ...(require('./reviews/sendReview') as typeof import('./reviews/sendReview')),
    ...(require('./startingSoon') as typeof import('./startingSoon')),
  };
  store.connect();
  await signIn(sandbox, app, 'parent');
  return app;
}

it('shows enrolments by their groups, each date with its own lesson', async () => {
  const app = await openApp();
  await app.dispatch(app.myClasses('en'));
  const enrolments = app.getState().learn.myClassesObj;
  const onStored = jest.fn();
  const view = await app.dispatch(app.fetchMyClasses(enrolments, onStored));
  expect(onStored).not.toHaveBeenCalled(); // half of them would look like all
  expect(view.active?.[103]?.map((row) => row.session?.id === row.class_session_id)).toEqual([true, true, true, true]);
  const registrations = view.ondemand?.map((row) => row.classes_registrations_id ?? 0) ?? [];
  expect(registrations.length).toBeGreaterThan(2);
  expect(registrations).toEqual([...registrations].sort((a, b) => b - a));
  expect(view.watching?.some((row) => row.sessions.some(({ position }) => position))).toBe(false);

  await app.dispatch(app.classesPositions());
  const watched = await app.dispatch(app.fetchMyClasses(enrolments, onStored));
  expect(onStored).toHaveBeenCalledWith(watched);
  expect(watched.watching?.some((row) => row.sessions.some(({ position }) => position))).toBe(true);
});

it.each([
  ['reviewed before', 1],
  ['not reviewed', 0],
])('leaves a class %s when a review fails', async (_, reviewFlag) => {
  const app = await openApp();
  app.dispatch({ type: 'UPDATE_MYCLASSES_REVIEW_STATUS', myClassesReviewStatus: { 38: { id: 38, reviewFlag } } });
  await sandbox.control('fail', { method: 'POST', path: 'classes/review', status: 500 });
  expect(await app.dispatch(app.sendReview(38, 4, ''))).toBe(false);
  expect(app.getState().learn.myClassesReviewStatus[38]?.reviewFlag).toBe(reviewFlag);
});

it('reports late where a lesson was left, unless the user has watched on elsewhere since', async () => {
  const app = await openApp();
  const { Http } = require('../../data/http') as typeof import('../../data/http');
  const { token } = app.getState().login.payload as { token: string };
  const positions = async () => {
    const reads = inData(list(classPositionRecord));
    const reply = await Http.get('classes/positions', { mdate: '' }, { token, reads });
    return reply.ok ? reply.data : [];
  };
  const [one, other] = (await positions()).map((known) => known.classes_session_id);
  const report = (session_id = 0, position: string, hoursAgo: number) =>
    app.dispatch(app.positionReport({ session_id, position, at: Date.now() - hoursAgo * 3_600_000 }));
  await report(one, '00:40:00', 0);
  await report(one, '00:05:00', 3);
  expect(await positions()).toContainEqual(expect.objectContaining({ classes_session_id: one, position: '00:40:00' }));
  await report(other, '00:05:00', 0.1);
  expect(await positions()).toContainEqual(
    expect.objectContaining({ classes_session_id: other, position: '00:05:00' }),
  );
});

it('finds the classes that start within half an hour', async () => {
  const app = await openApp();
  await app.dispatch(app.myClasses('en'));
  const soon = await app.dispatch(app.feedMyUpcomingClasses(app.getState().learn.myClassesObj));
  expect(Object.keys(soon.filteredObj)).toEqual(['201', '301']);
  const minutes = (new Date(soon.feedMyClassDate ?? '').getTime() - Date.now()) / 60_000;
  expect(minutes).toBeGreaterThan(18);
  expect(minutes).toBeLessThan(21);
});

it.each([
  ['a coming class', 1, 103, 'SUCCESS'],
  ['an on-demand class that the user holds', 38, null, 'SUCCESS'],
  ['an on-demand class that the user does not hold', 31, null, 'FAILED'],
  ['a class without an enrolment', 4, null, 'FAILED'],
  ['a class that does not exist', 9999, null, 'FAILED'],
])('opens %s', async (_, classId, groupId, message) => {
  const app = await openApp();
  await app.dispatch(app.myClasses('en'));
  const opened = await app.dispatch(app.getMyclassDetails(app.getState().learn.myClassesObj, classId, groupId));
  expect(opened.message).toBe(message);
  if (opened.message === 'SUCCESS') {
    expect(opened.classObj.id).toBe(classId);
    expect(opened.myClassObj.class_id).toBe(classId);
    expect(opened.classObj.sessions.length).toBeGreaterThan(0);
  }
});

it('joins the meeting of a class that the user has enrolled in a moment ago', async () => {
  const app = await openApp();
  await app.dispatch(app.loadClasses([1])); // before the enrolment the server keeps the meeting to itself
  const found = await app.dispatch(app.findSureEnrolment({ id: 1, type: 'live' }, 104));
  const dates = found.message === 'SUCCESS' ? found.scheduleSessions : [];
  const body = { schedule_id: 104, profile_id: '', pdate: '', amount: '0' } as const;
  expect(await app.dispatch(app.enrollClasses(body, { id: 1, type: 'live' }))).toBe('SUCCESS');
  const openURL = jest.spyOn(require('react-native').Linking, 'openURL').mockResolvedValue(true);
  for (const first of dates.slice(0, 1)) await app.dispatch(app.joinSession(first, dates));
  expect(openURL).toHaveBeenCalledWith('https://meet.example.test/104-1');
});
