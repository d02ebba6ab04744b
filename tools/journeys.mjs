// npm run journeys -- reminders classes: these journeys with the app as it is now; without names all of them.
import { readdirSync } from 'node:fs';
import { buildWeb, checkNode, findChromium, giveUp, install, root, run } from './prepare.mjs';

checkNode();
install();
const chromium = findChromium();

const names = process.argv.slice(2);
const all = readdirSync(`${root}/e2e/journeys`);
const chosen = names.length === 0 ? all : all.filter((file) => names.some((name) => file.startsWith(name)));
if (chosen.length === 0) giveUp(`No file in e2e/journeys begins with ${names.join(' or ')}.`);

await buildWeb();
if (chosen.includes('gallery.test.ts')) {
  run('npx', ['expo', 'export', '--dev', '-p', 'web', '--output-dir', '.expo/gallery']);
}
const files = chosen.map((file) => `e2e/journeys/${file}`);
const passed = run('npx', ['tsx', '--test', '--test-concurrency=5', ...files], {
  env: { ...process.env, CHROMIUM: chromium },
});
process.exit(passed ? 0 : 1);
