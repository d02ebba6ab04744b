import assert from 'node:assert/strict';
import { checkAccessibility, smallControls } from '../accessibility';
import { GALLERY_ROOT, journey } from '../harness';

for (const device of ['iPhone', 'iPad'] as const) {
  journey(
    `every widget can be reached, named and hit on an ${device}`,
    { webRoot: GALLERY_ROOT, device },
    async (app) => {
      await app.page.goto(`${app.sandbox.url}/?gallery`);
      await app.page.getByRole('heading').first().waitFor();
      await checkAccessibility(app.page);
      assert.deepEqual(await smallControls(app.page), []);
    },
  );
}
