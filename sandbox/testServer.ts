import type { FastifyInstance } from 'fastify';
import { buildServer, type SandboxOptions } from './server';

type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';

const open: FastifyInstance[] = [];

export async function stopServers(): Promise<void> {
  for (const app of open.splice(0)) await app.close();
}

/** A server that begins on a fixed day, and callers who are signed in there. */
export async function startServer(options: SandboxOptions = {}) {
  const app = buildServer({ at: '2026-03-10 17:00:00', ...options });
  open.push(app);
  const call = async (token: string, method: Method, url: string, body?: object) => {
    const answer = await app.inject({
      method,
      url: url.startsWith('/test') ? url : `/v4.8${url}`,
      headers: token === '' ? {} : { authorization: `Bearer ${token}` },
      payload: body,
    });
    const isJson = String(answer.headers['content-type']).includes('json');
    return { status: answer.statusCode, body: isJson ? answer.json() : answer.body };
  };
  const publicToken = (await call('', 'GET', '/token')).body.token as string;
  const signIn = async (name: string, password = 'test1234') => {
    const body = { email: `${name}@example.test`, password, uuid: `phone of ${name}`, lang: 'en', auth0_verified: 0 };
    const { token } = (await call(publicToken, 'POST', '/login', body)).body;
    return (method: Method, url: string, sent?: object) => call(token, method, url, sent);
  };
  return {
    app,
    asApp: (method: Method, url: string, body?: object) => call(publicToken, method, url, body),
    signIn,
    control: (name: string, body: object) => call('', 'POST', `/test/${name}`, body),
    call,
  };
}
