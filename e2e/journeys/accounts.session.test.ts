import assert from 'node:assert/strict';
import { type AppInBrowser, journey } from '../harness';
import { holding, isSaved, savedEntries } from '../saved';

const atHome = (app: AppInBrowser) => app.tab(/^(Today|Para Hoy)$/).waitFor();

async function openAccount(app: AppInBrowser) {
  await app.press('Menu');
  await app.press('Edit Account & Language');
}

const photos = async (app: AppInBrowser) => {
  const kept = await app.page.evaluate(async () =>
    (await (await caches.open('pictures')).keys()).map(({ url }) => url),
  );
  return kept.filter((url) => url.includes('kids%2F'));
};

journey('after a logout nothing of the family is left', { account: 'parent' }, async (app) => {
  await isSaved(app, '"Mia"');
  await app.button(/Pregnant/).click();
  await app.sees('Add Baby');
  await app.until(async () => (await photos(app)).length > 0, 'the photos are kept');
  await app.page.keyboard.press('Escape');
  const payload = (await savedEntries(app)).find(([name]) => name === 'root/login/payload')?.[1] ?? '{}';
  const { token } = JSON.parse(payload) as { token: string };

  await app.press('Menu');
  await app.press('Log Out');
  await app.sees('Join Wiggleloom');
  const ofFamily = [token, '"Mia"', '"Leo"', '"Maria"', 'parent@example.test'];
  await app.until(async () => (await holding(app, ...ofFamily)).length === 0, 'nothing of the family is left');
  assert.deepEqual(await photos(app), []);
});

journey('nor after the next user has come in by a link to a new password', { account: 'parent' }, async (app) => {
  await app.press(/Zuvi/);
  await app.press('Got it');
  await app.press('How do I deal with tantrums in public?');
  await app.sees('Stay calm');
  await isSaved(app, 'tantrums in public');
  await app.page.evaluate(() => {
    location.hash = 'link=wiggleloom://resetpassword/abc/';
  });
  await app.sees('Reset Password');
  await app.press('Close');
  await app.write('Email', 'family@example.test');
  await app.write('Password', 'test1234');
  await app.press('LOGIN');
  await atHome(app);
  const ofFirst = () => holding(app, 'tantrums in public', 'parent@example.test');
  await app.until(async () => (await ofFirst()).length === 0, 'nothing of the first user is left');
  assert.equal(
    (await savedEntries(app)).find(([name]) => name === 'chat_ai_id'),
    undefined,
  );
});

journey('a logout without a connection', { account: 'parent' }, async (app) => {
  await app.offline();
  await app.press('Menu');
  await app.press('Log Out');
  await app.sees('Join Wiggleloom');
});

journey('a forgotten password, and a new one by the mailed link', {}, async (app) => {
  await app.press(/already have/i);
  await app.write('Email', 'parent@example.test');
  await app.press('NEXT');
  await app.page.getByRole('link', { name: 'Forgot password?' }).click();
  await app.sees('Do you want to reset your password?');
  await app.press('Yes');
  await app.sees(/sent you an email/);

  const outbox = await fetch(`${app.sandbox.url}/test/outbox`);
  const mail = ((await outbox.json()) as { link: string }[]).at(-1);
  await app.page.close();
  await app.open(mail?.link);
  await app.write('Password', 'brandnew');
  await app.press('RESET PASSWORD');
  await app.write('Email', 'parent@example.test');
  await app.write('Password', 'brandnew');
  await app.press('LOGIN');
  await atHome(app);
});

journey('a changed password is asked for at once', { account: 'parent' }, async (app) => {
  await openAccount(app);
  await app.press('CHANGE PASSWORD');
  const submit = () => app.page.getByRole('dialog').getByRole('button', { name: 'CHANGE PASSWORD' }).click();
  await app.write('Old password', 'wrong1');
  await app.write('New password', 'brandnew');
  await app.write('Confirm password', 'brandnew');
  await submit();
  await app.sees('Invalid old password');
  await app.press('OK');
  await app.write('Old password', 'test1234');
  await submit();
  await app.sees('Join Wiggleloom');
  await app.write('Email', 'parent@example.test');
  await app.press('NEXT');
  await app.write('Password', 'brandnew');
  await app.press('LOGIN');
  await atHome(app);
});

journey('another language, for the texts and all content', { account: 'parent' }, async (app) => {
  await openAccount(app);
  await app.tab('Español').click();
  await app.press('SAVE');
  await app.tab('Para Hoy').waitFor();
  await app.sees('Mi Inicio');
  const feeds = async () => (await app.requests('GET', /myfeeds$/)).filter(({ query }) => query.lang === 'es').length;
  await app.until(async () => (await feeds()) > 0, 'the feed is asked for');
  await app.page.waitForTimeout(3000); // what else asks does so with the lists that come now
  assert.equal(await feeds(), 1, 'the feed is asked for once');
  await app.restart();
  await app.tab('Para Hoy').waitFor();
});

journey('milestones in another language, also when the server fails at first', { account: 'parent' }, async (app) => {
  await openAccount(app);
  await app.tab('Español').click();
  await app.control('fail', { method: 'GET', path: 'milestones', status: 500, times: 2 });
  await app.press('SAVE');
  await app.tab('Logros').click();
  const box = app.page.getByRole('checkbox').locator('visible=true').first();
  await box.waitFor();
  assert.match((await box.getAttribute('aria-label')) ?? '', /\b(el|la|los|las|un|una|de|se|con)\b/);
  assert.equal((await app.requests('GET', '/milestones')).filter(({ status }) => status === 500).length, 2);
});

journey('an account is deleted', { account: 'parent' }, async (app) => {
  await openAccount(app);
  await app.page.getByRole('link', { name: 'Delete account' }).click();
  await app.press('Yes, delete');
  await app.press('Other');
  await app.write(/reason/, 'We move on');
  await app.press('Send and delete account');
  await app.sees('Your account has been deleted.');
  await app.sees('Join Wiggleloom');
  await app.write('Email', 'parent@example.test');
  await app.press('NEXT');
  await app.sees('Create Account');
});

/** What waits for the next start is saved. */
const isNoted = (app: AppInBrowser) =>
  app.until(async () => {
    const saved = Object.fromEntries(await savedEntries(app));
    return saved['root/logout/isNoted'] === 'true' || saved['root/login/payload'] === '""';
  }, 'the end of the session is saved');

journey('an app closed during the goodbye to an account opens without it', { account: 'parent' }, async (app) => {
  await openAccount(app);
  await app.page.getByRole('link', { name: 'Delete account' }).click();
  await app.press('Yes, delete');
  await app.press("I don't use it any longer");
  await app.sees('Your account has been deleted.');
  await isNoted(app);
  await app.restart();
  await app.button(/already/i).waitFor();
});

journey('an app closed during a logout opens signed out', { account: 'parent' }, async (app) => {
  await app.tab('Milestones').click();
  const box = app.page.getByRole('checkbox').locator('visible=true').first();
  await box.waitFor();
  await app.control('fail', { method: '*', path: '**', times: 100, silent: true });
  await box.click();
  await app.press('Menu');
  await app.press('Log Out');
  await isNoted(app);
  await app.control('heal');
  await app.restart();
  await app.sees('Not everything is saved yet');
  await app.press('OK');
  await app.signIn('parent');
  await app.until(async () => (await app.requests('PUT', /milestones$/)).length > 0, 'the tick arrives');
});

journey('the server ends the session', { account: 'guest', at: '2026-03-10T17:00:00Z' }, async (app) => {
  await openAccount(app);
  await app.write('First name', 'Gracia');
  await app.control('session', { user_id: 3 });
  await app.advance(31_000);
  await app.until(async () => (await app.requests('PUT', '/logout')).length === 1, 'the app signs out');
  await app.advance(1000);
  await app.sees(/Something you entered/);
  await app.press('OK');
  await app.sees('Join Wiggleloom');
});
