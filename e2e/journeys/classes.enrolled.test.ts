import assert from 'node:assert/strict';
import { checkAccessibility } from '../accessibility';
import { type AppInBrowser, journey } from '../harness';
import { isSaved } from '../saved';

const AT = '2026-03-10T17:00:00Z';
const SLEEP = 'Gentle Sleep for the First Year';

async function openMyClasses(app: AppInBrowser) {
  await app.tab('Learn').click();
  await app.tab('My Classes').click();
  await app.tab('Live Classes').waitFor();
}

/** Cards carry controls of their own; their upper left corner opens them. */
const openCard = (app: AppInBrowser, name: string | RegExp) => app.button(name).click({ position: { x: 15, y: 15 } });

const inDialog = (app: AppInBrowser, name: string) => app.page.getByRole('dialog').getByRole('button', { name });

const sent = async (app: AppInBrowser, method: string, path: RegExp) =>
  (await app.requests(method, path)).filter(({ status }) => status < 300).map(({ body }) => body);

journey('goes on with a lesson where the app was closed', { account: 'parent', at: AT }, async (app) => {
  const openLessons = async () => {
    await openMyClasses(app);
    await app.tab('On-Demand').click();
    await openCard(app, /^Bilingual from the Start, /);
  };
  const time = () => app.page.locator('video').evaluate((video: HTMLVideoElement) => video.currentTime);
  await openLessons();
  await openCard(app, /^Play: /);
  await app.until(async () => (await time()) > 6, 'half of the lesson is over');
  await app.turnTo('hidden'); // phones put an app away before they end it
  await app.until(async () => (await sent(app, 'POST', /sessionstatus$/)).length > 0, 'the position is told');
  await app.restart();
  const [{ position }] = (await sent(app, 'POST', /sessionstatus$/)) as [{ position: string }];
  assert.match(position, /^00:00:0[5-7]$/);

  await openLessons();
  await app.page
    .getByRole('progressbar', { name: /^[45]\d %$/ })
    .locator('visible=true')
    .first()
    .waitFor();
  await openCard(app, /^Play: /);
  await app.until(async () => (await time()) > 0, 'the lesson plays');
  assert.ok((await time()) >= 5, 'it begins where it was left');

  await app.page.goBack(); // ends the film
  await app.page.locator('video').waitFor({ state: 'detached' });
  await app.page.goBack();
  await app.page.getByRole('tab', { name: 'On-Demand', selected: true }).waitFor();
});

journey('leads back to the classes on demand from one of them', { account: 'parent', at: AT }, async (app) => {
  await openMyClasses(app);
  const title = 'A Minute for Yourself';
  await app.followLink('https://web.example.test/classes/44');
  await app.press('Get Started');
  await app.button(/^Play: /).waitFor();
  await app.page.getByRole('button', { name: 'Back' }).last().click();
  await app.page.getByRole('tab', { name: 'On-Demand', selected: true }).waitFor();
  await openCard(app, new RegExp(`^${title}, `));
});

async function openChat(app: AppInBrowser, onTheWay = async () => {}) {
  await openMyClasses(app);
  await app.press('Go To Classroom');
  await app.tab(/^Chat/).click();
  const card = app.button(/^Class Group/);
  await card.waitFor();
  await onTheWay();
  await card.click();
}

const TALK = 'See you soon! The cake has arrived, by the way.';

async function say(app: AppInBrowser, text: string) {
  await app.write(/^Type a message/, text);
  await app.page.keyboard.press('Enter');
}

/** Waits for the server's copy of a message: only that can be taken back, and it ends with the time. */
const arrives = (app: AppInBrowser, message: RegExp) =>
  app.page
    .locator('div', { hasText: new RegExp(`^${message.source}\\d+:\\d\\d [AP]M$`) })
    .first()
    .waitFor();

journey('shows a message as it was written, and takes it back', { account: 'parent', at: AT }, async (app) => {
  await openChat(app);
  await app.sees(TALK);
  const text = 'Was sleep <two hours ok?';
  await say(app, text);
  await arrives(app, /Was sleep <two hours ok\?/);
  await app.swipe(app.text(text));
  await app.press(`Delete ${text}`);
  await app.sees('Message Deleted by User');
  assert.equal((await sent(app, 'DELETE', /chats/)).length, 1);
  assert.equal(await app.text(text).count(), 0);
});

journey('brings what was said offline to the other parents', { account: 'parent', at: AT }, async (app) => {
  const other = await app.otherPhone('family');
  await openChat(other, () => other.button(/^Class Group.*\d$/s).waitFor()); // it opens where the unread ones begin
  await other.sees(TALK);
  await openChat(app, app.offline);
  await app.advance(31_000);
  await app.sees('No internet connection');
  await app.online();
  await app.advance(31_000);
  await app.sees(TALK);
  await checkAccessibility(app.page);

  await app.offline();
  await app.advance(31_000);
  await say(app, '<b>Bring</b> a <img src=x onerror="document.title=1">blanket');
  await app.sees('Bring a blanket');
  await app.restart();
  await app.online();
  await app.advance(31_000);
  await app.until(async () => (await sent(app, 'POST', /chats/)).length > 0, 'the message is sent');
  await other.page.clock.runFor(11_000);
  await other.press('Newest message'); // the others' talk of many days lies in between
  await other.sees('Bring a blanket');
  assert.notEqual(await other.page.title(), '1');
});

journey('keeps each message where the parent left it', { account: 'parent', at: AT }, async (app) => {
  const chats = '/classes/*/chats/*';
  await openChat(app);
  await app.sees(TALK);
  await app.control('fail', { method: 'POST', path: chats, status: 503 });
  await say(app, 'On our way');
  const field = app.field(/^Type a message/);
  const comesBack = () => app.until(async () => (await field.inputValue()) === 'On our way', 'the message is back');
  await comesBack();
  await app.press('Back');
  await app.button(/^Class Group/).click();
  await comesBack();
  await app.advance(31_000);
  assert.deepEqual(await sent(app, 'POST', /chats/), []); // nobody has asked for it

  await field.press('Enter');
  const own = (text: string) => app.page.getByText(text, { exact: true }).locator('visible=true');
  await arrives(app, /On our way/); // else the next one waits until it is known what was there before
  await app.control('fail', { method: 'GET', path: chats, status: 503, times: 100 });
  await say(app, 'Almost there');
  await app.until(async () => (await sent(app, 'POST', /chats/)).length === 2, 'both messages are sent');
  await app.advance(11_000);
  assert.equal(await own('Almost there').count(), 1); // though the server's copy cannot be had
  await app.press('Back');
  await app.button(/^Class Group/).click();
  const again = app.button(/something is not right/);
  await again.waitFor();
  await app.control('heal');
  await again.click();
  await app.until(async () => (await own('Almost there').count()) === 1, 'it stands there once');

  await app.offline();
  await app.advance(31_000);
  await say(app, 'We bring a cake');
  await app.restart();
  await openChat(app);
  await app.sees('No internet connection');
  const message = await app.text('We bring a cake').boundingBox();
  const below = await app.field(/^Type a message/).boundingBox();
  assert.ok(message && below && message.y + message.height <= below.y);
});

journey('shows what is said on both phones of an account', { account: 'parent', at: AT }, async (app) => {
  const phones = [app, await app.otherPhone('parent')];
  for (const phone of phones) await openChat(phone);
  for (const phone of phones) await phone.sees(TALK);
  for (const message of ['The room is open now', 'We begin']) {
    await app.control('change', {
      kind: 'chats',
      op: 'add',
      fields: { groupId: 103, kind: 'class', withUser: null, message },
    });
    for (const phone of phones) {
      await phone.page.clock.runFor(11_000);
      await phone.sees(message);
      await phone.hears(`: ${message}`);
    }
  }
});

journey(
  'moves an enrolment, though the app is closed between its two steps',
  { account: 'parent', at: AT },
  async (app) => {
    await openMyClasses(app);
    await app.press('Go To Classroom');
    await app.press('Reschedule');
    await app.page.getByRole('radio').nth(1).click();
    await app.control('fail', { method: 'POST', path: '/classes/payment/enroll', silent: true });
    await inDialog(app, 'Reschedule').click();
    await app.until(async () => (await sent(app, 'PUT', /cancelenrollment$/)).length > 0, 'the old place is given up');
    await isSaved(app, 'moveEnrolment');
    await app.restart();
    await app.until(async () => (await sent(app, 'POST', /enroll$/)).length > 0, 'the new place is booked');
    await openMyClasses(app);
    await app.button(`Cancel Class: ${SLEEP}`).waitFor();
    await app.sees(/^13$/);
  },
);

journey('moves an enrolment from its page, then gives it up', { account: 'parent', at: AT }, async (app) => {
  await openMyClasses(app);
  await app.button(`Cancel Class: ${SLEEP}`).waitFor();
  await app.press('Go To Classroom');
  await app.button('Reschedule').waitFor();
  await checkAccessibility(app.page);
  await app.press('Reschedule');
  await app.page.getByRole('radio').nth(1).click();
  await inDialog(app, 'Reschedule').click();
  await app.until(async () => (await sent(app, 'POST', /enroll$/)).length > 0, 'the new place is booked');
  await app.advance(3000);
  await app.sees(/Your Class Session has been/);
  await inDialog(app, 'Go To Classroom').click();
  await app.sees('Friday, Mar 13');

  await app.press('Cancel');
  await app.control('fail', { method: 'GET', path: '/classes/myclasses', status: 500, times: 5 });
  await app.press('Yes');
  await app.tab('Live Classes').waitFor();
  await app.sees('Upcoming Classes');
  await app.button(`Cancel Class: ${SLEEP}`).waitFor({ state: 'detached' });
});

journey('leaves the dates that the other phone has given up', { account: 'parent', at: AT }, async (app) => {
  await openMyClasses(app);
  await app.press('Go To Classroom');
  await app.button('Reschedule').waitFor();
  const other = await app.otherPhone('parent');
  await openMyClasses(other);
  await other.press(`Cancel Class: ${SLEEP}`);
  await other.press('Yes');
  await other.button(`Cancel Class: ${SLEEP}`).waitFor({ state: 'detached' });

  await app.advance(31_000);
  await app.sees(/^Your place in this class has changed/);
  await app.press('OK');
  await app.sees('Upcoming Classes');
  assert.equal(await app.button(`Cancel Class: ${SLEEP}`).count(), 0);
});

const isGone = (app: AppInBrowser) => app.button(`Cancel Class: ${SLEEP}`).waitFor({ state: 'detached' });

journey(
  'tells what has become of a move, and shows no old dates, when a link came in between',
  { account: 'parent', at: AT },
  async (app) => {
    await openMyClasses(app);
    await app.press('Go To Classroom');
    await app.press('Reschedule');
    await inDialog(app, 'Close').click(); // looking at the dates changes nothing
    await app.press('Reschedule');
    await app.page.getByRole('radio').nth(1).click();
    await app.control('fail', { method: 'POST', path: '/classes/payment/enroll', delay: 5000 });
    await inDialog(app, 'Reschedule').click();
    await app.until(async () => (await sent(app, 'PUT', /cancelenrollment$/)).length > 0, 'the old place is given up');
    await app.followLink('https://web.example.test/classes/44');
    await app.button('Get Started').waitFor();
    await app.until(async () => (await sent(app, 'POST', /enroll$/)).length > 0, 'the new place is booked');
    await app.press('Back');
    await app.advance(6000);
    await app.sees(/Your Class Session has been/);
    await inDialog(app, 'Go To Classroom').click();
    await app.sees('Friday, Mar 13');

    await app.control('fail', { method: 'PUT', path: '/classes/cancelenrollment', delay: 5000 });
    await app.press('Cancel');
    await app.press('Yes');
    await app.followLink('https://web.example.test/classes/44');
    await app.button('Get Started').waitFor();
    await app.until(async () => (await sent(app, 'PUT', /cancelenrollment$/)).length > 1, 'the place is given up');
    await app.press('Back');
    await app.advance(3000);
    await app.sees(/^Your place in this class has changed/);
    await app.press('OK');
    await app.sees('Upcoming Classes');
    await isGone(app);
  },
);

journey('closes a review and a move on their way, and tells the end', { account: 'parent', at: AT }, async (app) => {
  await openMyClasses(app);
  await app.press('Go To Classroom');
  await app.press('Reschedule');
  await app.page.getByRole('radio').nth(1).click();
  await app.control('fail', { method: 'POST', path: '/classes/payment/enroll', delay: 5000 });
  await inDialog(app, 'Reschedule').click();
  await inDialog(app, 'Close').click();
  await app.sees(/^The new date is being booked/);
  await app.page.getByRole('dialog').waitFor({ state: 'detached' });
  await app.until(async () => (await sent(app, 'POST', /enroll$/)).length > 0, 'the new place is booked');
  await app.advance(6000);
  await app.sees(/Your Class Session has been/);
  await inDialog(app, 'Close').click();
  await app.tab('On-Demand').click();

  const review = async () => app.page.getByText('Review this class').locator('visible=true').first().click();
  const text = () => app.field(/^Tell us about/);
  await review();
  await app.page.getByRole('radio', { name: '4 / 5' }).click();
  await text().fill('Calm and clear');
  const path = '/classes/review';
  await app.control('fail', { method: 'POST', path, delay: 5000, status: 503 });
  await app.press('Submit Review');
  await inDialog(app, 'Close').click();
  await app.until(async () => (await app.requests('POST', path)).length > 0, 'the server has refused');
  await app.advance(3000);
  await app.sees(/has not been sent/);
  await app.press('OK');
  await review();
  assert.equal(await text().inputValue(), 'Calm and clear');
  await app.press('Submit Review');
  await app.until(async () => (await sent(app, 'POST', /review$/)).length === 1, 'the review is sent');
  await app.page.getByRole('dialog').waitFor({ state: 'detached' });
});
