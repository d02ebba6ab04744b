import { setTimeout as wait } from 'node:timers/promises';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';
import multipart from '@fastify/multipart';
import Fastify, { type FastifyInstance, type FastifyReply, type FastifyRequest } from 'fastify';
import { callerName } from './core/callers';
import { fromUtcText, utcText } from './core/dates';
import { isServed } from './core/faults';
import { type Sent, withoutSecrets } from './core/journal';
import { refuseOtherMachines, refuseOtherNames } from './core/neighbours';
import { Refusal } from './core/refusal';
import { Sandbox as Core } from './core/sandbox';
import type { Habits } from './habits/habits';
import { installHabits } from './habits/install';
import { moveClassDates } from './model/classes/moveDates';
import { sendDueReminders } from './model/reminders';
import { apiAreas, outsideAreas } from './routes/areas';
import { mediaRoutes } from './routes/media';
import { testRoutes } from './routes/test';
import { webRoutes } from './routes/web';
import { sources } from './seed/sources';
import { plantState } from './seed/state';

export interface SandboxOptions {
  /** 0 takes any free port. */
  port?: number;
  host?: string;
  /** "memory", or the file that keeps the state from run to run */
  state?: string;
  /** Forgets what the file holds. */
  fresh?: boolean;
  /** Where the server's clock begins, in UTC: "2026-03-10 17:00:00" */
  at?: string;
  /** Folder of the web build; served from the same address as the API. */
  webRoot?: string;
  /** Each answer comes up to so many milliseconds late, as through a poor connection. */
  lateBy?: number;
  /** How it behaves where nothing says it must not. */
  habits?: Habits;
  /** Is told of every mail and push message. */
  onSent?: (sent: Sent) => void;
}

const CORS = {
  'Access-Control-Allow-Origin': '*',
  'Access-Control-Expose-Headers': 'Content-Length, Content-Range, Accept-Ranges',
};
const PREFLIGHT = {
  'Access-Control-Allow-Methods': 'GET, HEAD, POST, PUT, DELETE, OPTIONS',
  'Access-Control-Allow-Headers': 'Authorization, App-Version, Content-Type, User-Agent, Range',
  'Access-Control-Max-Age': '7200',
};
const LARGEST_PHOTO = 20 * 1024 * 1024;
const REMINDER_CHECK = 15_000;
const SMALL = 1400;

const pathOf = (request: FastifyRequest) => request.url.split('?')[0]?.replace(/\/{2,}/g, '/') ?? '/';

/** The server without an address, for tests that hand their requests in directly. */
export function buildServer(options: SandboxOptions = {}): FastifyInstance {
  const { state = 'memory', fresh, at, webRoot, lateBy, habits, onSent } = options;
  const sandbox = new Core({
    sources: sources(),
    plant: plantState,
    file: state === 'memory' ? undefined : state,
    fresh,
    at: at === undefined ? undefined : fromUtcText(at),
    habits,
    onSent,
  });
  moveClassDates(sandbox);
  const app = Fastify({
    routerOptions: { ignoreDuplicateSlashes: true, ignoreTrailingSlash: true },
    bodyLimit: LARGEST_PHOTO,
    forceCloseConnections: true,
    http: { maxHeaderSize: 256 * 1024 },
  });
  acceptEmptyJson(app);
  app.register(multipart, { attachFieldsToBody: 'keyValues', limits: { fileSize: LARGEST_PHOTO } });
  addHooks(app, sandbox, lateBy);
  app.setErrorHandler((error, _request, reply) => sendError(error, reply));

  app.register(
    async (api) => {
      installHabits(api, sandbox);
      for (const area of apiAreas) area(api, sandbox);
    },
    { prefix: '/v4.8' },
  );
  app.register(
    async (outside) => {
      for (const area of outsideAreas) area(outside, sandbox);
    },
    { prefix: '/outside' },
  );
  app.register(async (media) => mediaRoutes(media, sandbox), { prefix: '/media' });
  app.register(
    async (test) => {
      test.addHook('onRequest', refuseOtherMachines); // they also show mailed codes
      testRoutes(test, sandbox);
    },
    { prefix: '/test' },
  );
  webRoutes(app, webRoot);

  const reminders = setInterval(() => sendDueReminders(sandbox), REMINDER_CHECK).unref();
  app.addHook('onClose', async () => {
    clearInterval(reminders);
    sandbox.save();
  });
  return app;
}

export interface Sandbox {
  url: string;
  close: () => Promise<void>;
}

export async function createSandbox(options: SandboxOptions = {}): Promise<Sandbox> {
  const app = buildServer(options);
  const { port = 0, host = '127.0.0.1' } = options;
  try {
    await app.listen({ port, host });
  } catch (error) {
    await app.close();
    throw error;
  }
  const address = app.server.address();
  const taken = typeof address === 'object' && address ? address.port : port;
  return { url: `http://localhost:${taken}`, close: () => app.close() };
}

/** Some clients declare JSON and send nothing. */
function acceptEmptyJson(app: FastifyInstance): void {
  const parse = app.getDefaultJsonParser('error', 'error');
  app.removeContentTypeParser('application/json');
  app.addContentTypeParser('application/json', { parseAs: 'string' }, (request, body: string, done) => {
    if (body === '') done(null, undefined);
    else parse(request, body, done);
  });
}

function addHooks(app: FastifyInstance, sandbox: Core, lateBy = 0): void {
  // Named at the start: a request may end its own session.
  const callers = new WeakMap<FastifyRequest, string>();
  const unheard = new WeakSet<FastifyRequest>();
  const log = (request: FastifyRequest, status: number) => {
    const path = pathOf(request);
    if (!/^\/(v4\.8|media)\//.test(path)) return;
    sandbox.journal.logRequest({
      time: utcText(sandbox.clock.now()),
      method: request.method,
      path,
      query: request.query,
      token: callers.get(request) ?? 'none',
      body: withoutSecrets(request.body),
      status,
    });
  };

  app.addHook('onRequest', refuseOtherNames);
  app.addHook('onRequest', async (request, reply) => {
    const path = pathOf(request);
    if (path.startsWith('/test/')) return;
    reply.headers(CORS);
    if (request.method === 'OPTIONS') return reply.headers(PREFLIGHT).code(204).send();
    if (sandbox.faults.offline && isServed(path)) hangUp(request, reply);
    callers.set(request, callerName(request, sandbox));
  });

  app.addHook('preHandler', async (request, reply) => {
    if (!isServed(pathOf(request))) return;
    if (lateBy) await wait(Math.random() * lateBy);
    const fault = sandbox.faults.take(request.method, pathOf(request));
    if (!fault) return;
    if (fault.silent) {
      log(request, 0);
      reply.hijack();
      return;
    }
    if (fault.unheard) unheard.add(request);
    if (fault.delay) await wait(fault.delay);
    if (fault.status) throw new Refusal(fault.status, fault.code ?? fault.status, 'a test asked for this answer');
  });

  app.addHook('onSend', async (request, reply, payload) => packed(request, reply, payload));

  // Before the answer leaves: a client that has gone meanwhile would never count as answered.
  app.addHook('onSend', async (request, reply) => {
    if (request.method === 'OPTIONS') return;
    if (request.method !== 'GET') {
      sandbox.changed();
      sandbox.copies.keep();
    }
    log(request, reply.statusCode);
  });

  app.addHook('onSend', async (request, reply) => {
    if (!unheard.has(request)) return;
    // Half an answer: without any, browsers send the request once more by themselves.
    reply.raw.writeHead(reply.statusCode, { ...CORS, 'Content-Length': 2 });
    reply.raw.write('{', () => request.raw.socket.destroy());
    await new Promise(() => undefined);
  });
}

/** The lists of content shrink to a tenth, as from any server of an API. */
async function packed(request: FastifyRequest, reply: FastifyReply, payload: unknown) {
  const isAccepted = String(request.headers['accept-encoding'] ?? '').includes('gzip');
  if (typeof payload !== 'string' || payload.length < SMALL || !isAccepted) return payload;
  reply.header('Content-Encoding', 'gzip').header('Vary', 'Accept-Encoding').removeHeader('Content-Length');
  return promisify(gzip)(payload);
}

function hangUp(request: FastifyRequest, reply: FastifyReply): void {
  reply.hijack();
  request.raw.socket.destroy();
}

function sendError(error: unknown, reply: FastifyReply) {
  if (error instanceof Refusal) return reply.code(error.status).send(error.body);
  const { statusCode = 500, message } = error as { statusCode?: number; message: string };
  if (statusCode < 500) return reply.code(400).send(new Refusal(400, 1002, message).body);
  console.error(error);
  return reply.code(500).send(new Refusal(500, 500, message).body);
}
