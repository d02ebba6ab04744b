import { type RefObject, useLayoutEffect } from 'react';

type OnLayout = (event: object) => void;

const handlers = new WeakMap<Element, OnLayout>();

/**
 * The place of an element in its parent. React Native for browsers instead adds up the places of all parents up to the
 * page, twice.
 */
function placeOf(element: HTMLElement) {
  const { offsetWidth: width, offsetHeight: height, offsetLeft, offsetTop, offsetParent, parentElement } = element;
  if (!parentElement || offsetParent === parentElement) {
    const { clientLeft = 0, clientTop = 0, scrollLeft = 0, scrollTop = 0 } = parentElement ?? {};
    return { x: offsetLeft + clientLeft - scrollLeft, y: offsetTop + clientTop - scrollTop, width, height };
  }
  return { x: offsetLeft - parentElement.offsetLeft, y: offsetTop - parentElement.offsetTop, width, height };
}

/**
 * Everything is measured before anything is reported: those who get a report draw again, and this way they do so
 * together.
 */
const observer = new ResizeObserver((entries) => {
  setTimeout(() => {
    const elements = entries.map(({ target }) => target as HTMLElement).filter((element) => element.isConnected);
    const layouts = elements.map(placeOf);
    for (const [at, target] of elements.entries()) {
      handlers.get(target)?.({ nativeEvent: { layout: layouts[at], target }, timeStamp: Date.now() });
    }
  });
});

/** `onLayout` for browsers, in place of the one of React Native for browsers, which is slower. */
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
