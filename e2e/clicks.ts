import type { Locator, Page } from 'playwright-core';

/** Between two looks. A page that is drawn more seldom than that has other troubles. */
const LOOK = 80;

async function rests(control: Locator, options?: { timeout?: number }) {
  const place = async () => JSON.stringify(await control.boundingBox(options));
  for (let before = '', now = await place(); now !== before; now = await place()) {
    before = now;
    await new Promise((resolve) => setTimeout(resolve, LOOK));
  }
}

let isPatched = false;

/**
 * From now on each click waits until its target has come to rest. Nobody taps within moments of the keyboard's coming, as
 * a journey does: what moves between press and release gets no click. And with a clock of its own a page moves things in
 * jumps: a sliding button stands still from frame to frame.
 */
export function clickAtRest(page: Page) {
  if (isPatched) return;
  isPatched = true;
  const locators = Object.getPrototypeOf(page.locator('body')) as Locator;
  const { click } = locators;
  locators.click = async function (this: Locator, options) {
    await rests(this, { timeout: options?.timeout });
    await click.call(this, options);
  };
  // a busy machine would put half a second between the two
  locators.dblclick = async function (this: Locator, options) {
    await rests(this, { timeout: options?.timeout });
    await this.evaluate((button: HTMLElement) => {
      button.click();
      button.click();
    });
  };
}
