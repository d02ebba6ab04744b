import type { Locator } from 'playwright-core';
import type { AppInBrowser } from '../harness';
import { nameOf, PATIENCE, type Page, Pages, stateOf } from './pages';
import type { Random } from './random';

const MEASURES = { lbs: 'Weight (lbs)', in: 'Height (in)' } as const;
type Unit = keyof typeof MEASURES;
const UNITS = Object.keys(MEASURES) as Unit[];

/** So many messages a chat shows at first. */
const MESSAGES_A_PAGE = 10;
/** The app gives a hanging request 20 seconds. */
const ANSWER = 25_000;

export const KIDS = ['Joy', 'Rob', 'Liz'];
/** What belongs to no child. */
export const FAMILY = 'family';

export interface Note {
  /** A child, or the family. */
  of: string;
  kind: string;
  name: string;
  /**
   * What the screen has shown. Nothing while the outcome is open: the app has said that it failed, or has not said
   * anything yet.
   */
  seen?: string;
}

const BOXES = [
  'milestone',
  'activity',
  'activity bookmark',
  'material',
  'article bookmark',
  'class bookmark',
  'vote',
] as const;

/** A parent who keeps entering things whatever the app does, and notes what it has shown as done. */
export class Parent {
  private readonly noted = new Map<string, Note>();
  private readonly pages: Pages;
  private said = 0;
  private isLongTalk = false;

  constructor(
    /** Marks what this one says in a chat. */
    readonly name: string,
    readonly app: AppInBrowser,
    private readonly random: Random,
  ) {
    this.pages = new Pages(app);
  }

  get notes(): Note[] {
    return [...this.noted.values()];
  }

  private note(of: string, kind: string, name: string, seen?: string) {
    this.noted.set(`${of} ${kind} ${name}`, { of, kind, name, seen });
  }

  private ownerOf = (kind: string) => (/class|vote|message/.test(kind) ? FAMILY : this.pages.kid());

  /** Presses one of the boxes of a page, and notes what it then shows. */
  private async tick(kind: (typeof BOXES)[number]) {
    const of = await this.ownerOf(kind);
    const page = await this.pages.boxes[kind]();
    await page.boxes.first().waitFor({ timeout: PATIENCE });
    if (kind === 'vote' && (await page.boxes.and(this.app.page.getByRole('radio', { checked: true })).count())) return;
    const chosen = page.boxes.nth(this.random.below(Math.min(await page.boxes.count(), 5)));
    const [name, before] = [await nameOf(page, chosen), await stateOf(chosen)];
    // a list that still loads may put another in its place
    const role = kind === 'class bookmark' ? 'button' : 'checkbox';
    this.note(of, kind, name); // the other parent may change it at the same moment
    const isLasting = page.title || kind === 'vote';
    const box = isLasting ? chosen : page.boxes.and(this.app.page.getByRole(role, { name, exact: true })).first();
    await box.click({ timeout: PATIENCE });
    await this.app.until(async () => (await stateOf(box)) !== before, `${name} changes`, PATIENCE);
    this.note(of, kind, name, before === 'yes' ? 'no' : 'yes');
  }

  /** Waits until a form has closed. False: the app has said that it could not save, and the parent gives up. */
  private async isClosed(closed: () => Promise<boolean>): Promise<boolean> {
    const failure = this.pages.visible('button', 'OK');
    await this.app.until(
      async () => (await closed()) || (await failure.count()) > 0,
      'the form says something',
      ANSWER,
    );
    return (await failure.count()) === 0;
  }

  readonly tasks: Record<string, () => Promise<void>> = {
    ...Object.fromEntries(BOXES.map((kind) => [kind, () => this.tick(kind)])),

    'change of child': () => this.pages.choose(this.random.oneOf(KIDS)),

    growth: async () => {
      const kid = await this.pages.kid();
      await this.pages.growth();
      await this.pages.press('+ Add New');
      const unit = this.random.oneOf(UNITS);
      const value = String(10 + this.random.below(30));
      await this.app.field(MEASURES[unit]).fill(value, { timeout: PATIENCE });
      const today = await this.app.page.evaluate(() => new Date().toLocaleDateString('en-CA'));
      this.note(kid, 'growth', `${today} ${unit}`);
      await this.pages.press('Save');
      const dialog = this.app.page.getByRole('dialog', { name: /Growth|Vitals/i });
      const isSaved = await this.isClosed(async () => (await dialog.count()) === 0);
      if (isSaved) this.note(kid, 'growth', `${today} ${unit}`, value);
    },

    'growth deleted': async () => {
      const kid = await this.pages.kid();
      const entries = await this.pages.growthEntries();
      const count = await entries.count();
      if (count === 0) return;
      const entry = entries.nth(this.random.below(count));
      const day = (await entry.innerText()).slice(0, 10);
      await entry.click({ timeout: PATIENCE });
      await this.pages.press('Delete');
      for (const unit of UNITS) this.note(kid, 'growth', `${day} ${unit}`);
      await this.app.until(async () => (await entries.count()) < count, 'the entry is gone', PATIENCE);
      for (const unit of UNITS) this.note(kid, 'growth', `${day} ${unit}`, 'no');
    },

    reminder: async () => {
      const kid = await this.pages.kid();
      const ring = await this.pages.reminders();
      this.note(kid, 'reminder', 'rings');
      const before = (await ring.count()) ? await stateOf(ring) : undefined;
      if (before === undefined) {
        await this.pages.press('Add New');
        await this.pages.press(/^SELECT/);
        await this.pages.press('Save');
      } else {
        await ring.click({ timeout: PATIENCE });
      }
      const isSaved = await this.isClosed(async () => (await ring.count()) > 0 && (await stateOf(ring)) !== before);
      if (isSaved) this.note(kid, 'reminder', 'rings', before === 'yes' ? 'no' : 'yes');
    },

    message: async () => {
      const field = await this.openChat();
      this.said += 1;
      const text = `${this.name} ${this.said}`;
      await field.fill(text, { timeout: PATIENCE });
      await field.press('Enter');
      this.note(FAMILY, 'message', text);
      if (this.random.oneIn(2))
        await this.pages.press('Back'); // leaves while it is being sent
      else if (await this.comesBack(field, text)) return;
      this.note(FAMILY, 'message', text, 'yes');
    },
  };

  /** Text that is already in the field could not be sent, and waits there for the parent. */
  private async openChat(): Promise<Locator> {
    const field = await this.pages.chat();
    await this.app.page.waitForTimeout(500);
    const waiting = await field.inputValue({ timeout: PATIENCE });
    for (const { kind, name } of this.notes) {
      if (kind === 'message' && new RegExp(`${name}\\b`).test(waiting)) this.note(FAMILY, kind, name);
    }
    return field;
  }

  /** Whether a message that could not be sent returns to its field. */
  private async comesBack(field: Locator, text: string): Promise<boolean> {
    const isBack = async () => (await field.inputValue({ timeout: PATIENCE })).includes(text);
    for (const end = Date.now() + ANSWER; Date.now() < end; ) {
      if (await isBack()) return true;
      await this.app.page.waitForTimeout(500);
    }
    return false;
  }

  async signOut() {
    await this.pages.toTab('Today');
    await this.pages.press('Menu');
    await this.pages.press('Log Out');
    await this.pages.visible('button', 'NEXT').waitFor();
    await this.readAlerts(); // what has not been sent waits for this parent
  }

  /** Reads and closes what the app has told meanwhile. */
  async readAlerts(): Promise<string[]> {
    const told: string[] = [];
    const alert = this.app.page
      .getByRole('dialog')
      .filter({ has: this.pages.visible('button', 'OK') })
      .last();
    while (told.length < 5 && (await alert.count()) > 0) {
      told.push((await alert.innerText()).replace(/\s+/g, ' '));
      await this.pages.press('OK');
      await this.app.page.waitForTimeout(500);
    }
    return told;
  }

  /** Opens every page once more on which something was entered. @returns the notes with what stands there now */
  async lookAgain(): Promise<Note[]> {
    const found: Note[] = [];
    for (const of of [...KIDS, FAMILY]) {
      const own = this.notes.filter((note) => note.of === of);
      if (own.length > 0 && of !== FAMILY) await this.pages.choose(of);
      for (const kind of new Set(own.map((note) => note.kind))) {
        const shown = await this.shown(kind).catch(() => this.shown(kind)); // a list was still being drawn
        // these may stand further down now, or further up in a long talk
        const isOutOfView = (BOXES as readonly string[]).includes(kind) || (kind === 'message' && this.isLongTalk);
        for (const note of own.filter((other) => other.kind === kind)) {
          found.push({ ...note, seen: shown.get(note.name) ?? (isOutOfView ? undefined : 'no') });
        }
      }
    }
    return found;
  }

  private async shown(kind: string): Promise<Map<string, string>> {
    if (kind === 'growth') {
      const entries = await (await this.pages.growthEntries()).all();
      const rows = await Promise.all(entries.map((entry) => entry.locator(':scope > *').allInnerTexts()));
      const measured = (cell = '') => /^\d+/.exec(cell)?.[0] ?? 'no';
      return new Map(
        rows.flatMap(([day, _week, weight, height]) => [
          [`${day} lbs`, measured(weight)],
          [`${day} in`, measured(height)],
        ]),
      );
    }
    if (kind === 'reminder') {
      const ring = await this.pages.reminders();
      return new Map([['rings', (await ring.count()) ? await stateOf(ring) : 'no']]);
    }
    if (kind === 'message') {
      await this.openChat();
      await this.app.page.waitForTimeout(PATIENCE);
      const said = await this.app.page
        .getByText(/^(Mother|Father) \d+$/)
        .locator('visible=true')
        .allInnerTexts();
      this.isLongTalk = said.length >= MESSAGES_A_PAGE;
      const texts = said.filter((text) => text.startsWith(this.name));
      return new Map(texts.map((text) => [text, texts.filter((other) => other === text).length > 1 ? 'twice' : 'yes']));
    }
    const page: Page = await this.pages.boxes[kind as (typeof BOXES)[number]]();
    await page.boxes.first().waitFor({ timeout: PATIENCE });
    const read = async () => {
      const boxes = await page.boxes.all();
      return Promise.all(boxes.map(async (box) => [await nameOf(page, box), await stateOf(box)] as const));
    };
    // Rows that still arrive push others on: a name would be read from one box, the state from the next.
    let shown = await read();
    for (let before = ''; before !== JSON.stringify(shown); shown = await read()) {
      before = JSON.stringify(shown);
      await this.app.page.waitForTimeout(500);
    }
    return new Map(shown);
  }
}
