import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import type { Sent } from './core/journal';
import { habitsFrom } from './habits/habits';
import { createSandbox } from './server';

const USAGE = `npx tsx sandbox/main.ts [--web FOLDER] [--fresh] [--memory]
  --web FOLDER   serve this web build at the same address
  --fresh        begin anew instead of going on where the last run ended
  --memory       keep nothing after the end
  PORT, HOST     variables: port (4800) and address to listen on (127.0.0.1)
  HABITS         how another server would behave: "all", or some that sandbox/README.md names`;

const STATE_FILE = '.sandbox/state.json';

function tellMail({ kind, to, code, link }: Sent): void {
  if (kind === 'push') return;
  console.log(`A mail for ${to}: ${code ? `your code is ${code}` : (link ?? 'you are invited to a child’s program')}`);
}

async function main(): Promise<void> {
  const { values } = parseArgs({
    options: {
      web: { type: 'string' },
      fresh: { type: 'boolean' },
      memory: { type: 'boolean' },
      help: { type: 'boolean' },
    },
  });
  if (values.help) {
    console.log(USAGE);
    return;
  }
  if (values.web && !existsSync(join(values.web, 'index.html')))
    throw new Error(`There is no web build in ${values.web}. npm start makes one.`);
  const port = Number(process.env.PORT || 4800);
  const host = process.env.HOST || '127.0.0.1';
  const sandbox = await createSandbox({
    port,
    host,
    state: values.memory ? 'memory' : STATE_FILE,
    fresh: values.fresh,
    habits: habitsFrom(process.env.HABITS),
    webRoot: values.web,
    onSent: tellMail,
  });
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.once(signal, () => void sandbox.close());
  console.log(`
  ${values.web ? '' : 'The local server: '}${sandbox.url}

  Sign in as   parent@example.test   four children, classes, chats
               ages@example.test     children of five ages
               es@example.test       in Spanish
  Password     test1234              Ctrl+C ends the server.
`);
}

main().catch((error: NodeJS.ErrnoException) => {
  const isBusy = error.code === 'EADDRINUSE';
  const port = process.env.PORT || 4800;
  console.error(isBusy ? `Port ${port} is in use. Choose another one: PORT=4801 npm start` : error.message);
  process.exitCode = 1;
});
