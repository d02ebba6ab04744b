import { spawn } from 'node:child_process';
import { join } from 'node:path';

export interface TestSandbox {
  url: string;
  /** One of the server's test controls, by its name. */
  control<T = unknown>(name: string, body?: object): Promise<T>;
  /** The paths of the API that have been asked for since the last call. */
  requests(): Promise<string[]>;
  close(): void;
}

/** The local server in a process of its own: its parts do not run inside React Native's test environment. */
export async function startSandbox(): Promise<TestSandbox> {
  const root = join(__dirname, '..');
  const server = spawn(process.execPath, ['--import', 'tsx', 'sandbox/main.ts', '--memory'], {
    cwd: root,
    env: { ...process.env, PORT: '0', NODE_OPTIONS: '' },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  const url = await new Promise<string>((resolve, reject) => {
    server.stdout.on('data', (text) => {
      const address = /http:\/\/localhost:\d+/.exec(String(text));
      if (address) resolve(address[0]);
    });
    server.on('exit', (code) => reject(new Error(`The sandbox has ended with ${code}`)));
  });
  let seen = 0;
  return {
    url,
    async control(name, body = {}) {
      if (name === 'reset') seen = 0;
      const answer = await fetch(`${url}/test/${name}`, {
        method: 'POST',
        headers: { 'Content-Type': 'application/json' },
        body: JSON.stringify(body),
      });
      if (!answer.ok) throw new Error(`${name}: ${await answer.text()}`);
      const text = await answer.text();
      return text && JSON.parse(text);
    },
    async requests() {
      const answer = await fetch(`${url}/test/requests?after=${seen}`);
      const log = (await answer.json()) as { n: number; path: string }[];
      seen = log.at(-1)?.n ?? seen;
      return log.map(({ path }) => path);
    },
    close: () => server.kill(),
  };
}
