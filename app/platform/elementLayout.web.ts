import { type RefObject, useLayoutEffect } from 'react';

type OnLayout = (event: object) => void;

const handlers = new WeakMap<Element, OnLayout>();

/** Where an element stands in the one around it. The toolkit adds up all elements from here to the page's root, twice. */
function placeOf(element: HTMLElement) {
  const { offsetWidth: width, offsetHeight: height, offsetLeft, offsetTop, offsetParent, parentElement } = element;
  if (!parentElement || offsetParent === parentElement) {
    const { clientLeft = 0, clientTop = 0, scrollLeft = 0, scrollTop = 0 } = parentElement ?? {};
    return { x: offsetLeft + clientLeft - scrollLeft, y: offsetTop + clientTop - scrollTop, width, height };
  }
  return { x: offsetLeft - parentElement.offsetLeft, y: offsetTop - parentElement.offsetTop, width, height };
}

/** All that is to be told, measured before anything is told: who hears of it draws anew, and all of it at once. */
const observer = new ResizeObserver((entries) => {
  setTimeout(() => {
    const elements = entries.map(({ target }) => target as HTMLElement).filter((element) => element.isConnected);
    const layouts = elements.map(placeOf);
    for (const [at, target] of elements.entries()) {
      handlers.get(target)?.({ nativeEvent: { layout: layouts[at], target }, timeStamp: Date.now() });
    }
  });
});

/** `onLayout` of everything that is drawn in a browser, in place of the toolkit's own. */
export default function useElementLayout(ref: RefObject<HTMLElement | null>, onLayout?: OnLayout | null) {
  useLayoutEffect(() => {
    const element = ref.current;
    if (!element) return;
    if (onLayout) handlers.set(element, onLayout);
    else handlers.delete(element);
  }, [ref, onLayout]);

  const isAsked = Boolean(onLayout);
  useLayoutEffect(() => {
    const element = ref.current;
    if (!element || !isAsked) return;
    observer.observe(element);
    return () => observer.unobserve(element);
  }, [ref, isAsked]);
}
