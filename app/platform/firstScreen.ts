import { atMost } from './inTime';

/** The longest wait: what the screen needs may come late. */
const LONGEST_WAIT = 2000;
/** Time for its pictures and the last of its layout. */
const PAUSE = 100;

let isDrawn: () => void = () => undefined;
const drawn = new Promise<void>((resolve) => {
  isDrawn = resolve;
});

/**
 * To be called when the first screen takes the place of the launch image. What has just been rendered is visible one
 * frame later, which takes a while on a slow device.
 */
export const firstScreenDrawn = () => requestAnimationFrame(() => setTimeout(isDrawn));

/** Runs something that no screen waits for, once the first screen is there. */
export async function afterFirstScreen(begin: () => void) {
  await atMost(LONGEST_WAIT, drawn);
  setTimeout(begin, PAUSE);
}
