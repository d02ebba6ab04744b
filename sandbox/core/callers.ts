import type { FastifyRequest } from 'fastify';
import { Refusal } from './refusal';
import type { Sandbox } from './sandbox';
import { hashed, newToken } from './secrets';
import type { Account, Device } from './state';

export const publicToken = ({ state }: Sandbox): string => `public-app-token-${state.publicToken}`;

const tokenOf = (request: FastifyRequest) => /^Bearer (.+)$/.exec(request.headers.authorization ?? '')?.[1] ?? '';

function sessionOf(request: FastifyRequest, { state }: Sandbox) {
  const token = tokenOf(request);
  return token === '' ? undefined : state.sessions[hashed(token)];
}

const refusedToken = () => new Refusal(401, 4001, 'the token is missing, unknown or ended');

/** How the request log names the caller. */
export function callerName(request: FastifyRequest, sandbox: Sandbox): string {
  const token = tokenOf(request);
  if (token === '') return 'none';
  if (token === publicToken(sandbox)) return 'public';
  const session = sessionOf(request, sandbox);
  return session && !session.ended ? `user:${session.userId}` : 'bad';
}

/** Who is signed in with the token, if anybody is. */
export function callerOf(request: FastifyRequest, sandbox: Sandbox): Account | undefined {
  const session = sessionOf(request, sandbox);
  return session && !session.ended ? sandbox.state.accounts.find(({ id }) => id === session.userId) : undefined;
}

/** The signed-in account; a user id in the path must be its own. */
export function userOf(request: FastifyRequest, sandbox: Sandbox): Account {
  const account = callerOf(request, sandbox);
  if (!account) throw refusedToken();
  const { userId } = request.params as { userId?: string };
  if (userId !== undefined && Number(userId) !== account.id) throw new Refusal(401, 1001, 'this is another user');
  return account;
}

/** For what the public token opens; a user's token does, too. */
export function anyoneOf(request: FastifyRequest, sandbox: Sandbox): Account | null {
  return tokenOf(request) === publicToken(sandbox) ? null : userOf(request, sandbox);
}

/** Whether the token was good once and has been ended since. */
export const hasEndedSession = (request: FastifyRequest, sandbox: Sandbox): boolean =>
  sessionOf(request, sandbox)?.ended === true;

export function startSession({ state }: Sandbox, userId: number, uuid: string): string {
  const token = newToken();
  state.sessions[hashed(token)] = { userId, uuid, ended: false };
  return token;
}

export function endSession(request: FastifyRequest, sandbox: Sandbox): void {
  const session = sessionOf(request, sandbox);
  if (session) session.ended = true;
}

export function endOtherSessions(request: FastifyRequest, sandbox: Sandbox): void {
  const own = sessionOf(request, sandbox);
  for (const session of Object.values(sandbox.state.sessions))
    if (session !== own && session.userId === own?.userId) session.ended = true;
}

/** Devices on which the user is signed in */
export function devicesOf({ state }: Sandbox, userId: number): Device[] {
  const open = Object.values(state.sessions).filter((session) => session.userId === userId && !session.ended);
  return state.devices.filter(({ uuid }) => open.some((session) => session.uuid === uuid));
}
