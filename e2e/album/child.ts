import { AGE, type Tour, tour } from './tour';

const AT = '2026-03-10T17:00:00Z';

/** Android has a picker of its own. */
async function chooseRelation(app: Tour) {
  if (app.device === 'android') {
    await app.page.locator('select').locator('visible=true').last().selectOption({ index: 2 });
    return;
  }
  await app.page.getByRole('radio').locator('visible=true').nth(2).click();
  await app.press('Done');
}

tour('child', { account: 'family' }, async (app) => {
  const last = () => app.page.getByRole('textbox').locator('visible=true').last();
  await app.see('settings', () => app.press('Child settings'));
  await app.see('settings being typed', () => app.page.getByRole('textbox').locator('visible=true').first().click());
  await app.see('settings below', () => app.scroll(900));
  await app.see('photo', () => app.press('Add Photo'));
  await app.dismiss();
  await app.see('sharing', () => app.tab('Share Child').click());
  await app.see('share with', () => app.press('Add New'));
  await app.see('share being typed', () => last().click());
  if (app.device !== 'android') await app.see('relation', () => app.press(/Relation|Relación/));
  await app.see('access', async () => {
    await chooseRelation(app);
    await app.page.getByRole('textbox').locator('visible=true').first().fill('Tina');
    await last().fill('tina@example.test');
    await app.press('NEXT');
  });
  await app.see('access of milestones', () => app.press(/^(Milestones|Hitos|Logros).*, /));
  await app.dismiss();
  await app.see('access below', () => app.scroll(900));
  await app.see('reminders', () => app.tab('Reminders').click());
  await app.see('new reminder', () => app.press('Add New'));
  await app.see('time', () => app.press(/^(At this time|A esta hora)/));
});

tour('new child', { account: 'family' }, async (app) => {
  await app.see('empty', async () => {
    await app.button(AGE).click();
    await app.press('Add Baby');
  });
  await app.see('date', () => app.press(/Date of birth|Fecha de nac/));
  await app.dismiss();
  if (app.device !== 'android') await app.see('relationship', () => app.press(/I am the child|relaci.n con/));
  await app.dismiss();
  await app.see('expected', () => app.page.getByRole('radio').locator('visible=true').nth(1).click());
});

tour('milestones', { account: 'parent', at: AT }, async (app) => {
  await app.chooseChild(/^Mia/);
  await app.see('list', () => app.tab('Milestones').click());
  await app.see('ticked', () => app.page.getByRole('checkbox').locator('visible=true').first().click());
  await app.see('details', () => app.text(/^(Reached|Logrado)/).click());
  await app.dismiss();
  await app.see('my child', () => app.tab('My Child').click());
  await app.see('my child below', () => app.scroll(700));
  await app.see('activities report', () => app.page.getByRole('tab').locator('visible=true').nth(1).click());
  await app.see('activities report below', () => app.scroll(700));
  await app.see('growth', () => app.tab('Vitals').click());
  await app.see('growth below', () => app.scroll(700));
  await app.see('new growth entry', () => app.press('+ Add New'));
  await app.see('growth being typed', () => app.page.getByRole('textbox').locator('visible=true').last().click());
});
