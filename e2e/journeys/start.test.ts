/*
 * Starts the app under hard conditions, such as no network, a locked storage, a failing server or
 * code that does not load, and checks that it recovers or still shows what it holds. Obstacles are
 * laid on the browser context or passed as options, and have to be in place before the page that
 * shall meet them loads. That is why some journeys close or reload the first page. Others record
 * the requests and judge the app by how often it asks.
 */
import assert from 'node:assert/strict';
import { AppInBrowser, journey } from '../harness';

/** Words that no Spanish page of the app holds. */
const ENGLISH = /\b(the|your|activities|milestones|today|months|articles)\b/i;

journey(
  'speaks Spanish from the first start on, also when the device speaks English later',
  { language: 'es' },
  async (app) => {
    // The default is evaluated at each call, so it takes the page that the app has at that moment.
    const visibleText = (page = app.page) => page.locator('body').innerText();
    await app.button(/Ya tienes/).waitFor();
    assert.doesNotMatch(await visibleText(), ENGLISH);
    await app.signIn('es');
    await app.sees('Programa diario: Para Hoy');
    assert.doesNotMatch(await visibleText(), ENGLISH);

    // IndexedDB has to be asked for: by default only cookies and local storage are copied, and the
    // app keeps its state in a database.
    const storageState = await app.context.storageState({ indexedDB: true });
    const context = await app.context.browser()?.newContext({ storageState, locale: 'en-US' });
    assert.ok(context);
    // The same sandbox with a copied storage: only the language of the browser differs from the
    // first start.
    const later = new AppInBrowser(app.sandbox, context, {});
    await later.open();
    await later.tab('Para Hoy').waitFor();
    assert.doesNotMatch(await visibleText(later.page), ENGLISH);
    await context.close();
  },
);

journey(
  'opens offline with what it holds: program, articles and their pictures',
  { account: 'parent' },
  async (app) => {
    await app.tab('Articles').click();
    await app.sees('Browse Articles');
    // Counts only pictures whose data the page itself holds, not those with a network address.
    // `naturalWidth` is 0 until a picture has loaded, so broken ones do not count.
    const pictures = () =>
      app.page
        .locator('img[src^="data:"], img[src^="blob:"]')
        .evaluateAll((images) => images.filter((image) => (image as HTMLImageElement).naturalWidth > 100).length);
    // A picture must have come before the network goes, or there would be nothing to find again
    // offline.
    await app.until(async () => (await pictures()) > 0, 'an article has its picture');

    await app.offline();
    await app.restart();
    await app.tab('Today').waitFor();
    await app.tab('Articles').click();
    await app.sees('Browse Articles');
    await app.until(async () => (await pictures()) > 0, 'an article has its picture offline');
  },
);

journey('waits for a storage that cannot be read, and is still signed in', { account: 'parent' }, async (app) => {
  await app.tab('Today').waitFor();
  // An init script takes effect with the next load, hence the reload below. The switch lies in
  // local storage because it outlasts that reload and can be read while the database is locked.
  await app.context.addInitScript(() => {
    // Bound, because the browser's `open` throws when it is called without its own object.
    const open = indexedDB.open.bind(indexedDB);
    indexedDB.open = (name, version) => {
      if (localStorage.getItem('locked')) throw new Error('locked');
      return open(name, version);
    };
  });
  await app.page.evaluate(() => localStorage.setItem('locked', 'yes'));
  await app.page.reload();
  const again = app.button(/try again/i);
  await again.waitFor();
  // The switch is read at each call, so the database opens again without another reload.
  await app.page.evaluate(() => localStorage.removeItem('locked'));
  await again.click();
  await app.tab('Today').waitFor();
});

journey('a second tab says that the app is open elsewhere, and opens it once that is closed', {}, async (app) => {
  await app.button(/already/i).waitFor();
  // A page of the same context shares the storage with the first; a new context would have its own
  // and meet no other tab.
  const second = await app.context.newPage();
  await second.goto(app.sandbox.url);
  await second.getByText(/open in another tab/).waitFor();
  await app.page.close();
  await second.getByRole('button', { name: /already/i }).waitFor();
});

const FIRST_EVENING = {
  account: 'family',
  faults: [
    { method: 'GET', path: 'exercises', status: 503, times: 2 },
    { method: 'GET', path: 'milestones', status: 500 },
    { method: 'GET', path: 'affiliates', silent: true },
  ],
};

journey('brings on the first evening what the server could not give at once', FIRST_EVENING, async (app) => {
  // `nth` counts from zero: a fourth button has to come.
  await app.page.getByRole('tabpanel', { name: 'Daily Program: Today' }).getByRole('button').nth(3).waitFor();
  await app.tab('Milestones').click();
  await app.page.getByRole('checkbox').locator('visible=true').first().waitFor();
});

/** What the refresh every half minute brings again. */
const REFRESHED = /\/(myclasses|positions|bookmark|userpoll|invitations|kids|kidsPrograms|users\/\d+)(\?|$)/;

journey('asks for no content twice, and only for the pictures of classes that are near', {}, async (app) => {
  const asked: string[] = [];
  // Listens before signing in, so that the first requests for content are recorded too.
  app.page.on('request', (request) => request.method() === 'GET' && asked.push(request.url()));
  const pictures = (of: RegExp) => asked.filter((url) => of.test(url)).length;
  await app.signIn('family');
  await app.tab('Learn').click();
  await app.button(/^My List: /).waitFor();
  await app.until(() => pictures(/images\/articles\//) > 40, 'the last content has come');
  // Drops what the refresh repeats on purpose. The pattern wants the path to end there:
  // `/kids?x=1` is dropped, but `/kids/7/photos` is kept.
  const content = asked.filter((url) => /\/(v4\.8|media)\//.test(url) && !REFRESHED.test(url));
  // Keeps each address that has stood earlier in the list: in a, b, a the last has `indexOf` 0 at
  // place 2. A failure thus names the repeated addresses.
  assert.deepEqual(
    content.filter((url, at) => content.indexOf(url) < at),
    [],
  );

  const classes = /images\/classes\/\d/;
  const near = pictures(classes);
  assert.ok(near > 0 && near < 15, `${near} pictures of classes`);
  // The wheel turns whatever lies under the mouse, so the mouse goes to the list first.
  await app.button(/^My List: /).hover();
  await app.page.mouse.wheel(600, 0);
  await app.until(() => pictures(classes) > near, 'those further on have come');
});

journey('waits for code that cannot be had at first, and asks again when told to', {}, async (app) => {
  await app.page.close();
  let attempts = 0;
  let isReachable = false;
  await app.context.route(/\/rootScreens-/, (route) => {
    attempts += 1;
    // Read anew for each request, so setting the variable to true lets the next attempt through.
    return isReachable ? route.continue() : route.fulfill({ status: 503 });
  });
  await app.open();
  // More than one attempt before anything is pressed: the app repeats the first by itself.
  await app.until(() => attempts > 1, 'the code has been asked for again');
  await app.press(/already/i);
  await app.field(/./).fill('new@example.test');
  await app.press('NEXT');
  await app.sees(/Please try again/);
  isReachable = true;
  // Taken right before the press, since the app's own attempts keep raising the number.
  const before = attempts;
  await app.text(/Please try again/).dispatchEvent('click'); // at once: the app will soon ask by itself
  await app.until(() => attempts === before + 1, 'a press asks at once');
  await app.field(/first name/i).waitFor();
});

journey('asks for the database only now and then while it cannot be had', { account: 'parent' }, async (app) => {
  await app.page.close();
  let attempts = 0;
  await app.context.route(/\.wasm/, (route) => {
    attempts += 1;
    return route.fulfill({ status: 503 });
  });
  await app.open();
  await app.until(() => attempts > 0, 'it has been asked for');
  // Gives a hasty loop of attempts real time to show itself: up to 14 may have been made by then.
  await app.page.waitForTimeout(8000);
  assert.ok(attempts < 15, `${attempts} times`);
});
