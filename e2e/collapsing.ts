/**
 * Runs in the page before the app. A phone gives `flex: 1` no height of its own: in a box that is as high as what it
 * holds it vanishes, while a browser shows it. That counts as an error of the page.
 */
export function refuseCollapsing() {
  const later = setTimeout.bind(window); // a journey with a clock of its own replaces it
  const stop = clearTimeout.bind(window);
  const told = new WeakSet<Element>();

  /** Within a `ScrollView` a phone takes the height of the content, too. */
  const scrolls = (element: Element | null): boolean =>
    element !== null && (/auto|scroll/.test(getComputedStyle(element).overflowY) || scrolls(element.parentElement));

  const look = () => {
    const flexible = [...document.querySelectorAll<HTMLElement>('div')].filter(
      (element) => element.offsetHeight > 0 && getComputedStyle(element).flexBasis === '0%' && !scrolls(element),
    );
    const heights = flexible.map((element) => element.offsetHeight);
    const styles = flexible.map((element) => element.style.flexBasis);
    for (const element of flexible) element.style.flexBasis = '0px';
    const vanished = flexible.filter((element, at) => element.offsetHeight === 0 && (heights[at] ?? 0) > 0);
    for (const [at, element] of flexible.entries()) element.style.flexBasis = styles[at] ?? '';
    for (const element of vanished.filter((one) => !told.has(one))) {
      told.add(element);
      reportError(new Error(`On phones this has no height: "${element.textContent.slice(0, 100)}"`));
    }
  };

  let waiting: ReturnType<typeof setTimeout> | undefined;
  new MutationObserver(() => {
    stop(waiting);
    waiting = later(look, 300);
  }).observe(document, { childList: true, subtree: true });
}
