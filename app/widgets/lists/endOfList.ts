// Browsers report no flings, nor does Android for a list that fits the screen. There are only scroll, wheel and touch
// events; a pause between them ends a fling.
const PAUSE = 250;
/** If the user scrolls on without a pause, the list asks again after this time. */
const AGAIN = 1000;

/**
 * Decides when a list asks for more: once for each fling that reaches the end. A list shorter than the screen is at its
 * end from the start, and waits for the first fling.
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
    /** Any movement, where flings are not reported. */
    moved(now = Date.now()) {
      if (now - lastMove > PAUSE || now - asked > AGAIN) flung = true;
      lastMove = now;
      scrolled();
    },
  };
}
