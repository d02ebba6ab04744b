import { checkAccessibility } from '../accessibility';
import { type AppInBrowser, journey } from '../harness';

type Screen = [name: string, open: () => Promise<unknown>];

/** Looks at each screen once what it shows has come; all that is found is told together. */
async function lookAt(app: AppInBrowser, screens: Screen[]) {
  const faults: string[] = [];
  for (const [name, open] of screens) {
    await open();
    await app.page.waitForTimeout(1500);
    await checkAccessibility(app.page).catch((error: Error) => faults.push(`${name}: ${error.message}`));
  }
  if (faults.length > 0) throw new Error(faults.join('\n'));
}

const first = (app: AppInBrowser, role: 'textbox' | 'link' | 'checkbox') =>
  app.page.getByRole(role).locator('visible=true').first();

journey('every tab and the drawer serve assistive technology', { account: 'parent' }, (app) =>
  lookAt(app, [
    ...['Today', 'Activities', 'Milestones', 'Learn', 'Articles', 'My Child'].map(
      (name): Screen => [name, () => app.tab(name).click()],
    ),
    ['the drawer', () => app.press('Menu')],
    ['the account', () => app.press('Edit Account & Language')],
  ]),
);

journey('so do the child settings and the assistant', { account: 'family' }, (app) =>
  lookAt(app, [
    ['the assistant', () => app.press(/Zuvi/)],
    ['a conversation', () => app.press('Got it')],
    [
      'the profile',
      async () => {
        await app.page.goBack();
        await app.press('Child settings');
      },
    ],
    ['the list of people', () => app.tab('Share Child').click()],
    ['a new person', () => app.press('Add New')],
    ['the reminders', () => app.tab('Reminders').click()],
    ['a new reminder', () => app.press('Add New')],
  ]),
);

journey('so do the program, the feed, milestones and growth', { account: 'family' }, (app) =>
  lookAt(app, [
    ['the feed', () => app.text('Poll of the Day').or(app.text('My Feed')).first().scrollIntoViewIfNeeded()],
    [
      'the date of a milestone',
      async () => {
        await app.tab('Milestones').click();
        await first(app, 'checkbox').click();
        await app.text(/^Reached/).click();
      },
    ],
    [
      'growth',
      async () => {
        await app.press('Close');
        await app.tab('My Child').click();
        await app.tab('Vitals').click();
      },
    ],
    ['a growth entry', () => app.press('+ Add New')],
    [
      'an activity', // the last one: who closes it after ten seconds is asked how it was
      async () => {
        await app.press('Close');
        await app.tab('Today').click();
        await app.page.getByRole('tabpanel').getByRole('button').nth(3).click();
      },
    ],
  ]),
);

journey('so do classes and articles', { account: 'parent' }, (app) =>
  lookAt(app, [
    [
      'the search for classes',
      async () => {
        await app.tab('Learn').click();
        await first(app, 'textbox').click();
      },
    ],
    ['a class', () => app.followLink('https://web.example.test/classes/13')],
    ['its dates', () => app.press('Show Dates')],
    ['an article', () => app.followLink('https://web.example.test/articles.php?article_id=812')],
    ['my classes', () => app.followLink('https://web.example.test/classes/myclasses')],
    ['a classroom', () => app.press('Go To Classroom')],
    ['its chats', () => app.tab(/^Chat/).click()],
    ['a chat', () => app.press(/^Class Group/)],
  ]),
);
