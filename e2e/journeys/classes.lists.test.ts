import assert from 'node:assert/strict';
import { type AppInBrowser, journey } from '../harness';

const AT = '2026-03-10T17:00:00Z';

const heading = (app: AppInBrowser, name: string) =>
  app.page.getByRole('heading', { name }).locator('visible=true').first();

async function openClasses(app: AppInBrowser) {
  await app.tab('Learn').click();
  await app.button(/^My List: /).waitFor();
}

/** Flings the page until something further down has been loaded. */
async function flingTo(app: AppInBrowser, name: string | RegExp) {
  await app.page.mouse.move(200, 600);
  await app.until(
    async () => {
      await app.page.mouse.wheel(0, 1500);
      await app.advance(300);
      return app.button(name).isVisible();
    },
    `${name} shows`,
    30_000,
  );
}

journey('shows a whole list, and asks again for a page that failed', { account: 'parent', at: AT }, async (app) => {
  await openClasses(app);
  await app.control('fail', { method: 'GET', path: '/classes/browse/upcoming', status: 500 });
  await app.press('See All: Upcoming Live Classes');
  await heading(app, 'Upcoming Classes').waitFor();
  await flingTo(app, /^Twins: Twice the Joy, /);
  const asked = (await app.requests('GET', /browse\/upcoming$/)).map(({ query, status }) => [query.offset, status]);
  assert.deepEqual(asked.slice(0, 3), [
    ['0', 500],
    ['0', 200],
    ['10', 200],
  ]);
});

journey(
  'leads from a class to its instructor, all her classes and back',
  { account: 'parent', at: AT },
  async (app) => {
    await openClasses(app);
    await app.press('See All: Our favorites');
    await app.press(/^Bedtime Routines that Work, /);
    await app.press(/^Emily Carter/);
    await app.press('More: Upcoming Classes');
    await app.press(/^Naps without Struggle, /);
    await heading(app, 'Your Expert').waitFor();
    await app.press('Back');
    await heading(app, 'Upcoming Classes').waitFor();
    await app.press('Back');
    await heading(app, 'Emily Carter').waitFor();
  },
);

journey('asks an instructor for the session that was earned', { account: 'older', at: AT }, async (app) => {
  await app.press(/^FREE 30-minute/);
  await app.press(/^Emily Carter/);
  await app.press('Request Session');
  for (const [option, hour] of [
    [1, '9'],
    [2, '10'],
    [3, '11'],
  ] as const) {
    await app.press(`Option ${option}: Date`);
    await app.press('Set');
    await app.press(`Option ${option}: Time`);
    await app.page.getByRole('combobox', { name: 'Hour' }).selectOption(hour);
    await app.press('Set');
  }
  await app.control('fail', { method: 'POST', path: '/classes/reward', status: 500 });
  await app.press('Send Request');
  await app.sees('Something went wrong');
  await app.press('OK');
  await app.press('Send Request');
  await app.sees('Almost There!');
  await app.advance(3000);
  await app.button('Search').waitFor();
  const [, sent] = await app.requests('POST', /reward$/);
  assert.deepEqual(sent?.body, {
    teacher_id: 1,
    schedule_1: '2026-03-13 09:00 AM',
    schedule_2: '2026-03-13 10:00 AM',
    schedule_3: '2026-03-13 11:00 AM',
    user_timezone: 'America/Los_Angeles',
  });
});
