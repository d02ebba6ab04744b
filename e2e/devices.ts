import type { BrowserContext, Page } from 'playwright-core';

/** The phones and the tablet that the app is looked at on: window, and what status bar and lower edge take of it. */
export const DEVICES = {
  iPhone: { system: 'ios', width: 393, height: 852, top: 59, bottom: 34 },
  smallIPhone: { system: 'ios', width: 375, height: 667, top: 20, bottom: 0 },
  android: { system: 'android', width: 412, height: 915, top: 32, bottom: 48 },
  iPad: { system: 'ios', width: 820, height: 1180, top: 24, bottom: 20 },
} as const;

export type DeviceName = keyof typeof DEVICES;

/** Lets every page of the context believe that it runs on this device. */
export async function actAs(context: BrowserContext, name: DeviceName) {
  await context.addInitScript(`if (self === top) localStorage.acts_as = '${DEVICES[name].system}'`);
}

/** The device's safe areas; Chromium takes them before the page opens. */
export async function setSafeAreas(page: Page, name: DeviceName) {
  const { top, bottom } = DEVICES[name];
  const tools = await page.context().newCDPSession(page);
  await tools.send('Emulation.setSafeAreaInsetsOverride', {
    insets: { top, topMax: top, bottom, bottomMax: bottom },
  });
}
