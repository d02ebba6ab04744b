// npm run dev: Expo's development server with live reload, for the browser and for phones in the same network.
import { spawn } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { checkNode, install, root } from './prepare.mjs';

checkNode();
install();

const { version } = JSON.parse(readFileSync(join(root, 'node_modules/expo/package.json'), 'utf8'));
const sdk = version.split('.')[0];
console.log(`
  On a phone in the same network, Expo Go for SDK ${sdk} opens the app by the code below. It is free:
    Android   https://expo.dev/go?platform=android&device=true&sdkVersion=${sdk}
    iPhone    https://sign.expo.dev
  It has no push messages and no share sheet; all else works.`);

const port = process.env.PORT || '4800';
const env = { ...process.env, PORT: port, HOST: '0.0.0.0', EXPO_PUBLIC_SANDBOX_PORT: port };
const sandbox = spawn('npx', ['tsx', 'watch', 'sandbox/main.ts'], {
  cwd: root,
  env,
  stdio: ['ignore', 'inherit', 'inherit'],
});
const expo = spawn('npx', ['expo', 'start', '--go', ...process.argv.slice(2)], { cwd: root, env, stdio: 'inherit' });
expo.on('close', () => sandbox.kill());
sandbox.on('close', () => expo.kill());
