import assert from 'node:assert/strict';
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { after, test } from 'node:test';
import { fileURLToPath } from 'node:url';
import { type Browser, type BrowserContext, chromium, type Locator, type Page, type Request } from 'playwright-core';
import { habitsFrom } from '../sandbox/habits/habits';
import { createSandbox, type Sandbox } from '../sandbox/server';
import { clickAtRest } from './clicks';
import { refuseCollapsing } from './collapsing';
import { actAs, DEVICES, type DeviceName, setSafeAreas } from './devices';
import { scrollBeforeMounting } from './lateMounting';
import { refuseLooseText } from './looseText';

const here = dirname(fileURLToPath(import.meta.url));
export const WEB_ROOT = process.env.WEB_ROOT ?? join(here, '..', 'dist');
/** A development build, which holds the widget gallery. `npm test` makes it. */
export const GALLERY_ROOT = join(here, '..', '.expo', 'gallery');
const OUT = join(here, '.out');
const API = /\/v4\.8\//;
/** The clock moves on by so much at a time: half of the time that the app gives a request. */
const STEP = 10_000;
/** Each answer may come up to so many milliseconds late: `LATE=500 npm run journeys`. */
const LATE = Number(process.env.LATE ?? 0);
/** As another server would behave: `HABITS=stale,text npm run journeys`, or `HABITS=all`. */
export const HABITS = habitsFrom(process.env.HABITS);
/** A long time, so that a busy machine is no reason to fail. */
const PATIENCE = 60_000;

export interface JourneyOptions {
  /** Signed in as this sample account; without one the journey begins at the first screen. */
  account?: string;
  language?: 'en' | 'es';
  /** Without one the journey runs on an iPhone with a dynamic island. */
  device?: DeviceName;
  /** The time at which app and server begin, in UTC ("2026-03-10T17:00:00Z"); without it the real time. */
  at?: string;
  timezone?: string;
  /** Folder of another web build. */
  webRoot?: string;
  /** Failures of the server from the start on, as its control "fail" takes them. */
  faults?: object[];
}

export interface LoggedRequest {
  n: number;
  method: string;
  path: string;
  query: Record<string, string>;
  token: string;
  body: unknown;
  status: number;
}

/**
 * Features of Chromium that are switched off. This list replaces the one of Playwright, so it repeats it, and adds the
 * suggestions below the address bar: they would draw two pages for each journey that nobody sees.
 */
const SWITCHED_OFF = [
  ...['AvoidUnnecessaryBeforeUnloadCheckSync', 'DestroyProfileOnBrowserClose', 'HttpsUpgrades', 'LensOverlay'],
  ...['HttpsFirstBalancedModeAutoEnable', 'MediaRouter', 'PaintHolding', 'SuppressFullscreenFromUnfocusedView'],
  ...['ThirdPartyStoragePartitioning', 'AvoidCorsURLLoaderRestartOnRedirect', 'OptimizationHints', 'AimEnabled'],
  ...['NetworkTimeServiceQuerying', 'PreconnectToSearch'],
  ...['WebUIOmniboxPopup', 'WebUIOmniboxAimPopup'],
].join();

let browser: Promise<Browser> | undefined;

const openBrowser = () => {
  browser ??= chromium.launch({
    executablePath: process.env.CHROMIUM || '/usr/bin/chromium',
    args: [
      ...['--disable-sync', '--disable-quic', `--disable-features=${SWITCHED_OFF}`],
      // else Chromium compiles and collects garbage in other threads, which takes a fifth more time in all
      '--js-flags=--single-threaded',
    ],
  });
  return browser;
};

after(async () => {
  await (await browser)?.close();
});

const deviceOf = (options: JourneyOptions): DeviceName => options.device ?? 'iPhone';

/** The app in a browser with a server of its own, driven as assistive technology would. */
export class AppInBrowser {
  page!: Page;
  private errors: string[] = [];
  private others: AppInBrowser[] = [];
  private asking = new Set<Request>();
  /** How far the clock has moved since the app last got its answers. */
  private moved = 0;

  constructor(
    readonly sandbox: Sandbox,
    readonly context: BrowserContext,
    private readonly options: JourneyOptions,
  ) {}

  async open(link?: string) {
    this.page = await this.context.newPage();
    await setSafeAreas(this.page, deviceOf(this.options));
    this.page.on('pageerror', (error) => this.errors.push(String(error.stack ?? error)));
    this.asking.clear();
    this.page.on('request', (request) => API.test(request.url()) && this.asking.add(request));
    const ended = (request: Request) => this.asking.delete(request);
    this.page.on('requestfinished', ended).on('requestfailed', ended);
    clickAtRest(this.page);
    if (this.options.at) await this.page.clock.install({ time: this.options.at });
    await this.page.goto(link ? `${this.sandbox.url}/?link=${encodeURIComponent(link)}` : this.sandbox.url);
  }

  /** Closes the app in the middle of whatever it is doing, and opens it again with what it had saved. */
  async restart() {
    await this.page.close();
    await this.open();
  }

  /** Another app comes to the front, or this one again. */
  turnTo = (state: 'hidden' | 'visible') =>
    this.page.evaluate((visibilityState) => {
      Object.defineProperty(document, 'visibilityState', { value: visibilityState, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);

  /**
   * Another phone with the same server, of the family or of somebody else. Without an account it shows the first page.
   */
  async otherPhone(account?: string, changed: JourneyOptions = {}): Promise<AppInBrowser> {
    const options = { ...this.options, ...changed };
    const other = new AppInBrowser(this.sandbox, await newDevice(options), options);
    this.others.push(other);
    await other.open();
    if (account) await other.signIn(account);
    return other;
  }

  /** Closes the app on all phones. */
  async close() {
    for (const { page, context } of [...this.others, this]) {
      // Chromium may forget to close a page that the app has just left, until it is asked again
      const reminder = setTimeout(() => page.close().catch(() => undefined), 5000);
      await context.close().finally(() => clearTimeout(reminder));
    }
  }

  button = (name: string | RegExp): Locator => this.named('button', name);
  tab = (name: string | RegExp): Locator => this.named('tab', name);
  field = (name: string | RegExp): Locator => this.page.getByRole('textbox', { name }).locator('visible=true').first();
  text = (text: string | RegExp): Locator => this.page.getByText(text).locator('visible=true').first();

  /** Chooses above a list for which months of age it is. */
  months = (): Locator => this.page.getByRole('slider', { name: 'By Age' }).locator('visible=true');

  protected named(role: 'button' | 'tab' | 'radio', name: string | RegExp): Locator {
    return this.page
      .getByRole(role, { name, exact: typeof name === 'string' })
      .locator('visible=true')
      .first();
  }

  press = (name: string | RegExp) => this.button(name).click();

  /** Waits until a text is read out by itself. */
  hears = (text: string | RegExp) => this.page.getByRole('status').filter({ hasText: text }).first().waitFor();

  async write(field: string | RegExp, text: string) {
    await this.field(field).fill(text);
  }

  /** A link to the web site, or of the app's own scheme, is tapped while the app is open. */
  async followLink(link: string) {
    await this.page.evaluate((to) => {
      window.location.hash = `link=${encodeURIComponent(to)}`;
    }, link);
  }

  /** Swipes a row to the left, which uncovers its buttons. */
  async swipe(row: Locator) {
    await row.hover(); // waits until it stands still
    const box = await row.boundingBox();
    assert.ok(box);
    const [x, y] = [box.x + box.width * 0.7, box.y + box.height / 2];
    await this.page.mouse.move(x, y);
    await this.page.mouse.down();
    await this.page.mouse.move(x - 150, y, { steps: 8 });
    await this.page.mouse.up();
  }

  /** A finger moves over the screen, which may turn a page or scroll a list. */
  async drag([x, y]: [number, number], across: number, down: number) {
    const tools = await this.page.context().newCDPSession(this.page);
    await tools.send('Emulation.setTouchEmulationEnabled', { enabled: true });
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', moved?: number) =>
      tools.send('Input.dispatchTouchEvent', {
        type,
        touchPoints: moved === undefined ? [] : [{ x: x + across * moved, y: y + down * moved }],
      });
    await touch('touchStart', 0);
    for (let step = 1; step <= 10; step += 1) await touch('touchMove', step / 10);
    await touch('touchEnd');
    await tools.detach();
  }

  /** Waits until a text is on the screen. */
  async sees(text: string | RegExp) {
    await this.text(text).waitFor();
  }

  /** Signs in from the first page. */
  async signIn(account: string) {
    await this.press(this.options.language === 'es' ? /Ya tienes/ : /already/i);
    await this.signInFromEmail(account);
  }

  /** Signs in from the page that asks for the e-mail address. */
  async signInFromEmail(account: string, password = 'test1234') {
    const email = account.includes('@') ? account : `${account}@example.test`;
    await this.page.getByRole('textbox').locator('visible=true').first().fill(email);
    await this.press(/^(NEXT|SIGUIENTE)$/i);
    await this.page.locator('input[type=password]').locator('visible=true').first().fill(password);
    await this.press(/^(LOG ?IN|SIGN ?IN|INICIAR SESIÓN|ENTRAR)$/i);
    await this.page.locator('[role=tablist]').first().waitFor(); // also below a popup
  }

  /** The device loses its connection: app files are still served, everything else is cut off. */
  offline = () => this.control('offline', { on: true });
  online = () => this.control('offline', { on: false });

  /**
   * Moves the clocks of the app and of the server on, in steps. Before each step it waits for the answers that the app
   * has asked for: else the requests would time out.
   */
  async advance(ms: number) {
    for (let left = ms; left > 0; left -= STEP) {
      const step = Math.min(left, STEP);
      if (this.moved + step > STEP) await this.answered();
      this.moved += step;
      await this.control('advance', { ms: step });
      await this.page.clock.runFor(step);
    }
  }

  /**
   * Stops the clock, and moves it on only while this waits for something. So a message that goes away by itself is
   * still there for a slow journey.
   */
  async stepUntil(holds: () => Promise<boolean>, what: string) {
    const soon = (await this.page.evaluate(() => Date.now())) + 1000;
    // on a busy machine this moment may have passed, and the clock stands already
    await this.page.clock.pauseAt(soon).catch(() => undefined);
    const looks = async () => {
      await this.advance(100);
      return holds();
    };
    await this.until(looks, what);
  }

  /** Waits for the answers under way, but not for those that never come. */
  async answered() {
    for (let waited = 0; waited < 1500 + LATE && this.asking.size > 0; waited += 20) {
      await new Promise((resolve) => setTimeout(resolve, 20));
    }
    this.moved = 0;
  }

  /** Waits until the app has asked for nothing for a second: on a busy machine it asks late. */
  async rests() {
    for (let calm = 0; calm < 1000; calm = this.asking.size > 0 ? 0 : calm + 50) {
      await new Promise((resolve) => setTimeout(resolve, 50));
    }
  }

  async control<Answer = void>(name: string, body: object = {}): Promise<Answer> {
    const response = await fetch(`${this.sandbox.url}/test/${name}`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(body),
    });
    assert.ok(response.ok, `/test/${name} answered ${response.status}`);
    return response.json() as Promise<Answer>;
  }

  /** A push message is tapped. A device gets none before the server knows it. */
  async push(message: { user_id: number; opened: 'running' | 'launch'; data: object }) {
    const isThere = async () => (await this.control<{ reached: number }>('push', message)).reached > 0;
    await this.until(isThere, 'the message has come');
  }

  /** The requests that the server has answered, filtered by method and path. */
  async requests(method?: string, path?: string | RegExp): Promise<LoggedRequest[]> {
    const response = await fetch(`${this.sandbox.url}/test/requests`);
    const all = (await response.json()) as LoggedRequest[];
    const matches = (request: LoggedRequest) =>
      path === undefined || (typeof path === 'string' ? request.path.endsWith(path) : path.test(request.path));
    return all.filter((request) => (!method || request.method === method) && matches(request));
  }

  /** Waits for something that no text on the screen shows. */
  async until(holds: () => Promise<boolean> | boolean, what: string, ms = PATIENCE) {
    const end = Date.now() + ms;
    while (!(await holds())) {
      assert.ok(Date.now() < end, `waited in vain until ${what}`);
      await new Promise((resolve) => setTimeout(resolve, 50));
    }
  }

  /** Fails if there has been an error in the page itself. */
  checkErrors() {
    const errors = [this, ...this.others].flatMap((phone) => phone.errors);
    assert.deepEqual(errors, [], 'the page reported errors');
  }

  async keepTraces(name: string) {
    mkdirSync(OUT, { recursive: true });
    const file = join(OUT, name.replace(/\W+/g, '-'));
    for (const [at, { page }] of [this, ...this.others].entries()) {
      await page?.screenshot({ path: `${file}${at || ''}.png` }).catch(() => undefined);
    }
    const requests = await this.requests().catch(() => []);
    writeFileSync(`${file}.log`, JSON.stringify({ errors: this.errors, requests }, null, 1));
  }
}

/** What a control shows in words, without its pictograms. */
export const wordsOf = async (control: Locator): Promise<string> =>
  (await control.innerText()).replace(/[\ue000-\uf8ff]/g, '').trim();

/** A device on which the app has never been opened. */
export async function newDevice(options: JourneyOptions): Promise<BrowserContext> {
  const device = deviceOf(options);
  const { width, height } = DEVICES[device];
  const context = await (await openBrowser()).newContext({
    viewport: { width, height },
    locale: options.language === 'es' ? 'es-MX' : 'en-US',
    timezoneId: options.timezone ?? 'America/Los_Angeles',
  });
  context.setDefaultTimeout(PATIENCE);
  await context.addInitScript("if (self === top) localStorage.push_permission ??= 'granted'"); // or a dialog covers the first feed
  await context.addInitScript('globalThis.__name = (it) => it'); // tsx names functions by this helper
  await context.addInitScript(refuseLooseText);
  await context.addInitScript(refuseCollapsing);
  await context.addInitScript(scrollBeforeMounting);
  await actAs(context, device);
  return context;
}

/**
 * One journey through the app. A failure leaves a screenshot and the log of the server in `e2e/.out/`. On a busy
 * machine a journey may miss something that is shown only briefly. So it is tried a second time; a real fault shows
 * again.
 */
export function journey(name: string, options: JourneyOptions, travel: (app: AppInBrowser) => Promise<void>) {
  test(name, { timeout: 8 * PATIENCE }, async () => {
    try {
      await tryJourney(name, options, travel);
    } catch (error) {
      const [place = ''] = /journeys\/[\w.]+:\d+/.exec(String((error as Error).stack)) ?? [];
      console.log(`once more: ${name}: ${String(error).split('\n')[0]} ${place}`);
      await tryJourney(name, options, travel);
    }
  });
}

async function tryJourney(name: string, options: JourneyOptions, travel: (app: AppInBrowser) => Promise<void>) {
  const sandbox = await createSandbox({
    port: 0,
    state: 'memory',
    at: options.at,
    webRoot: options.webRoot ?? WEB_ROOT,
    lateBy: LATE,
    habits: HABITS,
  });
  const context = await newDevice(options);
  const app = new AppInBrowser(sandbox, context, options);
  try {
    for (const fault of options.faults ?? []) await app.control('fail', fault);
    await app.open();
    if (options.account) await app.signIn(options.account);
    await travel(app);
    app.checkErrors();
  } catch (error) {
    await app.keepTraces(name);
    throw error;
  } finally {
    await app.close();
    await sandbox.close();
  }
}
