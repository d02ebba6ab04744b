// npm run journeys -- reminders classes: these journeys with the app as it is now; without names all of them.
import { buildWeb, checkNode, findChromium, giveUp, install, journeyFiles, run, TRAVEL } from './prepare.mjs';

checkNode();
install();
const chromium = findChromium();

const names = process.argv.slice(2);
const all = journeyFiles();
const chosen = names.length === 0 ? all : all.filter((file) => names.some((name) => file.includes(`/${name}`)));
if (chosen.length === 0) giveUp(`No file in e2e/journeys begins with ${names.join(' or ')}.`);

await buildWeb();
if (chosen.some((file) => file.endsWith('/gallery.test.ts'))) {
  run('npx', ['expo', 'export', '--dev', '-p', 'web', '--output-dir', '.expo/gallery']);
}
const passed = run('npx', [...TRAVEL, ...chosen], {
  env: { ...process.env, CHROMIUM: chromium },
});
process.exit(passed ? 0 : 1);
