import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { type BrowserContext, chromium, type Page } from 'playwright-core';
import { scrollSteadily } from '../../e2e/steadyScroll';
import { createSandbox } from '../../sandbox/server';
import { cpuTime } from './cpuTime';
import { buildEmptyApp } from './emptyApp';
import { firstEvening } from './firstEvening';
import { fillHistory } from './fullState';

const root = dirname(dirname(dirname(fileURLToPath(import.meta.url))));
const SLOWER = 4;
const IDLE = 65_000;

const print = (what: string, value: string) => console.log(`${what.padEnd(48)} ${value}`);

interface Notes {
  usableAt: number;
  writes: { key: string; size: number }[];
  presses: { at: number; duration: number }[];
}

/** Runs in the page before the app: notes when something usable is drawn, and what is written to the storage. */
function observe() {
  const notes: Notes = { usableAt: 0, writes: [], presses: [] };
  Object.assign(window, { notes });
  const look = () => {
    if (document.querySelector('[role=tablist], [role=heading], h1')) notes.usableAt = performance.now();
    else requestAnimationFrame(look);
  };
  requestAnimationFrame(look);
  new PerformanceObserver((entries) => {
    for (const { name, startTime, duration } of entries.getEntries()) {
      if (name === 'click') notes.presses.push({ at: startTime, duration });
    }
  }).observe({ type: 'event', durationThreshold: 16 } as PerformanceObserverInit);
  const put = IDBObjectStore.prototype.put;
  IDBObjectStore.prototype.put = function (value, key) {
    notes.writes.push({ key: String(key), size: String(value).length });
    return put.call(this, value, key);
  };
}

const notesOf = (page: Page) => page.evaluate(() => (window as unknown as { notes: Notes }).notes);

async function openSlowly(context: BrowserContext, url: string): Promise<Page> {
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  await page.goto(url);
  await page.waitForFunction(() => (window as unknown as { notes: Notes }).notes.usableAt > 0);
  return page;
}

/** From a press to the first frame that shows an effect, and to the one that shows the whole screen. */
async function pressTimes(page: Page, role: 'tab' | 'button', name: string): Promise<string> {
  const since = await page.evaluate(() => performance.now());
  await page.getByRole(role, { name, exact: true }).locator('visible=true').first().click();
  const settled = await page.evaluate(async () => {
    await new Promise((painted) => requestAnimationFrame(() => setTimeout(painted)));
    return performance.now();
  });
  await page.waitForTimeout(1500);
  const presses = (await notesOf(page)).presses.filter(({ at }) => at >= since);
  const first = Math.max(0, ...presses.map(({ duration }) => duration));
  return `${Math.round(first)} ms, the whole screen ${Math.round(settled - (presses[0]?.at ?? since))} ms`;
}

/** Two pages of a feed are about so long, in points. */
const TWO_FEEDS = 9000;

/** A steady scroll through the home feed: pictures that came late, and how often the list fell back. */
async function scrollFeeds(page: Page): Promise<string> {
  const { frames, late, jumps } = await scrollSteadily(page, TWO_FEEDS, SLOWER);
  return `${late} of ${frames} frames above 32 ms, ${jumps.length} backward jumps`;
}

async function signIn(page: Page, email: string) {
  await page.getByRole('button', { name: /already/i }).click();
  await page.getByRole('textbox').first().fill(email);
  await page.getByRole('button', { name: /^next$/i }).click();
  await page.locator('input[type=password]').first().fill('test1234');
  await page.getByRole('button', { name: /^login$/i }).click();
  await page.locator('[role=tablist]').first().waitFor(); // also below a popup
}

const requestsOf = async (url: string): Promise<string[]> => {
  const requests = (await (await fetch(`${url}/test/requests`)).json()) as { method: string; path: string }[];
  return requests.map(({ method, path }) => `${method} ${path.replace('/v4.8/', '').replace(/\d+/g, '…')}`);
};

/** "a, b (2)", or "nothing". */
function counted(names: string[]): string {
  const times = new Map<string, number>();
  for (const name of names) times.set(name, (times.get(name) ?? 0) + 1);
  return [...times].map(([name, count]) => (count > 1 ? `${name} (${count})` : name)).join(', ') || 'nothing';
}

async function main() {
  const empty = await createSandbox({ port: 0, state: 'memory', webRoot: buildEmptyApp(root) });
  const navigators = await createSandbox({ port: 0, state: 'memory', webRoot: buildEmptyApp(root, 'navigators') });
  const server = await createSandbox({ port: 0, state: 'memory', webRoot: join(root, 'dist') });
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  const newContext = async () => {
    const context = await browser.newContext({ viewport: { width: 390, height: 844 }, locale: 'en-US' });
    await context.addInitScript('globalThis.__name = (it) => it'); // tsx names functions by this helper
    await context.addInitScript("if (self === top) localStorage.push_permission ??= 'granted'"); // or a dialog covers the first feed
    await context.addInitScript(observe);
    return context;
  };

  console.log('Work of the main thread until the first screen is usable');
  print('An empty app', `${Math.round(await cpuTime(await newContext(), empty.url))} ms`);
  const floor = await cpuTime(await newContext(), navigators.url);
  const ratio = (time: number) => `${Math.round(time)} ms, ${(time / floor).toFixed(2)} times the four navigators`;
  print('The four navigators around an empty page', `${Math.round(floor)} ms`);
  print('Signed out', ratio(await cpuTime(await newContext(), server.url)));

  await fillHistory(server.url, 'ages@example.test');
  const context = await newContext();
  const first = await context.newPage();
  await first.goto(server.url);
  await signIn(first, 'ages@example.test');
  await first.waitForTimeout(40_000); // the first sync, and a refresh that brings back what the app has sent
  await first.close();
  print('Signed in, five children, two years', ratio(await cpuTime(context, server.url)));

  const page = await openSlowly(context, server.url);
  await page.waitForTimeout(5000);
  for (const tab of ['Activities', 'Milestones', 'Today', 'My Child', 'Today']) {
    print(`Press on "${tab}"`, await pressTimes(page, 'tab', tab));
  }

  const before = (await notesOf(page)).writes.length;
  const asked = await requestsOf(server.url);
  await page.waitForTimeout(IDLE);
  const sent = (await requestsOf(server.url)).slice(asked.length);
  const written = (await notesOf(page)).writes.slice(before);
  print('Written in an idle minute', counted(written.map(({ key }) => key)));
  print('Sent in an idle minute', counted(sent));
  print('Steady scroll through two feeds', await scrollFeeds(page));
  await page.close();

  const newcomer = await (await newContext()).newPage();
  await newcomer.goto(server.url);
  await signIn(newcomer, 'family@example.test');
  print('The same during the first sync', await scrollFeeds(newcomer));
  await newcomer.context().close();

  console.log('\nThe first evening on a mobile connection of 1.6 Mbit/s and 150 ms, without a pause between presses');
  await firstEvening(await newContext(), server.url, 'family@example.test', print);

  await browser.close();
  await Promise.all([empty.close(), navigators.close(), server.close()]);
}

main();
