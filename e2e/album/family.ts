import { restartAfterRuns } from '../saved';
import { AGE, type Tour, tour } from './tour';

tour('home', { account: 'family' }, async (app) => {
  await app.see('program', () => app.page.getByRole('tabpanel').getByRole('button').nth(3).waitFor());
  await app.see('children', () => app.button(AGE).click());
  await app.dismiss();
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
