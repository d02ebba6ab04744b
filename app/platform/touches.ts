import { pause } from './inTime';

/** Something may open by itself when the screen has not been touched for this time. */
const QUIET = 1500;
const STEP = 100;

let touchedAt = Number.NEGATIVE_INFINITY;

export const noteTouch = () => {
  touchedAt = performance.now();
};

const films = new Set<object>();

/** Somebody who watches a film does not touch the screen either, but wants no question over it. */
export function noteFilm(film: object, isPlaying: boolean) {
  if (isPlaying) films.add(film);
  else films.delete(film);
}

/**
 * To be awaited before something opens by itself: it must not get a tap that was meant for what was there. On a busy
 * phone a tap may arrive late, hence the pause before each check.
 */
export async function whenUntouched(quiet = QUIET): Promise<void> {
  do await pause(STEP);
  while (performance.now() - touchedAt < quiet || films.size > 0);
}
