import type { FastifyInstance } from 'fastify';
import { devicesOf } from '../core/callers';
import { fromUtcText } from '../core/dates';
import { Refusal } from '../core/refusal';
import type { Sandbox } from '../core/sandbox';
import { type Check, filled, flag, id, lang, oneOf, optional, read, text, whole } from '../core/shape';
import { applyChange } from '../model/changes';
import { sendDueReminders } from '../model/reminders';

const anyRecord: Check<Record<string, unknown>> = (value, name) => {
  if (typeof value !== 'object' || value === null) throw new Refusal(400, 1002, `${name}: a record is expected`);
  return value as Record<string, unknown>;
};

/** What tests move the server with. */
export function testRoutes(test: FastifyInstance, sandbox: Sandbox): void {
  // Pages of other origins can send forms and plain texts without asking, but no JSON.
  test.addHook('onRequest', async (request) => {
    const isJson = request.headers['content-type']?.startsWith('application/json');
    if (request.method !== 'GET' && !isJson) throw new Refusal(415, 1002, 'the body must be JSON');
  });

  test.post('/reset', (request) => {
    const { at } = read(request.body ?? {}, { at: optional(text) });
    sandbox.reset(at === undefined ? undefined : fromUtcText(at));
    return {};
  });

  test.post('/advance', (request) => {
    sandbox.clock.advance(read(request.body, { ms: whole }).ms);
    sendDueReminders(sandbox);
    return {};
  });

  test.post('/fail', (request) => {
    const fault = read(request.body, {
      method: filled,
      path: filled,
      times: optional(id),
      status: optional(id),
      code: optional(id),
      delay: optional(id),
      silent: optional(flag),
      unheard: optional(flag),
    });
    const { times = 1, silent, unheard } = fault;
    sandbox.faults.order({ ...fault, times, silent: silent === 1, unheard: unheard === 1 });
    return {};
  });

  test.post('/heal', () => {
    sandbox.faults.clear();
    return {};
  });

  test.post('/offline', (request) => {
    sandbox.faults.offline = read(request.body, { on: flag }).on === 1;
    return {};
  });

  test.post('/habits', (request) => sandbox.takeHabits({ ...sandbox.habits, ...anyRecord(request.body, 'body') }));

  test.get('/requests', (request) => {
    const { after = 0 } = read(request.query, { after: optional(id) });
    return sandbox.journal.requests.filter(({ n }) => n > after);
  });

  test.get('/outbox', () => sandbox.journal.outbox);

  test.get('/events', () => sandbox.journal.events);

  test.post('/change', (request) => {
    const change = read(request.body, {
      kind: filled,
      op: oneOf('add', 'touch', 'hide', 'withdraw'),
      id: optional(id),
      lang: optional(lang),
      fields: optional(anyRecord),
    });
    return { id: applyChange(sandbox, { ...change, fields: change.fields ?? {} }) };
  });

  test.post('/session', (request) => {
    const sent = read(request.body, { public: optional(flag), user_id: optional(id), device: optional(text) });
    const { state } = sandbox;
    if (sent.public) state.publicToken += 1;
    const sessions = Object.values(state.sessions).filter(
      ({ userId, uuid }) => userId === sent.user_id || (sent.user_id === undefined && uuid === sent.device),
    );
    if (sent.device === undefined) for (const session of sessions) session.ended = true;
    else
      for (const account of state.accounts.filter(({ id: own }) => sessions.some(({ userId }) => userId === own)))
        account.signOut.push(sent.device);
    return {};
  });

  test.post('/push', (request) => {
    const sent = read(request.body, { user_id: id, opened: oneOf('running', 'launch'), data: anyRecord });
    const data = Object.fromEntries(Object.entries(sent.data).map(([name, value]) => [name, String(value)]));
    const account = sandbox.state.accounts.find((candidate) => candidate.id === sent.user_id);
    const reached = devicesOf(sandbox, sent.user_id).filter(({ pushToken }) =>
      sent.opened === 'running' ? sandbox.push.deliver(pushToken, data) : sandbox.push.keepForLaunch(pushToken, data),
    );
    sandbox.journal.send({ kind: 'push', to: account?.email ?? '', data });
    return { reached: reached.length };
  });

  test.post('/settings', (request) => {
    const { location, remote_config, store_version, ads } = anyRecord(request.body, 'body');
    const { settings } = sandbox.state;
    if (location !== undefined) settings.location = location;
    if (ads !== undefined) settings.ads = ads === true;
    if (store_version !== undefined) settings.store_version = String(store_version);
    if (remote_config !== undefined) settings.remote_config = anyRecord(remote_config, 'remote_config');
    return {};
  });
}
