import { ANSWERS_WITHIN } from '../config/constants';

export const pause = (ms: number) => new Promise<undefined>((resolve) => setTimeout(resolve, ms));

/** What the work brings, or nothing when it takes longer than this. It goes on all the same. */
export const atMost = <T>(ms: number, work: Promise<T>): Promise<T | undefined> => Promise.race([work, pause(ms)]);

/**
 * Gives a request up after some time. A phone keeps few connections to a server: one that hangs for good would be
 * missing from then on.
 */
export async function inTime<T>(request: (signal: AbortSignal) => Promise<T>, ms = ANSWERS_WITHIN): Promise<T> {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), ms);
  try {
    return await request(controller.signal);
  } finally {
    clearTimeout(timer);
  }
}
