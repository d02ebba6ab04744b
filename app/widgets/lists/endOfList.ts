// A browser sends no flings, nor does Android for a list that fits its screen, only a stream of scroll, wheel and touch
// events: a pause ends one.
const PAUSE = 250;
/** Who scrolls on without a pause asks again after this time. */
const AGAIN = 1000;

/**
 * Decides when a list asks for more: each fling that reaches the end asks once. A list shorter than the screen is at
 * its end from the start and waits for the user's first fling.
 */
export function createEndOfList(isAtEnd: () => boolean, onEnd: () => void) {
  let flung = false;
  let lastMove = Number.NEGATIVE_INFINITY;
  let asked = Number.NEGATIVE_INFINITY;

  const scrolled = () => {
    if (!flung || !isAtEnd()) return;
    flung = false;
    asked = lastMove;
    onEnd();
  };
  return {
    scrolled,
    fling() {
      flung = true;
      scrolled();
    },
    /** Any movement where flings are not told. */
    moved(now = Date.now()) {
      if (now - lastMove > PAUSE || now - asked > AGAIN) flung = true;
      lastMove = now;
      scrolled();
    },
  };
}
