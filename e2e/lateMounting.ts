interface Scroller extends HTMLElement {
  getScrollableNode?: unknown;
}

/**
 * Runs in the page before the app. Android scrolls first and only then mounts what was drawn with it: a `ScrollView`
 * reaches no further than the last frame allowed, as here.
 */
export function scrollBeforeMounting() {
  const ends = new WeakMap<Element, { left: number; top: number }>();
  const painted = new MessageChannel(); // a journey with a clock of its own leaves it alone
  let changed: Element[] = [];
  painted.port1.onmessage = () => {
    for (const element of changed) {
      const { scrollWidth, clientWidth, scrollHeight, clientHeight } = element;
      ends.set(element, { left: scrollWidth - clientWidth, top: scrollHeight - clientHeight });
    }
    changed = [];
  };

  const scrollerOf = new WeakMap<Element, Element>();
  const sizes = new ResizeObserver((entries) => {
    for (const { target } of entries) changed.push(scrollerOf.get(target) ?? target);
    painted.port2.postMessage(0);
  });
  new MutationObserver(() => {
    for (const element of document.querySelectorAll<Scroller>('div')) {
      if (!element.getScrollableNode) continue; // only a `ScrollView` has it
      for (const part of [element, ...element.children]) {
        if (scrollerOf.get(part) === element) continue;
        scrollerOf.set(part, element);
        sizes.observe(part);
      }
    }
  }).observe(document, { childList: true, subtree: true });

  const scroll: (to: ScrollToOptions) => void = Element.prototype.scroll;
  Element.prototype.scroll = function (this: Element, to?: ScrollToOptions | number) {
    const { left = 0, top = 0, behavior } = Object(to) as ScrollToOptions; // as React Native's own call has it
    const end = ends.get(this) ?? { left: 0, top: 0 };
    scroll.call(this, { behavior, left: Math.min(left, end.left), top: Math.min(top, end.top) });
  };
}
