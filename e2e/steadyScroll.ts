import { availableParallelism, loadavg } from 'node:os';
import type { Page } from 'playwright-core';

export interface Scrolled {
  frames: number;
  /** Those that took longer than 32 ms. */
  late: number;
  /** How far the content jumped back, in points, each time it did; "gone" when all of it vanished at once. */
  jumps: (number | 'gone')[];
}

/** Runs in the page: scrolls with each frame, and watches what is in the middle of the screen. */
function scroll(points: number): Promise<Scrolled> {
  const SPEED = 0.9; // points per millisecond, like a thumb without hurry
  const LONGEST = 60_000;
  const scrolled: Scrolled = { frames: 0, late: 0, jumps: [] };
  const at = (share: number) => document.elementFromPoint(innerWidth / 2, innerHeight * share);
  let scroller = at(0.5);
  while (
    scroller &&
    (scroller.scrollHeight <= scroller.clientHeight || getComputedStyle(scroller).overflowY !== 'auto')
  )
    scroller = scroller.parentElement;
  if (!scroller) throw new Error('nothing to scroll');
  const list = scroller;

  let followed: { element: Element; top: number }[] = [];
  let wasAtEnd = false;
  const look = () => {
    const left = followed.filter(({ element }) => element.isConnected);
    const back = wasAtEnd ? 0 : Math.max(...left.map(({ element, top }) => element.getBoundingClientRect().top - top));
    wasAtEnd = list.scrollTop + list.clientHeight >= list.scrollHeight - 1; // rows may be lower than the place kept for them
    if (followed.length > 0 && left.length === 0) scrolled.jumps.push('gone');
    else if (back > 2) scrolled.jumps.push(Math.round(back));
    followed = [0.35, 0.5, 0.65].flatMap((share) => {
      const element = at(share);
      const isRead = element?.textContent && element.clientHeight < innerHeight && list.contains(element);
      return isRead ? { element, top: element.getBoundingClientRect().top } : [];
    });
  };
  return new Promise((resolve) => {
    const from = performance.now();
    let before = from;
    let gone = 0;
    const frame = (now: number) => {
      const took = now - before;
      before = now;
      scrolled.frames += 1;
      if (took > 32) scrolled.late += 1;
      const place = list.scrollTop;
      list.scrollBy(0, Math.min(took, 50) * SPEED);
      gone += list.scrollTop - place;
      const painted = new MessageChannel();
      painted.port1.onmessage = () => {
        painted.port1.close();
        look();
        if (gone < points && now - from < LONGEST) requestAnimationFrame(frame);
        else resolve(scrolled);
      };
      painted.port2.postMessage(0);
    };
    requestAnimationFrame(frame);
  });
}

/** How many times as long a page takes on a machine that has other things to do. */
const slowedBy = () => Math.max(1, (loadavg()[0] ?? 0) / availableParallelism());

/**
 * Scrolls down without a pause on a slowed processor, and measures how smooth it is. At the end of the list it waits
 * for more.
 */
export async function scrollSteadily(page: Page, points: number, slower = 4): Promise<Scrolled> {
  const tools = await page.context().newCDPSession(page);
  await tools.send('Emulation.setCPUThrottlingRate', { rate: Math.max(1, slower / slowedBy()) });
  // tsx names functions by this helper
  const scrolled = await page.evaluate<Scrolled>(`{ const __name = (it) => it; (${scroll})(${points}); }`);
  await tools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  await tools.detach();
  return scrolled;
}
