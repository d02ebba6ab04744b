import { checkAccessibility } from '../accessibility';
import { type AppInBrowser, journey } from '../harness';

/** Looks at each screen once what it shows has come; all that is found is told together. */
async function lookAt(app: AppInBrowser, screens: [name: string, open: () => Promise<unknown>][]) {
  const faults: string[] = [];
  for (const [name, open] of screens) {
    await open();
    await app.page.waitForTimeout(1500);
    await checkAccessibility(app.page).catch((error: Error) => faults.push(`${name}: ${error.message}`));
  }
  if (faults.length > 0) throw new Error(faults.join('\n'));
}

journey('every tab and the drawer serve assistive technology', { account: 'parent' }, (app) =>
  lookAt(app, [
    ...['Today', 'Activities', 'Milestones', 'Learn', 'Articles', 'My Child'].map(
      (name): [string, () => Promise<unknown>] => [name, () => app.tab(name).click()],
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
