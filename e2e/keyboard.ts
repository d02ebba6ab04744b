import type { BrowserContext } from 'playwright-core';

/**
 * Runs in the page. A grey block stands for the keyboard of a phone: it comes and goes with the focus of a text field.
 * The app notices it as in a phone's browser, by the part of the page that stays visible.
 */
function playKeyboard(height: number) {
  const { visualViewport } = window;
  if (self !== top || !visualViewport) return;
  let shown = 0;
  let touched = false;
  Object.defineProperty(visualViewport, 'height', { get: () => innerHeight - shown });
  const block = document.createElement('div');
  block.style.cssText = `position:fixed;inset:auto 0 0;height:${height}px;background:#cfd3da;z-index:2147483647;display:none`;

  const takesText = (element: Element | null) =>
    element instanceof HTMLTextAreaElement ||
    (element instanceof HTMLInputElement && /^(text|email|password|search|tel|number|url)$/.test(element.type));
  const follow = () => {
    const next = takesText(document.activeElement) ? height : 0;
    if (touched || next === shown) return;
    shown = next;
    document.body.append(block);
    block.style.display = shown ? '' : 'none';
    visualViewport.dispatchEvent(new Event('resize'));
  };
  // After a tap the keyboard stays until the app has reacted.
  const touch = (begins: boolean) => () => {
    touched = begins;
    if (!begins) setTimeout(follow, 50);
  };
  addEventListener('pointerdown', touch(true), true);
  addEventListener('pointerup', touch(false), true);
  addEventListener('focusin', () => setTimeout(follow));
  addEventListener('focusout', () => setTimeout(follow));
}

export const addKeyboard = (context: BrowserContext, height: number) => context.addInitScript(playKeyboard, height);
