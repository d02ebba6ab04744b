import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { callerOf, hasEndedSession } from '../core/callers';
import type { Sandbox } from '../core/sandbox';
import { keepFixed } from './fixed';
import { asNewer, asText, tidied, withGaps } from './forms';
import { NO_HABITS } from './habits';

/** Reads that show what users have entered. Content that the product's makers write is always of now. */
const ENTERED = /^\/(users|kids|userpoll|classes(?!\/tags)|\w+\/bookmark)(\/|$)/;
/** Ways in, where the app asks for the reason of a refusal */
const EXPLAINED = /^\/(login|users|users\/b2b\/\w+|users\/reset)$/;
const ENDED = 4001;

const isEmpty = (answer: unknown) => JSON.stringify(answer) === '{}';
const isSessionEnd = (answer: unknown) => JSON.stringify(answer).includes(`"code":${ENDED}`);

/** Lays the server's habits over all routes that the API gets from here on. */
export function installHabits(api: FastifyInstance, sandbox: Sandbox): void {
  const pathOf = (request: FastifyRequest) => (request.routeOptions.url ?? '').replace(api.prefix, '');
  /** Of two forms that a server may choose from, each comes in its turn. */
  let turn = 0;

  const habitsFor = ({ headers }: FastifyRequest) => (headers.habits === 'none' ? NO_HABITS : sandbox.habits);

  api.addHook('onRoute', (route) => {
    if (route.method !== 'GET' || !ENTERED.test(route.url.replace(api.prefix, ''))) return;
    const { handler } = route;
    route.handler = function (request, reply) {
      const { stale } = habitsFor(request);
      const answer = () => handler.call(this, request, reply);
      return stale ? sandbox.copies.read(stale, answer) : answer();
    };
  });

  api.addHook('preHandler', async (request) => {
    const { tidy, fixed } = habitsFor(request);
    if (tidy) request.body = tidied(request.body);
    const caller = callerOf(request, sandbox);
    if (fixed && caller && request.method !== 'GET') keepFixed(sandbox, caller, pathOf(request), request.body);
  });

  api.addHook('preSerialization', async (request, reply, answer) => {
    turn += 1;
    if (reply.statusCode >= 400) return refusal(request, reply, answer);
    const { plain, newer, gaps, text } = habitsFor(request);
    if (plain && request.method !== 'GET' && isEmpty(answer)) return say(reply, turn % 2 ? 'OK' : '');
    let told: unknown = answer;
    if (newer) told = asNewer(told);
    if (text) told = asText(told);
    if (gaps) told = withGaps(told, turn % 2 ? null : undefined);
    return told;
  });

  function refusal(request: FastifyRequest, reply: FastifyReply, answer: unknown) {
    const { forbidden, bare } = habitsFor(request);
    if (forbidden && isSessionEnd(answer) && hasEndedSession(request, sandbox)) {
      reply.code(403);
      return turn % 2 ? answer : {};
    }
    const isExplained = EXPLAINED.test(pathOf(request)) || isSessionEnd(answer);
    if (!bare || isExplained) return answer;
    return turn % 2 ? {} : say(reply, '');
  }
}

/** Something else than JSON */
function say(reply: FastifyReply, text: string) {
  reply.type('text/html').serializer(() => text);
  return text;
}
