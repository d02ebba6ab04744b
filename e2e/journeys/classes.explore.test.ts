import assert from 'node:assert/strict';
import { type AppInBrowser, journey } from '../harness';
import { scrollTo } from '../scrolling';

const AT = '2026-03-10T17:00:00Z';

const heading = (app: AppInBrowser, name: string | RegExp) =>
  app.page.getByRole('heading', { name }).locator('visible=true').first();

async function openClasses(app: AppInBrowser) {
  await app.tab('Learn').click();
  await app.button(/^My List: /).waitFor();
}

const sent = async (app: AppInBrowser, method: string, path: RegExp) =>
  (await app.requests(method, path)).filter(({ status }) => status < 300).map(({ body }) => body);

journey('keeps a class that was put on the list offline', { account: 'parent', at: AT }, async (app) => {
  await openClasses(app);
  const control = () => app.button('My List: Gentle Sleep for the First Year');
  await control().waitFor();
  await app.offline();
  await app.advance(31_000);
  await control().click();
  await app.until(async () => (await control().getAttribute('aria-pressed')) === 'true', 'it is on the list');
  await app.restart();
  await openClasses(app);
  assert.equal(await control().getAttribute('aria-pressed'), 'true');
  assert.deepEqual(await sent(app, 'POST', /bookmark$/), []);

  await app.online();
  await app.advance(65_000);
  await app.until(async () => (await sent(app, 'POST', /bookmark$/)).length > 0, 'the bookmark is sent');
  assert.deepEqual(await sent(app, 'POST', /bookmark$/), [{ class_id: 1, favorite: 1 }]);
});

journey(
  'keeps what was put on the list while the catalogue was loading',
  { account: 'parent', at: AT },
  async (app) => {
    await openClasses(app);
    await app.button(/^Watch Recording: /).waitFor(); // the last row
    const title = 'Gentle Sleep for the First Year';
    const row = heading(app, 'My List').locator('../..');

    await app.tab('Today').click();
    await app.advance(31_000);
    // a class of the list has changed, and its answer takes long
    await app.control('change', { kind: 'classes', op: 'touch', id: 13, fields: { title: 'Bedtime Routines' } });
    await app.control('fail', { method: 'GET', path: '/classes', delay: 2000 });
    const asked = app.page.waitForRequest(/\/classes\?ids=/);
    await app.tab('Learn').click();
    await asked;
    await app.press(`My List: ${title}`);
    await row.getByText(title).waitFor();
    await row.getByText('Bedtime Routines', { exact: true }).waitFor(); // the late answer
    assert.equal(await row.getByText(title).count(), 1);
  },
);

journey('moves an enrolment to another date, then cancels it', { account: 'parent', at: AT }, async (app) => {
  await openClasses(app);
  const reschedule = app.button('Reschedule: Gentle Sleep for the First Year');
  await reschedule.click();
  const dates = app.page.getByRole('radio');
  await dates.nth(1).click();
  await app.press('Reschedule');
  await app.until(async () => (await sent(app, 'POST', /enroll$/)).length > 0, 'the new place is booked');
  await app.advance(3000);
  await app.sees(/Your Class Session has been/);
  const [cancelled] = (await sent(app, 'PUT', /cancelenrollment$/)) as { classes_registrations_id: number }[];
  const [booked] = (await sent(app, 'POST', /enroll$/)) as { classes_registrations_id: number; schedule_id: number }[];
  assert.equal(booked?.classes_registrations_id, cancelled?.classes_registrations_id);
  assert.equal(booked?.schedule_id, 101); // the full group between them is not offered

  await app.press('Close');
  await reschedule.click();
  await app.press('Cancel Class');
  await app.sees('Are you sure you want to Cancel?');
  await app.button('Cancel Class').last().click();
  await app.until(async () => (await sent(app, 'PUT', /cancelenrollment$/)).length === 2, 'the place is given up');
  await reschedule.waitFor({ state: 'detached' });
});

journey('searches among what it holds when the server does not answer', { account: 'parent', at: AT }, async (app) => {
  await openClasses(app);
  await app.button(/^Watch Recording: /).waitFor(); // the last row
  await app.write('Search', 'massage');
  await app.page.keyboard.press('Enter');
  await app.tab('On-Demand(2)').waitFor();
  await app.hears('2 classes found');
  assert.equal(await app.tab('On-Demand(2)').getAttribute('aria-selected'), 'true');
  const isTypedIn = () => app.field('Search').evaluate((field) => field === document.activeElement);
  await app.until(async () => !(await isTypedIn()), 'the keyboard has gone');

  await app.control('fail', { method: 'GET', path: '/classes/browse/keywords', status: 500 });
  await app.write('Search', 'SLEEP');
  await app.page.keyboard.press('Enter');
  await app.button(/^Gentle Sleep for the First Year, /).waitFor();

  await app.write('Search', 'quantum');
  await app.page.keyboard.press('Enter');
  await app.hears('Please try again with a different keyword');

  await app.press('Close');
  await heading(app, 'Browse By Topic').waitFor();
  assert.equal(await app.field('Search').inputValue(), '');
});

journey('loads the pictures of what it has found as they come near', { account: 'parent', at: AT }, async (app) => {
  await openClasses(app);
  const pictures = async () => (await app.requests('GET', /images\/classes\/[^/]+$/)).length;
  await app.write('Search', 'a');
  await app.page.keyboard.press('Enter');
  await app.tab(/^On-Demand\((?!0)/).click();
  await app.rests();
  const atFirst = await pictures();
  await app.page.getByText('My List', { exact: true }).last().scrollIntoViewIfNeeded();
  await app.until(async () => (await pictures()) > atFirst, 'the last pictures load');
});

journey('remembers the classes that were opened', { account: 'parent', at: AT }, async (app) => {
  await openClasses(app);
  await app.press(/^Gentle Sleep for the First Year, /);
  await app.advance(2000);
  await app.restart();
  await openClasses(app);
  await heading(app, 'Recently Visited').waitFor();
});

journey('asks again for a catalogue that could not be had', { at: AT }, async (app) => {
  await app.control('fail', { method: 'GET', path: '/classes/browse', status: 500, times: 3 });
  await app.signIn('parent');
  await app.tab('Learn').click();
  await app.until(async () => (await app.requests('GET', /classes\/browse$/)).length >= 2, 'the tab has asked');
  for (let probe = 0; probe < 3; probe += 1) await app.advance(31_000);
  await app.button(/^My List: /).waitFor();
});

const silent = (path: string) => ({ method: 'GET', path, status: 503, times: 1000 });

journey(
  'does not take missing answers for missing classes',
  { account: 'parent', at: AT, faults: ['/classes', '/classes/teachers', '/classes/myclasses'].map(silent) },
  async (app) => {
    const tryAgain = app.button(/something is not right/);
    await scrollTo(app, app.button(/^Sleep/));
    await app.press(/^Sleep/);
    await app.press('Start here');
    await tryAgain.waitFor();
    await app.press('Back');
    await app.tab('Learn').click();
    await tryAgain.waitFor();
    await app.tab('My Classes').click();
    await tryAgain.waitFor();
    await app.control('heal');
    await tryAgain.click();
    await app.tab('Live Classes').waitFor();
    await app.tab('Explore Classes').click();
    await app.button(/^My List: /).waitFor();
  },
);

journey('shows the classes in place of the feed for an older child', { account: 'older', at: AT }, async (app) => {
  await app.tab('Explore Classes').waitFor();
  await app.tab('My Classes').click();
  assert.equal(await app.tab('My Classes').getAttribute('aria-selected'), 'true');
  await app.press(/^Sam/);
  await app.page.getByRole('radio', { name: /Amy/ }).click();
  await app.tab('Articles').click();
  await app.tab('Learn').click();
  await heading(app, 'Recommended for Amy').waitFor();
});

journey(
  'shows the other rows when the editors have chosen no classes',
  { account: 'older', language: 'es', at: AT },
  async (app) => {
    await app.button(/^Mi lista: /).waitFor();
    await heading(app, 'Nuestras favoritas').waitFor({ state: 'detached' });
  },
);
