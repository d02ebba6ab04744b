import type { AppInBrowser } from '../harness';
import type { Random } from './random';

const PATIENCE = 5000;
/** The app gives a hanging request 20 seconds. */
const ANSWER = 25_000;

/** What a parent has entered and seen done, by child and record. "unsure" where the app has said that it failed. */
export type Notes = Map<string, string>;

const KIDS = ['Joy', 'Rob', 'Liz'];

/** A parent who goes on whatever the app does, and remembers what it has shown as done. */
export class Parent {
  readonly notes: Notes = new Map();
  private said = 0;

  constructor(
    private readonly app: AppInBrowser,
    private readonly random: Random,
  ) {}

  private visible = (role: 'checkbox' | 'switch' | 'button', name?: string | RegExp) =>
    this.app.page.getByRole(role, { name }).locator('visible=true');

  private open = (tab: string | RegExp) => this.app.tab(tab).click({ timeout: PATIENCE });
  private press = (name: string | RegExp, timeout = PATIENCE) => this.app.button(name).click({ timeout });

  /** The selected child, as the header names it. */
  private async kid(): Promise<string> {
    const header = await this.app.button(/^(Joy|Rob|Liz).*(month|year)/i).innerText({ timeout: PATIENCE });
    return /^\w+/.exec(header)?.[0] ?? '';
  }

  /** Presses one of the boxes in view, and notes what it then shows. */
  private async tick(kind: string, within = this.visible('checkbox')) {
    const kid = await this.kid();
    await within.first().waitFor({ timeout: PATIENCE });
    const box = within.nth(this.random.below(Math.min(await within.count(), 5)));
    const before = await box.getAttribute('aria-checked');
    const name = (await box.getAttribute('aria-label')) ?? (await box.innerText());
    await box.click({ timeout: PATIENCE });
    await this.app.until(async () => (await box.getAttribute('aria-checked')) !== before, `${name} changes`, PATIENCE);
    this.notes.set(`${kid} ${kind} ${name}`, before === 'true' ? 'no' : 'yes');
  }

  private async yesterday() {
    const days = this.app.page.getByRole('tab', { name: /^Daily Program: [A-Z][a-z]{2} \d/ });
    const day = days.nth((await days.count()) - 1);
    await day.click({ timeout: PATIENCE });
    return this.app.page.getByRole('tabpanel', { name: (await day.getAttribute('aria-label')) ?? '' });
  }

  /** Waits until a form has closed. False: the app has said that it could not save, and the parent gives up. */
  private async isClosed(closed: () => Promise<boolean>): Promise<boolean> {
    const failure = this.visible('button', 'OK');
    await this.app.until(
      async () => (await closed()) || (await failure.count()) > 0,
      'the form says something',
      ANSWER,
    );
    return (await failure.count()) === 0;
  }

  readonly tasks: Record<string, () => Promise<void>> = {
    milestone: async () => {
      await this.open('Milestones');
      await this.tick('milestone');
    },

    activity: async () => {
      await this.open('Today');
      await this.tick('activity', (await this.yesterday()).getByRole('checkbox'));
    },

    'change of child': async () => {
      await this.open('Today');
      await this.press(/^(Joy|Rob|Liz).*(month|year)/i);
      const name = this.random.oneOf(KIDS);
      await this.app.page.getByRole('radio', { name: new RegExp(name) }).click({ timeout: PATIENCE });
    },

    growth: async () => {
      const kid = await this.kid();
      await this.open('My Child');
      await this.open('Vitals');
      await this.press('+ Add New');
      const pounds = String(10 + this.random.below(30));
      await this.app.field('Weight (lbs)').fill(pounds, { timeout: PATIENCE });
      this.notes.set(`${kid} growth`, 'unsure');
      await this.press('Save');
      const dialog = this.app.page.getByRole('dialog', { name: /Growth|Vitals/i });
      const isSaved = await this.isClosed(async () => (await dialog.count()) === 0);
      this.notes.set(`${kid} growth`, isSaved ? pounds : 'unsure');
    },

    reminder: async () => {
      const kid = await this.kid();
      await this.press('Child settings');
      await this.open('Reminders');
      const ring = this.visible('switch').first();
      this.notes.set(`${kid} reminder`, 'unsure'); // until the app has said what became of it
      await this.visible('button', 'Add New').first().waitFor({ timeout: PATIENCE });
      if ((await ring.count()) === 0) {
        await this.press('Add New');
        await this.press(/^SELECT/);
        await this.press('Save');
        const isSaved = await this.isClosed(async () => (await ring.count()) > 0);
        this.notes.set(`${kid} reminder`, isSaved ? 'yes' : 'unsure');
      } else {
        const before = await ring.getAttribute('aria-checked');
        await ring.click({ timeout: PATIENCE });
        const isSaved = await this.isClosed(async () => (await ring.getAttribute('aria-checked')) !== before);
        this.notes.set(`${kid} reminder`, !isSaved ? 'unsure' : before === 'true' ? 'no' : 'yes');
      }
    },

    message: async () => {
      await this.open('Learn');
      await this.open('My Classes');
      await this.press('Go To Classroom', 2 * PATIENCE);
      await this.open(/^Chat/);
      await this.press(/^Class Group/);
      this.said += 1;
      const text = `Message ${this.said}`;
      const field = this.app.field(/^Type a message/);
      await field.fill(text, { timeout: PATIENCE });
      await field.press('Enter');
      this.notes.set(`message ${text}`, 'unsure');
      if (this.random.oneIn(2)) {
        await this.press('Back'); // nobody waits for it any more
        this.notes.set(`message ${text}`, 'yes');
        return;
      }
      const end = Date.now() + ANSWER;
      const isBack = async () => (await field.inputValue({ timeout: PATIENCE })).includes(text);
      while (Date.now() < end && !(await isBack())) await this.app.page.waitForTimeout(500);
      if (!(await isBack())) this.notes.set(`message ${text}`, 'yes');
    },

    'class bookmark': async () => {
      await this.open('Learn');
      const mark = this.visible('button', /^My List: /).first();
      const name = await mark.getAttribute('aria-label', { timeout: 2 * PATIENCE });
      const before = await mark.getAttribute('aria-pressed');
      await mark.click({ timeout: PATIENCE });
      this.notes.set(`class ${name?.replace('My List: ', '')}`, before === 'true' ? 'no' : 'yes');
    },
  };

  /** Reads and closes what the app has told meanwhile. */
  async readAlerts(): Promise<string[]> {
    const told: string[] = [];
    const alert = this.app.page
      .getByRole('dialog')
      .filter({ has: this.visible('button', 'OK') })
      .last();
    while (told.length < 5 && (await alert.count()) > 0) {
      told.push((await alert.innerText()).replace(/\s+/g, ' '));
      await this.press('OK');
      await this.app.page.waitForTimeout(500);
    }
    return told;
  }
}
