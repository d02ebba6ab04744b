import type { Locator, Page } from 'playwright-core';

/** Milliseconds between two measurements. */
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
 * From now on each click waits until its target has stopped moving. A journey taps faster than people do, for example
 * while the keyboard opens; what moves between press and release gets no click. A clock of the test's own also makes
 * pages jump: then a sliding button seems to stand still from frame to frame.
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
  // both at once: on a busy machine there would be half a second between them
  locators.dblclick = async function (this: Locator, options) {
    await rests(this, { timeout: options?.timeout });
    await this.evaluate((button: HTMLElement) => {
      button.click();
      button.click();
    });
  };
}
