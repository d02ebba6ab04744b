import type { Locator } from 'playwright-core';
import type { AppInBrowser } from './harness';

/** Turns the wheel over the middle of the screen. */
export async function scrollBy(app: AppInBrowser, points: number) {
  const { width, height } = app.page.viewportSize() ?? { width: 0, height: 0 };
  await app.page.mouse.move(width / 2, height * 0.6);
  await app.page.mouse.wheel(0, points);
  await app.page.evaluate(() => new Promise((painted) => requestAnimationFrame(painted)));
}

/** Scrolls down until something can be seen: a long list draws only what is near the screen. */
export async function scrollTo(app: AppInBrowser, target: Locator) {
  const look = async () => {
    if (await target.isVisible()) return true;
    await scrollBy(app, 500);
    return false;
  };
  await app.until(look, `${target} shows`, 40_000);
  await target.scrollIntoViewIfNeeded();
}
