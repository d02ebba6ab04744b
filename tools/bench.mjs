// npm run bench: figures of the web build, for people to look at.
import { buildWeb, checkNode, findChromium, install, run } from './prepare.mjs';

checkNode();
install();
const chromium = findChromium();
await buildWeb();
run('npx', ['tsx', 'tools/bench/main.ts'], { env: { ...process.env, CHROMIUM: chromium } });
