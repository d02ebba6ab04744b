import type { BrowserContext, Page } from 'playwright-core';
import { addKeyboard } from './keyboard';

/**
 * The devices on which the app is tried: the size of the window, and how much of it the status bar, the lower edge and
 * the keyboard take.
 */
export const DEVICES = {
  iPhone: { system: 'ios', width: 393, height: 852, top: 59, bottom: 34, keyboard: 336 },
  smallIPhone: { system: 'ios', width: 375, height: 667, top: 20, bottom: 0, keyboard: 260 },
  android: { system: 'android', width: 412, height: 915, top: 32, bottom: 48, keyboard: 320 },
  iPad: { system: 'ios', width: 820, height: 1180, top: 24, bottom: 20, keyboard: 360 },
} as const;

export type DeviceName = keyof typeof DEVICES;

/** Makes every page of the context think that it runs on this device. */
export async function actAs(context: BrowserContext, name: DeviceName) {
  const { system, keyboard } = DEVICES[name];
  await context.addInitScript(`if (self === top) localStorage.acts_as = '${system}'`);
  await addKeyboard(context, keyboard);
}

/** The device's safe areas; Chromium takes them before the page opens. */
export async function setSafeAreas(page: Page, name: DeviceName) {
  const { top, bottom } = DEVICES[name];
  const tools = await page.context().newCDPSession(page);
  await tools.send('Emulation.setSafeAreaInsetsOverride', {
    insets: { top, topMax: top, bottom, bottomMax: bottom },
  });
}
