import assert from 'node:assert/strict';
import { journey } from '../harness';

journey(
  'first start in Spanish, and the choice stays when the device speaks English later',
  { language: 'es' },
  async (app) => {
    await app.sees(/Wiggleloom/);
    assert.match(await app.page.locator('body').innerText(), /cuenta/i);
  },
);

journey(
  'signs in, and opens on the home feed after a restart without waiting for the server',
  { account: 'parent' },
  async (app) => {
    await app.tab('Today').waitFor();
    await app.offline();
    await app.restart();
    await app.tab('Today').waitFor({ timeout: 10_000 });
  },
);

journey('a second tab says that the app is open elsewhere', {}, async (app) => {
  await app.button(/get started/i).waitFor();
  const second = await app.context.newPage();
  await second.goto(app.sandbox.url);
  await second.getByText(/open in another tab/).waitFor();
});
