import assert from 'node:assert/strict';
import { type AppInBrowser, journey, type LoggedRequest } from '../harness';
import { isSaved } from '../saved';

const WEB = 'https://web.example.test';
const ARTICLE = 'Screens: what is fine, and what can wait';

async function reopen(app: AppInBrowser, link?: string) {
  await app.page.close();
  await app.open(link);
}

journey('follows links and messages, over what is open and at a start', { account: 'parent' }, async (app) => {
  await app.followLink(`${WEB}/tab/activities`);
  await app.text('Head Lift - I').click();
  await app.page.getByRole('dialog').waitFor();
  await app.followLink(`${WEB}/articles.php?article_id=812`);
  await app.page.getByRole('dialog').waitFor({ state: 'detached' });
  await app.sees(ARTICLE);
  await app.followLink(`${WEB}/classes/13/TR45/`);
  await app.sees('Bedtime Routines that Work');
  await app.until(async () => (await app.requests('POST', '/classesusersattributes')).length === 1, 'the code is sent');

  await app.push(message('redirect_baby_milestones', '102'));
  await app.sees(/Mia reached/);

  await reopen(app, `${WEB}/classes/chat/1/103`);
  await app.text(/Laura Bennett/).waitFor();

  await app.push({
    user_id: 1,
    opened: 'launch',
    data: { messageAction: 'redirect_article_id', messageActionId: '812' },
  });
  await reopen(app);
  await app.sees(ARTICLE);

  await app.offline();
  await reopen(app, `${WEB}/classes/99999`);
  await app.tab('Explore Classes').waitFor();
});

const message = (messageAction: string, messageActionId: string) => ({
  user_id: 1,
  opened: 'running' as const,
  data: { messageAction, messageActionId },
});

journey('a page that comes late leads nobody away', { account: 'parent' }, async (app) => {
  const late = (path: string) => app.control('fail', { method: 'GET', path, delay: 2000, times: 3 });
  const answered = (path: RegExp, isMeant: (request: LoggedRequest) => boolean) =>
    app.until(async () => (await app.requests('GET', path)).some(isMeant), 'the late answer has come');
  await late('/classes');
  await app.followLink(`${WEB}/classes/21`);
  await app.press('Child settings');
  await app.write(/First name/, 'Mara');
  await answered(/\/classes$/, ({ query }) => String(query.ids).split(',').includes('21'));
  await isSaved(app, 'Mara');
  assert.equal(await app.field(/First name/).inputValue(), 'Mara');
  await app.press('Close');

  await late('/classes/myclasses');
  const before = (await app.requests()).length;
  await app.push(message('redirect_chat', '/classes/chat/1/103'));
  await app.tab('Articles').click();
  await answered(/\/classes\/myclasses$/, ({ n }) => n > before);
  await app.text(/^Before the baby comes/).click();
  await app.press('Back');
  assert.equal(await app.tab('Articles').getAttribute('aria-selected'), 'true');
});

journey('a message leads to its tab each time', { account: 'parent' }, async (app) => {
  const vitals = app.page.getByRole('tab', { name: 'Vitals', selected: true });
  const isReached = async () => (await app.requests('POST', '/users/devices')).length > 0;
  await app.until(isReached, 'the server knows where to send messages');
  for (const _ of ['first', 'second']) {
    await app.push(message('redirect_myChildVitals_tab', ''));
    await vitals.waitFor();
    await app.tab('Milestones').click();
    await vitals.waitFor({ state: 'detached' });
  }
});

journey('offers a newer version of the app after a sign-in, and leads to the store', {}, async (app) => {
  await app.context.route('https://apps.apple.com/**', (route) => route.fulfill({ body: 'The store' }));
  await app.control('settings', { store_version: '99.0' });
  await app.signIn('parent');
  await app.sees('There is a newer version of Wiggleloom.');
  const [store] = await Promise.all([app.context.waitForEvent('page'), app.press('Update')]);
  await store.waitForURL('https://apps.apple.com/**');
});

journey('opens the page for a new password from the mail', {}, async (app) => {
  await reopen(app, 'wiggleloom://resetpassword/abc/ana%2Bbaby@example.test');
  await app.field(/e-?mail/i).waitFor();
  assert.equal(await app.field(/e-?mail/i).inputValue(), 'ana+baby@example.test');
});

journey(
  '"back" in a browser goes one step back in the app, and leaves it at the end',
  { account: 'parent' },
  async (app) => {
    const back = () => app.page.evaluate(() => history.back()); // as the browser's button does
    const before = `${app.sandbox.url}/launch.png`;
    await app.page.goto(before);
    await app.page.goto(app.sandbox.url);
    await app.button(/Pregnant/).click();
    await app.page.getByRole('radio', { name: /Leo/ }).first().waitFor();
    await back(); // the list of children
    await app.page.getByRole('radio', { name: /Leo/ }).first().waitFor({ state: 'detached' });
    await app.press('Child settings');
    await app.tab('Reminders').waitFor();
    await back(); // the settings
    await app.tab('Reminders').waitFor({ state: 'detached' });
    await app.tab('Articles').click();
    await app.sees(/^Before the baby comes/);
    await back(); // another tab
    await app.until(
      async () => (await app.tab('Today').getAttribute('aria-selected')) === 'true',
      'the first tab shows',
    );
    back().catch(() => undefined); // the page may end before it answers
    await app.until(() => app.page.url() === before, 'the app is left');
  },
);
