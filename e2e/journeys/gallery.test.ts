import assert from 'node:assert/strict';
import { checkAccessibility, smallControls } from '../accessibility';
import { GALLERY_ROOT, journey } from '../harness';

for (const size of ['phone', 'tablet'] as const) {
  journey(`every widget can be reached, named and hit on a ${size}`, { webRoot: GALLERY_ROOT, size }, async (app) => {
    await app.page.goto(`${app.sandbox.url}/?gallery`);
    await app.page.getByRole('heading').first().waitFor();
    await checkAccessibility(app.page);
    assert.deepEqual(await smallControls(app.page), []);
  });
}
