interface Extent {
  offset: number;
  visible: number;
  content: number;
}

// A browser sends no flings, only a stream of scroll, wheel and touch events: a pause ends one.
const PAUSE = 250;
/** Who scrolls on without a pause asks again after this time. */
const AGAIN = 1000;

/**
 * Decides when a list asks for more: each fling that reaches the end asks once. A list shorter than the screen is at
 * its end from the start and waits for the user's first fling.
 */
export function createEndOfList(onEnd: () => void, threshold: number) {
  const extent: Extent = { offset: 0, visible: 0, content: 0 };
  let flung = false;
  let lastMove = Number.NEGATIVE_INFINITY;
  let asked = Number.NEGATIVE_INFINITY;

  const check = () => {
    const left = extent.content - extent.offset - extent.visible;
    if (!flung || left > threshold * extent.visible) return;
    flung = false;
    asked = lastMove;
    onEnd();
  };
  return {
    measured(changed: Partial<Extent>) {
      Object.assign(extent, changed);
      check();
    },
    fling() {
      flung = true;
      check();
    },
    /** Any movement in a browser. */
    moved(now = Date.now()) {
      if (now - lastMove > PAUSE || now - asked > AGAIN) flung = true;
      lastMove = now;
      check();
    },
  };
}
