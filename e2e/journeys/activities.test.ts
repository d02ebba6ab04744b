import assert from 'node:assert/strict';
import { checkAccessibility } from '../accessibility';
import { type AppInBrowser, journey, wordsOf } from '../harness';
import { isSaved } from '../saved';

const program = (app: AppInBrowser) => app.page.getByRole('tabpanel', { name: 'Daily Program: Today' });
const sheet = (app: AppInBrowser) => app.page.getByRole('dialog');
const inSheet = (app: AppInBrowser, name: string) => sheet(app).getByRole('button', { name, exact: true });

/** Opens an activity of today's program by its place and gives its title. */
async function open(app: AppInBrowser, place: number): Promise<string> {
  const row = program(app).getByRole('button').nth(place);
  await row.waitFor();
  const name = await wordsOf(row);
  await row.click();
  await sheet(app).getByRole('heading', { name, exact: true }).waitFor();
  return name;
}

/** Plays the film and goes to its last moment. */
async function playToEnd(app: AppInBrowser) {
  await inSheet(app, 'Play').click();
  await inSheet(app, 'Pause').waitFor();
  await sheet(app)
    .locator('video')
    .evaluate(async (video: HTMLVideoElement) => {
      if (!video.duration) await new Promise((loaded) => video.addEventListener('loadeddata', loaded));
      video.currentTime = video.duration - 0.2;
    });
  await app.sees("Continue with Today's Program");
}

/** The marks that the server has received, in their order. */
const marks = async (app: AppInBrowser) =>
  (await app.requests(undefined, /histories$/)).map(({ method, status, body }) => ({
    method,
    status,
    completed: (body as { completed?: string }).completed,
  }));

journey('plays one activity after the other and says how each went', { account: 'toddlers' }, async (app) => {
  const first = await open(app, 2);
  await playToEnd(app);
  await app.sees('0 out of 5 activities done');

  // the neighbour on the left
  const others = sheet(app).getByRole('group', { name: "Continue with Today's Program" }).getByRole('button');
  const second = await wordsOf(others.nth(0));
  await others.nth(0).click();
  const question = app.page.getByRole('dialog', { name: 'Was this activity' });
  await question.getByRole('button', { name: 'Just Right' }).click();
  await sheet(app).getByRole('heading', { name: second, exact: true }).waitFor();
  await inSheet(app, 'Play').waitFor();

  await playToEnd(app);
  await app.sees('1 out of 5 activities done');
  await inSheet(app, `${first} Completed, Just Right`).waitFor();
  assert.deepEqual(
    (await marks(app)).map(({ method, status, completed }) => [method, status, completed]),
    [['POST', 201, '1']],
  );
});

journey(
  'leaves on the server what the last tap says, however fast the taps come',
  { account: 'toddlers' },
  async (app) => {
    await open(app, 1);
    await app.control('fail', { method: 'POST', path: '/kids/*/histories', delay: 1500 });
    await inSheet(app, 'Just Right').dblclick(); // counts as one tap
    await app.page.waitForTimeout(600);
    assert.equal(await inSheet(app, 'Just Right').getAttribute('aria-pressed'), 'true');
    await inSheet(app, 'Just Right').click();
    await app.sees('Activity Reactivated');
    await inSheet(app, 'Bookmark').click();
    await app.sees('Saved to Bookmarks');
    await inSheet(app, 'Too Difficult').click();
    await app.sees('Try Again in 3 Weeks');
    await app.until(async () => (await marks(app)).length === 4, 'all marks are sent');
    assert.deepEqual(
      (await marks(app)).map(({ method }) => method),
      ['POST', 'PUT', 'PUT', 'PUT'],
    );

    await isSaved(app, '"h":1'); // too difficult
    await app.restart();
    await open(app, 1);
    const pressed = (name: string) => inSheet(app, name).getAttribute('aria-pressed');
    assert.deepEqual(
      [await pressed('Just Right'), await pressed('Too Difficult'), await pressed('Bookmark')],
      ['false', 'true', 'true'],
    );
  },
);

journey('says so when a film does not load, and goes on', { account: 'toddlers', device: 'iPad' }, async (app) => {
  await program(app).getByRole('button').nth(1).waitFor();
  await app.offline();
  await open(app, 1);
  await inSheet(app, 'Play').click();
  await app.sees(/video is not loading right now/);
  await checkAccessibility(app.page, '[role=dialog]');

  await app.online();
  await inSheet(app, 'Play').click();
  await inSheet(app, 'Pause').waitFor();
  await app.until(
    () =>
      sheet(app)
        .locator('video')
        .evaluate((video: HTMLVideoElement) => video.currentTime > 0),
    'the film plays',
  );
  await inSheet(app, 'Just Right').click();
  await app.until(async () => (await marks(app)).length === 1, 'the mark is sent');
});
