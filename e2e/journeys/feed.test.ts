import assert from 'node:assert/strict';
import { type AppInBrowser, journey } from '../harness';
import { scrollBy, scrollTo } from '../scrolling';

const OPTIONS = { account: 'family', at: '2026-03-10T17:00:00Z' };

/** The feed ends with it. */
const LAST_DAY = /Mar 02 2026/;

const scrollToText = (app: AppInBrowser, text: string | RegExp) => scrollTo(app, app.text(text));

const feedPages = async (app: AppInBrowser) =>
  (await app.requests('GET', /myfeeds$/)).map(({ path, query }) => `${path.match(/kids\/(\d+)/)?.[1]} ${query.offset}`);

journey('reads the feed to its end and comes back to the program in one tap', OPTIONS, async (app) => {
  await scrollToText(app, 'Upcoming Live Classes');
  await scrollToText(app, LAST_DAY);
  for (let step = 0; step < 10; step += 1) await scrollBy(app, 900);
  const pages = await feedPages(app);
  assert.deepEqual([...new Set(pages)], pages, 'a page was asked for twice');

  await app.press(/Daily Program: Today$/);
  await app.until(() => app.button('Expert Classes').isHidden(), 'the feed is at its top');
  await app.page.getByRole('tabpanel', { name: 'Daily Program: Today' }).getByRole('button').nth(3).click();
  await app.press('Close');
});

journey('keeps bookmarks and votes of the feed', OPTIONS, async (app) => {
  const choice = app.page.getByRole('radio', { name: /Peekaboo/ });
  await scrollTo(app, choice);
  await choice.click();
  await app.until(async () => (await choice.getAttribute('aria-checked')) === 'true', 'the vote shows');
  await app.press('Bookmark');
  await app.until(async () => (await app.requests('POST', /bookmark$/)).length === 1, 'the bookmark is sent');
  const [vote] = await app.requests('POST', /userpoll$/);
  assert.equal(vote?.status, 200);
});

journey('shows the feed of the child that was switched to', OPTIONS, async (app) => {
  await scrollToText(app, 'Browse Expert Classes');
  await app.press(/^Joy/);
  await app.page.getByRole('radio', { name: /Rob/ }).click();
  await scrollToText(app, /29 Months Old|30 Months Old/);
  assert.equal(await app.text(/7 Months Old|8 Months Old/).isVisible(), false);
});

journey('shows the last feed offline, also after a restart, and goes on with the connection', OPTIONS, async (app) => {
  await scrollToText(app, 'Browse Expert Classes');
  await app.until(async () => (await app.requests('GET', /sync|articles$/)).length > 0, 'content is asked for');
  await app.advance(5000);
  await app.offline();
  await app.restart();
  await scrollToText(app, 'Browse Expert Classes');
  await app.online();
  await app.advance(31_000);
  await scrollToText(app, LAST_DAY);
});

const NO_PICTURES = { ...OPTIONS, faults: [{ method: 'GET', path: '/media/images/**', status: 503, times: 9999 }] };

journey('completes the feed once its pictures can be had', NO_PICTURES, async (app) => {
  await scrollToText(app, 'Browse Expert Classes');
  const card = app.button(/^Tummy time does not/);
  assert.equal(await card.count(), 0);
  await app.control('heal');
  await scrollToText(app, 'Poll of the Day');
  const isThere = async () => {
    await app.advance(31_000); // the app asks ever more seldom, the longer the pictures were away
    await scrollBy(app, -5000); // what comes above keeps the reader's place
    return (await card.count()) > 0;
  };
  await app.until(isThere, 'the article shows');
});

journey('says that the feed will come', {}, async (app) => {
  await app.control('fail', { method: 'GET', path: '/kids/*/myfeeds', status: 500, times: 3 });
  await app.signIn('family');
  await app.sees('It will appear here by itself');
});

journey(
  'shows a banner, another one at each press of the tab, and none without a trace',
  { account: 'parent' },
  async (app) => {
    const events = async () => {
      const all = (await (await fetch(`${app.sandbox.url}/test/events`)).json()) as {
        service: string;
        event: string;
      }[];
      return all.filter(({ service, event }) => service === 'app' && /ads/.test(event)).map(({ event }) => event);
    };
    const banner = (text: RegExp) => app.page.getByRole('link', { name: text }).locator('visible=true').first();
    await banner(/^Ad: Soft socks/).waitFor();
    await app.tab('Today').click();
    await banner(/^Ad: Picture books/).waitFor();
    const [page] = await Promise.all([app.context.waitForEvent('page'), banner(/^Ad: /).click()]);
    await page.waitForURL(/outside\/help/);
    await page.close();
    const seen = ['wl_ads_feed_1_show', 'wl_feed_featured_ads'];
    await app.until(async () => (await events()).length === 5, 'the events are sent');
    assert.deepEqual((await events()).sort(), [...seen, ...seen, 'wl_ads_feed_1_click'].sort());

    await app.control('settings', { ads: false });
    await app.tab('Today').click();
    await banner(/^Ad: /).waitFor({ state: 'detached' });
  },
);
