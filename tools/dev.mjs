// npm run dev: Expo's development server with live reload, for the browser and for phones in the same network.
import { spawn } from 'node:child_process';
import { checkNode, install, root } from './prepare.mjs';

checkNode();
install();

const port = process.env.PORT || '4800';
const env = { ...process.env, PORT: port, HOST: '0.0.0.0', EXPO_PUBLIC_SANDBOX_PORT: port };
const sandbox = spawn('npx', ['tsx', 'watch', 'sandbox/main.ts'], {
  cwd: root,
  env,
  stdio: ['ignore', 'inherit', 'inherit'],
});
const expo = spawn('npx', ['expo', 'start', ...process.argv.slice(2)], { cwd: root, env, stdio: 'inherit' });
expo.on('close', () => sandbox.kill());
sandbox.on('close', () => expo.kill());
