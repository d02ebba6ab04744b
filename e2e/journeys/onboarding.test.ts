import assert from 'node:assert/strict';
import { journey } from '../harness';
import { isSaved, restartAfterRuns } from '../saved';

journey('shows a new family what suits the age of its child', {}, async (app) => {
  const heading = (name: string | RegExp) => app.page.getByRole('heading', { name }).locator('visible=true').waitFor();
  await heading('Welcome to Wiggleloom!');
  await app.press('NEXT');
  await app.page.getByRole('radio', { name: /on the way/ }).click();
  await app.sees('Support Your Pregnancy');
  await app.press('NEXT');
  await app.press(/^Pause: Support your child/);
  await app.press(/^Play: Head Lift/);
  await app.press('Got it');
  await app.button(/^Pause: Support your child/).waitFor();
  await app.press('NEXT');
  await heading(/leading prenatal/);
  await app.press('NEXT');
  await app.press('NEXT');
  await app
    .field(/due date/i)
    .or(app.button(/due date/i))
    .first()
    .waitFor();
  await app.press('Close');
  await heading(/parenting expert, Zuvi/); // where it was left
});

journey('asks in the sixth run whether the app is enjoyed, and if not, why', { account: 'parent' }, async (app) => {
  await isSaved(app, 'More for outside'); // earlier runs have brought the questions
  await restartAfterRuns(app, 5);
  await app.sees('Are you enjoying Wiggleloom?');
  await app.press('Not really');
  await app.sees(/make your day with your child easier/);
  await app.press('Not really');
  await app.press('The activities');
  await app.control('fail', { method: 'POST', path: '/userfeedback', status: 503 });
  await app.press('More for outside');
  await app.sees('Thank you for letting us know!');
  await app.press('Close');
  await app.tab('Today').click();
  const taken = async () => (await app.requests('POST', '/userfeedback')).find(({ status }) => status === 200);
  await app.until(async () => Boolean(await taken()), 'the answers arrive at the second try');
  const sent = await taken();
  assert.deepEqual(sent?.body, {
    user_feedback_id: 2,
    question_id_1: 1,
    answer_id_1: 11,
    question_id_2: 2,
    answer_id_2: 21,
    question_id_3: 3,
    answer_id_3: 32,
    connect: '0',
  });
});

journey('brings what a parent is thanked for, however the thanks are left', { account: 'parent' }, async (app) => {
  await isSaved(app, 'More for outside');
  await restartAfterRuns(app, 5);
  await app.press('Not really');
  await app.press('Yes, it does');
  await app.page.getByRole('textbox').locator('visible=true').first().fill('Where are the songs?');
  await app.press('Continue');
  await app.sees(/Thank you for your feedback/);
  await app.page.goBack();
  const sent = async () => (await app.requests('POST', '/userfeedback')).map(({ body }) => body as { other?: string });
  await app.until(async () => (await sent()).length > 0, 'the feedback arrives');
  assert.deepEqual(
    (await sent()).map(({ other }) => other),
    ['Where are the songs?'],
  );
});
