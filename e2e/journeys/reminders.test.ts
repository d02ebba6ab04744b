import assert from 'node:assert/strict';
import { type AppInBrowser, journey } from '../harness';

async function openReminders(app: AppInBrowser) {
  await app.press('Child settings');
  await app.tab('Reminders').click();
}

const day = (app: AppInBrowser, name: string) =>
  app.page.getByRole('checkbox', { name, exact: true }).locator('visible=true');
const reminder = (app: AppInBrowser, time: string) =>
  app.page.getByRole('switch', { name: time, exact: true }).locator('visible=true');

async function setTime(app: AppInBrowser, hour: string, minute: string, half: string) {
  await app.press(/^At this time/);
  await app.page.getByRole('combobox', { name: 'Hour' }).selectOption(hour);
  await app.page.getByRole('combobox', { name: 'Minute' }).selectOption(minute);
  await app.page.getByRole('combobox', { name: /Morning/ }).selectOption(half);
  await app.press('Confirm');
}

const pushes = async (app: AppInBrowser) =>
  ((await (await fetch(`${app.sandbox.url}/test/outbox`)).json()) as { kind: string; to: string }[]).filter(
    ({ kind, to }) => kind === 'push' && to === 'family@example.test',
  ).length;

const HOUR = 3_600_000;

journey(
  'a reminder for Monday night rings on Monday night, east of which it is Tuesday',
  { account: 'family', at: '2026-03-09T20:00:00Z', timezone: 'America/New_York' }, // Monday, 4 PM
  async (app) => {
    await openReminders(app);
    await app.press('Add New');
    await day(app, 'Monday').click();
    await setTime(app, '11', '30', 'PM');
    await app.press('Save');
    await reminder(app, '11:30 PM').waitFor();
    const due = async (hours: number) => {
      await app.control('advance', { ms: hours * HOUR });
      return pushes(app);
    };
    assert.equal(await due(7), 0); // 11 PM
    assert.equal(await due(1), 1);
    assert.equal(await due(6 * 24), 1); // Sunday
    assert.equal(await due(24), 2);
  },
);

journey('a reminder that could not be saved stays in the editor', { account: 'family' }, async (app) => {
  await openReminders(app);
  await app.press('Add New');
  await app.press('Save'); // without a day nothing happens
  await app.press(/SELECT/);
  await app.sees('You will be reminded every day');
  await app.control('fail', { method: 'POST', path: '/kids/*/reminder', status: 500 });
  await app.press('Save');
  await app.sees('Reminders could not be set up.');
  await app.press('OK');
  await app.sees('You will be reminded every day');
  await app.press('Save');
  await reminder(app, '09:41 AM').waitFor();

  await app.press('Add New');
  await day(app, 'Friday').click();
  await app.press('Save');
  await app.sees('Reminder for this time is already set');
});

journey(
  'offline, a new reminder is refused and a changed one is sent later',
  { account: 'parent', at: '2026-03-10T17:00:00Z' },
  async (app) => {
    await app.button(/Pregnant/).click();
    await app.page.getByRole('radio', { name: /Leo/ }).locator('visible=true').first().click();
    await openReminders(app);
    await app.offline();
    await app.advance(31_000);

    const switches = app.page.getByRole('switch').locator('visible=true');
    const [on, time] = [await switches.first().getAttribute('aria-checked'), await switches.first().textContent()];
    await switches.first().click();
    await app.page.clock.runFor(1000);
    assert.notEqual(await switches.first().getAttribute('aria-checked'), on, `${time} did not change`);
    await app.press('Add New');
    await day(app, 'Friday').click();
    await setTime(app, '3', '07', 'PM');
    await app.press('Save');
    await app.page.clock.runFor(1000);
    await app.sees('No internet connection');
    await app.press('OK');
    assert.equal(await day(app, 'Friday').getAttribute('aria-checked'), 'true');

    await app.online();
    await app.advance(31_000);
    await app.until(async () => (await app.requests('POST', /reminder$/))[0]?.status === 200, 'the change is sent');
  },
);

journey('without permission a reminder waits for the settings', { account: 'family' }, async (app) => {
  await app.page.evaluate("localStorage.push_permission = 'denied'");
  await openReminders(app);
  await app.press('Add New');
  await app.press(/SELECT/);
  await app.press('Save');
  await app.press('Later');
  await app.press('OK');
  await app.press('Save');
  await app.press('Yes'); // asked once, the answer of the system does not matter
  await reminder(app, '09:41 AM').click();
  await app.sees('Set Up Notifications');
  await app.press('Later');
  await app.press('OK');

  await app.press('Add New');
  await day(app, 'Friday').click();
  await setTime(app, '3', '07', 'PM');
  await app.press('Save');
  await app.press('Now');
  await app.sees(/in the settings of your browser/);
  await app.press('OK');
  await app.turnTo('hidden');
  await app.page.evaluate("localStorage.push_permission = 'granted'");
  await app.turnTo('visible');
  await reminder(app, '03:07 PM').waitFor();
});

journey(
  'a reminder that the other parent removes leaves what is being set in it',
  { account: 'parent', at: '2026-03-10T17:00:00Z' },
  async (mother) => {
    const father = await mother.otherPhone('parent');
    for (const app of [mother, father]) {
      await app.button(/Pregnant/).click();
      await app.page.getByRole('radio', { name: /^Leo/ }).click();
      await openReminders(app);
    }
    await mother.press('Edit 05:15 PM'); // Tuesday and Saturday
    await day(mother, 'Friday').click();
    await father.press('Edit 05:15 PM');
    await father.press('Delete');
    await reminder(father, '05:15 PM').waitFor({ state: 'hidden' });

    await mother.advance(30_000);
    await mother.press('Save');
    await reminder(mother, '05:15 PM').waitFor();
    const [sent] = (await mother.requests('POST', /reminder$/)).slice(-1);
    const { day_mon, day_tue, day_fri, day_sat } = (sent?.body ?? {}) as Record<string, number>;
    assert.deepEqual([day_mon, day_tue, day_fri, day_sat], [0, 1, 1, 1]);
  },
);

journey(
  'an open reminder shows what the other parent has set, but for what is chosen in it',
  { account: 'family', at: '2026-03-10T17:00:00Z' },
  async (father) => {
    const mother = await father.otherPhone('family');
    await openReminders(father);
    await father.press('Add New');
    await day(father, 'Monday').click();
    await father.press('Save');
    await reminder(father, '09:41 AM').waitFor();
    await mother.advance(30_000);
    for (const app of [mother, father]) {
      if (app === mother) await openReminders(app);
      await app.press(/^Edit/);
    }
    await day(mother, 'Tuesday').click();
    await setTime(father, '8', '15', 'AM');
    await father.press('Update');
    await reminder(father, '08:15 AM').waitFor();

    await mother.advance(30_000);
    await mother.button(/^At this time.*15/).waitFor();
    assert.ok(await day(mother, 'Tuesday').isChecked());
    await mother.press('Update');
    await reminder(mother, '08:15 AM').waitFor();
  },
);
