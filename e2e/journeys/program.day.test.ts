import assert from 'node:assert/strict';
import { isDeepStrictEqual } from 'node:util';
import { AppInBrowser, journey, newDevice, wordsOf } from '../harness';

const TODAY = 'Daily Program: Today';

const page = (app: AppInBrowser, title: string) => app.page.getByRole('tabpanel', { name: title });

/** The activities of a page in their order. */
async function activities(app: AppInBrowser, title = TODAY): Promise<string[]> {
  await page(app, title).getByText(title).waitFor();
  const rows = page(app, title).getByRole('button');
  await rows.nth(3).waitFor();
  const names = await Promise.all((await rows.all()).map(wordsOf));
  return names.filter((name) => !name.startsWith(title)); // the page's title can be pressed, too
}

async function finish(app: AppInBrowser, activity: string, answer: string) {
  await page(app, TODAY).getByRole('button', { name: activity, exact: true }).click();
  await app.press(answer);
  await app.press('Close');
}

/** Says how an activity went in the moment in which the answers appear. */
async function finishAtOnce(app: AppInBrowser, activity: string, answer: string) {
  await app.page.getByRole('dialog').waitFor({ state: 'detached' }); // the last one's answers have gone
  await app.page.evaluate(`{
    const watch = new MutationObserver(() => {
      const answer = document.querySelector('[role=dialog] [aria-pressed][aria-label="${answer}"]');
      if (!answer) return;
      watch.disconnect();
      answer.click();
    });
    watch.observe(document.body, { childList: true, subtree: true });
  }`);
  await page(app, TODAY).getByRole('button', { name: activity, exact: true }).click();
  await app.page.getByRole('button', { name: answer, pressed: true }).waitFor();
  await app.press('Close');
}

const ticks = (app: AppInBrowser, title: string) => page(app, title).getByRole('checkbox');

journey(
  'shows the same program on the first day, after a restart and on another device',
  { account: 'toddlers' },
  async (app) => {
    const drawn = await activities(app);
    assert.ok(drawn.length >= 6, `a day of ${drawn.length} activities`);
    await app.until(async () => (await app.requests('PUT', /todayProgram$/)).length >= 6, 'the days are saved');

    await app.restart();
    assert.deepEqual(await activities(app), drawn);

    assert.deepEqual(await activities(await app.otherPhone('toddlers')), drawn);
  },
);

/** Waits until a page has come to rest in the middle of the screen. */
async function isInView(app: AppInBrowser, title: string) {
  const isThere = async () => Math.abs((await page(app, title).boundingBox())?.x ?? -1) < 20;
  await app.until(isThere, `the page "${title}" is in view`);
  await app.page.getByRole('tab', { name: title, selected: true }).waitFor();
}

journey('begins with today, at a start and for another child', { account: 'family' }, async (app) => {
  const isToday = async () => {
    await activities(app);
    await isInView(app, TODAY);
  };
  await isToday();
  await app.press(/^Joy/);
  await app.page.getByRole('radio', { name: /Rob/ }).click();
  await app.button(/^Rob/).waitFor();
  await isToday();
  await app.restart();
  await isToday();
});

journey('turns a page only for who turns it, not for who scrolls', { account: 'toddlers' }, async (app) => {
  await activities(app);
  const middle: [number, number] = [200, 400];
  const drag = (across: number, down: number) => app.drag(middle, across, down);
  /** The browser tells of a place that the row has had before. */
  const tellLate = () =>
    page(app, TODAY).evaluate((shown) => {
      let row: Element | null = shown;
      while (row && row.scrollLeft === 0) row = row.parentElement;
      if (!row) throw new Error('the row stands at its first page');
      row.scrollLeft = 0;
    });

  await app.page.mouse.move(...middle);
  // up from the top: the program stays under the finger
  const scrolls = [() => app.page.mouse.wheel(0, -100), () => drag(10, 100), () => drag(-10, 100)];
  for (const scroll of scrolls) {
    await scroll();
    await tellLate();
    await isInView(app, TODAY);
  }
  await drag(-250, -200);
  await isInView(app, 'Daily Program: Tomorrow');
});

journey('praises the second and the fifth activity of a day', { account: 'toddlers' }, async (app) => {
  const [first = '', second = '', third = '', fourth = '', fifth = ''] = await activities(app);
  await finish(app, first, 'Just Right');
  await finishAtOnce(app, second, 'Too Easy');
  await app.sees('Great start!');
  await app.page.getByText('Great start!').click();
  await page(app, TODAY).getByRole('progressbar', { name: '40%' }).waitFor();
  for (const name of [`${first} Completed, Just Right`, `${second} Too Easy`, third]) {
    await page(app, TODAY).getByRole('button', { name, exact: true }).waitFor();
  }

  for (const activity of [third, fourth, fifth]) await finish(app, activity, 'Just Right');
  await app.sees("Thanks for completing today's program");
});

journey('asks how it went when nobody said so', { account: 'toddlers', at: '2026-03-10T17:00:00Z' }, async (app) => {
  const [first = '', second = ''] = await activities(app);
  const open = (name = first) => page(app, TODAY).getByRole('button', { name, exact: true }).click();
  await open();
  await app.advance(11_000);
  await app.press('Close');
  await app.sees('Was this activity');
  await app.advance(1000); // on its way down it cannot be hit
  await app.press('Close');

  // who does not want to say is not asked again that day
  await open();
  await app.advance(11_000);
  await app.press('Close');
  await app.advance(2000);
  assert.equal(await app.page.getByText('Was this activity').isVisible(), false);

  // a double tap is one answer
  await open(second);
  await app.advance(11_000);
  await app.press('Close');
  await app.sees('Was this activity');
  await app.advance(1000);
  await app.button('Just Right').dblclick();
  await page(app, TODAY).getByRole('progressbar', { name: '20%' }).waitFor();
  const told = async () => (await app.requests(undefined, /histories$/)).length;
  await app.until(async () => (await told()) > 0, 'it is told');
  await app.advance(2000);
  assert.equal(await told(), 1);
});

journey('invites to the program once a day, when the settings say so', {}, async (app) => {
  await app.control('settings', { remote_config: { todays_program_start: 'on' } });
  await app.restart();
  await app.signIn('toddlers');
  await app.press('Start');
  await activities(app);

  await app.restart();
  await activities(app);
});

journey(
  'moves on at midnight and keeps what was ticked',
  { account: 'toddlers', at: '2026-03-11T06:57:00Z' },
  async (app) => {
    const today = await activities(app);
    await app.tab('Daily Program: Tomorrow').click();
    const tomorrow = await activities(app, 'Daily Program: Tomorrow');
    await app.tab(TODAY).click();
    await finish(app, today[0] ?? '', 'Just Right');

    // what is open belongs to the day on which it was opened
    await app.advance(1000);
    await page(app, TODAY)
      .getByRole('button', { name: today[1] ?? '', exact: true })
      .click();
    await app.button('Just Right').waitFor();
    await app.advance(4 * 60_000);
    await app.press('Just Right');
    await app.press('Close');
    await app.advance(1000);
    assert.equal(await app.page.getByText('Was this activity').isVisible(), false);
    assert.deepEqual(await activities(app), tomorrow);
    await app.tab('Daily Program: Mar 10').click();
    assert.deepEqual(
      await ticks(app, 'Daily Program: Mar 10').evaluateAll((boxes) =>
        boxes.map((box) => box.getAttribute('aria-checked')),
      ),
      today.map((_, at) => String(at <= 1)),
    );
  },
);

journey(
  'sends what was ticked offline once, for its child and its day',
  { account: 'family', at: '2026-03-10T17:00:00Z' },
  async (app) => {
    const tick = async () => {
      await app.tab('Daily Program: Mar 9').click();
      await ticks(app, 'Daily Program: Mar 9').first().click();
      await page(app, 'Daily Program: Mar 9').getByRole('progressbar', { name: '20%' }).waitFor();
    };
    await activities(app);
    await app.press(/^Joy/);
    await app.page.getByRole('radio', { name: /Rob/ }).click();
    await activities(app);
    await app.until(async () => (await app.requests('PUT', /todayProgram$/)).length >= 12, 'the days are saved');

    await app.offline();
    await tick();
    await app.press(/^Rob/);
    await app.page.getByRole('radio', { name: /Joy/ }).click();
    await activities(app); // another child begins with today
    await tick();
    assert.equal((await app.requests('POST', /histories$/)).filter(({ status }) => status === 201).length, 0);

    await app.online();
    await app.advance(65_000);
    const saved = async () => (await app.requests('POST', /histories$/)).filter(({ status }) => status === 201);
    await app.until(async () => (await saved()).length >= 2, 'the marks are sent');
    await app.advance(65_000);
    const marks = await saved();
    assert.deepEqual(marks.map(({ path }) => path.match(/kids\/(\d+)/)?.[1]).sort(), ['151', '152']);
    assert.deepEqual(
      marks.map(({ body }) => (body as { dates: string }).dates),
      ['2026-03-09', '2026-03-09'],
    );
  },
);

const TWO_DAYS = 2 * 86_400_000;
const BEFORE = '2026-03-08T17:00:00Z';

journey(
  'still counts what was played offline when another phone has drawn the day',
  { account: 'toddlers', at: BEFORE },
  async (father) => {
    await activities(father);
    const daysSaved = async () => (await father.requests('PUT', /todayProgram$/)).length;
    await father.until(async () => (await daysSaved()) >= 6, 'the days are saved');
    const network = /\/(v4\.8|outside|media)\//;
    await father.context.route(network, (route) => route.abort());
    await father.control('advance', { ms: TWO_DAYS });
    await father.page.clock.fastForward(TWO_DAYS);

    const at = new Date(Date.parse(BEFORE) + TWO_DAYS).toISOString();
    const mother = new AppInBrowser(father.sandbox, await newDevice({ at }), { at });
    // not all that the father's phone holds
    await mother.context.route(/\/exercises\?/, async (route) => {
      const response = await route.fetch();
      const answer = (await response.json()) as { data: { id: number }[]; exercisesDeltaCount: number };
      const data = answer.data.filter(({ id }) => id % 3 > 0);
      await route.fulfill({ response, json: { ...answer, data, exercisesDeltaCount: data.length } });
    });
    await mother.open();
    await mother.signIn('toddlers');
    const hers = await activities(mother);
    await mother.until(async () => (await daysSaved()) >= 8, 'two more days are saved');
    await mother.context.close();

    await father.advance(1000);
    const his = await activities(father);
    const played = his.filter((name) => !hers.includes(name)).slice(0, 2);
    for (const name of played) await finish(father, name, 'Just Right');
    await father.page.getByText('Great start!').click();
    const reached = page(father, TODAY).getByRole('progressbar', { name: '40%' });
    await reached.waitFor();

    await father.context.unroute(network);
    await father.advance(65_000);
    const hasHers = async () => isDeepStrictEqual(await activities(father), [...hers, ...played]);
    await father.until(hasHers, 'the saved program has come, with what was played');
    await reached.waitFor();
  },
);

const NO_USER = { account: 'family', faults: [{ method: 'GET', path: 'users/*', status: 500 }] };

journey('has a program on the first evening, though the server fails to tell who signed in', NO_USER, async (app) => {
  assert.ok((await activities(app)).length >= 5);
  const refreshes = await app.requests('GET', /kidsPrograms$/);
  assert.equal(refreshes.length, 1, 'it does not wait for the refresh every half minute');
});

journey('says so when there is nothing for a child', {}, async (app) => {
  await app.context.route(/\/exercises\?/, async (route) => {
    const response = await route.fetch();
    const answer = (await response.json()) as { data: { month: number }[]; exercisesDeltaCount: number };
    const data = answer.data.filter(({ month }) => month < 2);
    await route.fulfill({ response, json: { ...answer, data, exercisesDeltaCount: data.length } });
  });
  await app.restart();
  await app.signIn('toddlers');
  await app.sees('No activities for this day. Enjoy your time together!');
});
