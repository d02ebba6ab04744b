import { tour } from './tour';

const AT = '2026-03-10T17:00:00Z';

tour('first pages', {}, async (app) => {
  await app.see('welcome');
  for (const page of ['age', 'benefits', 'films']) await app.see(page, () => app.press(/^(NEXT|SIGUIENTE)$/i));
  await app.see('film', async () => {
    await app.press(/^Paus\w*: /);
    await app.button('Got it').waitFor();
    await app.press(/^(Play|Reproducir): /);
  });
  await app.dismiss();
  for (const page of ['experts', 'Zuvi']) await app.see(page, () => app.press(/^(NEXT|SIGUIENTE)$/i));
  await app.see('child before the sign-up', () => app.press(/^(NEXT|SIGUIENTE)$/i));
  await app.see('child being typed', () => app.page.getByRole('textbox').locator('visible=true').first().click());
});

tour('ways in', {}, async (app) => {
  const first = () => app.page.getByRole('textbox').locator('visible=true').first();
  const second = () => app.page.getByRole('textbox').locator('visible=true').nth(1);
  await app.see('address', () => app.press(/already|Ya tienes/i));
  await app.see('address being typed', () => first().click());
  await app.see('password', async () => {
    await first().fill('parent@example.test');
    await app.press(/^(NEXT|SIGUIENTE)$/i);
    await app.page.locator('input[type=password]').locator('visible=true').first().click();
  });
  await app.see('forgotten', () => app.page.getByRole('link').locator('visible=true').first().click());
  await app.see('sign-up', async () => {
    await app.restart();
    await app.press(/already|Ya tienes/i);
    await first().fill('new@code-org.test');
    await app.press(/^(NEXT|SIGUIENTE)$/i);
    await app.page.locator('input[type=password]').locator('visible=true').first().waitFor();
  });
  await app.see('sign-up being typed', () => second().click());
  await app.see('sign-up last name', () => app.page.getByRole('textbox').locator('visible=true').last().click());
  await app.see('terms', () => app.page.getByRole('link').locator('visible=true').first().click());
  await app.see('code', async () => {
    await app.press('Close');
    await app.page.locator('input[type=password]').locator('visible=true').first().fill('secret1');
    await app.field('First name').fill('Ana');
    await app.press(/GET STARTED|COMENCEMOS/i);
    await app.field('Verification code').click();
  });
  await app.see('new password by the mailed link', async () => {
    await app.page.close();
    await app.open('wiggleloom://resetpassword/abc/ana%2Bbaby@example.test');
    await app.page.locator('input[type=password]').locator('visible=true').first().click();
  });
});

tour('no child', { account: 'empty', at: AT }, async (app) => {
  await app.see('home');
  await app.see('activities', () => app.tab('Activities').click());
  await app.see('milestones', () => app.tab('Milestones').click());
  await app.see('articles', () => app.tab('Articles').click());
});
