/**
 * Runs in the page before the app. Text in a `View` without a `Text` around it is shown by browsers, but crashes the
 * screen on phones. Here it counts as an error of the page.
 */
export function refuseLooseText() {
  const isView = (element: Element | null) => {
    const view = document.getElementById('root')?.firstElementChild?.classList[0]; // the name that all views have
    return view !== undefined && element?.classList.contains(view);
  };
  const check = (text: Node) => {
    if (text.textContent?.trim() && isView(text.parentElement)) {
      reportError(new Error(`"${text.textContent}" stands outside of a Text`));
    }
  };
  new MutationObserver((changes) => {
    for (const { target, addedNodes } of changes) {
      if (target instanceof Text) check(target);
      for (const node of addedNodes) {
        const texts = document.createTreeWalker(node, NodeFilter.SHOW_TEXT);
        if (node instanceof Text) check(node);
        while (texts.nextNode()) check(texts.currentNode);
      }
    }
  }).observe(document, { childList: true, characterData: true, subtree: true });
}
