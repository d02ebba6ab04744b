/*
 * Plays the sharing of a child between caregivers from both ends: one app invites, changes or ends
 * access, while a second phone or the recorded requests show what came of it. Small helpers walk
 * the same screens for the journeys: the sharing tab is opened first, then the form is filled and
 * left by NEXT, and only then can the access be set and sent. The two phones have nothing in
 * common but the server, so a change made on one shows on the other after a refresh or an answer
 * to a request.
 */
import assert from 'node:assert/strict';
import { type AppInBrowser, journey, type LoggedRequest } from '../harness';

const AT = '2026-03-10T17:00:00Z';

async function openSharing(app: AppInBrowser) {
  await app.press('Child settings');
  await app.tab('Share Child').click();
}

/**
 * The button is found by the age or pregnancy in its label, so this works whichever child is
 * shown. A pattern may fit several radios, hence the first visible one is taken.
 */
async function choose(app: AppInBrowser, name: RegExp) {
  await app.button(/Newborn|months|Month|Pregnant/).click();
  await app.page.getByRole('radio', { name }).locator('visible=true').first().click();
}

/**
 * Without `exact`, a name also matches as part of a longer one, so "Aunt" would fit a "Great Aunt"
 * as well, and a click on two matches fails.
 */
async function relate(app: AppInBrowser, relationship: string) {
  await app.press(/^Relation to child/);
  await app.page.getByRole('radio', { name: relationship, exact: true }).click();
  await app.press('Done');
}

/**
 * Presses NEXT without checking that the next page comes, so it also serves for an address that is
 * refused.
 */
async function enter(app: AppInBrowser, name: string, email: string) {
  await app.write('Name', name);
  await app.write('Email', email);
  await relate(app, 'Aunt');
  await app.press('NEXT');
}

/**
 * The cast checks nothing while running: a request without a body would throw here. The order of
 * the requests is kept.
 */
const accessSent = (requests: LoggedRequest[]) =>
  requests.map(({ body }) => (body as { access_param: { access_content_milestones: number } }).access_param);

const OPTIONS = { account: 'family', at: AT };

journey('an invited person joins the program with the access that was given', OPTIONS, async (app) => {
  await choose(app, /Rob/);
  await openSharing(app);
  await app.sees('Rob is not shared with anyone yet.');
  await app.press('Add New');
  // The spaces around the address are part of the test: the invitation must still reach the other
  // phone below.
  await enter(app, 'Tina', ' toddlers@example.test ');
  await app.press('Milestones, Editor');
  await app.page.getByRole('radio', { name: 'View Only' }).click();
  await app.button('Milestones, View Only').waitFor();
  await app.press('Back'); // to look at the address once more
  await app.press('NEXT');
  // The choice made before going back must still stand after the second NEXT.
  await app.button('Milestones, View Only').waitFor();
  await app.press('Share Now');
  await app.sees('Your Invite is on it’s way!');
  await app.press('Got it');
  await app.sees('Tina');
  // A locator searches anew at each use, so this one serves for the count now and for the
  // disappearance later.
  const pending = app.page.getByText('(Pending)').locator('visible=true');
  assert.equal(await pending.count(), 1);

  const tina = await app.otherPhone('toddlers');
  await tina.advance(31_000); // invitations come with the next refresh
  await tina.sees(/invited you to join/);
  await tina.press('Yes');
  await choose(tina, /Rob/);
  await tina.press('Child settings');
  // Waits for a neighbouring tab first. Otherwise a count of zero could merely mean that the
  // settings are not drawn yet.
  await tina.tab('Reminders').waitFor();
  assert.equal(await tina.tab('Share Child').count(), 0);
  const [invitation] = accessSent(await app.requests('POST', '/invitations'));
  assert.equal(invitation?.access_content_milestones, 1);

  // The inviter's app learns of the acceptance by its own refresh: 31 seconds are one more than
  // the half minute between two.
  await app.advance(31_000);
  await pending.waitFor({ state: 'detached' });
  // The name must outlast its "(Pending)", which tells an accepted invitation from one that has
  // vanished.
  await app.sees('Tina');
});

journey('an invited person who signs up is asked at once, without a refresh', OPTIONS, async (app) => {
  await openSharing(app);
  await app.press('Add New');
  await enter(app, 'Rosa', 'rosa@example.test');
  await app.press('Share Now');
  await app.sees('Your Invite is on it’s way!');

  const rosa = await app.otherPhone();
  await rosa.press(/already/i);
  await rosa.write('Email', 'rosa@example.test');
  await rosa.press('NEXT');
  await rosa.write('Password', 'secret1');
  await rosa.write('First name', 'Rosa');
  await rosa.press(/GET STARTED/);
  await rosa.tab('Today').waitFor();
  // the refresh would bring it, too
  await rosa.stepUntil(() => rosa.text(/invited you to join/).isVisible(), 'the question has come');
  // Requests with the token `user:8` are left out. Had anybody else asked for this path, the
  // question might have come by a refresh, and the journey would prove nothing.
  const refreshes = (await app.requests('GET', '/kidsPrograms')).filter(({ token }) => token !== 'user:8');
  assert.equal(refreshes.length, 0);
});

journey('a refused invitation keeps what was entered', { account: 'family' }, async (app) => {
  await openSharing(app);
  await app.press('Add New');
  // In capitals, too, the address must be recognised as one that is already shared.
  await enter(app, 'Helen', 'HELPER@example.test');
  await app.sees('Already shared with this email address. Try another.');
  await app.write('Email', 'helen@example.test');
  await app.press('NEXT');
  // The failure comes after 1.5 seconds, which leaves time to see the loading sign before the
  // error.
  await app.control('fail', { method: 'POST', path: '/invitations', status: 500, delay: 1500 });
  await app.press('Share Now');
  await app.page.getByRole('status', { name: 'Loading...' }).waitFor();
  await app.press('OK');
  // The message must be gone first, so that going back acts on the page beneath it.
  await app.button('OK').waitFor({ state: 'detached' });
  await app.page.goBack(); // as the phone's back button
  assert.equal(await app.field('Name').inputValue(), 'Helen');
  assert.equal(await app.field('Email').inputValue(), 'helen@example.test');
  await app.press('NEXT');
  await app.press('Share Now');
  await app.press('Got it');
  await app.sees('Helen');
  // The count is exact: an entry left behind by the failed attempt would break it.
  assert.equal(await app.page.getByText('(Pending)').locator('visible=true').count(), 2);
});

journey('access changed and ended offline holds on the server later', OPTIONS, async (app) => {
  await openSharing(app);
  await app.offline();
  await app.advance(31_000);

  await app.press('Edit Helper');
  await app.press('NEXT');
  await app.page.getByRole('checkbox', { name: 'Activities Reports' }).click();
  await app.press('Update');
  await app.button('Remove Caregiver').focus(); // the keyboard's way to what a swipe uncovers
  await app.page.keyboard.press('Enter');
  // Reads are dropped from the list, so zero means that no change has reached the server while
  // offline.
  assert.equal((await app.requests(undefined, /invitations/)).filter(({ method }) => method !== 'GET').length, 0);

  await app.online();
  await app.advance(31_000);
  await app.until(async () => (await app.requests('DELETE'))[0]?.status === 200, 'the access has ended');
  // Read without waiting: the earlier change must have been answered by the time the removal has.
  const [changed] = await app.requests('PUT', /settings$/);
  assert.equal(changed?.status, 200);
  await app.text('Caregiver').waitFor({ state: 'hidden' });
  await app.sees('Helper');
});

journey(
  'an open form shows the rights that the other parent has changed, but for those set in it',
  OPTIONS,
  async (father) => {
    const mother = await father.otherPhone('family');
    const right = (app: AppInBrowser, name: string) => app.page.getByRole('checkbox', { name }).locator('visible=true');
    for (const app of [mother, father]) {
      await openSharing(app);
      await app.press('Edit Helper');
      await app.press('NEXT');
    }
    // The mother's click stays unsaved, as she does not press Update. The father saves a different
    // right.
    await right(mother, 'Activities Reports').click();
    await right(father, 'Milestones Reports').click();
    await father.press('Update');
    await father.button('Edit Helper').waitFor();

    const rights = async () => [
      await right(mother, 'Milestones Reports').isChecked(),
      await right(mother, 'Activities Reports').isChecked(),
    ];
    // Milestones still stands as it was opened, and Activities is off by her own click.
    assert.deepEqual(await rights(), [true, false]);
    await mother.advance(30_000);
    // From [true, false] to [false, false]: the father's change arrives, while the Activities
    // right that he left ticked must not overwrite her open edit.
    await mother.until(async () => !(await rights()).includes(true), 'both rights are withdrawn');
  },
);
