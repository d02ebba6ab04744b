import type { BrowserContext, Page } from 'playwright-core';

/** 1.6 Mbit/s down, 150 ms. */
const SLOW_LINE = { offline: false, latency: 150, downloadThroughput: 1.6e6 / 8, uploadThroughput: 0.75e6 / 8 };
const QUIET = 5000;
/** Of the sample content; it stands at the top of "Learn". */
const FIRST_CLASS = 'Gentle Sleep for the First Year';
const LONGEST = 120_000;

/** Counts what comes over the line. Pictures that the page holds already don't. */
async function watchLine(page: Page) {
  const session = await page.context().newCDPSession(page);
  await session.send('Network.enable');
  await session.send('Network.emulateNetworkConditions', SLOW_LINE);
  const line = { requests: 0, bytes: 0, lastAt: Date.now() };
  const sent = new Set<string>();
  session.on('Network.requestWillBeSent', ({ requestId, request }) => {
    if (!/^https?:/.test(request.url)) return;
    sent.add(requestId);
    line.requests = sent.size;
    line.lastAt = Date.now();
  });
  session.on('Network.loadingFinished', ({ encodedDataLength }) => {
    line.bytes += encodedDataLength;
    line.lastAt = Date.now();
  });
  return line;
}

const visible = (page: Page, role: 'button' | 'tab' | 'textbox', name?: string | RegExp) =>
  page.getByRole(role, { name }).locator('visible=true').first();

/**
 * A new device on a slow mobile connection, in the hands of somebody who never stops to think.
 *
 * @param note told of each step: its name, its seconds, and what has come so far
 */
export async function firstEvening(
  context: BrowserContext,
  url: string,
  email: string,
  note: (what: string, value: string) => void,
) {
  await context.addInitScript("localStorage.push_permission ??= 'granted'"); // or a dialog covers the first feed
  const page = await context.newPage();
  page.setDefaultTimeout(LONGEST);
  const line = await watchLine(page);
  const openedAt = Date.now();
  let before = openedAt;
  const step = (what: string, since = before) => {
    const now = Date.now();
    const came = `${line.requests} requests, ${(line.bytes / 1e6).toFixed(1)} MB so far`;
    note(what, `${((now - since) / 1000).toFixed(1)} s, ${came}`);
    before = now;
  };

  await page.goto(url, { waitUntil: 'commit' });
  await visible(page, 'button', /already/i).waitFor();
  step('The first page shows');

  await visible(page, 'button', /already/i).click();
  await visible(page, 'textbox').fill(email);
  await visible(page, 'button', /^next$/i).click();
  await page.locator('input[type=password]').locator('visible=true').first().fill('test1234');
  step('From there to "Login"');

  await visible(page, 'button', /^login$/i).click();
  await visible(page, 'tab', 'Learn').waitFor();
  step('The home feed after "Login"');

  await page.getByRole('tabpanel', { name: 'Daily Program: Today' }).getByRole('button').nth(3).waitFor();
  step("Today's program, since the opening", openedAt);

  await visible(page, 'tab', 'Learn').click();
  await page.getByText(FIRST_CLASS).locator('visible=true').first().waitFor();
  step('"Learn" filled after the press on its tab');

  while (Date.now() - line.lastAt < QUIET && Date.now() - openedAt < LONGEST) await page.waitForTimeout(200);
  note('At rest', `${line.requests} requests, ${(line.bytes / 1e6).toFixed(1)} MB`);
  await page.close();
}
