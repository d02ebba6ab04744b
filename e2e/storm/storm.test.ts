/*
 * Lets two parents use one account on two phones while the network changes and the server
 * restarts, then asserts that what they noted has arrived. Both run `live` until a common end,
 * then both `send`, then both `refresh`, and the checks follow one by one. Each stage waits for
 * both phones, because a phone that refreshed before the other had sent would miss those entries.
 * The seed repeats the random choices but not the timing.
 */
import assert from 'node:assert/strict';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { test } from 'node:test';
import { setTimeout as wait } from 'node:timers/promises';
import { createSandbox } from '../../sandbox/server';
import { AppInBrowser, HABITS, newDevice, WEB_ROOT } from '../harness';
import { differences, savedState } from './compare';
import { Parent } from './parent';
import { type Random, seeded } from './random';
import { type Weather, weatherOver } from './weather';

/**
 * Without SEED the clock picks one below 10000. The test's title shows it, so the same choices can
 * be run again.
 */
const SEED = Number(process.env.SEED ?? Date.now() % 10_000);
const MINUTES = Number(process.env.MINUTES ?? 4);
const ACCOUNT = 'family';
const MINUTE = 60_000;
/** Nobody closes an app sooner after a tap. */
const HAND = 500;

/**
 * The parent, the weather and `live` draw from the same `random`, so one draw more or less changes
 * all that follow on this phone.
 */
interface Phone {
  parent: Parent;
  app: AppInBrowser;
  random: Random;
  weather: Weather;
  /** What the app has said. */
  told: string[];
  /** How often the parent could do what was wanted. */
  done: number;
}

const print = ({ parent }: Phone, line: string) =>
  console.log(`${new Date().toISOString().slice(11, 19)} ${parent.name} ${line}`);

async function pickUp(app: AppInBrowser, name: string, random: Random): Promise<Phone> {
  const weather = await weatherOver(app.context, random);
  return { parent: new Parent(name, app, random), app, random, weather, told: [], done: 0 };
}

/** Once more where the server was just starting anew. */
const open = (app: AppInBrowser) => app.open().catch(() => app.open());

const atHome = ({ page }: AppInBrowser) => page.getByRole('tablist').first().waitFor({ timeout: MINUTE });

/** What a parent does with the app itself. */
const HANDLING = {
  'closes the app and opens it again': async ({ app }: Phone) => {
    // Closing the page leaves the browser context, and with it what the app has stored.
    await app.page.close();
    await open(app);
    await atHome(app);
  },

  'puts the app away for a while': async ({ app }: Phone) => {
    await app.turnTo('hidden');
    await app.page.waitForTimeout(5 * HAND);
    await app.turnTo('visible');
  },

  'goes on in a second tab': async ({ app }: Phone) => {
    // Kept because `app.page` is the new tab after `open`. The new tab shows its notice until this
    // one is closed.
    const first = app.page;
    await open(app);
    await app.sees(/open in another tab/);
    await first.close();
    await atHome(app);
  },

  'signs out and in again': async ({ app, parent, weather }: Phone) => {
    await parent.signOut();
    // Signing in needs the server, so the weather clears first. It stays fine until `live` turns
    // it again.
    weather.turn('fine');
    await app.signInFromEmail(ACCOUNT);
  },
};

async function handle(phone: Phone, how: keyof typeof HANDLING) {
  print(phone, `         ${how}`);
  await phone.app.page.waitForTimeout(HAND);
  await HANDLING[how](phone);
}

/** A parent goes on until the end, whatever the app does. */
async function live(phone: Phone, end: number) {
  const { parent, random, weather } = phone;
  while (Date.now() < end) {
    if (random.oneIn(3)) weather.turn();
    const task = random.oneOf(Object.keys(parent.tasks));
    // A failing task is an expected outcome here. Its error becomes one line: the first of the
    // message, plus the element that got in the way of a click, if one is named.
    const outcome = await parent.tasks[task]?.().then(
      () => 'done',
      ({ message }: Error) => `${message.split('\n')[0]} ${/<.*intercepts.*/.exec(message)?.[0] ?? ''}`,
    );
    if (outcome === 'done') phone.done += 1;
    print(phone, `${weather.now().padEnd(8)} ${task}: ${outcome}`);
    // Read after every task, since an open alert would cover the next page. A page that cannot be
    // read counts as having none.
    const alerts = await parent.readAlerts().catch(() => []);
    for (const alert of alerts) print(phone, `         told: ${alert}`);
    phone.told.push(...alerts);
    // After a failure the app may be on any page, so it is opened anew; after a success one in
    // four turns picks some handling.
    if (outcome !== 'done') await handle(phone, 'closes the app and opens it again');
    else if (random.oneIn(4)) await handle(phone, random.oneOf(Object.keys(HANDLING) as (keyof typeof HANDLING)[]));
  }
  // `send` could not empty the queue in bad weather.
  weather.turn('fine');
}

/** All that was entered has arrived. */
async function send({ app }: Phone) {
  // The queue is read from the saved state, and a missing one counts as empty.
  const waiting = async () => ((await savedState(app)).network?.actionQueue as unknown[]) ?? [];
  await app.until(async () => (await waiting()).length === 0, 'the queue is empty', 6 * MINUTE);
}

/** The app shows what the server holds now. */
async function refresh({ app }: Phone) {
  await app.page.close();
  // The listeners start before the app opens, or a quick answer would be missed. The old page is
  // closed by then, so its answers do not count.
  const lists = [/\/kids$/, /\/articles\/bookmark/, /\/classes\/bookmark/].map((list) =>
    app.context.waitForEvent('response', { predicate: (answer) => list.test(answer.url()), timeout: 2 * MINUTE }),
  );
  await app.open();
  await Promise.all(lists);
  await app.page.waitForTimeout(3000); // and saved
}

async function check(phone: Phone, others: Phone[]) {
  const { app, parent, told, done } = phone;
  const shown = await parent.lookAgain();
  // Printed before the assertions, so that a failure can be traced in the log.
  for (const { of, kind, name, seen } of parent.notes) print(phone, `         ${of}, ${kind} ${name}: ${seen}`);
  const noted = others.flatMap((other) => other.parent.notes);
  assert.deepEqual(await differences(app, `${ACCOUNT}@example.test`, parent.notes, shown, noted), []);
  assert.deepEqual(
    told.filter((text) => /could not be saved/.test(text)),
    [],
    'the server refuses nothing',
  );
  // Guards against passing with almost nothing entered: a run of 4 minutes needs at least 5
  // finished tasks on each phone.
  assert.ok(done > MINUTES, `only ${done} things could be done`);
}

/** A server with a memory that outlasts its end. */
async function startServer() {
  const folder = mkdtempSync(join(tmpdir(), 'storm-'));
  const options = { state: join(folder, 'state.json'), webRoot: WEB_ROOT, habits: HABITS };
  let running = await createSandbox(options);
  const { url } = running;
  // Looks up `running` when called, so after a restart it closes the newest server.
  const close = () => running.close();
  return {
    url,
    /** Breaks off what is under way, as an update of the server does. */
    async restart() {
      // The old server has to release the port first. The same port and state file keep the
      // phones' address and the data valid.
      await close();
      running = await createSandbox({ ...options, port: Number(new URL(url).port) });
    },
    async close() {
      // Means the constant above, not this method, so it does not call itself.
      await close();
      rmSync(folder, { recursive: true });
    },
  };
}

// The extra 15 minutes are for sending, refreshing and checking: 4 minutes of storm allow 19 in
// all.
test(`what two parents enter in bad weather arrives (seed ${SEED})`, { timeout: (MINUTES + 15) * MINUTE }, async () => {
  const sandbox = await startServer();
  const app = new AppInBrowser(sandbox, await newDevice({}), {});
  try {
    await app.open();
    await app.signIn(ACCOUNT);
    const phones = [
      await pickUp(app, 'Mother', seeded(SEED)),
      await pickUp(await app.otherPhone(ACCOUNT), 'Father', seeded(-SEED)),
    ];
    await app.page.waitForTimeout(10_000); // the first content

    const end = Date.now() + MINUTES * MINUTE;
    const restarts = async () => {
      // Waits before the first restart too, so a run of 4 minutes has three of them, after about
      // 1, 2 and 3 minutes.
      for (await wait(MINUTE); Date.now() < end; await wait(MINUTE)) {
        console.log('the server starts anew');
        await sandbox.restart();
      }
    };
    await Promise.all([...phones.map((phone) => live(phone, end)), restarts()]);
    await Promise.all(phones.map(send));
    await Promise.all(phones.map(refresh));
    for (const phone of phones)
      await check(
        phone,
        phones.filter((other) => other !== phone),
      );
    app.checkErrors();
  } catch (error) {
    // Has to come before the app is closed below. The error is thrown on, so the test still fails.
    await app.keepTraces(`storm ${SEED}`);
    throw error;
  } finally {
    await app.close();
    await sandbox.close();
  }
});
