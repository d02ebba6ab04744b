import { randomInt } from 'node:crypto';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { anyoneOf, startSession } from '../core/callers';
import { originOf } from '../core/origin';
import { Refusal, toldWith200 } from '../core/refusal';
import type { Sandbox } from '../core/sandbox';
import { hashed, hashPassword, isPassword, newToken } from '../core/secrets';
import { email, filled, flag, lang, read, text, trimmed } from '../core/shape';
import type { Account } from '../core/state';
import { accountWith, newAccount } from '../model/accounts';
import type { Organization } from '../seed/organizations';
import { organizationOf } from '../seed/organizations';

/** From the first look at an e-mail address to a signed-in session. */
export function signInRoutes(api: FastifyInstance, sandbox: Sandbox): void {
  api.post('/users/b2b/verifydomain', (request) => {
    anyoneOf(request, sandbox);
    let address: string;
    try {
      address = read(request.body, { email }).email;
    } catch {
      // The sign-up goes on after an error status, so this refusal needs a successful one.
      throw toldWith200(1002, 'this is no e-mail address');
    }
    return { data: waysToSignIn(address, request, sandbox) };
  });

  api.post('/users/b2b/verifyauth', (request) => {
    anyoneOf(request, sandbox);
    const sent = read(request.body, { email, auth0_token: filled });
    const organization = organizationOf(sent.email);
    const confirmed = sandbox.identity.confirm(
      sent.auth0_token,
      sent.email,
      organization?.providerId ?? '',
      sandbox.clock.now(),
    );
    if (organization?.signIn !== 'provider' || !confirmed)
      throw new Refusal(401, 9008, `You are not signed in there as ${sent.email}.`);
    throw accountWith(sandbox, sent.email)
      ? toldWith200(1005, 'confirmed, the account exists')
      : toldWith200(9007, 'confirmed, there is no account yet');
  });

  api.post('/login', (request) => {
    try {
      anyoneOf(request, sandbox);
    } catch {
      // Here alone a refused app token is told apart from refused credentials.
      throw new Refusal(403, 4001, 'the app token is missing, unknown or ended');
    }
    const sent = read(request.body, { email: trimmed, password: trimmed, uuid: text, lang, auth0_verified: flag });
    const account = accountWith(sandbox, sent.email);
    if (!account) throw new Refusal(401, 7001, 'there is no such account');
    const confirmed = sent.auth0_verified === 1 && sandbox.identity.isConfirmed(account.email, sandbox.clock.now());
    if (!confirmed && !isPassword(sent.password, account.password)) throw new Refusal(401, 7002, 'wrong password');
    if (!account.verified) throw new Refusal(401, 7007, 'the mailed code was not entered yet');
    account.lang = sent.lang;
    account.signOut = account.signOut.filter((uuid) => uuid !== sent.uuid);
    return { token: startSession(sandbox, account.id, sent.uuid), userId: account.id };
  });

  api.post('/users', (request, reply) => {
    anyoneOf(request, sandbox);
    const sent = read(request.body, {
      first_name: trimmed,
      last_name: trimmed,
      email,
      password: trimmed,
      lang,
      auth0_verified: flag,
    });
    const organization = organizationOf(sent.email);
    const confirmed = sent.auth0_verified === 1 && sandbox.identity.isConfirmed(sent.email, sandbox.clock.now());
    const known = accountWith(sandbox, sent.email);
    if (known?.verified) throw toldWith200(1005, 'the address is taken');
    if (organization?.signIn === 'refused' || (organization?.signIn === 'provider' && !confirmed))
      throw toldWith200(7006, 'the organisation has its own sign-in');
    if (!confirmed) read(request.body, { password: filled });

    const account = known ?? newAccount(sandbox, sent.email);
    account.firstName = sent.first_name;
    account.lastName = sent.last_name;
    account.lang = sent.lang;
    account.password = sent.password === '' ? null : hashPassword(sent.password);
    account.verified = organization?.signIn !== 'code';
    reply.code(201);
    if (account.verified) return {};
    mailCode(sandbox, account);
    return { code: 1007 };
  });

  api.post('/users/b2b/verify', (request) => {
    anyoneOf(request, sandbox);
    const sent = read(request.body, { email, code: trimmed });
    const account = accountWith(sandbox, sent.email);
    const { codes } = sandbox.state;
    if (!account || codes[account.email] !== hashed(sent.code)) throw new Refusal(401, 9003, 'wrong code');
    delete codes[account.email];
    account.verified = true;
    return {};
  });

  api.post('/users/b2b/resendcode', (request) => {
    anyoneOf(request, sandbox);
    const account = accountWith(sandbox, read(request.body, { email }).email);
    if (!account || account.verified) throw new Refusal(400, 1003, 'no account waits for a code');
    mailCode(sandbox, account);
    return {};
  });

  api.post('/users/password/recovery', (request) => {
    anyoneOf(request, sandbox);
    const account = accountWith(sandbox, read(request.body, { email, lang }).email);
    if (!account) throw new Refusal(400, 1003, 'there is no such account');
    const token = newToken();
    sandbox.state.passwordResets[hashed(token)] = account.id;
    const link = `wiggleloom://resetpassword/${token}/${account.email}`;
    sandbox.journal.send({ kind: 'reset', to: account.email, link });
    return {};
  });

  api.post('/users/reset', (request) => {
    const { passwordResets, accounts } = sandbox.state;
    const token = hashed(/^Bearer (.+)$/.exec(request.headers.authorization ?? '')?.[1] ?? '');
    const account = accounts.find(({ id }) => id === passwordResets[token]);
    if (!account) throw new Refusal(401, 4001, 'the link is used or unknown');
    account.password = hashPassword(read(request.body, { password: filled }).password);
    delete passwordResets[token];
    return {};
  });
}

function waysToSignIn(address: string, request: FastifyRequest, sandbox: Sandbox) {
  const organization = organizationOf(address);
  const known = accountWith(sandbox, address)?.verified === true;
  if (!organization) return { code: known ? 1005 : 7001, auth_method: null };
  if (organization.signIn === 'refused') throw toldWith200(7006, 'the organisation takes no part');
  if (organization.signIn === 'code')
    return { code: known ? 9010 : 9009, auth_method: 'domain', company_id: organization.id };

  const provider = { auth_method: 'sso', company_id: organization.id, auth0_org_id: organization.providerId };
  if (known) return { code: 9010, ...provider };
  if (address.startsWith('names@')) return { code: 9014, ...provider };
  const invitation = sandbox.identity.invite(address);
  return { code: 9009, ...provider, invitation_url: invitationUrl(organization, invitation, request) };
}

function invitationUrl({ providerId }: Organization, invitation: string, request: FastifyRequest): string {
  const query = new URLSearchParams({ organization: providerId, invitation });
  return `${originOf(request)}/outside/identity/invitation?${query}`;
}

function mailCode(sandbox: Sandbox, account: Account): void {
  const code = String(randomInt(100_000, 1_000_000));
  sandbox.state.codes[account.email] = hashed(code);
  sandbox.journal.send({ kind: 'code', to: account.email, code });
}
