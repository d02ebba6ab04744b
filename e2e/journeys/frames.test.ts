import assert from 'node:assert/strict';
import type { Locator } from 'playwright-core';
import { DEVICES, type DeviceName } from '../devices';
import { type AppInBrowser, journey } from '../harness';

/** How far down a control reaches, once it stands still. */
async function lowerEdge(control: Locator) {
  await control.hover({ trial: true });
  const box = await control.boundingBox();
  assert.ok(box);
  return box.y + box.height;
}

async function staysAboveKeyboard(app: AppInBrowser, device: DeviceName, controls: Locator[]) {
  const { height, keyboard } = DEVICES[device];
  for (const control of controls) {
    await app.until(async () => (await lowerEdge(control)) <= height - keyboard, `${control} is above the keyboard`);
  }
}

for (const device of ['smallIPhone', 'android'] as const) {
  journey(`shows the field being typed in and its button on the ${device}`, { device }, async (app) => {
    await app.press(/already/i);
    await app.field('Email').click();
    await staysAboveKeyboard(app, device, [app.field('Email'), app.button('NEXT')]);
    await app.write('Email', 'parent@example.test');
    await app.press('NEXT');
    await app.field('Password').click();
    await staysAboveKeyboard(app, device, [app.field('Password'), app.button('LOGIN')]);
  });
}

journey('has a way out of the pad of digits', { account: 'family', at: '2026-03-10T17:00:00Z' }, async (app) => {
  await app.tab('My Child').click();
  await app.tab('Vitals').click();
  await app.press('+ Add New');
  await app.field('Head (in)').click();
  await staysAboveKeyboard(app, 'iPhone', [app.field('Head (in)'), app.button('Save')]);
  await app.press('Done');
  await app.button('Done').waitFor({ state: 'detached' });
});

journey('fits a phone that was held sideways at the start', { account: 'toddlers' }, async (app) => {
  const { width, height, top, bottom } = DEVICES.iPhone;
  await app.page.setViewportSize({ width: height, height: width });
  await app.page.reload();
  await app.tab('Today').waitFor();
  await app.page.setViewportSize({ width, height });
  await app.press('Menu');
  const logout = await app.button('Log Out').boundingBox();
  assert.ok(logout && logout.x + logout.width <= width, 'the drawer fits the window');
  assert.ok(logout.y + logout.height <= height - bottom, 'the drawer ends above the home indicator');
  const catalogue = await app.button(/^Browse All/).boundingBox();
  assert.ok(catalogue && catalogue.y >= top, 'the drawer begins below the clock');
});
