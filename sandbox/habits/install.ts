import type { FastifyInstance } from 'fastify';
import type { Sandbox } from '../core/sandbox';

/** Reads that show what users have entered. Content that the product's makers write is always of now. */
const ENTERED = /^\/(users|kids|userpoll|classes(?!\/tags)|\w+\/bookmark)(\/|$)/;

/** Lays the server's habits over all routes that the API gets from here on. */
export function installHabits(api: FastifyInstance, sandbox: Sandbox): void {
  api.addHook('onRoute', (route) => {
    if (route.method !== 'GET' || !ENTERED.test(route.url.replace(api.prefix, ''))) return;
    const { handler } = route;
    route.handler = function (request, reply) {
      const { stale } = sandbox.habits;
      const answer = () => handler.call(this, request, reply);
      return stale ? sandbox.copies.read(stale, answer) : answer();
    };
  });
}
