interface Scroller extends HTMLElement {
  getScrollableNode?: unknown;
}

/**
 * Runs in the page before the app. When something is drawn and scrolled to at once, Android scrolls first: a
 * `ScrollView` gets no further than what was there before. Here browsers do the same.
 */
export function scrollBeforeMounting() {
  const ends = new WeakMap<Element, { left: number; top: number }>();
  const painted = new MessageChannel(); // not a timer, since a journey with a clock of its own would stop it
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
