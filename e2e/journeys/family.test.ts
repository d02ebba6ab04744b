import assert from 'node:assert/strict';
import { type AppInBrowser, journey } from '../harness';

// What two phones of one family change at the same time, where a screen decides what is sent.

const OPTIONS = { account: 'family', at: '2026-03-10T17:00:00Z' };

const box = (app: AppInBrowser, name?: string) =>
  app.page.getByRole('checkbox', { name }).locator('visible=true').first();

/** The bodies of the changes that the server has taken. */
const taken = async (app: AppInBrowser, path: RegExp) =>
  (await app.requests(undefined, path))
    .filter(({ method, status }) => method !== 'GET' && status < 300)
    .map(({ body }) => body as Record<string, unknown>);

async function openAccess(app: AppInBrowser, person: string) {
  await app.press('Child settings');
  await app.tab('Share Child').click();
  await app.press(`Edit ${person}`);
  await app.press('NEXT');
}

journey(
  'a right that one parent withdraws stays withdrawn in a form that the other has open',
  OPTIONS,
  async (father) => {
    const mother = await father.otherPhone('family');
    await openAccess(mother, 'Helper');
    await openAccess(father, 'Helper');
    await box(father, 'Milestones Reports').click();
    await father.press('Update');
    await father.until(async () => (await taken(father, /settings$/)).length === 1, 'the right is withdrawn');

    await box(mother, 'Activities Reports').click();
    await mother.press('Update');
    await father.until(async () => (await taken(father, /settings$/)).length === 2, 'the other one, too');
    const areWithdrawn = async () => {
      const { access_param } = (await taken(father, /settings$/)).at(-1) ?? {};
      const { access_reports_milestones, access_reports_activities } = access_param as unknown as Record<
        string,
        number
      >;
      if (access_reports_milestones === 0 && access_reports_activities === 0) return true;
      await father.advance(10_000); // an old answer may have misled the second phone: the first one will see it
      return false;
    };
    await father.until(areWithdrawn, 'both are');
  },
);

async function measure(app: AppInBrowser, field: string, value: string) {
  await app.write(field, value);
  await app.press('Save');
  await app.page.getByRole('dialog').waitFor({ state: 'detached' });
}

journey('weight and height of a day come from two phones', OPTIONS, async (father) => {
  const mother = await father.otherPhone('family');
  for (const app of [father, mother]) {
    await app.tab('My Child').click();
    await app.tab('Vitals').click();
    await app.press('+ Add New');
  }
  await measure(father, 'Weight (lbs)', '17');
  await measure(mother, 'Height (in)', '27');
  await father.advance(31_000);
  for (const app of [father, mother]) {
    await app.press('Edit Growth Vitals');
    await app.button(/^2026-03-10.*17.*27/).waitFor();
  }
});

journey('a day that was only looked at stays as the other parent has set it', OPTIONS, async (father) => {
  const mother = await father.otherPhone('family');
  await father.tab('Milestones').click();
  await box(father).click();
  await father.sees('Reached on Mar 10');
  await mother.advance(31_000);
  await mother.tab('Milestones').click();
  await mother.text('Reached on Mar 10').click();
  await mother.button(/^Reached On/).waitFor();

  await father.text('Reached on Mar 10').click();
  await father.button(/^Reached On/).click();
  await father.page.getByLabel('Day', { exact: true }).selectOption('4');
  await father.press('Set');
  await father.press('Save');
  await father.sees('Reached on Mar 04');
  await father.until(async () => (await taken(father, /milestones$/)).length === 2, 'the day is saved');

  await mother.press('Save');
  await mother.advance(31_000);
  await mother.sees('Reached on Mar 04');
  assert.equal((await taken(father, /milestones$/)).at(-1)?.achieveddate, '2026-03-04');
});

journey('an activity is saved for no other child when its own is gone', OPTIONS, async (father) => {
  const mother = await father.otherPhone('family');
  const program = mother.page.getByRole('tabpanel', { name: 'Daily Program: Today' });
  await program.getByRole('button').nth(1).waitFor();
  await mother.advance(1000); // the page has come to rest
  await program.getByRole('button').nth(1).click();
  const sheet = mother.page.getByRole('dialog');
  await sheet.getByRole('button', { name: 'Just Right', exact: true }).waitFor();

  await father.press('Child settings');
  await father.press('Delete');
  await father.press(/yes/i);
  await father.until(async () => (await taken(father, /\/kids\/\d+$/)).length === 1, 'the child is deleted');
  await mother.advance(31_000);
  await sheet.waitFor({ state: 'detached' });
  await mother.button(/^(Rob|Liz)/).waitFor();
  assert.deepEqual(await taken(father, /histories$/), []);
});

journey('a child whom both parents delete takes no other with it', OPTIONS, async (father) => {
  const mother = await father.otherPhone('family');
  for (const app of [father, mother]) {
    await app.press('Child settings');
    await app.press('Delete');
  }
  await father.press('Yes, delete');
  await father.button(/^Liz/).waitFor();
  await mother.advance(31_000);
  await mother.sees('Liz');
  await mother.press('Yes, delete');
  await mother.page.getByRole('dialog').waitFor({ state: 'detached' });
  await mother.advance(31_000);
  await mother.button(/^Liz/).waitFor(); // at home: the settings would be hers by now
  assert.equal((await father.requests('DELETE')).length, 1);
});

journey('a profile that may no longer be changed shows nothing that was not saved', OPTIONS, async (mother) => {
  const grandmother = await mother.otherPhone('caregiver');
  await grandmother.button(/months/).click();
  await grandmother.page.getByRole('radio', { name: /^Joy/ }).locator('visible=true').first().click();
  await grandmother.press('Child settings');
  await grandmother.write(/First name/, 'Joyce');
  await openAccess(mother, 'Caregiver');
  await mother.text('Other Caregiver').click();
  await mother.press('Update');
  await mother.until(async () => (await taken(mother, /settings$/)).length === 1, 'the right is withdrawn');
  await grandmother.advance(31_000);
  await grandmother.sees(/Joy: Something you entered/);
  await grandmother.press('OK');
  assert.equal(await grandmother.field(/First name/).inputValue(), 'Joy');
});
