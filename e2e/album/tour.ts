import { mkdirSync, readdirSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { test } from 'node:test';
import { createSandbox } from '../../sandbox/server';
import { checkAccessibility } from '../accessibility';
import { DEVICES, type DeviceName } from '../devices';
import { AppInBrowser, type JourneyOptions, newDevice, WEB_ROOT } from '../harness';

export const ALBUM = join(__dirname, '..', '..', '.album');

const LANGUAGES = ['en', 'es'] as const;
type Language = (typeof LANGUAGES)[number];

const TEXTS = join(__dirname, '..', '..', 'app', 'config', 'texts');

/** The app's texts, but for those of the assistant, whose file needs the app around it. */
function textsOf(language: Language): Record<string, string> {
  const files = readdirSync(join(TEXTS, language)).filter((file) => file !== 'assistant.ts');
  return Object.assign({}, ...files.flatMap((file) => Object.values(require(join(TEXTS, language, file)))));
}
const english = Object.entries(textsOf('en'));
const spanish = textsOf('es');

const wanted = (process.env.ALBUM ?? '').split(' ').filter(Boolean);
const chosen = <T extends string>(all: readonly T[]) => {
  const some = all.filter((one) => wanted.includes(one));
  return some.length ? some : all;
};
const devices = chosen(Object.keys(DEVICES) as DeviceName[]);
const languages = chosen(LANGUAGES);

const escaped = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

/** Names the button that shows the selected child's age and opens the list of all. */
export const AGE = /Newborn|month|Pregnant|Recién|mes|Embaraz/i;

const STILL_AFTER = 4000;

/** Goes through the app in either language and takes pictures. Texts are given in English. */
export class Tour extends AppInBrowser {
  language: Language = 'en';
  folder = '';
  device: DeviceName = 'iPhone';
  failures: string[] = [];
  private count = 0;
  private isScrolled = false;

  /** A text of the app, as it reads in the tour's language. */
  say(text: string | RegExp): string | RegExp {
    if (this.language === 'en' || text instanceof RegExp) return text;
    const texts = english.flatMap(([key, value]) => (value === text ? [spanish[key] ?? text] : []));
    return texts.length ? new RegExp(`^(${texts.map(escaped).join('|')})$`, 'i') : text;
  }

  override button = (name: string | RegExp) => this.named('button', this.say(name));
  override tab = (name: string | RegExp) => this.named('tab', this.say(name));
  override field = (name: string | RegExp) =>
    this.page
      .getByRole('textbox', { name: this.say(name) })
      .locator('visible=true')
      .first();
  override text = (text: string | RegExp) => this.page.getByText(this.say(text)).locator('visible=true').first();
  radio = (name: string | RegExp) => this.named('radio', this.say(name));

  private nextPath(name: string): string {
    this.count += 1;
    return join(this.folder, `${String(this.count).padStart(2, '0')}-${name.replace(/\W+/g, '-')}.png`);
  }

  /** A picture of what stands still. */
  private async look(path: string): Promise<Buffer> {
    let last = await this.page.screenshot({ path, animations: 'disabled', caret: 'initial' });
    for (const end = Date.now() + STILL_AFTER; Date.now() < end; ) {
      await this.page.waitForTimeout(250);
      const now = await this.page.screenshot({ path, animations: 'disabled', caret: 'initial' });
      if (now.equals(last)) break;
      last = now;
    }
    return last;
  }

  private faults = () =>
    checkAccessibility(this.page, 'body', this.isScrolled).then(
      () => undefined,
      ({ message }: Error) => message,
    );

  /** One sight, also as assistive technology has it. When the way to it is barred, the tour goes on with the next. */
  async see(name: string, way: () => Promise<unknown> = async () => undefined) {
    this.isScrolled = false;
    try {
      await way();
    } catch (error) {
      this.failures.push(`${name}: ${String(error).split('\n').slice(0, 4).join(' ')}`);
      await this.look(this.nextPath(`${name} NOT REACHED`));
      return;
    }
    const path = this.nextPath(name);
    let seen = await this.look(path);
    let faults = await this.faults();
    // What opens or leaves during the check hides controls that it passes: then the page is looked at again.
    for (let again = 0; faults && again < 3; again++) {
      const now = await this.look(path);
      if (now.equals(seen)) break;
      seen = now;
      faults = await this.faults();
    }
    if (faults) this.failures.push(`${name}: ${faults}`);
  }

  /** From the home feed. */
  async chooseChild(name: RegExp) {
    await this.button(AGE).click();
    await this.radio(name).click();
  }

  /** A link to the web site is tapped while the app is open. It ends what lies over the screens. */
  async follow(path: string) {
    await this.followLink(`https://web.example.test/${path}`);
    await this.page.waitForTimeout(3000); // what it opens may have to be fetched
  }

  /** Takes away the layer in front, if there is one. While it leaves, nothing below it can be pressed or scrolled. */
  async dismiss() {
    const layers = this.page.locator('[role=dialog]');
    const before = await layers.count();
    await this.page.keyboard.press('Escape');
    if (before) await this.until(async () => (await layers.count()) < before, 'the layer is gone');
  }

  async scroll(points: number) {
    this.isScrolled = true;
    const { width, height } = this.page.viewportSize() ?? { width: 0, height: 0 };
    await this.page.mouse.move(width / 2, height * 0.6);
    await this.page.mouse.wheel(0, points);
    await this.page.waitForTimeout(300);
  }
}

interface TourOptions extends JourneyOptions {
  /** The account for the way in Spanish, where its children and classes matter. */
  spanish?: string;
}

/** The same way through the app on each device in each language. */
export function tour(name: string, options: TourOptions, go: (tour: Tour) => Promise<void>) {
  for (const device of devices) {
    for (const language of languages) {
      test(`${name}, ${device}, ${language}`, async () => {
        const sandbox = await createSandbox({ port: 0, state: 'memory', at: options.at, webRoot: WEB_ROOT });
        const all = { ...options, device, language };
        const context = await newDevice(all);
        context.setDefaultTimeout(20_000);
        const guide = new Tour(sandbox, context, all);
        guide.language = language;
        guide.device = device;
        guide.folder = join(ALBUM, `${device}-${language}`, name);
        rmSync(guide.folder, { recursive: true, force: true });
        mkdirSync(guide.folder, { recursive: true });
        try {
          await guide.open();
          const account = (language === 'es' && options.spanish) || options.account;
          if (account) await guide.signIn(account);
          await go(guide);
          if (guide.failures.length) throw new Error(guide.failures.join('\n'));
          guide.checkErrors();
        } finally {
          await context.close();
          await sandbox.close();
        }
      });
    }
  }
}
