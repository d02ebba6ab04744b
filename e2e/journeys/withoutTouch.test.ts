/*
 * Works the app by keyboard alone, and judges each step by the role, name and state of the focused
 * control, as a screen reader would tell them. `reach` moves the focus there key by key, and
 * `press` and `type` build on it. `begins` touches no key: it waits until the app itself has put
 * the focus on the right place, as it must after a page or dialog opens or closes. Locators and
 * recorded requests only confirm the outcome.
 */
import assert from 'node:assert/strict';
import { type AppInBrowser, journey } from '../harness';

/** What a screen reader says of the control that has the focus: role, name and state, as in "checkbox Smiles [checked]". */
async function heard({ page }: AppInBrowser): Promise<string> {
  const focused = page.locator(':focus:is([role], button, input, textarea, h1, h2, h3)'); // a list to scroll has no name
  // Nothing suitable has the focus, for instance while a page changes. The empty text lets the
  // callers go on looking.
  if ((await focused.count()) === 0) return '';
  // A snapshot `- checkbox "Smiles" [checked]` gives "checkbox", "Smiles" and " [checked]", whose
  // leading space serves as the separator. A mark with a value, such as `[level=1]`, does not
  // match, so a heading is heard as "heading Joy".
  const [, role, name = '', state = ''] =
    /^- '?(\w+)(?: "(.*?)")?((?: \[\w+\])*)/.exec(await focused.ariaSnapshot()) ?? [];
  return `${role} ${name}${state}`;
}

/**
 * After 60 key presses without success `reach` gives up, so a control out of the keyboard's reach
 * ends in an error and not in an endless round.
 */
const MOST_STEPS = 60;

/** Goes from control to control until one is called so. */
async function reach(app: AppInBrowser, control: RegExp, by = 'Tab') {
  const passed: string[] = [];
  // Looks before it presses, so a control that already has the focus is not left. What was passed
  // is kept for the error message.
  const isThere = async () => {
    const now = await heard(app);
    if (control.test(now)) return true;
    assert.ok(passed.length < MOST_STEPS, `no ${control} among ${passed.join(', ')}`);
    passed.push(now);
    await app.page.keyboard.press(by);
    return false;
  };
  await app.until(isThere, `${control} is reached`);
}

/**
 * Radios, tabs and checkboxes are worked with Space in these journeys, most buttons with Enter.
 */
async function press(app: AppInBrowser, control: RegExp, key: 'Enter' | 'Space' = 'Enter') {
  await reach(app, control);
  await app.page.keyboard.press(key);
}

/**
 * The characters go to whatever has the focus, so the field has to be reached first.
 */
async function type(app: AppInBrowser, field: RegExp, text: string) {
  await reach(app, field);
  await app.page.keyboard.type(text);
}

/** A page or question has come, and begins with its name. */
const begins = (app: AppInBrowser, name: RegExp) =>
  app.until(async () => name.test(await heard(app)), `"${name}" has the focus`);

journey('a new family signs up, plays, rates and ticks without a touch', {}, async (app) => {
  await reach(app, /^slider Welcome/);
  // Two steps on and one back: both directions are tried, and the slider ends one step further.
  for (const key of ['ArrowRight', 'ArrowRight', 'ArrowLeft']) await app.page.keyboard.press(key);
  await press(app, /^radio .* younger/, 'Space');
  await app.sees('With Wiggleloom you will');
  await reach(app, /^button NEXT/);
  // Four presses, for slides 2 to 5, without reaching the button again: NEXT must keep the focus
  // while the slides change.
  for (let slide = 2; slide < 6; slide++) await app.page.keyboard.press('Enter');

  await begins(app, /^heading Tell us about your child/);
  await type(app, /^textbox First name/, 'Ada');
  await press(app, /^button Date of birth$/);
  await begins(app, /^dialog Date of birth/);
  await press(app, /^button Confirm/);
  // The `$` asks for the label without a relation after it, as it reads before one is chosen.
  await press(app, /^button I am the child's$/);
  await press(app, /^radio Mother/, 'Space');
  await press(app, /^button Done/);
  await press(app, /^button NEXT/);
  await begins(app, /^heading Join Wiggleloom/);
  await type(app, /^textbox Email/, 'ada.family@example.test');
  await press(app, /^button NEXT/);
  await type(app, /^textbox Password/, 'secret1');
  await type(app, /^textbox First name/, 'Eva');
  await press(app, /^button LET’S GET STARTED/);

  await begins(app, /^heading Daily Program: Today/);
  // One Tab from the heading must lead straight to the first activity.
  await app.page.keyboard.press('Tab');
  const activity = (await heard(app)).replace('button ', '');
  await app.page.keyboard.press('Enter');
  // The dialog must have the focus and bear the name of the button: "button X" becomes "dialog X".
  await app.until(async () => (await heard(app)) === `dialog ${activity}`, 'the activity is open');
  await press(app, /^button Just Right/, 'Space');
  await press(app, /^button Close/);

  await press(app, /^tab Milestones/, 'Space');
  await press(app, /^checkbox/, 'Space');
  // The focus stays on the same checkbox; waiting for `[checked]` shows that its state is
  // announced as well.
  await begins(app, /^checkbox .*\[checked\]/);
  for (const path of [/histories$/, /milestones$/]) {
    // Reading the same path does not count, only a request that tells the server something.
    const isTold = async () => (await app.requests(undefined, path)).some(({ method }) => method !== 'GET');
    await app.until(isTold, `${path} is told`);
  }
});

journey('invites somebody and removes the right person without a touch', { account: 'family' }, async (app) => {
  await begins(app, /^heading Daily Program: Today/);
  // The button lies before the heading that has the focus, so the way leads backwards.
  await reach(app, /^button Child settings/, 'Shift+Tab');
  await app.page.keyboard.press('Enter');
  await begins(app, /^heading Joy/);
  await press(app, /^tab Share Child/, 'Space');
  await press(app, /^button Add New/);
  await begins(app, /^heading Share Joy with/);
  await type(app, /^textbox Name/, 'Tina');
  await type(app, /^textbox Email/, 'tina@example.test');
  await press(app, /^button Relation to child/);
  await press(app, /^radio Aunt/, 'Space');
  await press(app, /^button Done/);
  await press(app, /^button NEXT/);
  await press(app, /^button Share Now/);
  await press(app, /^button Got it/);
  // Reaching her button shows that the invited person is in the list before somebody else is
  // removed.
  await reach(app, /^button Edit Tina/);

  await press(app, /^button Remove Helper/);
  await app.until(async () => (await app.requests('DELETE')).length > 0, 'the access has ended');
  await app.button('Edit Helper').waitFor({ state: 'detached' });
  // Both others must still be there, or the wrong entry has gone.
  for (const other of ['Caregiver', 'Tina']) await app.button(`Edit ${other}`).waitFor();
});

journey('stops a lesson and writes in a chat without a touch', { account: 'parent' }, async (app) => {
  const film = app.page.locator('video');
  const isStopped = () => film.evaluate((video: HTMLVideoElement) => video.paused);
  await press(app, /^tab Learn/, 'Space');
  await press(app, /^tab My Classes/, 'Space');
  await press(app, /^tab On-Demand/, 'Space');
  await press(app, /^button .*Bilingual from the Start/);
  await press(app, /^button Play: /);
  // The film has to run first, since `paused` is also true before it starts and the later check
  // would pass without Pause.
  await app.until(async () => !(await isStopped()), 'the lesson plays');
  await app.page.waitForTimeout(5000); // the controls would be gone after a touch
  await press(app, /^button Pause/, 'Space');
  await app.until(isStopped, 'the lesson is stopped');
  await press(app, /^button Back$/);
  // Going back must return the focus to the button that opened the film, and one page further up
  // to that of the class.
  await begins(app, /^button Play: /);
  await press(app, /^button Back$/);
  await begins(app, /^button .*Bilingual from the Start/);

  await press(app, /^tab Live Classes/, 'Space');
  await press(app, /^button Go To Classroom/);
  await press(app, /^tab Chat/, 'Space');
  await press(app, /^button Class Group/);
  await type(app, /^textbox Type a message/, 'Good night!');
  await app.page.keyboard.press('Enter');
  // The request proves that Enter sends the message; an emptied field alone would not.
  await app.until(async () => (await app.requests('POST', /chats/)).length > 0, 'the message has left');
});
