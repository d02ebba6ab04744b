import { createSandbox, type Sandbox } from './server';

let sandbox: Sandbox;
beforeEach(async () => {
  sandbox = await createSandbox({ at: '2026-03-10T17:00:00Z' });
});
afterEach(() => sandbox.close());

const control = (name: string, body: object) =>
  fetch(`${sandbox.url}/test/${name}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  });

const ask = (path: string, signal?: AbortSignal) => fetch(`${sandbox.url}${path}`, { signal });

it('fails the ordered requests and no other', async () => {
  await control('fail', { method: 'GET', path: '/token', times: 2, status: 500, code: 1002 });
  const statuses = [];
  for (const path of ['/v4.8/token', '/outside/ping', '/v4.8/token', '/v4.8/token'])
    statuses.push((await ask(path)).status);
  expect(statuses).toEqual([500, 200, 500, 200]);

  await control('fail', { method: 'GET', path: '/images/articles/*', silent: true });
  await expect(ask('/media/images/articles/801.png', AbortSignal.timeout(200))).rejects.toThrow();
  expect((await ask('/media/images/articles/801.png')).headers.get('content-type')).toBe('image/png');
});

it('breaks off after a request has taken effect', async () => {
  const known = async () => (await (await fetch(`${sandbox.url}/test/requests`)).json()).length;
  await control('fail', { method: '*', path: '**', times: 2, unheard: true });
  await expect(ask('/v4.8/token').then((answer) => answer.text())).rejects.toThrow();
  expect(await known()).toBe(1);
  await control('heal', {});
  expect((await ask('/v4.8/token')).status).toBe(200);
});

it('is gone while it is offline, but for the controls', async () => {
  await control('offline', { on: true });
  await expect(ask('/v4.8/token')).rejects.toThrow();
  await control('offline', { on: false });
  expect((await ask('/v4.8/token')).status).toBe(200);
});

it('takes no controls from forms of foreign pages', async () => {
  const form = await fetch(`${sandbox.url}/test/offline`, { method: 'POST', body: '{"on":true}' });
  expect(form.status).toBe(415);
  expect((await ask('/v4.8/token')).status).toBe(200);
});

it('hands tapped push messages to the user’s browser', async () => {
  const { token } = await (await ask('/v4.8/token')).json();
  const post = async (path: string, bearer: string, body: object) => {
    const headers = { 'Content-Type': 'application/json', Authorization: `Bearer ${bearer}` };
    return (await fetch(`${sandbox.url}/v4.8${path}`, { method: 'POST', headers, body: JSON.stringify(body) })).json();
  };
  const credentials = {
    email: 'parent@example.test',
    password: 'test1234',
    uuid: 'web',
    lang: 'en',
    auth0_verified: 0,
  };
  const login = await post('/login', token, credentials);
  await post('/users/devices', login.token, { uuid: 'web', platform: 'ios', device_token: 'abc', user_id: 1 });

  await control('push', { user_id: 1, opened: 'launch', data: { messageAction: 'Milestones' } });
  expect(await (await ask('/outside/push/launch?device_token=abc')).json()).toEqual({ messageAction: 'Milestones' });
  expect(await (await ask('/outside/push/launch?device_token=abc')).json()).toEqual({});

  const stop = new AbortController();
  const stream = (await ask('/outside/push?device_token=abc', stop.signal)).body?.getReader();
  await stream?.read();
  await control('push', { user_id: 1, opened: 'running', data: { messageActionId: 102 } });
  expect(new TextDecoder().decode((await stream?.read())?.value)).toBe('data: {"messageActionId":"102"}\n\n');
  stop.abort();
});

it('logs who asked for what, without secrets', async () => {
  const { token } = await (await ask('/v4.8/token')).json();
  const body = JSON.stringify({ email: 'x@example.test', password: 'hidden', uuid: '', lang: 'en', auth0_verified: 0 });
  const headers = { 'Content-Type': 'application/json', Authorization: `Bearer ${token}` };
  await fetch(`${sandbox.url}/v4.8/login`, { method: 'POST', headers, body });
  const log = await (await ask('/test/requests?after=1')).json();
  expect(log).toEqual([
    expect.objectContaining({ n: 2, method: 'POST', path: '/v4.8/login', token: 'public', status: 401 }),
  ]);
  expect(log[0].body.email).toBe('x@example.test');
  expect(JSON.stringify(log)).not.toContain('hidden');
});
