/** No longer than this: what the screen needs may be long in coming. */
const AT_MOST = 2000;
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
  await Promise.race([drawn, new Promise((resolve) => setTimeout(resolve, AT_MOST))]);
  setTimeout(begin, PAUSE);
}
