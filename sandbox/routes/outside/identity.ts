/*
 * Plays the sign-in of an OpenID Connect provider with the authorization code flow and PKCE. The
 * app reads the configuration, opens the authorize page and gets a form whose buttons choose the
 * outcome. Posting the form redirects back to the app with a code or an error, and the token route
 * exchanges the code for tokens. Codes, keys and tokens belong to `sandbox.identity`; the code
 * here checks the input and shapes the answers.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { Authorization } from '../../core/identityProvider';
import { originOf } from '../../core/origin';
import { invalid } from '../../core/refusal';
import type { Sandbox } from '../../core/sandbox';
import { email, filled, oneOf, optional, read, text } from '../../core/shape';

/**
 * The challenge is required and must use S256, because the app sends no client secret and proves
 * itself by the matching verifier at the token route.
 */
const authorization = {
  client_id: filled,
  redirect_uri: filled,
  response_type: oneOf('code'),
  code_challenge: filled,
  code_challenge_method: oneOf('S256'),
  state: optional(text),
  nonce: optional(text),
  organization: optional(text),
  invitation: optional(text),
  login_hint: optional(text),
};

type Asked = ReturnType<typeof readAuthorization>;

/**
 * The keys are the values of the buttons as well as the choices that the POST route accepts, so a
 * new entry shows up on the page by itself. It leads to a code unless `ERRORS` has an entry for it
 * too.
 */
const CHOICES = {
  continue: 'Continue',
  other: 'Continue as someone else',
  cancel: 'Cancel',
  fail: 'Fail',
  tokenless: 'Finish without token',
} as const;
type Choice = keyof typeof CHOICES;

/**
 * Outcomes that return to the app with an error. A choice that is missing here ends with a code.
 */
const ERRORS: Partial<Record<Choice, Record<string, string>>> = {
  cancel: { error: 'access_denied', error_description: 'User cancelled the Auth' },
  fail: { error: 'server_error', error_description: 'Provider failed' },
};

/**
 * Only reported to the app as `expires_in`. The calls that make the tokens are not given it, so a
 * lifetime set there has to be kept in step.
 */
const TOKEN_SECONDS = 3600;

/**
 * Used for the page and again for the posted form, since the form comes back from the browser and
 * may differ from what the page was opened with.
 */
function readAuthorization(query: unknown) {
  const asked = read(query, authorization);
  if (!returnsToApp(asked.redirect_uri)) throw invalid('redirect_uri: only the app on this machine or its own scheme');
  return asked;
}

/**
 * `canParse` comes first because the URL constructor throws on malformed text. `hostname` leaves
 * out the port, so localhost passes with any port, and it keeps the brackets of an IPv6 address,
 * hence "[::1]". For the app's own scheme the host does not matter.
 */
function returnsToApp(address: string): boolean {
  if (!URL.canParse(address)) return false;
  const { protocol, hostname } = new URL(address);
  const isLocal = ['localhost', '127.0.0.1', '[::1]'].includes(hostname);
  return protocol === 'wiggleloom:' || (/^https?:$/.test(protocol) && isLocal);
}

/** An OpenID Connect provider whose sign-in page offers every way that a sign-in can end. */
export function identityRoutes(outside: FastifyInstance, sandbox: Sandbox): void {
  const { identity, clock } = sandbox;
  // The issuer follows the origin of the request. The configuration and the id token must name the
  // same issuer, so the app has to reach both routes under the same origin.
  const issuerOf = (request: FastifyRequest) => `${originOf(request)}/outside/identity`;

  // Fastify has no parser of its own for HTML forms, so without this the sign-in form would be
  // rejected. If a name occurs twice, the last value wins.
  outside.addContentTypeParser('application/x-www-form-urlencoded', { parseAs: 'string' }, (_request, body, done) => {
    done(null, Object.fromEntries(new URLSearchParams(String(body))));
  });

  outside.get('/identity/.well-known/openid-configuration', (request) => {
    const issuer = issuerOf(request);
    return {
      issuer,
      authorization_endpoint: `${issuer}/authorize`,
      token_endpoint: `${issuer}/token`,
      jwks_uri: `${issuer}/keys`,
      response_types_supported: ['code'],
      grant_types_supported: ['authorization_code'],
      code_challenge_methods_supported: ['S256'],
      token_endpoint_auth_methods_supported: ['none'],
      subject_types_supported: ['public'],
      id_token_signing_alg_values_supported: ['ES256'],
      scopes_supported: ['openid', 'profile', 'email'],
    };
  });

  outside.get('/identity/keys', () => ({ keys: [identity.publicKey] }));

  outside.get('/identity/authorize', (request, reply) => {
    const asked = readAuthorization(request.query);
    // An empty hint falls through to the address behind the invitation, which is why this is `||`.
    const address = asked.login_hint || identity.invited(asked.invitation ?? '');
    reply.type('text/html; charset=utf-8').header('Cache-Control', 'no-store');
    // The page gets the query as it was sent, so that the form can carry every parameter over to
    // the POST route.
    return reply.send(signInPage(request.query as Record<string, string>, address));
  });

  outside.post('/identity/authorize', (request, reply) => {
    const asked = readAuthorization(request.body);
    const { choice } = read(request.body, { choice: oneOf(...(Object.keys(CHOICES) as Choice[])) });
    // The right side runs only for choices without an error. Cancelling or failing therefore
    // creates no code and does not read the email field, so both work while it is still empty.
    const result = ERRORS[choice] ?? {
      code: identity.newCode(authorizationFor(asked, choice, request.body), clock.now()),
    };
    // `set` keeps parameters that the redirect address already has. `state` goes back in every
    // outcome, so the app can match the answer to its request.
    const target = new URL(asked.redirect_uri);
    for (const [name, value] of Object.entries({ ...result, state: asked.state ?? '' }))
      target.searchParams.set(name, value);
    // Status 303 makes the browser follow with a GET, although the form was posted.
    return reply.redirect(target.href, 303);
  });

  outside.post('/identity/token', (request, reply) => {
    reply.header('Cache-Control', 'no-store');
    const sent = read(request.body, {
      grant_type: oneOf('authorization_code'),
      code: filled,
      client_id: filled,
      redirect_uri: filled,
      code_verifier: filled,
    });
    // These three values are the counterpart of the client id, redirect address and challenge that
    // `authorizationFor` put behind the code.
    const proof = { clientId: sent.client_id, redirectUri: sent.redirect_uri, verifier: sent.code_verifier };
    const granted = identity.redeem(sent.code, proof, clock.now());
    // `redeem` gives no reason here, so each failed exchange looks the same to the app.
    if (!granted) return reply.code(400).send({ error: 'invalid_grant' });
    // For the choice "tokenless" the spread adds nothing, so the answer has an id token but no
    // `access_token` key at all.
    return {
      token_type: 'Bearer',
      expires_in: TOKEN_SECONDS,
      id_token: identity.newIdToken(granted, issuerOf(request), clock.now()),
      ...(granted.withToken && { access_token: identity.newAccessToken(granted) }),
    };
  });
}

/**
 * Collects what the code stands for until it is redeemed. The choice "other" keeps the domain of
 * the entered address and replaces the part before the @, which gives a different person in the
 * same organization.
 */
function authorizationFor(asked: Asked, choice: Choice, body: unknown): Authorization {
  const { address } = read(body, { address: email });
  return {
    clientId: asked.client_id,
    redirectUri: asked.redirect_uri,
    challenge: asked.code_challenge,
    email: choice === 'other' ? `someone.else@${address.split('@')[1]}` : address,
    organization: asked.organization ?? '',
    nonce: asked.nonce ?? '',
    withToken: choice !== 'tokenless',
  };
}

/**
 * Replaces the four signs with numeric character references; a double quote, for example, becomes
 * number 34. The single quote is not among them, so attributes filled with such values must stay
 * in double quotes.
 */
const escaped = (value: string) => value.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

function signInPage(query: Record<string, string>, address: string): string {
  // Hidden fields bring the parameters of the request back with the form, because nothing is
  // remembered between showing the page and posting it.
  const kept = Object.entries(query).map(
    ([name, value]) => `<input type="hidden" name="${escaped(name)}" value="${escaped(value)}">`,
  );
  const buttons = Object.entries(CHOICES).map(
    ([choice, label]) => `<button name="choice" value="${choice}">${label}</button>`,
  );
  // The form has no action, so it is posted to the address of the page itself, where the POST
  // route with the same path takes it.
  return `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>Sign in to your organization</title>
<style>
  body { font: 17px/1.5 system-ui, sans-serif; max-width: 360px; margin: 48px auto; padding: 0 16px; color: #223 }
  input, button { display: block; box-sizing: border-box; width: 100%; min-height: 48px; margin: 12px 0; font: inherit }
  button { border: 1px solid #0a7a8a; border-radius: 24px; background: #fff; color: #0a7a8a }
  button[value="continue"] { background: #0a7a8a; color: #fff }
</style>
<h1>Sign in</h1>
<form method="post">
  ${kept.join('\n  ')}
  <label>Email <input type="email" name="address" value="${escaped(address)}"></label>
  ${buttons.join('\n  ')}
</form>
</html>`;
}
