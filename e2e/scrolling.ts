import type { Locator } from 'playwright-core';
import type { AppInBrowser } from './harness';

/** Turns the wheel over the middle of the screen. */
export async function scrollBy(app: AppInBrowser, points: number) {
  const { width, height } = app.page.viewportSize() ?? { width: 0, height: 0 };
  await app.page.mouse.move(width / 2, height * 0.6);
  await app.page.mouse.wheel(0, points);
  await app.page.evaluate(() => new Promise((painted) => requestAnimationFrame(painted)));
}

/** Whether what lies under the mouse is scrolled to its end. */
const isAtEnd = (app: AppInBrowser) =>
  app.page.evaluate(() => {
    const x = window.innerWidth / 2;
    for (let it = document.elementFromPoint(x, window.innerHeight * 0.6); it; it = it.parentElement) {
      const isScroller = it.scrollHeight > it.clientHeight && getComputedStyle(it).overflowY !== 'visible';
      if (isScroller) return it.scrollTop + it.clientHeight >= it.scrollHeight - 2;
    }
    return false;
  });

/** Scrolls down until something is visible: a long list draws only what is near the screen. */
export async function scrollTo(app: AppInBrowser, target: Locator) {
  const look = async () => {
    if (await target.isVisible()) {
      const isThere = await target.scrollIntoViewIfNeeded({ timeout: 2000 }).then(
        () => true,
        () => false, // drawn anew just now
      );
      if (isThere) return true;
    }
    // at the end it begins at the top again: it may have come late, further up
    await scrollBy(app, (await isAtEnd(app)) ? -50_000 : 500);
    return false;
  };
  await app.until(look, `${target} shows`, 40_000);
}
