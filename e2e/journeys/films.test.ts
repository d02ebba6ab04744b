import assert from 'node:assert/strict';
import { type AppInBrowser, journey } from '../harness';

const film = (app: AppInBrowser) => app.page.getByRole('dialog').locator('video');
const hasPlayed = (app: AppInBrowser) => film(app).evaluate((video: HTMLVideoElement) => video.currentTime > 0);

/** A feed video, some cards further down. */
async function playFeedVideo(app: AppInBrowser) {
  const poster = app.page.getByRole('button', { name: /^Play: / }).first();
  await app.until(async () => {
    if (await poster.isVisible()) return true;
    await app.page.mouse.wheel(0, 400);
    return false;
  }, 'a film is in the feed');
  await poster.click({ position: { x: 150, y: 90 } });
}

journey(
  'a film in full screen that cannot be loaded says so, and plays at the next tap',
  { account: 'parent' },
  async (app) => {
    await app.page.mouse.move(200, 500);
    await app.tab('Today').waitFor();
    await app.control('fail', { method: 'GET', path: '/videos/**', status: 500, times: 2 });
    await playFeedVideo(app);
    await app.sees('The video is not loading right now. Tap to try again.');
    await app.press('Play');
    await app.until(async () => (await app.requests('GET', /\.mp4$/)).length === 2, 'it is asked for again');
    await app.sees(/not loading right now/);
    await app.press('Play');
    await app.until(() => hasPlayed(app), 'the film plays');
    assert.equal(await app.page.getByText(/not loading right now/).count(), 0);
  },
);

journey('a film that takes long keeps the way back in view', { account: 'parent' }, async (app) => {
  await app.page.mouse.move(200, 500);
  await app.control('fail', { method: 'GET', path: '/videos/**', delay: 6000 });
  await playFeedVideo(app);
  await app.button('Back').waitFor();
  await app.until(async () => {
    assert.ok(await app.button('Back').isVisible());
    return hasPlayed(app);
  }, 'the film plays');
});
