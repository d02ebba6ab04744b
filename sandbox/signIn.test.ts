import { createHash } from 'node:crypto';
import type { FastifyInstance } from 'fastify';
import { startServer, stopServers } from './testServer';

afterEach(stopServers);

const person = { first_name: 'Kim', last_name: 'New', password: 'secret 1', lang: 'en', auth0_verified: 0 };
const session = { password: 'secret 1', uuid: 'phone', lang: 'en', auth0_verified: 0 };

it.each([
  ['new@example.test', { code: 7001, auth_method: null }],
  ['Parent@Example.test', { code: 1005, auth_method: null }],
  ['new@code-org.test', { code: 9009, auth_method: 'domain', company_id: 1 }],
  ['member@code-org.test', { code: 9010, auth_method: 'domain', company_id: 1 }],
  ['names@sso-org.test', { code: 9014, auth_method: 'sso', company_id: 2 }],
  ['new@sso-org.test', { code: 9009, auth_method: 'sso', invitation_url: expect.stringContaining('invitation=') }],
  ['member@sso-org.test', { code: 9010, auth_method: 'sso', company_id: 2 }],
])('tells how %s signs in', async (email, expected) => {
  const { asApp } = await startServer();
  const { body } = await asApp('POST', '/users/b2b/verifydomain', { email });
  expect(body).toEqual({ data: expect.objectContaining(expected) });
});

it('lets a new member in once the mailed code is entered', async () => {
  const { asApp, app } = await startServer();
  const email = 'kim@code-org.test';
  const mailedCode = async () => (await app.inject('/test/outbox')).json().at(-1).code as string;

  expect(await asApp('POST', '/users', { ...person, email })).toEqual({ status: 201, body: { code: 1007 } });
  const login = () => asApp('POST', '/login', { ...session, email });
  expect((await login()).body.errors[0].code).toBe(7007);
  const old = await mailedCode();
  await asApp('POST', '/users/b2b/resendcode', { email, company_id: 1 });
  expect((await asApp('POST', '/users/b2b/verify', { email, code: old, company_id: 1 })).status).toBe(401);
  expect((await asApp('POST', '/users/b2b/verify', { email, code: await mailedCode(), company_id: 1 })).status).toBe(
    200,
  );
  expect((await login()).status).toBe(200);
});

it('sets a new password by a mailed link that works once', async () => {
  const { asApp, app, call } = await startServer();
  await asApp('POST', '/users/password/recovery', { email: 'parent@example.test', lang: 'en' });
  const link = (await app.inject('/test/outbox')).json()[0].link as string;
  const [, token = ''] = /^wiggleloom:\/\/resetpassword\/([^/]+)\/parent@example.test$/.exec(link) ?? [];
  const reset = () => call(token, 'POST', '/users/reset', { email: '', password: 'secret 1' });
  expect((await reset()).status).toBe(200);
  expect((await reset()).status).toBe(401);
  expect((await asApp('POST', '/login', { ...session, email: 'parent@example.test' })).status).toBe(200);
});

/** What the app does at the identity provider, with one of the buttons there. */
async function signInAtProvider(app: FastifyInstance, email: string, choice: string) {
  const verifier = 'a verifier that only the app knows';
  const request = {
    client_id: 'app',
    redirect_uri: 'wiggleloom://auth',
    response_type: 'code',
    code_challenge: createHash('sha256').update(verifier).digest('base64url'),
    code_challenge_method: 'S256',
    organization: 'org_wiggle2',
    state: 'xyz',
  };
  const form = (url: string, fields: Record<string, string>) =>
    app.inject({
      method: 'POST',
      url: `/outside/identity/${url}`,
      headers: { 'content-type': 'application/x-www-form-urlencoded' },
      payload: new URLSearchParams(fields).toString(),
    });
  const answer = await form('authorize', { ...request, address: email, choice });
  const returned = new URL(String(answer.headers.location)).searchParams;
  const grant = { grant_type: 'authorization_code', client_id: 'app', redirect_uri: request.redirect_uri };
  const redeem = async (code_verifier: string) =>
    (await form('token', { ...grant, code: returned.get('code') ?? 'none', code_verifier })).json();
  return { returned, redeem, verifier };
}

describe('the identity provider', () => {
  const email = 'kim@sso-org.test';

  it('confirms a person, who then signs up and in without a password', async () => {
    const { asApp, app } = await startServer();
    const { returned, redeem, verifier } = await signInAtProvider(app, email, 'continue');
    expect(returned.get('state')).toBe('xyz');
    const { access_token: auth0_token } = await redeem(verifier);
    expect(await redeem(verifier)).toEqual({ error: 'invalid_grant' });

    const signUp = { ...person, email, password: '', auth0_verified: 1 };
    expect((await asApp('POST', '/users', signUp)).body.errors[0].code).toBe(7006);
    const confirmed = await asApp('POST', '/users/b2b/verifyauth', { email, auth0_token });
    expect(confirmed).toMatchObject({ status: 200, body: { errors: [{ code: 9007 }] } });
    expect((await asApp('POST', '/users', signUp)).status).toBe(201);
    expect((await asApp('POST', '/login', { ...session, email, password: '', auth0_verified: 1 })).status).toBe(200);
  });

  it('gives no token to who lacks the verifier, and another person’s token opens nothing', async () => {
    const { asApp, app } = await startServer();
    const stolen = await signInAtProvider(app, email, 'continue');
    expect(await stolen.redeem('a guess')).toEqual({ error: 'invalid_grant' });
    const other = await signInAtProvider(app, email, 'other');
    const { access_token: auth0_token } = await other.redeem(other.verifier);
    const refused = await asApp('POST', '/users/b2b/verifyauth', { email, auth0_token });
    expect(refused).toMatchObject({ status: 401, body: { errors: [{ code: 9008 }] } });
  });

  it('returns a cancellation, and a sign-in without a token', async () => {
    const { app } = await startServer();
    const cancelled = await signInAtProvider(app, email, 'cancel');
    expect(cancelled.returned.get('error_description')).toBe('User cancelled the Auth');
    const empty = await signInAtProvider(app, email, 'tokenless');
    expect(await empty.redeem(empty.verifier)).not.toHaveProperty('access_token');
  });
});
