import { pause } from './inTime';

/** So long a parent has left the screen alone when something may come up by itself. */
const QUIET = 1500;
const STEP = 100;

let touchedAt = Number.NEGATIVE_INFINITY;

export const noteTouch = () => {
  touchedAt = performance.now();
};

const films = new Set<object>();

/** Who watches a film leaves the screen alone, too, and wants no question over it. */
export function noteFilm(film: object, isPlaying: boolean) {
  if (isPlaying) films.add(film);
  else films.delete(film);
}

/**
 * For what opens by itself: it must not take a tap that was meant for what the parent saw. On a busy phone a tap may
 * wait in line for a while, hence the pause before each look.
 */
export async function whenUntouched(quiet = QUIET): Promise<void> {
  do await pause(STEP);
  while (performance.now() - touchedAt < quiet || films.size > 0);
}
