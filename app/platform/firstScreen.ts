import { atMost } from './inTime';

/** No longer than this: what the screen needs may be long in coming. */
const LONGEST_WAIT = 2000;
/** For its pictures and the last of its layout. */
const PAUSE = 100;

let isDrawn: () => void = () => undefined;
const drawn = new Promise<void>((resolve) => {
  isDrawn = resolve;
});

/** For what hides the launch image. What was just handed over shows with the next frame, which a slow device needs a while for. */
export const firstScreenDrawn = () => requestAnimationFrame(() => setTimeout(isDrawn));

/** For what no screen waits for: it begins once the first one is there. */
export async function afterFirstScreen(begin: () => void) {
  await atMost(LONGEST_WAIT, drawn);
  setTimeout(begin, PAUSE);
}
