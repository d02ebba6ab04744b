import assert from 'node:assert/strict';
import { join } from 'node:path';
import { type AppInBrowser, journey } from '../harness';

const AT = '2026-03-10T17:00:00Z';
const PHOTO = join(__dirname, '..', '..', 'src', 'assets', 'images', 'icon.png');
const ARTICLE = 'Screens: what is fine, and what can wait';

const dialog = (app: AppInBrowser, name?: string) => app.page.getByRole('dialog', { name });

/** A link to an article is tapped while the app is open. */
async function followLink(app: AppInBrowser) {
  await app.followLink('https://web.example.test/articles.php?article_id=812');
  await dialog(app).waitFor({ state: 'detached' });
  await app.sees(ARTICLE);
}

/** The family account invites somebody to a child. */
async function invite(app: AppInBrowser, email: string) {
  const call = async (path: string, token: string, body?: object) => {
    const headers = { 'Content-Type': 'application/json', Habits: 'none', Authorization: `Bearer ${token}` };
    const sent = body && { method: 'POST', body: JSON.stringify(body) };
    const response = await fetch(`${app.sandbox.url}/v4.8/${path}`, { headers, ...sent });
    assert.ok(response.ok, `${path} answered ${response.status}`);
    return (await response.json()) as { token: string };
  };
  const family = { email: 'family@example.test', password: 'test1234', uuid: 'x', lang: 'en', auth0_verified: 0 };
  const { token } = await call('login', (await call('token', '')).token, family);
  await call('invitations', token, { kid_id: 152, email });
}

journey('invitations wait for an open activity, which a message ends', { account: 'toddlers', at: AT }, async (app) => {
  const program = app.page.getByRole('tabpanel', { name: 'Daily Program: Today' });
  await program.getByRole('button').nth(1).click();
  await app.button('Just Right').waitFor();
  await invite(app, 'toddlers@example.test');
  await app.advance(31_000);
  assert.equal(await app.text(/invited you to join/).isVisible(), false);

  const data = { messageAction: 'redirect_article_id', messageActionId: '812' };
  await app.push({ user_id: 4, opened: 'running', data });
  await app.sees(ARTICLE);
  assert.equal(await app.text(/Was this activity/).isVisible(), false);
  await app.advance(31_000);
  await app.sees(/invited you to join/);
});

journey('camera and gallery give the app back, with and without a photo', { account: 'parent' }, async (app) => {
  const choose = async (from: string) => {
    await app.press('Add Photo');
    const [files] = await Promise.all([app.page.waitForEvent('filechooser'), app.press(from)]);
    assert.equal(await dialog(app).count(), 0, 'it opens when the question is gone');
    return files;
  };
  const photo = app.page.locator('img[src^="data:image/jpeg"]');
  await app.press('Child settings');
  for (const from of ['Take Photo', 'Choose from gallery']) {
    const files = await choose(from);
    await files.element().dispatchEvent('cancel');
    assert.equal(await photo.count(), 0);
  }
  await (await choose('Take Photo')).setFiles(PHOTO);
  await photo.waitFor({ state: 'attached' });
});

journey('the car warning lies over the details until a tap ends it', { account: 'toddlers', at: AT }, async (app) => {
  await app.tab('Activities').click();
  await app.tab('By Place').click();
  for (const place of ['At a Table', /^Outside/, 'Car']) await app.press(place); // each brings the next into reach
  const warning = app.text(/if you are driving/);
  await warning.waitFor();
  await warning.waitFor({ state: 'detached' });
  await app.press(/views/);
  await app.press('Just Right'); // the list is made anew
  await app.stepUntil(() => warning.isVisible(), 'the warning is there again');
  await warning.click();
  await warning.waitFor({ state: 'detached' }); // the clock stands: it was the tap
  await app.button('Just Right').waitFor();
});

journey('a link ends the review form and leaves what was entered', { account: 'parent', at: AT }, async (app) => {
  const openForm = async () => {
    await app.tab('On-Demand').click();
    await app.button('Review this class').click();
    await dialog(app, 'Review').waitFor();
  };
  await app.tab('Learn').click();
  await app.tab('My Classes').click();
  await app.tab('On-Demand').waitFor();
  await openForm();
  await app.page.getByRole('radio', { name: '4 / 5' }).click();
  await app.write(/Tell us/, 'Warm and short');
  await followLink(app);
  await app.press('Back');
  await openForm();
  await app.press('Submit Review');
  await dialog(app, 'Review').waitFor({ state: 'detached' });
  const sent = await app.requests('POST', '/classes/review');
  const { rating, review } = sent[0]!.body as Record<string, unknown>;
  assert.deepEqual([rating, review], [4, 'Warm and short']);
});

journey('a link ends what only its own buttons end', { at: AT }, async (app) => {
  await app.press(/already have/i);
  await app.write(/^Email/, 'new@example.test');
  await app.press('NEXT');
  await app.write('Password', 'secret1');
  await app.write('First name', 'Eva');
  await app.press(/GET STARTED/);
  await app.tab('Today').waitFor();

  await app.press('Ask Zuvi');
  await app.button('Got it').waitFor(); // the assistant's guidelines
  await followLink(app);

  await app.press('Back'); // from the article
  await app.press('Back');
  await app.press(/Add Baby/);
  await app.write(/First name/, 'Ada');
  await app.press(/Date of birth/);
  await app.press('Confirm');
  await app.press(/^I am the child's/);
  await app.page.getByRole('radio', { name: 'Mother', exact: true }).click();
  await app.press('Done');
  await app.press('Save');
  await app.button(/^Ada/).waitFor();
  await app.page.evaluate("localStorage.push_permission = 'denied'");
  await app.restart();
  await app.press('Later'); // to messages about milestones
  await app.button(/^Ada/).waitFor(); // the offer needs a child
  await app.advance(31_000);
  await dialog(app, 'Reminders').waitFor();
  await followLink(app);
});
