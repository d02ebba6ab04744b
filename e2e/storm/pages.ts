/*
 * Finds the way through the app by pressing what a user would press, and hands back locators for
 * what can be entered there. The routes begin with `toTab`, which clears away what lies over the
 * tabs, so a caller may start from any page. Ticking and filling are left to the caller, who reads
 * a box with `nameOf` and `stateOf`. Locators are resolved at each use, so they follow a page that
 * is drawn again.
 */
import type { Locator } from 'playwright-core';
import type { AppInBrowser } from '../harness';
import { scrollBy } from '../scrolling';

/** How long a parent looks for something. */
export const PATIENCE = 5000;

/**
 * Matches a header such as 'Joy, 5 months'. The names have to agree with KIDS in parent.ts, or
 * `kid` and `choose` will not find the button.
 */
const KID = /^(Joy|Rob|Liz).*(month|year)/i;

type Role = 'checkbox' | 'switch' | 'button' | 'radio';

/** What can be ticked on a page. */
export interface Page {
  boxes: Locator;
  /** Where one box stands for the whole page. */
  title?: Locator;
}

/** How a parent gets to everything that can be entered, from any page. */
export class Pages {
  constructor(private readonly app: AppInBrowser) {}

  /**
   * A text as name matches any part of the label, in any case. Hidden matches are left out.
   */
  visible = (role: Role, name?: string | RegExp) => this.app.page.getByRole(role, { name }).locator('visible=true');
  press = (name: string | RegExp, timeout = PATIENCE) => this.app.button(name).click({ timeout });
  open = (tab: string | RegExp) => this.app.tab(tab).click({ timeout: PATIENCE });

  /** Closes the pages that lie over the tabs. */
  async toTab(name: string) {
    const tab = this.app.page.getByRole('tab', { name, exact: true }).locator('visible=true').last();
    // Each round tries the tab for a second and, if that fails, closes one page. A failed close is
    // ignored, as the next round tries again.
    for (let pages = 0; pages < 6; pages += 1) {
      const isThere = await tab.click({ timeout: 1000 }).then(
        () => true,
        () => false,
      );
      if (isThere) return;
      if (await this.visible('button', 'Not really').count()) await this.rateLater();
      await this.visible('button', /^(Back|Close)$/)
        .last()
        .click({ timeout: 1000 })
        .catch(() => undefined);
    }
    // The last try has the full patience, and its error reaches the caller.
    await tab.click({ timeout: PATIENCE });
  }

  /** No time to say more. */
  private async rateLater() {
    await this.press('Yes');
    await this.press('Maybe Later');
  }

  /** The selected child, as the header names it. */
  async kid(): Promise<string> {
    // isVisible answers at once without waiting; if the header is not there, the Today tab is
    // opened to find it.
    const isHere = await this.app.button(KID).isVisible();
    if (!isHere) await this.toTab('Today');
    const header = await this.app.button(KID).innerText({ timeout: PATIENCE });
    // 'Joy, 5 months' gives 'Joy'.
    return /^\w+/.exec(header)?.[0] ?? '';
  }

  async choose(kid: string) {
    await this.toTab('Today');
    await this.press(KID);
    await this.app.page.getByRole('radio', { name: new RegExp(kid) }).click({ timeout: PATIENCE });
  }

  async growth() {
    await this.toTab('My Child');
    await this.open('Vitals');
  }

  async growthEntries(): Promise<Locator> {
    await this.growth();
    // The button shows that the page has been drawn. Without this wait the isVisible below could
    // miss an edit button that is still to come.
    await this.visible('button', '+ Add New').first().waitFor({ timeout: PATIENCE });
    const edit = this.app.button('Edit Growth Vitals'); // else the entries are listed already
    if (await edit.isVisible()) await edit.click({ timeout: PATIENCE });
    return this.visible('button', /^\d{4}-\d\d-\d\d/);
  }

  async reminders(): Promise<Locator> {
    await this.toTab('Today');
    await this.press('Child settings');
    await this.open('Reminders');
    await this.visible('button', 'Add New').first().waitFor({ timeout: PATIENCE });
    // May match nothing when no reminder exists yet, so callers count it before reading its state.
    return this.visible('switch').first();
  }

  async chat(): Promise<Locator> {
    await this.toTab('Learn');
    await this.open('My Classes');
    await this.press('Go To Classroom', 6 * PATIENCE); // the list waits for a hanging server
    await this.open(/^Chat/);
    await this.press(/^Class Group/);
    return this.app.field(/^Type a message/);
  }

  private async firstActivity() {
    await this.toTab('Activities');
    await this.visible('button', /views/).first().click({ timeout: PATIENCE });
    return this.app.page.getByRole('dialog').last();
  }

  /**
   * The keys are the kinds used in notes, and parent.ts looks them up by that name. Each call
   * walks to its page anew.
   */
  readonly boxes = {
    milestone: async (): Promise<Page> => {
      await this.toTab('Milestones');
      return { boxes: this.visible('checkbox') };
    },

    activity: async (): Promise<Page> => {
      await this.toTab('Today');
      // The pattern wants a short word and a digit after the colon, so a tab labelled without them
      // is not counted.
      const days = this.app.page.getByRole('tab', { name: /^Daily Program: [A-Z][a-z]{2} \d/ });
      const yesterday = days.nth((await days.count()) - 1);
      await yesterday.click({ timeout: PATIENCE });
      // The panel bears the same label as its tab, which limits the boxes to that one day.
      const name = (await yesterday.getAttribute('aria-label')) ?? '';
      return { boxes: this.app.page.getByRole('tabpanel', { name }).getByRole('checkbox') };
    },

    'activity bookmark': async (): Promise<Page> => {
      const sheet = await this.firstActivity();
      return { boxes: sheet.getByRole('button', { name: 'Bookmark' }), title: sheet.getByRole('heading').first() };
    },

    material: async (): Promise<Page> => {
      await this.firstActivity();
      await this.press(/^View Materials/);
      // Waits for the page before to go out of view, so that the checkboxes looked up next are
      // those of the materials.
      await this.visible('button', 'Just Right').first().waitFor({ state: 'hidden', timeout: PATIENCE });
      return { boxes: this.visible('checkbox') };
    },

    'article bookmark': async (): Promise<Page> => {
      await this.toTab('Articles');
      await this.visible('button', /min read/)
        .first()
        .click({ timeout: PATIENCE });
      return { boxes: this.visible('button', 'Bookmark'), title: this.app.page.getByRole('heading').last() };
    },

    'class bookmark': async (): Promise<Page> => {
      await this.toTab('Learn');
      return { boxes: this.visible('button', /^My List: /) };
    },

    vote: async (): Promise<Page> => {
      await this.toTab('Today');
      const boxes = this.visible('radio');
      // Scrolls at most 12 times 500, with a pause for content to load. It may end without a poll,
      // and then the caller's wait for a first box fails.
      for (let pages = 0; pages < 12 && (await boxes.count()) === 0; pages += 1) {
        await scrollBy(this.app, 500);
        await this.app.page.waitForTimeout(200);
      }
      return { boxes };
    },
  };
}

/**
 * The share is cut from a poll option, so 'Often 45%' stays 'Often' when others vote.
 */
export const nameOf = async ({ title }: Page, box: Locator): Promise<string> =>
  title
    ? await title.innerText({ timeout: PATIENCE })
    : ((await box.getAttribute('aria-label')) ?? (await box.innerText()).replace(/ ?\d+ ?%$/, ''));

/**
 * Checkboxes, radios and switches use aria-checked, toggle buttons aria-pressed. A missing
 * attribute counts as 'no'.
 */
export async function stateOf(box: Locator): Promise<'yes' | 'no'> {
  const state = (await box.getAttribute('aria-checked')) ?? (await box.getAttribute('aria-pressed'));
  return state === 'true' ? 'yes' : 'no';
}
