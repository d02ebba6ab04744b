import { openApp as openTestApp, sandboxForTests, signIn } from '../../../../test/openApp';

const sandbox = sandboxForTests();

async function openApp() {
  const store = openTestApp(sandbox);
  const app = {
    ...store,
    ...(require('./hotStart') as typeof import('./hotStart')),
    ...(require('../../classCatalogue/missingRecords') as typeof import('../../classCatalogue/missingRecords')),
  };
  store.connect();
  await signIn(sandbox, store, 'family');
  await sandbox.requests();
  return app;
}

const invitationsAsked = async () => (await sandbox.requests()).filter((path) => path.endsWith('/invitations')).length;

it('asks for invitations from the second return on', async () => {
  const app = await openApp();
  await app.dispatch(app.hotStart(true));
  expect(await invitationsAsked()).toBe(0);
  await app.dispatch(app.hotStart(true));
  await new Promise((resolve) => setTimeout(resolve, 200));
  expect(await invitationsAsked()).toBe(1);
});

it.each([
  ['background', 'active', false, true],
  ['inactive', 'active', false, true],
  ['active', 'background', false, false],
  ['background', 'active', true, false],
])('from %s to %s, after a share sheet: %s, counts as a return: %s', async (before, now, shared, isReturn) => {
  const app = await openApp();
  app.dispatch({ type: 'SAVE_APPSTATE', payload: shared ? 'active' : 'initial' });
  expect(app.dispatch(app.isReturn(before, now))).toBe(isReturn);
  expect(app.dispatch(app.isReturn('background', 'active'))).toBe(true);
});

it('asks how the first finished class was that has no review yet', async () => {
  const app = await openApp();
  const { token } = app.getState().login.payload as { token: string };
  await app.fetchClassMissingIds([1, 31, 32], [], token);
  const classReviews = [
    { class_id: 2, endTime: '2999-01-01 00:00:00', reviewFlag: 0 },
    { class_id: 32, endTime: '2020-01-01 00:00:00', reviewFlag: 1 },
    { class_id: 987, endTime: '2020-01-01 00:00:00', reviewFlag: 0 },
    { class_id: 1, endTime: '2020-01-01 00:00:00', reviewFlag: 0 },
  ];
  app.dispatch({ type: 'UPDATE_CLASS_REVIEWS', classReviews });
  expect(await app.dispatch(app.classReviewHotStart())).toMatchObject({ id: 1 });

  const myClassesReviewStatus = { 1: { id: 1, reviewFlag: 1 } }; // written on another phone
  app.dispatch({ type: 'UPDATE_MYCLASSES_REVIEW_STATUS', myClassesReviewStatus });
  expect(await app.dispatch(app.classReviewHotStart())).toBeUndefined();
});
