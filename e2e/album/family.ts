import { restartAfterRuns } from '../saved';
import { AGE, type Tour, tour } from './tour';

const AT = '2026-03-10T17:00:00Z';

tour('home', { account: 'family' }, async (app) => {
  await app.see('program', () => app.page.getByRole('tabpanel').getByRole('button').nth(3).waitFor());
  await app.see('children', () => app.button(AGE).click());
  await app.page.keyboard.press('Escape');
  for (const part of [1, 2, 3, 4, 5, 6]) await app.see(`feed ${part}`, () => app.scroll(700));
  await app.see('program again', () => app.press(/^(Daily Program|Programa diario)/));
  await app.see('activity', () => app.page.getByRole('tabpanel').getByRole('button').nth(3).click());
  await app.see('activity below', () => app.scroll(900));
  await app.see('film', () => app.press('Play'));
  await app.see('how was it', async () => {
    await app.page.waitForTimeout(10_500);
    await app.press('Close');
  });
  await app.press('Close');
  await app.see('tomorrow', () => app.tab(/(Tomorrow|Mañana)$/).click());
  await app.see('materials', () => app.page.getByRole('link').locator('visible=true').first().click());
});

/** Only iPhones offer it. */
async function deleteAccount(app: Tour) {
  await app.see('delete account', () => app.page.getByRole('link').locator('visible=true').last().click());
  await app.see('why', () => app.press('Yes, delete'));
  await app.see('why being typed', async () => {
    await app.press('Other');
    await app.page.getByRole('textbox').locator('visible=true').last().click();
  });
}

tour('drawer', { account: 'parent' }, async (app) => {
  await app.see('drawer', () => app.press('Menu'));
  await app.see('account', () => app.press('Edit Account & Language'));
  await app.see('account being typed', () => app.page.getByRole('textbox').locator('visible=true').last().click());
  await app.see('new password', () => app.press(/^(CHANGE PASSWORD|CAMBIAR CONTRASEÑA)$/));
  await app.see('new password being typed', () =>
    app.page.getByRole('dialog').locator('input[type=password]').last().click(),
  );
  if (app.device !== 'android') {
    await app.press('Close');
    await deleteAccount(app);
  }
  await app.restart();
  for (const page of ['App Tutorial', 'Frequently Asked Questions', 'About Us', 'Terms of Service', 'Privacy Policy']) {
    await app.see(page, async () => {
      await app.press('Menu');
      await app.press(page);
    });
    await app.press('Close');
  }
  await app.press('Menu');
  await app.see('whole catalogue', () => app.press(/^(Browse All|Explorar Act)/));
  await app.see('whole catalogue by age', () => app.tab('By Age').click());
});

tour('questions', { account: 'parent' }, async (app) => {
  await restartAfterRuns(app, 5);
  await app.see('enjoyed', () => app.button('Not really').waitFor());
  await app.see('why not', async () => {
    await app.press('Not really');
    await app.page.getByRole('dialog', { name: /easier|facilita/ }).waitFor();
  });
  await app.see('details', () => app.press(/Not really|La verdad, no/));
  await app.see('thanks', async () => {
    await app.press(/The classes|Las clases/);
    await app.button('Contact support').waitFor();
  });
});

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
  await app.page.keyboard.press('Escape');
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
  await app.page.keyboard.press('Escape');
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
  await app.page.keyboard.press('Escape');
  if (app.device !== 'android') await app.see('relationship', () => app.press(/I am the child|relaci.n con/));
  await app.page.keyboard.press('Escape');
  await app.see('expected', () => app.page.getByRole('radio').locator('visible=true').nth(1).click());
});

tour('milestones', { account: 'parent', at: AT }, async (app) => {
  await app.chooseChild(/^Mia/);
  await app.see('list', () => app.tab('Milestones').click());
  await app.see('ticked', () => app.page.getByRole('checkbox').locator('visible=true').first().click());
  await app.see('details', () => app.text(/^(Reached|Logrado)/).click());
  await app.page.keyboard.press('Escape');
  await app.see('my child', () => app.tab('My Child').click());
  await app.see('my child below', () => app.scroll(700));
  await app.see('activities report', () => app.page.getByRole('tab').locator('visible=true').nth(1).click());
  await app.see('activities report below', () => app.scroll(700));
  await app.see('growth', () => app.tab('Vitals').click());
  await app.see('growth below', () => app.scroll(700));
  await app.see('new growth entry', () => app.press('+ Add New'));
  await app.see('growth being typed', () => app.page.getByRole('textbox').locator('visible=true').last().click());
});
