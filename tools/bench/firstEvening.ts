import type { BrowserContext, Page } from 'playwright-core';

/** 1.6 Mbit/s down, 150 ms. */
const SLOW_LINE = { offline: false, latency: 150, downloadThroughput: 1.6e6 / 8, uploadThroughput: 0.75e6 / 8 };
const QUIET = 5000;
/** Of the sample content; it stands at the top of "Learn". */
const FIRST_CLASS = 'Gentle Sleep for the First Year';
const LONGEST = 120_000;

/** What requests are for, told apart by their addresses. */
const KINDS: [string, RegExp][] = [
  ['analytics events', /\/outside\/analytics\//],
  ['pictures of articles and tips, kept for offline use', /\/media\/images\/(articles|tips)\//],
  ['pictures of classes and instructors', /\/media\//],
  ["the app's own code, fonts and pictures", /^https?:\/\/[^/]+\/(_expo|assets|favicon|launch|$)/],
];
const OTHERS = 'answers of the server';

/** "65 analytics events, 77 answers of the server" */
function byKind(urls: string[]): string {
  const counts = new Map<string, number>();
  for (const url of urls) {
    const kind = KINDS.find(([, addresses]) => addresses.test(url))?.[0] ?? OTHERS;
    counts.set(kind, (counts.get(kind) ?? 0) + 1);
  }
  return [...counts].map(([kind, count]) => `${count} ${kind}`).join(', ');
}

/** Counts what comes over the line. Pictures that the page holds already don't. */
async function watchLine(page: Page) {
  const session = await page.context().newCDPSession(page);
  await session.send('Network.enable');
  await session.send('Network.emulateNetworkConditions', SLOW_LINE);
  const line = { requests: 0, bytes: 0, lastAt: Date.now(), urls: () => [...sent.values()] };
  const sent = new Map<string, string>();
  session.on('Network.requestWillBeSent', ({ requestId, request }) => {
    if (!/^https?:/.test(request.url)) return;
    sent.set(requestId, request.url);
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
  note('At rest', `${line.requests} requests, ${(line.bytes / 1e6).toFixed(1)} MB: ${byKind(line.urls())}`);
  await page.close();
}
