// npm start: the app and its local server at one address.
import { buildWeb, checkNode, install, root, run } from './prepare.mjs';

checkNode();
install();
await buildWeb();
process.on('SIGINT', () => undefined); // the server ends by itself
run('npx', ['tsx', 'sandbox/main.ts', '--web', 'dist', ...process.argv.slice(2)], { cwd: root });
