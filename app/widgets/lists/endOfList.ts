interface Extent {
  offset: number;
  visible: number;
  content: number;
}

// A browser sends no flings, only a stream of scroll, wheel and touch events: a pause ends one.
const PAUSE = 250;

/**
 * Decides when a list asks for more: each fling that reaches the end asks once. A list shorter than the screen is at
 * its end from the start and waits for the user's first fling.
 */
export function createEndOfList(onEnd: () => void, threshold: number) {
  const extent: Extent = { offset: 0, visible: 0, content: 0 };
  let flung = false;
  let lastMove = Number.NEGATIVE_INFINITY;
  let askedAt = 0;

  const check = () => {
    const left = extent.content - extent.offset - extent.visible;
    if (!flung || left > threshold * extent.visible) return;
    flung = false;
    askedAt = extent.content;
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
      // who scrolls on without a pause reaches the end of what has come since
      if (now - lastMove > PAUSE || extent.content > askedAt) flung = true;
      lastMove = now;
      check();
    },
  };
}
