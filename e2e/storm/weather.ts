import { setTimeout as wait } from 'node:timers/promises';
import type { BrowserContext, Route } from 'playwright-core';
import type { Random } from './random';

const BUSY = { status: 503, json: { errors: [{ code: 503, userMessage: '', internalMessage: 'busy' }] } };
const FAILED = { status: 500, json: { errors: [{ code: 500, userMessage: '', internalMessage: 'failed' }] } };

/** What can happen to a request. When the answer is lost or replaced, the server has already done its work. */
const CONDITIONS = {
  fine: (route: Route) => route.continue(),
  slow: async (route: Route, { below }: Random) => {
    await wait(below(4000));
    await route.continue();
  },
  busy: (route: Route, { oneIn }: Random) => (oneIn(4) ? route.continue() : route.fulfill(BUSY)),
  failing: async (route: Route, { oneIn }: Random) => {
    if (oneIn(2)) return route.continue();
    if (oneIn(2)) await route.fetch();
    return route.fulfill(FAILED);
  },
  lossy: async (route: Route, { oneIn }: Random) => {
    if (oneIn(2)) return route.continue();
    await route.fetch();
    return route.abort('connectionreset');
  },
  hanging: async (route: Route, { oneIn }: Random) => {
    if (oneIn(3)) return route.continue();
    if (oneIn(2)) await route.fetch();
  },
  offline: (route: Route) => route.abort('internetdisconnected'),
};

export type Condition = keyof typeof CONDITIONS;

/** The connection between the app and its server. */
export async function weatherOver(context: BrowserContext, random: Random) {
  let now: Condition = 'fine';
  await context.route(/\/(v4\.8|outside)\//, async (route) => {
    // a page that closes meanwhile takes its requests along
    await CONDITIONS[now](route, random).catch(() => undefined);
  });
  return {
    now: () => now,
    turn(to: Condition = random.oneOf(Object.keys(CONDITIONS) as Condition[])) {
      now = to;
    },
  };
}

export type Weather = Awaited<ReturnType<typeof weatherOver>>;
