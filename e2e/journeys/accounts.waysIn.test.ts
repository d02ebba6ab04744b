import assert from 'node:assert/strict';
import { type AppInBrowser, journey } from '../harness';

/** From the first page to the answer about an address. */
async function giveAddress(app: AppInBrowser, address: string) {
  await app.press(/already have|Ya tienes/i);
  await app.write(/^(Email|Correo)/, address);
  await app.press('NEXT');
}

async function atHome(app: AppInBrowser) {
  await app.tab(/^(Today|Para Hoy)$/).waitFor();
}

const lastMail = async (app: AppInBrowser) => {
  const response = await fetch(`${app.sandbox.url}/test/outbox`);
  return ((await response.json()) as { to: string; code: string; link: string }[]).at(-1)!;
};

/** The identity provider's page, which opens in a window of its own. */
async function answerProvider(app: AppInBrowser, open: () => Promise<void>, choice: string) {
  const [provider] = await Promise.all([app.page.waitForEvent('popup'), open()]);
  await provider.getByRole('button', { name: choice, exact: true }).click();
  if (!provider.isClosed()) await provider.waitForEvent('close');
}

journey('a wrong password, then the right one', {}, async (app) => {
  await giveAddress(app, 'parent@example.test');
  await app.write('Password', 'wrong1');
  await app.press('LOGIN');
  await app.sees(/Incorrect password/);
  await app.write('Password', 'test1234');
  await app.press('LOGIN');
  await atHome(app);
  await app.restart();
  await atHome(app);
});

journey('an address near a better-known one is left alone', {}, async (app) => {
  await giveAddress(app, 'ann@ge.com');
  await app.sees('Create Account');
  assert.equal(await app.field('Email').inputValue(), 'ann@ge.com');
});

journey('a slip in an address is put right once', {}, async (app) => {
  await app.press(/already have/i);
  for (const [typed, kept] of [
    ['ann@hotmial.com', 'ann@hotmail.com'],
    ['ann@hotmial.com', 'ann@hotmial.com'],
  ] as const) {
    await app.write('Email', typed);
    await app.field('Email').blur();
    assert.equal(await app.field('Email').inputValue(), kept);
  }
});

journey('a new family signs up, and the app speaks its language', {}, async (app) => {
  await giveAddress(app, 'nueva@example.test');
  await app.write('Password', ' secret1 ');
  await app.write('First name', 'Eva');
  await app.tab('Español').click();
  await app.press(/GET STARTED/);
  await app.tab('Para Hoy').waitFor();
  const [account] = await app.requests('POST', '/users');
  assert.equal(account?.status, 201);
  await app.restart();
  await app.tab('Para Hoy').waitFor();
});

journey('a member of an organisation proves the address by a mailed code', {}, async (app) => {
  await giveAddress(app, 'new@code-org.test');
  await app.write('Password', 'secret1');
  await app.write('First name', 'Ana');
  await app.press(/GET STARTED/);
  await app.write('Verification code', '000000');
  await app.press('Verify');
  await app.sees('Invalid Verification code');
  await app.press('OK');
  await app.write('Verification code', (await lastMail(app)).code);
  await app.press('Verify');
  await atHome(app);
});

journey('an organisation signs its people in on its own page', {}, async (app) => {
  const next = () => app.press('NEXT');
  await app.press(/already have/i);
  await app.write('Email', 'member@sso-org.test');
  await answerProvider(app, next, 'Cancel');
  await answerProvider(app, next, 'Continue as someone else');
  await app.sees(/not signed in there as member/);
  await app.press('OK');
  await answerProvider(app, next, 'Continue');
  await atHome(app);
});

journey('a child first, then the family, in another language', {}, async (app) => {
  for (let slide = 0; slide < 6; slide++) await app.press('NEXT');
  await app.write('First name or nickname', 'Ada');
  await app.press(/Date of birth/);
  await app.press('Confirm');
  await app.press(/I am the child/);
  await app.text('Mother').click();
  await app.press('Done');
  await app.press('NEXT');
  await app.sees('Join Wiggleloom');
  await app.write('Email', 'ada.family@example.test');
  await app.press('NEXT');
  await app.sees('Tell us about you');
  await app.write('Password', 'secret1');
  await app.write('First name', 'Eva');
  await app.tab('Español').click();
  await app.press(/GET STARTED/);
  await app.tab('Para Hoy').waitFor();
  await app.sees('Ada');
  const [activities] = (await app.requests('GET', '/exercises')).slice(-1);
  assert.equal(activities?.query.lang, 'es');
});
