import assert from 'node:assert/strict';
import type { Locator } from 'playwright-core';
import { type AppInBrowser, journey } from '../harness';
import { scrollBy, scrollTo } from '../scrolling';
import { scrollSteadily } from '../steadyScroll';

const OPTIONS = { account: 'family', at: '2026-03-10T17:00:00Z' };

const placeOf = async (card: Locator) => Math.round((await card.boundingBox())?.y ?? Number.NaN);

/** Puts a card into the middle of the screen. */
async function goTo(app: AppInBrowser, card: Locator) {
  await scrollTo(app, card);
  await scrollBy(app, (await placeOf(card)) - 350);
  await app.advance(500);
}

const feedRequests = async (app: AppInBrowser) => (await app.requests('GET', /myfeeds$/)).length;

journey('comes back to the same card, wherever it led', OPTIONS, async (app) => {
  const back = () => app.press('Back');
  const ways: [card: Locator, opened: Locator, leave: () => Promise<void>][] = [
    [app.button(/^Tummy time does not/), app.button('Close'), () => app.press('Close')],
    [app.button(/A small finger/), app.button('Back'), back],
    [app.button(/^See All/), app.button('Back'), back],
    [app.button(/Gentle Sleep/), app.button('Back'), back],
  ];
  await ways[0]?.[0].waitFor();
  for (const [card, opened, leave] of ways) {
    await goTo(app, card);
    const before = await placeOf(card);
    await card.click();
    await opened.waitFor();
    await app.advance(1000);
    await leave();
    await app.advance(1000);
    await card.waitFor();
    assert.equal(await placeOf(card), before, `after ${card}`);
  }
});

journey('stays at its place while the feed is brought up to date', OPTIONS, async (app) => {
  const card = app.button(/A small finger/);
  await goTo(app, card);
  const before = await placeOf(card);
  const asked = await feedRequests(app);

  for (const path of ['/articles', '/tips']) await app.control('fail', { method: 'GET', path, delay: 3000, times: 9 });
  const isAskedAgain = async () => {
    await app.control('change', { kind: 'polls', op: 'touch', id: 1 }); // no news, if they first come now
    await app.advance(5000);
    assert.equal(await placeOf(card), before);
    return (await feedRequests(app)) > asked;
  };
  await app.until(isAskedAgain, 'the feed is asked for again');
  for (let second = 0; second < 6; second += 1) {
    await app.advance(1000);
    assert.equal(await placeOf(card), before);
  }
});

const LATE_TIPS = { method: 'GET', path: '/tips', delay: 3000, times: 9 };

journey('never falls back in a steady scroll, also during the first sync', { faults: [LATE_TIPS] }, async (app) => {
  await app.signIn('family');
  for (let stretch = 0; stretch < 3; stretch += 1) {
    const { jumps } = await scrollSteadily(app.page, 3000);
    assert.deepEqual(jumps, [], `in stretch ${stretch}: ${jumps}`);
  }
});

const MORE_LATE = { at: OPTIONS.at, faults: [{ ...LATE_TIPS, delay: 4000 }] };

journey('recommends tips that came after the cards as soon as their place is out of view', MORE_LATE, async (app) => {
  await app.signIn('family');
  const recommended = app.button(/^It is three in the morning/);
  await scrollTo(app, app.text('Poll of the Day'));
  for (let step = 0; step < 20 && !(await recommended.isVisible()); step += 1) {
    await scrollBy(app, -200);
    await app.advance(200);
  }
  await recommended.waitFor();
});
