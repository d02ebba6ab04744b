import assert from 'node:assert/strict';
import { test } from 'node:test';
import { createSandbox } from '../../sandbox/server';
import { AppInBrowser, newDevice, WEB_ROOT } from '../harness';
import { differences, savedState } from './compare';
import { Parent } from './parent';
import { seeded } from './random';
import { weatherOver } from './weather';

const SEED = Number(process.env.SEED ?? Date.now() % 10_000);
const MINUTES = Number(process.env.MINUTES ?? 4);
const ACCOUNT = 'family';
const MINUTE = 60_000;
/** Nobody closes an app sooner after a tap. */
const HAND = 500;

const print = (line: string) => console.log(`${new Date().toISOString().slice(11, 19)} ${line}`);

/** Everything has left the queue, and a refresh of the children has brought what the server made of it. */
async function settle(app: AppInBrowser) {
  const waiting = async () => ((await savedState(app)).network?.actionQueue as unknown[]) ?? [];
  await app.until(async () => (await waiting()).length === 0, 'the queue is empty', 6 * MINUTE);
  const known = (await app.requests('GET', /\/kids$/)).length;
  const refreshed = async () => (await app.requests('GET', /\/kids$/)).length > known;
  await app.until(refreshed, 'the children are refreshed', 2 * MINUTE);
  await app.page.waitForTimeout(3000); // and saved
}

test(`what a parent enters in bad weather arrives (seed ${SEED})`, { timeout: (MINUTES + 12) * MINUTE }, async () => {
  const random = seeded(SEED);
  const sandbox = await createSandbox({ port: 0, state: 'memory', webRoot: WEB_ROOT });
  const context = await newDevice({});
  const app = new AppInBrowser(sandbox, context, {});
  const weather = await weatherOver(context, random);
  const parent = new Parent(app, random);
  const told: string[] = [];
  let done = 0;
  try {
    await app.open();
    await app.signIn(ACCOUNT);
    await app.page.waitForTimeout(10_000); // the first content

    const end = Date.now() + MINUTES * MINUTE;
    while (Date.now() < end) {
      if (random.oneIn(3)) weather.turn();
      const task = random.oneOf(Object.keys(parent.tasks));
      const outcome = await parent.tasks[task]?.().then(
        () => 'done',
        ({ message }: Error) => `${message.split('\n')[0]} ${/<.*intercepts.*/.exec(message)?.[0] ?? ''}`,
      );
      if (outcome === 'done') done += 1;
      print(`${weather.now().padEnd(8)} ${task}: ${outcome}`);
      const alerts = await parent.readAlerts().catch(() => []);
      for (const alert of alerts) print(`         told: ${alert}`);
      told.push(...alerts);
      if (outcome !== 'done' || random.oneIn(6)) {
        print('         the app is closed and opened again');
        await app.page.waitForTimeout(HAND);
        await app.restart();
        await app.page.getByRole('tablist').first().waitFor({ timeout: MINUTE });
      }
    }

    weather.turn('fine');
    await settle(app);
    const shown = await parent.lookAgain();
    for (const { of, kind, name, seen } of parent.notes) print(`         ${of}, ${kind} ${name}: ${seen}`);
    assert.deepEqual(await differences(app, `${ACCOUNT}@example.test`, parent.notes, shown), []);
    assert.deepEqual(
      told.filter((text) => /could not be saved/.test(text)),
      [],
      'the server refuses nothing',
    );
    assert.ok(done > MINUTES, `only ${done} things could be done`);
    app.checkErrors();
  } catch (error) {
    await app.keepTraces(`storm ${SEED}`);
    throw error;
  } finally {
    await context.close();
    await sandbox.close();
  }
});
