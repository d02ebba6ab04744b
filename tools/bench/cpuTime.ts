import type { BrowserContext } from 'playwright-core';

const RUNS = 7;

/**
 * What the page's main thread works until the first screen is usable, in milliseconds. Unlike the time on the clock it
 * hardly depends on how busy the machine is.
 */
export async function cpuTime(context: BrowserContext, url: string): Promise<number> {
  const times: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    const page = await context.newPage();
    const tools = await context.newCDPSession(page);
    await tools.send('Performance.enable', { timeDomain: 'threadTicks' });
    await page.goto(url, { waitUntil: 'commit' });
    await page.waitForFunction(() => document.querySelector('[role=tablist], [role=heading], h1'));
    await page.evaluate(() => new Promise((drawn) => requestAnimationFrame(() => setTimeout(drawn))));
    const { metrics } = await tools.send('Performance.getMetrics');
    times.push((metrics.find(({ name }) => name === 'TaskDuration')?.value ?? 0) * 1000);
    await page.waitForTimeout(500);
    await page.close();
  }
  return times.sort((a, b) => a - b)[RUNS >> 1] as number;
}
