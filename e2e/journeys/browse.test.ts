import assert from 'node:assert/strict';
import { checkAccessibility } from '../accessibility';
import { type AppInBrowser, journey } from '../harness';
import { savedEntries } from '../saved';
import { scrollTo } from '../scrolling';

const AT = '2026-03-10T17:00:00Z';

/** Chooses a child away from the home feed, to which the app then returns. An older child's home is its classes. */
async function chooseKid(app: AppInBrowser, from: RegExp, to: RegExp, home = 'Today') {
  await app.tab('Activities').click();
  await app.press(from);
  await app.page.getByRole('radio', { name: to }).click();
  await app.page.getByRole('tab', { name: home, exact: true, selected: true }).waitFor();
}

const openTab = async (app: AppInBrowser, name: string) => {
  await app.tab('Activities').click();
  await app.tab(name).click();
};

/** An activity of the list in view: its row tells its category first. */
const row = (app: AppInBrowser, activity: string) => app.button(new RegExp(`${activity}$`));

/** Marks an activity of the list in view. */
async function mark(app: AppInBrowser, activity: string, as: string) {
  await row(app, activity).click();
  const sheet = app.page.getByRole('dialog', { name: activity });
  await sheet.getByRole('button', { name: as, exact: true }).click();
  await sheet.getByRole('button', { name: 'Close', exact: true }).click();
  await sheet.waitFor({ state: 'detached' });
}

async function swipeAndPress(app: AppInBrowser, activity: string, action: string) {
  await app.swipe(row(app, activity));
  await app.press(`${action} ${activity}`);
  await row(app, activity).waitFor({ state: 'detached' });
}

const marks = async (app: AppInBrowser) =>
  (await app.requests('PUT', /histories$/)).map(({ path, status, body }) => {
    const { d, type, status: value } = body as { d: string; type: string; status: number };
    return [path.match(/kids\/(\d+)/)?.[1], status, d, type, value].join(' ');
  });

journey('sets an activity aside as too easy and takes it back', { account: 'parent', at: AT }, async (app) => {
  await chooseKid(app, /^(Leo|Mia|Noa|Baby)/, /^Mia/);
  await app.tab('Activities').click();
  await app.press('Fine Motor');
  await app.page.getByRole('heading', { name: 'Fine Motor' }).waitFor();
  const activity = 'Reach for the Ring';
  await mark(app, activity, 'Too Easy');
  await row(app, activity).waitFor({ state: 'detached' });

  await app.tab('History').click();
  await app.tab('Too Easy').click();
  await row(app, activity).waitFor();
  await checkAccessibility(app.page);
  await swipeAndPress(app, activity, 'Reactivate');

  await app.tab('By Category').click();
  await row(app, activity).waitFor();
  await app.until(async () => (await marks(app)).length === 1, 'the mark is withdrawn on the server');
  assert.deepEqual(await marks(app), ['102 200 2026-03-10 archived -1']);
});

journey('removes a bookmark offline, for the child it was made for', { account: 'parent', at: AT }, async (app) => {
  await chooseKid(app, /^(Leo|Mia|Noa|Baby)/, /^Mia/);
  await openTab(app, 'History');
  await app.offline();
  await swipeAndPress(app, 'Herbs in the Hand', 'Remove');
  await chooseKid(app, /^Mia/, /^Leo/);
  await app.online();
  await app.advance(65_000);
  await app.until(async () => (await marks(app)).some((sent) => sent.includes(' 200 ')), 'the change is sent');
  assert.deepEqual(
    (await marks(app)).filter((sent) => sent.includes(' 200 ')),
    ['102 200 2026-03-10 favorites -1'],
  );
});

journey('withdraws a completion on the day of its section', { account: 'parent', at: AT }, async (app) => {
  await chooseKid(app, /^(Leo|Mia|Noa|Baby)/, /^Mia/);
  await openTab(app, 'History');
  await app.page.getByRole('link', { name: 'View All' }).click();
  const newest = app.page
    .getByRole('heading', { name: /^2026-/ })
    .locator('visible=true')
    .first();
  const day = await newest.innerText();
  assert.notEqual(day, '2026-03-10');
  await mark(app, 'Real Apple, Picture Apple', 'Just Right');
  await app.until(async () => (await newest.innerText()) !== day, 'its section is gone');
  assert.deepEqual(await marks(app), [`102 200 ${day} completed -1`]);
});

journey(
  'corrects a slip about an activity of long ago without losing its day',
  { account: 'parent', at: AT },
  async (app) => {
    await chooseKid(app, /^(Leo|Mia|Noa|Baby)/, /^Mia/);
    await openTab(app, 'History');
    await app.page.getByRole('link', { name: 'View All' }).click();
    const done = row(app, 'Three Steps to Sleep');
    await scrollTo(app, done);
    await done.click();
    const verdict = (name: string) => app.page.getByRole('dialog').getByRole('button', { name, exact: true });
    const isPressed = (name: string) => verdict(name).getAttribute('aria-pressed');
    await verdict('Too Difficult').click();
    await app.sees('Try Again in 3 Weeks');
    assert.deepEqual([await isPressed('Just Right'), await isPressed('Too Difficult')], ['false', 'true']);
    await verdict('Just Right').click();
    await app.until(async () => (await isPressed('Just Right')) === 'true', 'the first verdict stands again');
    await app.until(async () => (await marks(app)).length === 2, 'both are sent');
    assert.deepEqual(await marks(app), ['102 200 2026-03-10 advanced 1', '102 200 2026-03-01 completed 1']);
  },
);

journey('sends all that was ticked off offline in one request', { account: 'parent', at: AT }, async (app) => {
  await chooseKid(app, /^(Leo|Mia|Noa|Baby)/, /^Mia/);
  await app.tab('Activities').click();
  await row(app, 'Rolling - II').click();
  await app.press(/^View Materials/);
  const boxes = app.page.getByRole('checkbox').locator('visible=true');
  await boxes.nth(1).waitFor();
  await app.offline();
  await boxes.first().click();
  await app.until(
    async () => (await savedEntries(app)).some(([name, value]) => name.endsWith('/isConnected') && value === 'false'),
    'the app has found no connection',
  );
  await boxes.nth(1).click();
  await app.page.getByRole('checkbox', { checked: true }).nth(1).waitFor();
  await app.online();
  await app.advance(65_000);

  const saved = async () => (await app.requests('PUT', /materials$/)).filter(({ status }) => status === 200);
  await app.until(async () => (await saved()).length > 0, 'the ticks are sent');
  const sent = (await saved()).map(({ body }) => JSON.parse((body as { preferences: string }).preferences));
  assert.equal(sent.length, 1);
  const { mdate, ...ticks } = sent[0];
  assert.deepEqual(Object.values(ticks), ['1', '1']);
  assert.match(mdate, /^2026-03-10 /);
});

journey('closes the drawer by a press beside it, by Escape and by going back', { account: 'parent' }, async (app) => {
  const inside = app.page.getByRole('button', { name: 'Log Out' });
  const beside = app.page.getByRole('button', { name: 'Close', exact: true });
  const ways = [
    () => beside.click({ position: { x: 10, y: 300 } }),
    () => app.page.keyboard.press('Escape'),
    () => app.page.goBack(),
  ];
  for (const close of ways) {
    await app.press('Menu');
    await inside.waitFor();
    await close();
    await inside.waitFor({ state: 'hidden' });
  }
  await app.press('Menu');
  await inside.waitFor();
});

journey('reads the whole catalogue from the drawer and comes back to the child', { account: 'parent' }, async (app) => {
  await chooseKid(app, /^(Leo|Mia|Noa|Baby)/, /^Mia/);
  await app.press('Menu');
  await app.press(/^Browse All/);
  await row(app, 'Head Lift - I').click();
  const sheet = app.page.getByRole('dialog', { name: 'Head Lift - I' });
  await sheet.getByRole('heading', { name: 'Head Lift - I' }).waitFor();
  assert.equal(await sheet.getByRole('button', { name: 'Just Right' }).count(), 0);
  await sheet.getByRole('button', { name: 'Close', exact: true }).click();
  await app.tab('By Age').click();
  await app.page.getByRole('heading', { name: '0-3 months' }).waitFor();
  await app.months().press('ArrowRight');
  await app.page.getByRole('heading', { name: '4-6 months' }).waitFor();
  assert.equal(await app.months().getAttribute('aria-valuetext'), '4-6 months');

  await app.press('Close');
  await app.tab('Activities').click();
  await row(app, 'Rolling - II').waitFor();
  assert.equal(await row(app, 'Head Lift - I').count(), 0);
});

journey(
  'begins with the last age group for a child that has outgrown the program',
  { account: 'older' },
  async (app) => {
    await chooseKid(app, /^(Sam|Amy)/, /^Amy/, 'Learn');
    await app.tab('Activities').click();
    await app.page.getByRole('heading', { name: '34-36 months' }).waitFor();
    await row(app, 'A Castle With a Garden').waitFor();
  },
);

const BUSY = { account: 'parent', faults: [{ method: 'GET', path: 'exercises', status: 503, times: 999 }] };

journey('fills the lists in view when the first catalogue comes late', BUSY, async (app) => {
  await app.tab('Activities').click();
  await app.sees(/Please try again/);
  await app.control('heal');
  await app.page.getByRole('heading', { name: 'Gross Motor' }).waitFor();
});

const NO_CATALOGUE = {
  account: 'parent',
  faults: ['exercises', 'milestones', 'articles'].map((path) => ({ method: 'GET', path, status: 503, times: 999 })),
};

journey('says why there is no catalogue, and asks for it when told to', NO_CATALOGUE, async (app) => {
  for (const tab of ['Activities', 'Articles', 'Milestones']) {
    await app.tab(tab).click();
    await app.sees(/Please try again/);
  }
  await app.press(/Please try again/);
  await app.sees(/Please try again/);
  await app.offline();
  await app.sees('No internet connection'); // it asks by itself, too
  await app.control('heal');
  await app.page.getByRole('checkbox').locator('visible=true').first().waitFor();
});
