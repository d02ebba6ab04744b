import { tour } from './tour';

tour('activities', { account: 'parent' }, async (app) => {
  await app.chooseChild(/^Mia/);
  await app.see('by category', () => app.tab('Activities').click());
  await app.see('by milestone', () => app.tab('By Milestone').click());
  await app.see('by place', () => app.tab('By Place').click());
  await app.see('history', () => app.tab('History').click());
  await app.see('history below', () => app.scroll(900));
  await app.see('all', () => app.page.getByRole('link').locator('visible=true').first().click());
});

tour('articles', { account: 'parent', spanish: 'es' }, async (app) => {
  await app.see('list', async () => {
    await app.tab('Articles').click();
    await app.page.getByRole('button').filter({ hasText: /min/ }).first().waitFor();
  });
  await app.see('filter', () => app.press(/^(Filter|Filtrar)/));
  await app.dismiss();
  await app.see('keyword', () => app.page.getByRole('textbox').locator('visible=true').first().click());
  await app.see('article', () => app.page.getByRole('button').filter({ hasText: /min/ }).first().click());
  await app.see('article below', () => app.scroll(1200));
  await app.see('article end', () => app.scroll(20_000));
});

tour('Zuvi', { account: 'parent', spanish: 'es' }, async (app) => {
  await app.see('guidelines', () => app.press(/Zuvi/));
  await app.see('chat', () => app.press('Got it'));
  await app.see('being typed', () => app.page.getByRole('textbox').locator('visible=true').first().click());
  await app.see('answer', async () => {
    await app.page.getByRole('textbox').locator('visible=true').first().fill('How do I deal with tantrums?');
    await app.press('Send');
    await app.page.getByText(/Stay calm/).waitFor();
  });
});
