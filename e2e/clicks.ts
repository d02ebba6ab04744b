import type { Locator, Page } from 'playwright-core';

/** Between two looks. A page that is drawn more seldom than that has other troubles. */
const LOOK = 80;

const clocked = new WeakSet<Page>();

async function rests(control: Locator) {
  const place = async () => JSON.stringify(await control.boundingBox());
  for (let before = '', now = await place(); now !== before; now = await place()) {
    before = now;
    await new Promise((resolve) => setTimeout(resolve, LOOK));
  }
}

let isPatched = false;

/**
 * With a clock of its own a page moves things in jumps: a sliding button stands still from frame to frame, and a click
 * that waits for that alone misses it. From now on each click on this page waits until its target has come to rest.
 */
export function clickAtRest(page: Page) {
  clocked.add(page);
  if (isPatched) return;
  isPatched = true;
  const locators = Object.getPrototypeOf(page.locator('body')) as Locator;
  const { click } = locators;
  locators.click = async function (this: Locator, options) {
    if (clocked.has(this.page())) await rests(this);
    await click.call(this, options);
  };
}
