import assert from 'node:assert/strict';
import { type AppInBrowser, journey } from '../harness';
import { isSaved } from '../saved';

async function openZuvi(app: AppInBrowser) {
  await app.press(/Zuvi/);
  await app.press('Got it');
  await app.sees(/here to help you find/);
}

async function ask(app: AppInBrowser, question: string) {
  await app.write('Start Typing...', question);
  await app.press('Send');
}

const conversations = async (app: AppInBrowser) =>
  (await app.requests('POST', /\/chatbot/)).map(({ body }) => (body as { chat_ai_id: string }).chat_ai_id);

journey('asks Zuvi, and opens a class that it suggests', { account: 'parent' }, async (app) => {
  await openZuvi(app);
  await app.press('How do I deal with tantrums in public?');
  await app.sees('Stay calm');
  await ask(app, 'is <average ok? test:markup');
  await app.sees('is <average ok? test:markup');
  await app.until(async () => (await app.page.getByText('Stay calm').count()) === 2, 'the second answer is there');
  assert.equal(await app.page.getByText('Write to us').count(), 0); // the link tells its address instead
  assert.doesNotMatch(await app.page.title(), /script|picture/);
  const [first, second] = await conversations(app);
  assert.equal(first, '');
  assert.ok(second);
  const isAtEnd = () =>
    app.page.getByRole('log').evaluate((list) => list.scrollHeight - list.clientHeight - list.scrollTop < 5);
  await app.until(isAtEnd, 'the answer is in view');
  await app.field('Start Typing...').click();
  await app.until(isAtEnd, 'it stays in view above the keyboard');
  await app.button(/Gentle Sleep/).click();
  await app.sees('Class Description');
});

journey('closes the app while Zuvi is answering, and asks again', { account: 'parent' }, async (app) => {
  await openZuvi(app);
  await ask(app, 'test:slow one');
  await app.page.getByRole('status').first().waitFor();
  await isSaved(app, 'slow one');
  await app.restart();
  await app.press(/Zuvi/);
  await app.press('Got it');
  await app.sees(/try again in a couple of minutes/);
  await app.offline();
  await ask(app, 'two');
  await app.sees('No internet connection');
  await app.online();
  await ask(app, 'three');
  await app.sees('Stay calm');
});
