import { AppInBrowser, journey } from '../harness';
import { isSaved } from '../saved';

const holds = (app: AppInBrowser, field: string | RegExp, text: string) =>
  app.until(async () => (await app.field(field).inputValue()) === text, `${field} holds "${text}"`);

/** A link to an article is tapped while the app is open. */
async function followLink(app: AppInBrowser) {
  await app.followLink('https://web.example.test/articles.php?article_id=812');
  await app.sees('Screens: what is fine, and what can wait');
}

journey('a question to Zuvi waits in its field until it is sent', { account: 'parent' }, async (app) => {
  const question = 'She wakes at four each night, and\nthen wants to play.';
  await app.press(/Zuvi/);
  await app.press('Got it');
  await app.write('Start Typing...', question);
  await isSaved(app, 'wants to play');
  await app.restart();
  await app.press(/Zuvi/);
  await app.press('Got it');
  await holds(app, 'Start Typing...', question);
  await app.press('Send');
  await app.sees('Stay calm');
  await app.press('Back');
  await app.press(/Zuvi/);
  await app.press('Got it');
  await holds(app, 'Start Typing...', '');
});

journey('a link leaves what was entered about a child', { account: 'family' }, async (app) => {
  await app.press('Child settings');
  const name = await app.field(/First name/).inputValue();
  await app.write(/First name/, 'Mara');
  await followLink(app);
  await app.press('Back');
  await app.press('Child settings');
  await app.sees('Not everything is saved yet');
  await holds(app, /First name/, 'Mara');
  await app.press('Close');
  await app.press('Child settings');
  await holds(app, /First name/, name);
  await app.press('Close');

  const newEntry = async () => {
    await app.tab('My Child').click();
    await app.tab('Vitals').click();
    await app.press('+ Add New');
  };
  await newEntry();
  await app.write('Weight (lbs)', '17');
  await followLink(app);
  await app.press('Back');
  await newEntry();
  await holds(app, 'Weight (lbs)', '17');
  await app.press('Save');
  await app.page.getByRole('dialog').waitFor({ state: 'detached' });
  await app.press('+ Add New');
  await holds(app, 'Weight (lbs)', '');
});

const AT = '2026-03-10T17:00:00Z';

journey(
  'a growth entry left behind says from which day it is, unless it has arrived',
  { account: 'family', at: AT },
  async (app) => {
    const newEntry = async (phone: AppInBrowser) => {
      await phone.tab('My Child').click();
      await phone.tab('Vitals').click();
      await phone.press('+ Add New');
    };
    await newEntry(app);
    await app.write('Weight (lbs)', '17');
    await app.control('fail', { method: 'POST', path: '/kids/*/vitals', silent: true });
    await app.press('Save');
    await isSaved(app, '"addVitals"');
    await app.restart();
    await app.until(
      async () => (await app.requests('POST', /vitals$/)).some(({ status }) => status < 300),
      'the entry arrives',
    );
    await newEntry(app);
    await holds(app, 'Weight (lbs)', '');
    await app.write('Weight (lbs)', '18');
    await isSaved(app, '"lbs":"18"');
    await app.page.close();

    await app.control('advance', { ms: 86_400_000 });
    const nextDay = new AppInBrowser(app.sandbox, app.context, { at: '2026-03-11T17:00:00Z' });
    await nextDay.open();
    await newEntry(nextDay);
    await nextDay.sees('Entered on March 10, not saved yet');
    await holds(nextDay, 'Weight (lbs)', '18');
  },
);
