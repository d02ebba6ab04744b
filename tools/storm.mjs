// npm run storm: two parents who go on in bad weather. SEED repeats a run, MINUTES makes it longer.
import { buildWeb, checkNode, findChromium, install, run } from './prepare.mjs';

checkNode();
install();
const chromium = findChromium();
await buildWeb();
const passed = run('npx', ['tsx', '--test', 'e2e/storm/storm.test.ts'], {
  env: { ...process.env, CHROMIUM: chromium },
});
process.exit(passed ? 0 : 1);
