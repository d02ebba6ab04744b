import { tour } from './tour';

const AT = '2026-03-10T17:00:00Z';

tour('classes', { account: 'parent', at: AT }, async (app) => {
  await app.see('explore', async () => {
    await app.tab('Learn').click();
    await app.button(/^(My List|Mi lista): /i).waitFor();
  });
  await app.see('search', () => app.page.getByRole('textbox').locator('visible=true').first().click());
  await app.see('results', async () => {
    await app.page.getByRole('textbox').locator('visible=true').first().fill('a');
    await app.page.keyboard.press('Enter');
  });
  await app.press('Close');
  for (const part of [1, 2, 3, 4, 5]) await app.see(`explore ${part}`, () => app.scroll(700));
  await app.see('articles', () => app.tab('Articles').click());
  await app.see('my classes', () => app.follow('classes/myclasses'));
  await app.see('on demand', () => app.tab('On-Demand').click());
});

tour('a class', { account: 'parent', at: AT }, async (app) => {
  await app.tab('Today').waitFor();
  await app.see('details', () => app.follow('classes/13'));
  await app.see('details below', () => app.scroll(900));
  await app.see('details end', () => app.scroll(9000));
  await app.see('live class', () => app.follow('classes/1'));
  await app.see('dates', () => app.press('Show Dates'));
  await app.see('other dates', () => app.press(/Suggest|Sugi/));
  await app.see('confirm', async () => {
    await app.page.keyboard.press('Escape');
    await app.press('Show Dates');
    await app.page.getByRole('dialog').getByRole('button').locator('visible=true').nth(2).click();
    await app.advance(1000);
  });
  await app.see('topic', () => app.follow('classes/browse/9'));
  await app.see('event', () => app.follow('events/classes/default/92'));
  await app.see('chat', () => app.follow('classes/chat/1/103'));
  await app.see('chat being typed', () => app.page.getByRole('textbox').locator('visible=true').first().click());
});

tour('my class', { account: 'parent', at: AT }, async (app) => {
  await app.see('classroom', async () => {
    await app.tab('Learn').click();
    await app.tab('My Classes').click();
    await app.press('Go To Classroom');
  });
  await app.see('reschedule', () => app.press('Reschedule'));
  await app.page.keyboard.press('Escape');
  await app.see('cancel', () => app.press('Cancel'));
  await app.page.keyboard.press('Escape');
  await app.see('classroom below', () => app.scroll(900));
  await app.see('classroom chat', () => app.tab(/^Chat/).click());
});
