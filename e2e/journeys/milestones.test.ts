import assert from 'node:assert/strict';
import type { Locator } from 'playwright-core';
import { type AppInBrowser, journey } from '../harness';

const AT = '2026-03-10T17:00:00Z';

async function switchKid(app: AppInBrowser, from: RegExp, name: RegExp) {
  await app.press(from);
  await app.page.getByRole('radio', { name }).click();
}

const box = (app: AppInBrowser, at = 0) => app.page.getByRole('checkbox').locator('visible=true').nth(at);
const monthsChosen = (app: AppInBrowser) => app.months().getAttribute('aria-valuetext');
const isTicked = async (app: AppInBrowser, at = 0) => (await box(app, at).getAttribute('aria-checked')) === 'true';
const saves = async (app: AppInBrowser) =>
  (await app.requests('PUT', /milestones$/)).map(({ body }) => body as { achieveddate: string; uc: string });

journey(
  'ticks, dates and unticks a milestone, and keeps it through a restart',
  { account: 'family', at: AT },
  async (app) => {
    await app.tab('Milestones').click();
    await app.sees(/What milestones has/);
    assert.equal(await monthsChosen(app), '8 months');

    await box(app).click();
    await app.sees('Reached on Mar 10');
    await app.text('Reached on Mar 10').click();
    await app.press('Save'); // it was today
    await app.page.getByRole('dialog').waitFor({ state: 'detached' });
    await app.text('Reached on Mar 10').click();
    await app.button(/^Reached On/).click();
    await app.page.getByLabel('Day', { exact: true }).selectOption('4');
    await app.press('Set');
    await app.press('Save');
    await app.sees('Reached on Mar 04');
    await app.until(async () => (await saves(app)).length === 3, 'all are saved');
    assert.deepEqual(
      (await saves(app)).map(({ achieveddate, uc }) => [achieveddate, uc]),
      [
        ['2026-03-10', '0'],
        ['2026-03-10', '1'],
        ['2026-03-04', '1'],
      ],
    );

    await app.advance(1000); // written to the device
    await app.restart();
    await app.tab('Milestones').click();
    await app.sees('Reached on Mar 04');

    // a slip of the thumb
    await box(app).click();
    await app.text('Reached on Mar 04').waitFor({ state: 'hidden' });
    await box(app).click();
    await app.sees('Reached on Mar 04');
    await app.until(async () => (await saves(app)).at(-1)?.achieveddate === '2026-03-04', 'the day is saved again');

    // a change that the server refuses is taken back and told
    await app.control('fail', { method: 'PUT', path: '/kids/*/milestones', status: 400 });
    await box(app).click();
    await app.until(() => isTicked(app), 'the tick is back');
    await app.sees('Reached on Mar 04');
    await app.advance(2000);
    await app.sees(/could not be saved/);
  },
);

journey('follows the child, and explains what a guest may not change', { account: 'guest', at: AT }, async (app) => {
  await switchKid(app, /^Ida/, /Eva/);
  await app.tab('Milestones').click();
  await app.until(async () => (await monthsChosen(app)) === '10 months', 'Eva’s months show');
  await box(app).click();
  await app.sees(/don’t have access to edit milestones/);
  await app.press('Got it');
  assert.equal((await saves(app)).length, 0);

  await switchKid(app, /^Eva/, /Ida/);
  await app.tab('Milestones').click();
  await app.until(async () => (await monthsChosen(app)) === '0 months', 'Ida’s months show');
  await app.until(async () => (await app.page.getByRole('checkbox').locator('visible=true').count()) === 0, 'no boxes');
});

const openGrowth = async (app: AppInBrowser) => {
  await app.tab('My Child').click();
  await app.tab('Vitals').click();
  await app.sees('Growth Tracker');
};

journey('keeps what was typed when a growth entry cannot be saved', { account: 'family', at: AT }, async (app) => {
  await openGrowth(app);
  await app.press('+ Add New');
  await app.press('Save');
  await app.sees('Enter at least one field');
  await app.press('OK');

  await app.write('Weight (lbs)', '17');
  await app.write('Weight (oz)', '8');
  await app.control('fail', { method: 'POST', path: '/kids/*/vitals', status: 500 });
  await app.press('Save');
  await app.sees('Something went wrong');
  await app.press('OK');
  assert.equal(await app.field('Weight (lbs)').inputValue(), '17');
  await app.press('Save');
  await app.page.getByRole('dialog').waitFor({ state: 'detached' });
  await app.sees('17');

  // the height of the afternoon joins the weight of the morning
  await app.press('+ Add New');
  await app.write('Height (in)', '27');
  await app.press('Save');
  await app.page.getByRole('dialog').waitFor({ state: 'detached' });
  const last = (await app.requests('POST', /vitals$/)).at(-1)?.body as { weight: number; height: number };
  assert.deepEqual([last.weight.toFixed(3), last.height.toFixed(2)], ['7.945', '68.58']);

  // who doesn't wait for the answer has no form left in which to try again
  await app.control('fail', { method: 'POST', path: '/kids/*/vitals', status: 500, delay: 1000 });
  await app.press('+ Add New');
  await app.write('Weight (lbs)', '18');
  await app.press('Save');
  await app.page.keyboard.press('Escape');
  await app.page.getByRole('dialog').waitFor({ state: 'detached' });
  await app.sees('18');
  assert.equal(await app.text('Something went wrong').isVisible(), false);
});

journey('moves a growth entry to another day while offline', { account: 'family', at: AT }, async (app) => {
  await openGrowth(app);
  await app.press('+ Add New');
  await app.write('Head (in)', '17');
  await app.press('Save');
  await app.page.getByRole('dialog').waitFor({ state: 'detached' });

  await app.offline();
  await app.advance(31_000);
  await app.press('Edit Growth Vitals');
  await app.press(/2026-03-10/);
  await app.button(/^Date/).click();
  const day = app.page.getByLabel('Day', { exact: true });
  assert.equal((await day.locator('option').allTextContents()).at(-1), '10', 'no day to come can be chosen');
  await day.selectOption('2');
  await app.press('Set');
  await app.press('Save');
  await app.sees('2026-03-02');
  assert.equal(await app.button(/2026-03-10/).count(), 0);

  await app.advance(1000); // written to the device
  await app.restart();
  await app.online();
  await app.advance(31_000);
  await app.until(async () => (await app.requests('DELETE', /vitalsByDate/)).length === 1, 'the old day is deleted');
  const moved = (await app.requests('POST', /vitals$/)).at(-1);
  const deleted = (await app.requests('DELETE', /vitalsByDate/))[0];
  assert.equal((moved?.body as { date?: string } | undefined)?.date, '2026-03-02');
  assert.match(deleted?.path ?? '', /2026-03-10$/);
  assert.ok((moved?.n ?? 0) < (deleted?.n ?? 0), 'the new day is safe first');
});

journey('begins growth and history with the newest months', { account: 'family', at: AT }, async (app) => {
  await openGrowth(app);
  await switchKid(app, /^Joy/, /Rob/); // leads to another page: the chart is drawn out of view
  await app.button(/^Rob/).waitFor();
  await app.advance(5000);
  await app.tab('My Child').click();
  const isAtEnd = (what: Locator) =>
    what
      .locator('visible=true')
      .first()
      .evaluate((element) => {
        const isRow = (it: Element) =>
          it.scrollWidth > it.clientWidth + 10 && getComputedStyle(it).overflowX === 'auto';
        const row = [element, ...element.querySelectorAll('*')].find(isRow) ?? element.closest('[tabindex="0"]');
        return row !== null && row.scrollLeft > 10 && row.scrollLeft + row.clientWidth > row.scrollWidth - 2;
      });
  await app.until(() => isAtEnd(app.page.getByRole('img', { name: /Weight/ })), 'the latest weights are in view');
  await app.tab('Milestones').first().click();
  await app.until(() => isAtEnd(app.page.getByRole('img', { name: /^\d+: \d+%$/ })), 'the last months are in view');
});

journey(
  'an open growth entry shows what the other parent has measured, but for what is typed in it',
  { account: 'family', at: AT },
  async (father) => {
    const mother = await father.otherPhone('family');
    await openGrowth(father);
    await father.press('+ Add New');
    await father.write('Weight (lbs)', '17');
    await father.press('Save');
    await father.page.getByRole('dialog').waitFor({ state: 'detached' });
    await mother.advance(30_000);
    await openGrowth(mother);
    for (const app of [mother, father]) {
      await app.press('Edit Growth Vitals');
      await app.press(/2026-03-10/);
    }
    await mother.write('Head (in)', '16');
    await father.write('Weight (lbs)', '18');
    await father.press('Save');
    await father.button(/^2026-03-10.*18/).waitFor();

    await mother.advance(30_000);
    await mother.until(
      async () => (await mother.field('Weight (lbs)').inputValue()) === '18',
      'the new weight is in the open form',
    );
    await mother.press('Save');
    await mother.button(/^2026-03-10.*18.*16/).waitFor();
  },
);

journey('reports nothing of what the server has not told yet', {}, async (app) => {
  const catalogue = /\/v4\.8\/milestones\?/;
  let refused = 0;
  await app.context.route(catalogue, (route) => {
    refused += 1;
    return route.fulfill({ status: 503 });
  });
  await app.control('fail', { method: 'GET', path: '/users/*/kids', status: 503, times: 1000 });
  await app.signIn('parent');
  await app.tab('My Child').click();
  const again = app.button(/something is not right/);
  await again.waitFor();
  assert.equal(await app.text('Milestones Reached').isVisible(), false);
  await app.control('heal');
  const before = refused;
  await again.click();
  await app.sees('Milestones Reached');
  await app.until(() => refused > before, 'the catalogue is refused again');
  await again.waitFor(); // in place of the shares
  await app.context.unroute(catalogue);
  await again.dispatchEvent('click'); // at once: the app will soon ask by itself
  await app.page
    .getByRole('img', { name: /^\d+: \d+%$/ })
    .first()
    .waitFor({ state: 'attached' });
  await again.waitFor({ state: 'detached' });
});
