// npm test: everything that must hold before a change lands.
import { spawn } from 'node:child_process';
import { buildWeb, checkNode, findChromium, install, journeyFiles, root, TRAVEL } from './prepare.mjs';

checkNode();
install();
const chromium = findChromium();

/**
 * The last lines, and each journey that needed a second try: either the machine was busy, or the app fails now and
 * then.
 */
function summary(output) {
  const lines = output.trimEnd().split('\n');
  return [...lines.filter((line) => line.includes('once more:')), ...lines.slice(-8)].join('\n');
}

/** Runs one step and shows its output when it has ended, so that steps side by side stay readable. */
function step(name, command, args, env = {}) {
  const started = Date.now();
  return new Promise((resolve) => {
    const child = spawn(command, args, {
      cwd: root,
      env: { ...process.env, ...env },
      stdio: ['ignore', 'pipe', 'pipe'],
    });
    let output = '';
    const keep = (chunk) => {
      output += chunk;
    };
    child.stdout.on('data', keep);
    child.stderr.on('data', keep);
    child.on('close', (code) => {
      const seconds = Math.round((Date.now() - started) / 1000);
      console.log(`\n== ${name}: ${code === 0 ? 'passed' : 'FAILED'} (${seconds} s)`);
      console.log(code === 0 ? summary(output) : output);
      resolve(code === 0);
    });
  });
}

const bundle = (name, ...options) =>
  step(`${name} bundle`, 'npx', ['expo', 'export', '--output-dir', `.expo/${name}`, ...options]);

async function bundles() {
  const web = await bundle('gallery', '--dev', '-p', 'web'); // development builds alone hold the widget gallery
  const ios = await bundle('ios', '-p', 'ios');
  const android = await bundle('android', '-p', 'android');
  return web && ios && android;
}

await buildWeb();
const results = await Promise.all([
  step('lint', 'npx', ['biome', 'check', '--error-on-warnings', '.']),
  step('types', 'npx', ['tsc', '--noEmit']),
  step('unit tests', 'npx', ['jest', '--maxWorkers=6']),
  bundles(),
]);
results.push(await step('journeys', 'npx', [...TRAVEL, ...journeyFiles()], { CHROMIUM: chromium }));

const failed = results.filter((passed) => !passed).length;
console.log(`\n${results.length - failed} passed, ${failed} failed`);
process.exit(failed === 0 ? 0 : 1);
