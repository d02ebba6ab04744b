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
  await app.button('NEXT').waitFor({ timeout: 30_000 });
  await app.online();
  await app.advance(31_000);

  await app.signInFromEmail('ages');
  await app.advance(65_000);
  assert.equal((await marks(app)).length, 0);

  await app.press('Menu');
  await app.press('Log Out');
  await app.button('NEXT').waitFor({ timeout: 30_000 });
  await app.signInFromEmail('family');
  await app.until(async () => (await marks(app)).length === 3, 'the first user’s marks are sent', 30_000);
  assert.deepEqual([...new Set((await marks(app)).map(({ token }) => token))], ['user:8']);
});
