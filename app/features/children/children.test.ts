import { openApp as openTestApp, sandboxForTests, signIn, until } from '../../../test/openApp';
import { installPhoneNetwork } from '../../../test/phoneNetwork';
import { sessionOf, signedIn } from '../../core/store/session';
import type { RootState } from '../../core/store/types';
import { showAlert } from '../../platform/alert';
import { fieldsOf, kidForm } from './kidRequest';
import type { KidRecord } from './records';
import { hasRoomForKid } from './room';
import { areKidsKnown } from './selectors';

jest.mock('../../platform/alert', () => ({ showAlert: jest.fn() }));

const sandbox = sandboxForTests();

/** The app of a signed-in user, with the user's children. */
async function openApp(account: string) {
  const store = openTestApp(sandbox);
  const app = {
    ...store,
    ...(require('./kidsActions') as typeof import('./kidsActions')),
    ...(require('./addChildActions') as typeof import('./addChildActions')),
    ...(require('./historyActions') as typeof import('./historyActions')),
    ...(require('../accounts/account') as typeof import('../accounts/account')),
    ...(require('./addChildKeys') as typeof import('./addChildKeys')),
    ...(require('../milestones/kidsMilestonesActions') as typeof import('../milestones/kidsMilestonesActions')),
    ...(require('../../data/outbox/network') as typeof import('../../data/outbox/network')),
  };
  store.connect();
  await signIn(sandbox, app, account);
  await app.dispatch(app.getKids());
  return app;
}

type App = Awaited<ReturnType<typeof openApp>>;

const idOf = (app: App, kid: string) => app.getState().kids.kids.find(({ name }) => name === kid)?.id ?? 0;
const milestoneOf = (app: App, kid: string) =>
  Number(Object.keys(app.getState().kidsMilestones[idOf(app, kid)] ?? {})[0]);
const names = (app: App) => app.getState().kids.kids.map(({ name }) => name);
const selected = ({ getState }: { getState: () => RootState }) => (getState().kids.kid as { name?: string }).name;
const soon = () => new Date(Date.now() + 60 * 86_400_000).toISOString().slice(0, 10);

const newKid = {
  name: 'Ada',
  prenatal: false,
  dob: '2020-05-04',
  duedate: '',
  genderIndex: 0,
  relationship: 2,
  photo: undefined,
} as const;

it('writes and redraws nothing while the children stay as they are', async () => {
  const app = await openApp('parent');
  const before = app.getState();
  await app.dispatch(app.getKids(true));
  await app.dispatch(app.getKids(true));
  for (const slice of ['kids', 'kidsMilestones', 'vitals', 'reminders', 'sharedUsers'] as const) {
    expect(app.getState()[slice]).toBe(before[slice]);
  }
});

it('adds a child, selects it, and forgets what was entered', async () => {
  const app = await openApp('parent');
  await app.storeWaitingKid(newKid);
  await app.dispatch(app.addChild());
  await until(() => app.getState().addChild.addChildSuccess);
  expect(selected(app)).toBe('Ada');
  expect(app.getState().kids.isChildAdded).toBe(true);
  expect(app.getState().kids.kid).toMatchObject({ dob: '2020-05-04', gender: 'female', role: 'Father' });
  expect(await app.readWaitingKid()).toBeUndefined();
});

it.each([
  [
    'born early',
    { dob: '2025-01-15', duedate: '2025-03-01', genderIndex: 1 },
    { dob: '2025-01-15', duedate: '2025-03-01', gender: 'male' },
  ],
  [
    'expected',
    { prenatal: true, name: '', dob: '', duedate: soon(), genderIndex: -1 },
    { name: '', dob: '', duedate: soon(), gender: '' },
  ],
] as const)('stores a child that is %s as it was entered', async (_, entered, stored) => {
  const app = await openApp('empty');
  await app.storeWaitingKid({ ...newKid, ...entered });
  await app.dispatch(app.addChild());
  await until(() => app.getState().addChild.addChildSuccess);
  expect(app.getState().kids.kid).toMatchObject(stored);
});

const PIXEL = 'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNkYPhfDwAChwGA60e6kgAAAABJRU5ErkJggg==';

it('sends a photo in a form that phones can send', async () => {
  const app = await openApp('empty');
  const photo = { uri: `data:image/jpeg;base64,${PIXEL}`, width: 1, height: 1, mime: 'image/jpeg' };
  await app.storeWaitingKid({ ...newKid, photo });
  installPhoneNetwork();
  await app.dispatch(app.addChild());
  await until(() => app.getState().addChild.addChildSuccess);
  const { id, image_mdate } = app.getState().kids.kid as KidRecord;
  const headers = { Authorization: `Bearer ${sessionOf(app.getState())?.token}` };
  const stored = await fetch(`${sandbox.url}/v4.8/kids/${id}/image/${encodeURIComponent(image_mdate)}`, { headers });
  expect(Buffer.from(await stored.arrayBuffer()).toString('base64')).toBe(PIXEL);
});

it.each([
  ['the server fails', { status: 500 }, newKid],
  ['the connection is gone before its answer', { unheard: true }, newKid],
  ['that happens and the name is corrected', { unheard: true }, { ...newKid, name: 'Ida', genderIndex: 1 }],
] as const)('keeps what was entered when %s, and creates the child once', async (_, fault, corrected) => {
  const app = await openApp('empty');
  await app.storeWaitingKid(newKid);
  await sandbox.control('fail', { method: 'POST', path: '/kids', ...fault });
  await sandbox.control('fail', { method: 'GET', path: '/users/*/kids', status: 503, times: 9 });
  await app.dispatch(app.addChild('ADD_USER'));
  await sandbox.control('heal');
  expect(app.getState().addChild.addChildFailed).toBe(true);
  expect(await app.readWaitingKid()).toEqual(newKid);

  await app.storeWaitingKid(corrected);
  await app.dispatch(app.addChild('ADD_USER'));
  await until(() => app.getState().addChild.addChildSuccess);
  expect(names(app)).toEqual([corrected.name]);
});

it.each([
  ['Mary  Ann', {}],
  ['Mary Ann', { gaps: true, tidy: true }],
])(
  'takes a child that has arrived for saved, though the answer was lost: it is called %j on a server with the habits %j',
  async (name, habits) => {
    const app = await openApp('empty');
    await sandbox.control('habits', habits);
    await app.storeWaitingKid({ ...newKid, name: 'Mary  Ann ', genderIndex: -1 });
    await sandbox.control('fail', { method: 'POST', path: '/kids', unheard: true });
    await app.dispatch(app.addChild());
    await until(() => app.getState().addChild.addChildSuccess);
    expect(names(app)).toEqual([name]);
    expect(showAlert).not.toHaveBeenCalled();
  },
);

it.each([
  ['', []],
  [', also when a try fails', [{ status: 500 }]],
  [', also when an answer is lost', [{ unheard: true }]],
])('has one child when both parents enter it in one account%s', async (_, faults) => {
  const mother = await openApp('empty');
  await mother.storeWaitingKid(newKid);
  await mother.dispatch(mother.addChild());
  await until(() => mother.getState().addChild.addChildSuccess);
  const father = await openApp('empty');
  await father.storeWaitingKid({ ...newKid, genderIndex: 1 });
  for (const fault of faults) {
    await sandbox.control('fail', { method: 'POST', path: '/kids', ...fault });
    await father.dispatch(father.addChild());
  }
  if (!father.getState().addChild.addChildSuccess) await father.dispatch(father.addChild());
  await until(() => father.getState().addChild.addChildSuccess);
  expect(names(father)).toEqual(['Ada']);
});

it('never says that there is no child while the one just saved is awaited', async () => {
  const app = await openApp('empty');
  expect(areKidsKnown(app.getState())).toBe(true);
  await app.storeWaitingKid(newKid);
  await sandbox.control('fail', { method: 'GET', path: '/users/*/kids', status: 503 });
  await app.dispatch(app.addChild());
  await until(() => app.getState().addChild.addChildSuccess);
  expect(areKidsKnown(app.getState())).toBe(false);
  await app.dispatch(app.getKids(true));
  expect(areKidsKnown(app.getState())).toBe(true);
  expect(selected(app)).toBe('Ada');
});

it('has room for another child as soon as a full professional account has deleted one', async () => {
  const app = await openApp('profull');
  await app.dispatch(app.getUser());
  expect(hasRoomForKid(app.getState())).toBe(false);
  await app.dispatch(app.deleteKid(idOf(app, selected(app) ?? '')));
  expect(hasRoomForKid(app.getState())).toBe(true);
});

const twin = { ...newKid, name: '', prenatal: true, dob: '', duedate: soon(), genderIndex: -1 } as const;

it.each([
  ['was lost on its way', { status: 500 }, false, 2],
  ['has arrived, but not its answer', { unheard: true }, false, 2],
  ['has arrived and shows in the list when its form is opened again', { unheard: true }, true, 3],
])('tells twins from each other when the second one %s', async (_, fault, isOpenedAgain, count) => {
  const app = await openApp('empty');
  const add = async () => {
    await app.storeWaitingKid(twin);
    await app.dispatch(app.addChild('ADD_USER'));
    await app.dispatch(app.getKids());
  };
  await add();
  await sandbox.control('fail', { method: 'POST', path: '/kids', ...fault });
  await add();
  if (isOpenedAgain) await app.closeTries(app.getState().kids.kids.map(({ id }) => id));
  if (isOpenedAgain || app.getState().addChild.addChildFailed) await add();
  expect(names(app)).toHaveLength(count);
});

it.each([
  ['is heard', []],
  ['is lost', [{ method: 'POST', path: '/kids', unheard: true }]],
])('leaves a birth that the other parent has entered meanwhile, when the answer %s', async (_, faults) => {
  const app = await openApp('parent');
  const id = (app.getState().kids.kid as KidRecord).id;
  const { userId, token } = signedIn(app.getState());
  const born = fieldsOf({ ...newKid, name: 'Ida', dob: '2026-01-01' });
  const body = kidForm({ kid_id: id, user_id: userId }, born, undefined, '');
  await fetch(`${sandbox.url}/v4.8/kids`, { method: 'POST', headers: { Authorization: `Bearer ${token}` }, body });

  for (const fault of faults) await sandbox.control('fail', fault);
  await app.dispatch(app.editChild({ relationship: '4' }));
  await until(() => app.getState().kids._wl_kids[id]?.role === 'Grandmother');
  expect(app.getState().kids._wl_kids[id]).toMatchObject({ ...born, role: 'Grandmother' });
  expect(app.getState().addChild.editChildFailed).toBe(false);
});

it('does not bring a deleted child back with a late answer', async () => {
  const app = await openApp('parent');
  const gone = selected(app);
  await sandbox.control('fail', { method: 'GET', path: '/users/*/kids', delay: 300 });
  const refresh = app.dispatch(app.getKids(true));
  await app.dispatch(app.deleteKid(idOf(app, selected(app) ?? '')));
  await until(() => !app.getState().addChild.deletingChild);
  await refresh;
  expect(names(app)).toHaveLength(3);
  expect(names(app)).not.toContain(gone);
  expect(selected(app)).not.toBe(gone);
});

it('keeps a mark that was made while a refresh was on its way', async () => {
  const app = await openApp('parent');
  const id = idOf(app, 'Leo');
  await sandbox.control('fail', { method: 'GET', path: '/users/*/kids', delay: 300 });
  const refresh = app.dispatch(app.getKids(true));
  app.dispatch(app.updateHistory(id, 9, 'favorites', 1, '2026-01-02'));
  const mark = { content_id: 9, dates: '2026-01-02', completed: '0', favorites: '1', archived: '0', advanced: '0' };
  await app.dispatch(app.addKidHistoryType({ kidId: id, entry: mark }));
  await refresh;
  expect(app.getState().kids._wl_history[id]?.[9]?.f).toBe(1);
});

const tickOf = (kidId: number, milestone_id: number, achieveddate: string) => {
  const names = { month: 3, category: 'Speech', category_es: 'Lenguaje' };
  return { checked: true, kidId, milestone_id, achieveddate, uc: 0 as const, ...names };
};

it('keeps a tick made offline through refreshes, and sends it once for its child', async () => {
  const app = await openApp('parent');
  const id = idOf(app, 'Leo');
  const milestone = milestoneOf(app, 'Mia');
  const tick = tickOf(id, milestone, '2026-01-02');
  app.dispatch(app.connectionChanged(false));
  app.dispatch(app.kidMilestoneUpdate(tick));
  app.dispatch(app.saveKidsMilestone(tick));
  await app.dispatch(app.getKids(true));
  expect(app.getState().kidsMilestones[id]?.[milestone]).toMatchObject({ s: 1, d: '2026-01-02' });

  app.dispatch(app.connectionChanged(true));
  await until(() => app.getState().network.actionQueue.length === 0);
  const saves = (await sandbox.requests()).filter((path) => path.endsWith('/milestones'));
  expect(saves).toEqual([`/v4.8/kids/${id}/milestones`]);
  await app.dispatch(app.getKids(true));
  expect(app.getState().kidsMilestones[id]?.[milestone]).toMatchObject({ s: 1, d: '2026-01-02' });
});

it('puts back what the server holds when a new day for a milestone is refused', async () => {
  const app = await openApp('parent');
  const id = idOf(app, 'Mia');
  const milestone = milestoneOf(app, 'Mia');
  const record = app.getState().kidsMilestones[id]?.[milestone];
  const change = tickOf(id, milestone, '2026-01-02');
  await sandbox.control('fail', { method: 'PUT', path: '/kids/*/milestones', status: 400 });
  app.dispatch(app.kidMilestoneUpdate(change));
  await app.dispatch(app.saveKidsMilestone(change));
  expect(app.getState().kidsMilestones[id]?.[milestone]).toEqual(record);
});
