import assert from 'node:assert/strict';
import { type AppInBrowser, journey } from '../harness';

const YESTERDAY = 'Daily Program: Mar 9';
const OPTIONS = { account: 'family', at: '2026-03-10T17:00:00Z' };

const boxes = (app: AppInBrowser) => app.page.getByRole('tabpanel', { name: YESTERDAY }).getByRole('checkbox');

const marks = async (app: AppInBrowser) =>
  (await app.requests('POST', /histories$/)).filter(({ status }) => status === 201);

async function tickThreeOffline(app: AppInBrowser) {
  await app.tab(YESTERDAY).click();
  await boxes(app).nth(2).waitFor();
  await app.until(async () => (await app.requests('PUT', /todayProgram$/)).length >= 6, 'the days are saved');
  await app.offline();
  await app.advance(31_000); // the next probe notices
  for (const at of [0, 1, 2]) await boxes(app).nth(at).click();
  await app.page.getByRole('progressbar', { name: '60%' }).waitFor();
}

journey('three marks made offline survive a restart and reach the server once each, in order', OPTIONS, async (app) => {
  await tickThreeOffline(app);
  await app.restart();
  await app.tab(YESTERDAY).click();
  await app.page.getByRole('progressbar', { name: '60%' }).waitFor();
  assert.equal((await marks(app)).length, 0);

  await app.online();
  await app.advance(31_000);
  await app.until(async () => (await marks(app)).length >= 3, 'the marks are sent');
  await app.advance(65_000);
  const sent = await marks(app);
  assert.equal(sent.length, 3);
  assert.equal(new Set(sent.map(({ body }) => (body as { content_id: number }).content_id)).size, 3);
});

journey('another user neither sends nor sees what the first one left', OPTIONS, async (app) => {
  await tickThreeOffline(app);
  await app.press('Menu');
  await app.press('Log Out');
  await app.sees(/will be sent when you sign in again/);
  await app.press('OK');
  await app.online();
  await app.advance(31_000);

  await app.signInFromEmail('ages');
  await app.advance(65_000);
  assert.equal((await marks(app)).length, 0);

  await app.press('Menu');
  await app.press('Log Out');
  await app.button('NEXT').waitFor();
  await app.signInFromEmail('family');
  await app.until(async () => (await marks(app)).length === 3, 'the first user’s marks are sent');
  assert.deepEqual([...new Set((await marks(app)).map(({ token }) => token))], ['user:8']);
});

const switchKid = async (app: AppInBrowser, from: RegExp, to: RegExp) => {
  await app.press(from);
  await app.page.getByRole('radio', { name: to }).click();
};

journey('what was entered offline outlasts a busy server on the return, each for its child', OPTIONS, async (app) => {
  await tickThreeOffline(app);
  await switchKid(app, /^Joy/, /Rob/);
  await app.tab('Milestones').click();
  const box = app.page.getByRole('checkbox').locator('visible=true').first();
  await app.advance(1000); // the screen has come to rest
  await box.click();

  await app.control('fail', { method: '*', path: '/kids/**', times: 15, status: 503 });
  await app.online();
  const saved = async (path: RegExp) =>
    (await app.requests(undefined, path)).filter(({ method, status }) => method !== 'GET' && status < 300);
  const arrived = async () => [...(await saved(/histories$/)), ...(await saved(/milestones$/))];
  for (let seconds = 0; seconds < 120 && (await arrived()).length < 4; seconds += 5) await app.advance(5000);
  await app.advance(65_000);
  assert.deepEqual((await arrived()).map(({ path }) => path.replace('/v4.8', '')).sort(), [
    ...Array(3).fill('/kids/151/histories'),
    '/kids/152/milestones',
  ]);
  assert.equal(await box.getAttribute('aria-checked'), 'true');
});

journey('goes on with what was under way when the app was closed', OPTIONS, async (app) => {
  await app.tab(YESTERDAY).click();
  await boxes(app).nth(2).waitFor();
  await app.control('fail', { method: 'POST', path: '/kids/*/histories', silent: true });
  await app.control('fail', { method: 'POST', path: '/kids/*/histories', unheard: true });
  await boxes(app).nth(0).click();
  await boxes(app).nth(1).click();
  await app.until(async () => (await app.requests('POST', /histories$/)).length === 2, 'both are on their way');
  await app.restart();
  await app.until(async () => (await marks(app)).length === 2, 'both are saved');
  await app.advance(65_000);
  await app.tab(YESTERDAY).click();
  await app.page.getByRole('progressbar', { name: '40%' }).waitFor();
  const sent = (await marks(app)).map(({ body }) => (body as { content_id: number }).content_id);
  assert.equal(new Set(sent).size, 2);
  assert.equal(sent.length, 2);
});

journey(
  'a network that blocks the address of the connectivity check still brings and sends all',
  OPTIONS,
  async (app) => {
    await app.context.route(/\/outside\/ping/, (route) => route.abort());
    await app.restart();
    await app.tab(YESTERDAY).click();
    await boxes(app).nth(0).waitFor();
    await app.advance(65_000);
    await boxes(app).nth(0).click();
    await app.until(async () => (await marks(app)).length === 1, 'the mark is saved');
  },
);
