import assert from 'node:assert/strict';
import { type AppInBrowser, journey } from '../harness';
import { scrollBy, scrollTo } from '../scrolling';

const heading = (app: AppInBrowser, name: string | RegExp) =>
  app.page.getByRole('heading', { name }).locator('visible=true').first();

const chooseAge = (app: AppInBrowser, group: string) =>
  app.months().locator('..').getByText(group, { exact: true }).click();

/** From the tab, which opens with the articles for the youngest child: Maria's is not born yet. */
async function goToOneYear(app: AppInBrowser) {
  await app.tab('Articles').click();
  await app.sees('Before the baby comes: what you really need');
  for (const months of ['0-3', '4-6', '7-9', '10-12', '13-15']) await chooseAge(app, months);
}

async function openArticle(app: AppInBrowser, title: RegExp) {
  await scrollTo(app, app.button(title));
  await app.press(title);
}

journey('reads an article, and others from there', { account: 'parent' }, async (app) => {
  await goToOneYear(app);
  await openArticle(app, /How toddlers play/);
  await heading(app, /^How toddlers play/).waitFor();
  await app.page.getByRole('link', { name: 'our holiday toy guide' }).click(); // nobody has this article
  await app.page.getByRole('link', { name: 'Busy hands' }).click();
  await heading(app, 'Busy hands').waitFor();
  await app.press('Back');
  await heading(app, /^How toddlers play/).waitFor();
  await app.press('Back');

  // the list stands where it was
  await app.button(/How toddlers play/).waitFor();
  const read = async () =>
    (await app.requests('PUT', /\/articles$/)).map(({ body }) => (body as { article_id: number }).article_id).sort();
  await app.until(async () => (await read()).length === 2, 'both are counted');
  assert.deepEqual(await read(), [801, 802]);
});

const AT = '2026-03-10T17:00:00Z';

const NO_ARTICLES = { account: 'family', at: AT, faults: [{ method: 'GET', path: 'articles', silent: true }] };

journey('fills the list of articles when the connection is back', NO_ARTICLES, async (app) => {
  await app.offline();
  await app.advance(31_000);
  await app.tab('Articles').click();
  await app.sees('No internet connection');
  await app.online();
  await app.advance(31_000);
  await app.sees('Crawling has no instructions');
});

journey('stays at its place in the library while articles are renewed', { account: 'parent' }, async (app) => {
  await goToOneYear(app);
  const card = app.button(/Help, my child bites/);
  await scrollTo(app, card);
  await scrollBy(app, 100);
  const place = async () => Math.round((await card.boundingBox())?.y ?? Number.NaN);
  const read = await place();
  await app.control('change', { kind: 'articles', op: 'touch', id: 801, fields: { html: '<p>Corrected</p>' } });
  await app.press('Menu');
  await app.press('Sync Now');
  const hasCome = async () => (await app.requests('GET', /\/articles$/)).length > 1;
  await app.until(hasCome, 'the change has come');
  await app.page.waitForTimeout(2000);
  assert.equal(await place(), read);
});

journey('keeps bookmarks, also those made offline', { account: 'parent', at: AT }, async (app) => {
  await goToOneYear(app);
  await app.offline();
  await openArticle(app, /How toddlers play/);
  await app.press('Bookmark');
  await app.page.getByRole('button', { name: 'Bookmark', pressed: true }).waitFor();
  await app.press('Back');
  await app.online();
  await app.advance(31_000); // the next probe notices
  const sent = () => app.requests('POST', '/articles/bookmark');
  await app.until(async () => (await sent()).length > 0, 'the bookmark is sent');
  assert.deepEqual((await sent())[0]?.body, { article_id: 801, favorite: '1' });

  for (const group of ['10-12', '7-9', '4-6', '0-3', 'Prenatal', 'All Ages', 'Bookmarked']) await chooseAge(app, group);
  await heading(app, 'Bookmarked Articles').waitFor();
  await app.button(/min read.*How toddlers play/s).waitFor();
  await app.button(/Busy hands/).waitFor();
});

journey('offers to try again when the server fails at an article', { account: 'parent' }, async (app) => {
  await app.control('fail', { method: 'GET', path: '/sync_articles', status: 503 });
  await app.followLink('https://web.example.test/articles/851');
  await app.press(/Please try again/);
  await app.page.getByRole('heading', { level: 1 }).locator('visible=true').waitFor();
});

journey('says that the next article is on its way after one that nobody knows', { account: 'parent' }, async (app) => {
  await app.followLink('https://web.example.test/articles/999999');
  await app.sees('Article Not Found');
  await app.control('fail', { method: 'GET', path: '/sync_articles', silent: true });
  await app.followLink('https://web.example.test/articles/888888');
  await app.sees('Loading Article');
});

const LOST = { method: 'GET', path: '/media/images/articles/**', status: 404, times: 9999 };

journey('lists an article that has lost its picture', { account: 'parent', faults: [LOST] }, async (app) => {
  await app.tab('Articles').click();
  await app.press(/Before the baby comes: what you really need/);
  await heading(app, /^Before the baby comes/).waitFor();
});

journey('narrows the library by category and keyword', { account: 'es', language: 'es' }, async (app) => {
  await app.tab('Artículos').click();
  const cards = app.page.getByRole('button').filter({ hasText: /min leer/ });
  await cards.first().waitFor();
  await app.press(/^Filtrar por/);
  await app.page.getByRole('radio', { name: 'Crianza' }).click();
  await app.until(async () => {
    const texts = await cards.allInnerTexts();
    return texts.length > 0 && texts.every((text) => text.includes('Crianza'));
  }, 'only one category is listed');
  await app.hears(/^\d+ artículos?$/);
});

journey('shows the text of a harmful article, and does nothing else', {}, async (app) => {
  const html = `<p>Before</p><script>window.harmed = 1</script><img src="x" onerror="window.harmed = 2">
    <p onclick="window.harmed = 3">Read <a href="javascript:window.harmed=4">this</a></p>
    <iframe srcdoc="<script>parent.harmed = 5</script>"></iframe><p>After</p>`;
  await app.control('change', { kind: 'articles', op: 'touch', id: 801, fields: { html } });
  await app.signIn('parent');
  await goToOneYear(app);
  await openArticle(app, /How toddlers play/);
  await app.sees('Before');
  await app.text('this').click();
  await app.sees('After');
  assert.equal(await app.page.evaluate('window.harmed'), undefined);
});
