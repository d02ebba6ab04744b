import assert from 'node:assert/strict';
import { type AppInBrowser, journey } from '../harness';

/** From the first page to the one that asks for an address. */
async function enterAda(app: AppInBrowser) {
  for (let slide = 0; slide < 6; slide++) await app.press('NEXT');
  await app.write(/First name/, 'Ada');
  await app.press(/Date of birth/);
  await app.press('Confirm');
  await app.press(/^I am the child's/);
  await app.page.getByRole('radio', { name: 'Mother', exact: true }).click();
  await app.press('Done');
  await app.press(/^next$/i);
}

async function fillSignUp(app: AppInBrowser) {
  await app.write(/^Email/, 'nueva@example.test');
  await app.press('NEXT');
  await app.write('Password', 'secret1');
  await app.write('First name', 'Eva');
}

journey('a detour over the sign-in leaves the child entered before the sign-up', {}, async (app) => {
  await enterAda(app);
  await app.write(/^Email/, 'parent@example.test');
  await app.press('NEXT');
  await app.field('Password').waitFor();
  await app.press('Close');
  await fillSignUp(app);
  await app.press(/GET STARTED/);
  await app.button(/^Ada/).waitFor();
});

journey('a child entered before the sign-up survives a failed request and a restart', {}, async (app) => {
  await enterAda(app);
  await fillSignUp(app);
  await app.control('fail', { method: 'POST', path: '/kids', status: 500 });
  await app.press(/GET STARTED/);
  await app.press('OK');
  await app.button(/No Child/).waitFor();

  await app.restart();
  await app.button(/No Child/).click();
  await app.page.getByRole('dialog').getByRole('button', { name: 'Add Baby' }).click();
  await app.until(async () => (await app.field(/First name/).inputValue()) === 'Ada', 'the child is in the form');
  await app.press('Save');
  await app.button(/^Ada/).waitFor();
  assert.deepEqual(
    (await app.requests('POST', '/kids')).map(({ status }) => status),
    [500, 201],
  );
});

journey('a sign-up that is cut off comes to its end at the next start', {}, async (app) => {
  await enterAda(app);
  await fillSignUp(app);
  await app.tab('Español').click();
  await app.control('fail', { method: 'GET', path: '/users/*', silent: true });
  await app.press(/GET STARTED/);
  const isAsked = async () => (await app.requests('GET', /\/users\/\d+$/)).length > 0;
  await app.until(isAsked, 'the app is signed in, and waits for the account');

  await app.restart();
  await app.button(/^Ada/).waitFor();
  await app.tab('Para Hoy').waitFor();
  await app.until(async () => (await app.requests('PUT', /acceptterms/)).length > 0, 'the terms are accepted');
});

journey('a child entered by a visitor is not created for whoever signs in', {}, async (app) => {
  await enterAda(app);
  await app.write(/^Email/, 'empty@example.test');
  await app.press('NEXT');
  await app.write('Password', 'test1234');
  await app.press('LOGIN');
  await app.button(/No Child/).waitFor();
  await app.restart();
  await app.button(/No Child/).waitFor();
  assert.deepEqual(await app.requests('POST', '/kids'), []);
});
