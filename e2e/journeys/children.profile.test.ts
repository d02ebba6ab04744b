import assert from 'node:assert/strict';
import { join } from 'node:path';
import { type AppInBrowser, journey } from '../harness';

const PHOTO = join(__dirname, '..', '..', 'src', 'assets', 'images', 'icon.png');

/** The header's title, which names the selected child and opens the list of all. */
const title = (app: AppInBrowser, name: string | RegExp) => app.button(name);
const child = (app: AppInBrowser, name: RegExp) =>
  app.page.getByRole('radio', { name }).locator('visible=true').first();

async function choose(app: AppInBrowser, from: RegExp, to: RegExp) {
  await title(app, from).click();
  await child(app, to).click();
  await title(app, to).waitFor();
}

/** In the list of children; the home feed of a family without one has such a button, too. */
const addBaby = (app: AppInBrowser) => app.page.getByRole('dialog').getByRole('button', { name: 'Add Baby' }).click();

async function relate(app: AppInBrowser, relationship: string) {
  await app.press(/^I am the child's/);
  await app.page.getByRole('radio', { name: relationship, exact: true }).click();
  await app.press('Done');
}

/** The date field opens on today. */
async function pickToday(app: AppInBrowser, field: RegExp) {
  await app.press(field);
  await app.press('Confirm');
}

const kids = async (app: AppInBrowser) => (await app.requests('POST', '/kids')).map(({ status }) => status);

/** From another device of the account. */
async function deleteElsewhere(app: AppInBrowser, account: string, kidId: number) {
  const call = async (method: string, path: string, token?: string, body?: object) => {
    const headers = {
      'Content-Type': 'application/json',
      Habits: 'none',
      ...(token && { Authorization: `Bearer ${token}` }),
    };
    const reply = await fetch(`${app.sandbox.url}/v4.8/${path}`, { method, headers, body: JSON.stringify(body) });
    return (await reply.json()) as { token: string };
  };
  const person = { email: `${account}@example.test`, password: 'test1234', uuid: 'another', lang: 'en' };
  const { token } = await call('POST', 'login', (await call('GET', 'token')).token, { ...person, auth0_verified: 0 });
  await call('DELETE', `kids/${kidId}`, token);
}

journey('adds a child with a photo; the fifth child fills the account', { account: 'parent' }, async (app) => {
  await title(app, /Pregnant/).click();
  await addBaby(app);
  await app.tab('Reminders').click();
  await app.sees('Please save child profile first');
  await app.page.keyboard.press('Escape');

  await app.press('Add Photo');
  const [files] = await Promise.all([app.page.waitForEvent('filechooser'), app.press(/gallery/i)]);
  await files.setFiles(PHOTO);
  await app.write(/First name/, 'Ada');
  await pickToday(app, /Date of birth/);
  await relate(app, 'Father');
  await app.press('Save');

  await title(app, /^Ada/).waitFor();
  assert.deepEqual(await kids(app), [201]);
  await app.until(
    async () => (await app.requests('GET', /image/)).some(({ status }) => status === 200),
    'the photo shows',
  );
  await title(app, /^Ada/).click();
  await child(app, /Leo/).waitFor();
  assert.equal(await app.button('Add Baby').count(), 0);
});

journey('an expected child needs a due date within the next 40 weeks', { account: 'empty' }, async (app) => {
  await title(app, /No Child/).click();
  await addBaby(app);
  await app.page.getByRole('radio', { name: 'Coming soon' }).click();
  await app.page.getByRole('radio', { name: /don't know/ }).click();
  await relate(app, 'Mother');
  await app.press('Save');
  await app.sees('Please enter the expected due date');
  await pickToday(app, /Expected due date/);
  await app.press('Save');
  await title(app, /40 Weeks Pregnant/).waitFor();
});

journey('a first child shows as soon as it is saved, also when the list fails', { account: 'empty' }, async (app) => {
  const list = { method: 'GET', path: '/users/*/kids' };
  await title(app, /No Child/).click();
  await addBaby(app);
  await app.write(/First name/, 'Ada');
  await pickToday(app, /Date of birth/);
  await relate(app, 'Mother');
  await app.control('fail', { ...list, status: 503, times: 50 });
  await app.press('Save');
  await title(app, /^Ada/).click();
  await app.page
    .getByRole('dialog')
    .getByRole('button', { name: /try again/i })
    .waitFor();
  assert.equal(await app.button('Add Baby').count(), 0);
  await app.control('heal');
  await app.page
    .getByRole('dialog')
    .getByRole('button', { name: /try again/i })
    .click();
  await child(app, /^Ada/).waitFor();
});

const DAY = { at: '2026-03-10T17:00:00Z' };

journey(
  'what is typed stays while the children are refreshed, and is saved',
  { account: 'parent', ...DAY },
  async (app) => {
    await choose(app, /Pregnant/, /Leo/);
    await app.press('Child settings');
    await app.write(/First name/, 'Leopold');
    const fetched = async () => (await app.requests('GET', /users\/\d+\/kids$/)).length;
    const before = await fetched();
    await app.advance(30_000);
    await app.until(async () => (await fetched()) > before, 'the next refresh');
    await app.press('Update');
    await title(app, /^Leopold/).waitFor();
    assert.deepEqual(await kids(app), [200]);
  },
);

journey(
  'what is typed for a child whom another device deletes is not saved for the next',
  { account: 'parent', ...DAY },
  async (app) => {
    await choose(app, /Pregnant/, /Leo/);
    await app.press('Child settings');
    await app.write(/First name/, 'Leopold');
    await deleteElsewhere(app, 'parent', 101);
    const shows = (text: string) =>
      app.until(async () => {
        await app.advance(1000); // a long jump lets the refresh run out of time before its answer
        return app.text(text).isVisible();
      }, `"${text}" shows`);
    await shows('Leo: Something you entered');
    await app.press('OK');
    await app.tab('Today').waitFor(); // not the settings of the next
    for (const kid of [102, 103, 104]) await deleteElsewhere(app, 'parent', kid);
    await shows('No Child');
  },
);

journey('the baby has come', { account: 'parent', ...DAY }, async (app) => {
  await title(app, /Pregnant/).waitFor();
  await app.press('Child settings');
  await app.page.getByRole('radio', { name: 'Here' }).click();
  await app.write(/First name/, 'Noa');
  await app.press('Update');
  await app.sees(/enter a date of birth/);
  await pickToday(app, /Date of birth/);
  await app.press('Update');
  await app.sees(/select a gender/);
  await app.page.getByRole('radio', { name: 'Girl' }).click();
  await app.press('Update');
  await title(app, /^Noa.*Newborn/).waitFor();
  assert.deepEqual(await kids(app), [200]);
});

journey('a refused change keeps the form with what was entered', { account: 'parent' }, async (app) => {
  await choose(app, /Pregnant/, /Mia/);
  await app.press('Child settings');
  await app.write(/First name/, 'Mara');
  await app.control('fail', { method: 'POST', path: '/kids', status: 500 });
  await app.press('Update');
  await app.press('OK');
  assert.equal(await app.field(/First name/).inputValue(), 'Mara');
  await app.press('Update');
  await title(app, /^Mara/).waitFor();
});

journey('a long name covers no button; a removal whose answer was lost is one', { account: 'parent' }, async (app) => {
  await choose(app, /Pregnant/, /Leo/);
  await app.press('Child settings');
  await app.write(/First name/, 'Leopold Maximilian Ferdinand of the Seven Hills');
  await app.press('Update');
  await title(app, /^Leopold/).waitFor();
  await app.press('Menu');
  await app.sees('Log Out');
  await app.page.keyboard.press('Escape');

  await app.press('Child settings');
  await app.control('fail', { method: 'DELETE', path: '/kids/*', unheard: true });
  await app.press('Delete');
  await app.press(/yes/i);
  await title(app, /Pregnant/).waitFor();
});

journey(
  'deleting a child selects the next; a shared one only leaves the account',
  { account: 'guest' },
  async (app) => {
    await choose(app, /Newborn|months|Month/, /Ben/);
    await app.press('Child settings');
    assert.equal(await app.button('Update').count(), 0);
    assert.equal(await app.tab('Share Child').count(), 0);
    await app.press('Delete');
    await app.press(/yes/i);
    await title(app, /Ida/).waitFor();
    const [left] = await app.requests('DELETE');
    assert.match(left?.path ?? '', /invitations$/);
    await title(app, /Ida/).click();
    assert.equal(await child(app, /Ben/).count(), 0);
  },
);

journey('a professional account invites the parent', { account: 'pro' }, async (app) => {
  await choose(app, /Newborn|months|Month/, /Cal/);
  await app.press('Child settings');
  await app.write(/Parent's email/, 'not an address');
  await app.press('Update');
  await app.sees('Invalid email');
  await app.write(/Parent's email/, 'papa@example.test');
  await app.press('Update');
  await app.tab('Today').waitFor();
  await app.until(
    async () => (await app.requests('POST', '/invitations'))[0]?.status === 201,
    'the invitation is sent',
  );
});

journey('a further child is the selected one, though the list comes later', { account: 'parent' }, async (app) => {
  await choose(app, /Pregnant/, /Leo/);
  await title(app, /Leo/).click();
  await addBaby(app);
  await app.write(/First name/, 'Ada');
  await pickToday(app, /Date of birth/);
  await relate(app, 'Mother');
  await app.control('habits', { stale: 12_000 });
  await app.press('Save');
  await title(app, /^Ada$/).click();
  await child(app, /Leo/).waitFor();
  assert.equal(await app.button('Add Baby').count(), 0);
  await app.page.keyboard.press('Escape');
  await title(app, /^Ada.*Newborn/).waitFor();
});
