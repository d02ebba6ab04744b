/**
 * Runs in the page before the app. On phones an element with `flex: 1` has no size of its own: in a parent that is only
 * as large as its content it is invisible, while browsers show it. Here this counts as an error of the page.
 */
export function refuseCollapsing() {
  const later = setTimeout.bind(window); // saved here, because a journey with a clock of its own replaces it
  const stop = clearTimeout.bind(window);
  const told = new WeakSet<Element>();

  /** Along a `ScrollView` a phone takes the size of the content, too. */
  const scrolls = (element: Element | null, along: 'overflowX' | 'overflowY'): boolean =>
    element !== null && (/auto|scroll/.test(getComputedStyle(element)[along]) || scrolls(element.parentElement, along));

  /**
   * Takes away from each element the size that only browsers give it, notes which have none left, and gives it back.
   */
  function vanishing(all: HTMLElement[], size: 'offsetWidth' | 'offsetHeight', property: 'width' | 'flexBasis') {
    const before = all.map((element) => ({ size: element[size], style: element.style[property] }));
    for (const element of all) element.style[property] = '0px';
    const gone = all.filter((element, at) => element[size] === 0 && before[at]?.size);
    for (const [at, element] of all.entries()) element.style[property] = before[at]?.style ?? '';
    return gone;
  }

  const look = () => {
    const flexible = [...document.querySelectorAll<HTMLElement>('#root div')].filter(
      (element) => element.offsetHeight > 0 && getComputedStyle(element).flexBasis === '0%',
    );
    const lies = (along: 'row' | 'column') => (element: HTMLElement) => {
      const { display, flexDirection } = getComputedStyle(element.parentElement ?? element);
      return display.endsWith('flex') && flexDirection.startsWith(along);
    };
    const inRows = flexible.filter(lies('row')).filter((element) => !scrolls(element, 'overflowX'));
    const inColumns = flexible.filter(lies('column')).filter((element) => !scrolls(element, 'overflowY'));
    const gone = [...vanishing(inRows, 'offsetWidth', 'width'), ...vanishing(inColumns, 'offsetHeight', 'flexBasis')];
    for (const element of gone.filter((one) => !told.has(one))) {
      told.add(element);
      reportError(new Error(`On phones this has no size: "${element.textContent.slice(0, 100)}"`));
    }
  };

  let waiting: ReturnType<typeof setTimeout> | undefined;
  new MutationObserver(() => {
    stop(waiting);
    waiting = later(look, 300);
  }).observe(document, { childList: true, subtree: true });
}
