import assert from 'node:assert/strict';
import { type AppInBrowser, journey } from '../harness';

const AT = '2026-03-10T17:00:00Z';
const DAY = { account: 'parent', at: AT };

async function relate(app: AppInBrowser, to: string) {
  await app.press(/^I am the child's/);
  await app.page.getByRole('radio', { name: to, exact: true }).click();
  await app.press('Done');
}

async function pick(app: AppInBrowser, field: RegExp) {
  await app.press(field);
  await app.press('Confirm');
}

const nameIs = (app: AppInBrowser, name: string) =>
  app.until(async () => (await app.field(/First name/).inputValue()) === name, `the form holds "${name}"`);

/** The father enters on his phone that the baby has come. */
async function enterBirth(app: AppInBrowser) {
  await app.press('Child settings');
  await app.page.getByRole('radio', { name: 'Here' }).click();
  await app.page.getByRole('radio', { name: 'Girl' }).click();
  await app.write(/First name/, 'Noa');
  await pick(app, /Date of birth/);
  await app.press('Update');
  await app.button(/^Noa.*Newborn/).waitFor();
}

journey('a form that was open when the baby came leaves its birth', DAY, async (mother) => {
  const father = await mother.otherPhone('parent');
  await mother.press('Child settings');
  await enterBirth(father);

  await relate(mother, 'Other');
  await mother.press('Update');
  await mother.button(/^Noa.*Newborn/).waitFor();
  await father.advance(30_000);
  await father.button(/^Noa.*Newborn/).waitFor();
});

journey('an open form shows what the other parent has saved, but for what is typed in it', DAY, async (mother) => {
  const father = await mother.otherPhone('parent');
  await mother.press('Child settings');
  await mother.page.getByRole('radio', { name: 'Boy' }).click();
  await enterBirth(father);
  await mother.advance(30_000);
  await nameIs(mother, 'Noa');
  assert.ok(await mother.page.getByRole('radio', { name: 'Boy' }).isChecked());
});

journey('the profile of a baby that is late can be saved', DAY, async (app) => {
  const days = 65; // five after the due date
  await app.control('advance', { ms: days * 86_400_000 });
  const later = await app.otherPhone('parent', { at: new Date(Date.parse(AT) + days * 86_400_000).toISOString() });
  await later.press('Child settings');
  await later.write(/First name/, 'Noa');
  await later.press('Update');
  await later.button(/^Noa.*Pregnant/).waitFor();
});

/** For a child that is expected today. */
async function addTwin(app: AppInBrowser) {
  await app.button(/No Child|Pregnant/).click();
  await app.page.getByRole('dialog').getByRole('button', { name: 'Add Baby' }).click();
  await app.page.getByRole('radio', { name: 'Coming soon' }).click();
  await relate(app, 'Mother');
  await pick(app, /Expected due date/);
  await app.press('Save');
}

for (const [what, fault] of [
  ['is refused', { status: 503 }],
  ['has no answer', { unheard: true }],
] as const) {
  journey(
    `the second of expected twins is saved, also when its first try ${what}`,
    { account: 'empty' },
    async (app) => {
      await addTwin(app);
      await app.button(/Pregnant/).waitFor();
      await app.control('fail', { method: 'POST', path: '/kids', ...fault });
      await addTwin(app);
      if ('status' in fault) {
        await app.press('OK');
        await app.press('Save');
      }
      await app.button(/Pregnant/).click();
      const twins = app.page.getByRole('dialog').getByRole('radio', { name: /Pregnant/ });
      await app.until(async () => (await twins.count()) === 2, 'both twins are there');
    },
  );
}
