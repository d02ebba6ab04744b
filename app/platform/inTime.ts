import { ANSWERS_WITHIN } from '../config/constants';

export const pause = (ms: number) => new Promise<undefined>((resolve) => setTimeout(resolve, ms));

/** The result of the work, or nothing if it takes longer than this. The work is not stopped. */
export const atMost = <T>(ms: number, work: Promise<T>): Promise<T | undefined> => Promise.race([work, pause(ms)]);

/**
 * Gives up a request after some time. A phone has only few connections to a server: one that hangs for ever would be
 * missing.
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
