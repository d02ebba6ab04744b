import { tour } from './tour';

const AT = '2026-03-10T17:00:00Z';

tour('classes', { account: 'parent', spanish: 'es', at: AT }, async (app) => {
  await app.see('explore', async () => {
    await app.tab('Learn').click();
    await app.page
      .getByRole('button', { name: /^(My List|Mi lista): /i })
      .first()
      .waitFor({ state: 'attached' });
  });
  await app.see('search', () => app.page.getByRole('textbox').locator('visible=true').first().click());
  await app.see('results', async () => {
    await app.page.getByRole('textbox').locator('visible=true').first().fill('a');
    await app.page.keyboard.press('Enter');
  });
  await app.press('Close');
  for (const part of [1, 2, 3, 4, 5]) await app.see(`explore ${part}`, () => app.scroll(700));
  await app.see('instructor', () => app.press(/^(View Profile|Ver perfil)/i));
  await app.see('instructor below', () => app.scroll(900));
  await app.press('Back');
  await app.see('articles', () => app.tab('Articles').click());
  await app.see('my classes', () => app.follow('classes/myclasses'));
  await app.see('on demand', () => app.tab('On-Demand').click());
});

tour('a class', { account: 'parent', spanish: 'es', at: AT }, async (app) => {
  const [short, long] = app.language === 'es' ? [83, 81] : [13, 1];
  await app.tab('Today').waitFor();
  const open = async (id: number) => {
    await app.follow(`classes/${id}`);
    await app.button('Show Dates').waitFor();
  };
  await app.see('details', () => open(short));
  await app.see('details below', () => app.scroll(900));
  await app.see('details end', () => app.scroll(9000));
  await app.see('live class', () => open(long));
  await app.see('dates', () => app.press('Show Dates'));
  await app.see('other dates', () => app.press(/Suggest here|Sugiérelo/));
  await app.dismiss();
  await app.see('confirm', async () => {
    await app.page
      .getByRole('dialog')
      .getByRole('button', { name: /4 Lessons|1 Lecci/, disabled: false })
      .last()
      .click();
    await app.advance(1000);
  });
  await app.see('enrolled', async () => {
    await app.press('Confirm and Join');
    await app.button('No Thanks').waitFor();
  });
  await app.see('my new class', () => app.press('Close'));
  await app.see('topic', () => app.follow('classes/browse/9'));
  await app.see('topic below', () => app.scroll(900));
  await app.see('event', () => app.follow('events/classes/default/92'));
});

tour('my class', { account: 'parent', spanish: 'es', at: AT }, async (app) => {
  await app.see('classroom', async () => {
    await app.tab('Learn').click();
    await app.tab('My Classes').click();
    await app.press('Go To Classroom');
  });
  if (app.language === 'en') await app.see('reschedule', () => app.press('Reschedule')); // the others have one date
  await app.dismiss();
  await app.see('cancel', () => app.press('Cancel'));
  await app.press(/^No$/);
  await app.see('classroom below', () => app.scroll(900));
  await app.see('chats', () => app.tab(/^Chat/).click());
  await app.see('chat', () => app.button(app.language === 'es' ? /^Grupo de clase/ : /^Class Group/).click());
  await app.see('chat being typed', () => app.page.getByRole('textbox').locator('visible=true').first().click());
  await app.see('chat message', async () => {
    await app.page.keyboard.type('Hola!');
    await app.page.keyboard.press('Enter');
    await app.advance(1000);
  });
});
