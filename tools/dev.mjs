// npm run dev: Expo's development server with live reload, for the browser. "-- --phones" lets in phones of the network.
import { spawn } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { checkNode, install, root } from './prepare.mjs';

checkNode();
install();

const options = process.argv.slice(2).filter((option) => option !== '--phones');
const withPhones = options.length < process.argv.length - 2;

const { version } = JSON.parse(readFileSync(join(root, 'node_modules/expo/package.json'), 'utf8'));
const sdk = version.split('.')[0];
const phones = `
  On a phone in the same network, Expo Go for SDK ${sdk} opens the app by the code below. It is free:
    Android   https://expo.dev/go?platform=android&device=true&sdkVersion=${sdk}
    iPhone    https://sign.expo.dev
  It has no push messages and no share sheet; all else works.`;
console.log(
  withPhones ? phones : '\n  For this machine alone. "npm run dev -- --phones" lets in phones of the same network.',
);

const port = process.env.PORT || '4800';
const host = withPhones ? '0.0.0.0' : '127.0.0.1';
const env = { ...process.env, PORT: port, HOST: host, EXPO_PUBLIC_SANDBOX_PORT: port };
const sandbox = spawn('npx', ['tsx', 'watch', 'sandbox/main.ts'], {
  cwd: root,
  env,
  stdio: ['ignore', 'inherit', 'inherit'],
});
const expo = spawn('npx', ['expo', 'start', '--go', withPhones ? '--lan' : '--localhost', ...options], {
  cwd: root,
  env,
  stdio: 'inherit',
});
expo.on('close', () => sandbox.kill());
sandbox.on('close', () => expo.kill());
