import assert from 'node:assert/strict';
import { checkAccessibility, smallControls } from '../accessibility';
import { type AppInBrowser, journey } from '../harness';

const AT = '2026-03-10T17:00:00Z';

/** Finds a class by its title and opens its page. */
/** A card's name begins with the title of its class. */
const openCard = (app: AppInBrowser, title: string) => app.press(new RegExp(`^${title}, `));

async function openClass(app: AppInBrowser, title: string, kind: RegExp) {
  await app.tab('Learn').click();
  await app.write('Search', title);
  await app.page.keyboard.press('Enter');
  await app.tab(kind).click();
  await openCard(app, title);
  await app.page.getByRole('tablist').filter({ hasText: 'Overview' }).waitFor();
}

const enrolments = async (app: AppInBrowser) =>
  (await app.requests('POST', /enroll$/)).map(({ body, status }) => [
    (body as { schedule_id: number }).schedule_id,
    status,
  ]);

/** Waits for the server's answer, then lets the time pass that the app takes to show it. */
async function enrolmentEnds(app: AppInBrowser, count: number) {
  await app.until(async () => (await enrolments(app)).length === count, `enrolment ${count} is sent`);
  await app.page.waitForTimeout(100);
  await app.advance(3200);
}

const isUsable = async (app: AppInBrowser) => {
  assert.deepEqual(await smallControls(app.page), []);
  await checkAccessibility(app.page);
};

journey('joins a live class on a date with room', { account: 'parent', at: AT }, async (app) => {
  await openClass(app, 'Gentle Sleep for the First Year', /^Live/);
  await isUsable(app);
  await app.press('Show Dates');
  const dates = app.page.getByRole('dialog', { name: 'Select Date' }).getByRole('button', { name: /4 Lessons/ });
  await dates.first().waitFor();
  assert.deepEqual(await dates.evaluateAll((all) => all.map((date) => date.getAttribute('aria-disabled'))), [
    null, // in 90 minutes
    'true', // held
    null,
    'true', // full
  ]);
  await isUsable(app);
  await dates.nth(2).click();
  await app.advance(700);
  await app.sees('Your lesson date');
  await isUsable(app);
  await app.button('Confirm and Join').dblclick();
  await app.advance(300);
  await enrolmentEnds(app, 1);
  await app.sees('You are Enrolled');
  assert.deepEqual(await enrolments(app), [[101, 201]]);

  // The share sheet comes when the popup is gone. Left without a choice, it gives the app back.
  await app.page.evaluate(`
    navigator.canShare = () => true;
    navigator.share = async ({ url }) => {
      window.shared = { url, popups: document.querySelectorAll('[role=dialog]:not([inert])').length };
      throw new DOMException('', 'AbortError');
    };
  `);
  await app.press('Recommend Class to Friends');
  await app.advance(1000);
  const shared = await app.page.evaluate<{ url: string; popups: number }>('shared');
  assert.match(shared.url, /^https:/);
  assert.equal(shared.popups, 0);
  await app.press('Reschedule');
  await app.page.getByRole('dialog').waitFor();
});

journey(
  'offers the date to which a class has moved, and none that is no longer held',
  { account: 'parent', at: AT },
  async (app) => {
    const title = 'Bedtime Routines that Work';
    await openClass(app, title, /^Live/);
    await app.sees(/^THU$/);
    await app.press('Back');
    await app.control('change', {
      kind: 'schedules',
      op: 'touch',
      id: 1301,
      fields: { utc_date_time: '2026-03-16 17:00:00' },
    });
    await openCard(app, title);
    await app.press('Show Dates');
    const date = app.page.getByRole('dialog', { name: 'Select Date' }).getByRole('button', { name: /Lesson/ });
    await date.filter({ hasText: /MON/ }).waitFor();
    assert.equal(await date.count(), 1);
    await date.click();
    await app.advance(700);
    await app.sees('Your lesson date');
    await app.sees(/^MON$/);
    await app.press('Back');
    await app.press('Back');
    await app.advance(1000); // the list behind asks for its classes again
    await app.rests();

    await app.control('change', { kind: 'classes', op: 'hide', id: 13 });
    await openCard(app, title); // the search has found it before
    await app.button('Show Dates').waitFor();
    await app.press('Show Dates');
    await app.sees('Select Date');
    await date.first().waitFor({ state: 'detached' });
  },
);

journey('joins an on-demand class once, at the second try', { account: 'parent', at: AT }, async (app) => {
  await openClass(app, 'Healthy Sleep Habits', /^On-Demand/);
  await app.press('Get Started');
  await app.control('fail', { method: 'POST', path: '/classes/payment/enroll', status: 500 });
  await app.press('Confirm and Join');
  await app.advance(300);
  await enrolmentEnds(app, 1);
  await app.advance(1000);
  await app.press('Confirm and Join');
  await app.advance(300);
  await enrolmentEnds(app, 2);
  await app.sees('You are Enrolled');
  await app.press('No Thanks');
  await app.press('Back');

  await openClass(app, 'Healthy Sleep Habits', /^On-Demand/);
  await app.press('Get Started');
  await app.button(/^Play: /i).waitFor();
  assert.deepEqual(await enrolments(app), [
    [3201, 500],
    [3201, 201],
  ]);
});

journey('lists a place that was booked while the lists cannot be had', { account: 'parent', at: AT }, async (app) => {
  const title = 'Bedtime Routines that Work';
  await openClass(app, title, /^Live/);
  await app.control('fail', { method: 'GET', path: '/classes/myclasses', status: 503, times: 100 });
  const dates = app.page.getByRole('dialog', { name: 'Select Date' }).getByRole('button', { name: /Lesson/ });
  await app.press('Show Dates');
  await dates.first().click();
  await app.advance(700);
  await app.control('fail', { method: 'POST', path: '/classes/payment/enroll', delay: 5000 });
  await app.press('Confirm and Join');
  await app.followLink('https://web.example.test/articles.php?article_id=812');
  await app.sees('Screens: what is fine, and what can wait');
  await enrolmentEnds(app, 1);
  await app.press('Back'); // leads on to the class
  await app.sees('You are Enrolled');
  await app.press('No Thanks');
  await app.press('Back');
  await app.sees('Upcoming Classes');
  await app.sees(title);
  await app.tab('Explore Classes').click();
  await openCard(app, title);
  await app.press('Show Dates');
  assert.equal(await dates.first().getAttribute('aria-disabled'), 'true');
});

journey('says why a class that was found cannot be begun', { account: 'parent', at: AT }, async (app) => {
  await app.control('fail', { method: 'GET', path: '/classes', status: 503, times: 100 });
  await openClass(app, 'Healthy Sleep Habits', /^On-Demand/);
  await app.press('Get Started');
  await app.sees('Something went wrong');
  await app.press('OK');
  await app.control('heal');
  await app.press('Get Started');
  await app.sees('Confirm and Join');
  await app.press('Back');
  await app.control('change', { kind: 'classes', op: 'hide', id: 32 });
  await app.press('Back');
  await openCard(app, 'Healthy Sleep Habits');
  await app.sees('This class is no longer offered.');
});

journey('asks for consent before a private class', { account: 'parent', at: AT }, async (app) => {
  await openClass(app, 'Your Personal Sleep Plan', /^Private/);
  await app.press(/1 Lesson/);
  await app.advance(400);
  const confirm = async () => {
    await app.press('Confirm and Join');
    await app.advance(700);
  };
  await confirm();
  await app.press('Cancel');
  await app.advance(2000);
  assert.deepEqual(await enrolments(app), []);
  await confirm();
  await app.press('Yes I agree');
  await app.stepUntil(() => app.text('Success!').isVisible(), 'the enrolment has ended');
  await app.advance(500); // "Success!" is open, and leaves by itself after three seconds
  assert.equal((await enrolments(app)).length, 1);
  await app.press('Close');
  await app.page.clock.resume();
  await app.sees('You are Enrolled');
});

journey('suggests other dates for a class, at the second try', { account: 'parent', at: AT }, async (app) => {
  await openClass(app, 'Gentle Sleep for the First Year', /^Live/);
  await app.press('Show Dates');
  await app.press(/Suggest here/);
  const submit = app.button('SUBMIT');
  await app.page.getByRole('checkbox', { name: 'Tuesday' }).click();
  assert.equal(await submit.isDisabled(), true);
  await app.page.getByRole('checkbox', { name: 'Evening' }).click();
  await app.control('fail', { method: 'POST', path: '/classes/suggestion', status: 503 });
  await submit.click();
  await app.press('OK');
  await submit.click();
  const taken = async () => (await app.requests('POST', /suggestion$/)).filter(({ status }) => status < 300);
  await app.until(async () => (await taken()).length > 0, 'the suggestion is sent');
  const sent = (await taken()).map(({ body }) => body as Record<string, string>);
  assert.deepEqual(
    sent.map(({ class_id, user_message }) => [class_id, user_message]),
    [['1', 'Preferred Day:  Tuesday <br/> Preferred time: Evening']],
  );
  await app.advance(1500);
  await app.sees(/Thank you for your feedback/);
});
