// What `npm start` and `npm test` need before anything else runs. Plain Node: nothing is installed yet.
import { execFileSync, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { promisify } from 'node:util';
import { brotliCompress } from 'node:zlib';

export const root = dirname(dirname(fileURLToPath(import.meta.url)));

const NODE = 20;

/** One clear line, and the end. */
export function giveUp(line) {
  console.error(line);
  process.exit(1);
}

export function run(command, args, options = {}) {
  const { status, error } = spawnSync(command, args, { cwd: root, stdio: 'inherit', ...options });
  if (error) throw error;
  return status === 0;
}

const read = (path) => (existsSync(path) ? readFileSync(path, 'utf8') : '');

function write(path, text) {
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(path, text);
}

export function checkNode() {
  const version = Number(process.versions.node.split('.')[0]);
  if (version < NODE) giveUp(`Node ${NODE} or newer is needed; this is ${process.version}. See https://nodejs.org`);
}

/** Installs the packages when the list of packages has changed since the last time. */
export function install() {
  const lock = createHash('sha1')
    .update(readFileSync(join(root, 'package-lock.json')))
    .digest('hex');
  const stamp = join(root, 'node_modules', '.installed');
  if (read(stamp) === lock) return;
  console.log('Installing packages …');
  if (!run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error']))
    giveUp('The packages could not be installed.');
  write(stamp, lock);
}

const SOURCES = [
  'app',
  'src',
  'public',
  'index.ts',
  'app.json',
  'babel.config.js',
  'metro.config.js',
  'metro.transformer.js',
  'package-lock.json',
];

function fingerprint() {
  const hash = createHash('sha1');
  const add = (path) => {
    const stat = statSync(join(root, path));
    if (stat.isDirectory()) for (const name of readdirSync(join(root, path)).sort()) add(join(path, name));
    else hash.update(`${path} ${stat.size} ${stat.mtimeMs}\n`);
  };
  SOURCES.forEach(add);
  for (const [name, value] of Object.entries(process.env))
    if (name.startsWith('EXPO_PUBLIC_')) hash.update(name + value);
  return hash.digest('hex');
}

/** In bytes. For a smaller file the request takes longer than the file. */
const SMALL = 5000;

/** Puts the smallest files that the first page needs into the page itself. */
function joinSmallFiles(folder) {
  const page = join(folder, 'index.html');
  const contentOf = (name) => {
    const content = readFileSync(join(folder, name));
    return content.length < SMALL ? content : undefined;
  };
  const joined = readFileSync(page, 'utf8')
    .replace(/<script src="([^"]+)" defer><\/script>/g, (tag, name) => {
      const code = contentOf(name);
      return code ? `<script>${String(code).replaceAll('</script', '<\\/script')}</script>` : tag;
    })
    .replace(/href="([^"]+\.png)"/, (link, name) => {
      const picture = contentOf(name);
      return picture ? `href="data:image/png;base64,${picture.toString('base64')}"` : link;
    });
  writeFileSync(page, joined);
}

/** Writes a compressed copy beside each code file. The best compression is too slow to do when a browser asks. */
async function pack(folder) {
  const files = readdirSync(folder, { recursive: true }).filter((name) => /\.(js|ttf|wasm)$/.test(name));
  const packFile = async (name) =>
    writeFileSync(join(folder, `${name}.br`), await promisify(brotliCompress)(readFileSync(join(folder, name))));
  await Promise.all(files.map(packFile));
}

/** Builds the web app into `dist/` when its sources have changed since the last time. */
export async function buildWeb() {
  const stamp = join(root, '.expo', 'web-build');
  const now = fingerprint();
  if (read(stamp) === now && existsSync(join(root, 'dist', 'index.html'))) return;
  console.log('Building the web app …');
  if (
    !run('npx', ['expo', 'export', '-p', 'web', '--output-dir', 'dist'], { stdio: ['ignore', 'ignore', 'inherit'] })
  ) {
    giveUp('The web app could not be built; the lines above say why.');
  }
  joinSmallFiles(join(root, 'dist'));
  await pack(join(root, 'dist'));
  write(stamp, now);
}

/** The longest first, so that none is left over at the end. */
export const journeyFiles = () =>
  readdirSync(join(root, 'e2e', 'journeys'))
    .map((name) => `e2e/journeys/${name}`)
    .sort((one, other) => statSync(join(root, other)).size - statSync(join(root, one)).size);

/** How the journeys run: as many files side by side as make good use of eight processors. */
export const TRAVEL = ['tsx', '--test', '--test-concurrency=6'];

const found = (name) => {
  try {
    return execFileSync('which', [name], { encoding: 'utf8', stdio: ['ignore', 'pipe', 'ignore'] }).trim();
  } catch {
    return '';
  }
};

/** The browser for the journeys: a setting, the PATH, or Debian's package where this user may install it. */
export function findChromium() {
  const known = () =>
    process.env.CHROMIUM ||
    ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'].map(found).find(Boolean);
  if (!known() && process.getuid?.() === 0 && found('apt-get')) {
    console.log('Installing Chromium …');
    const apt = (...options) => run('apt-get', ['-qq', ...options], { stdio: 'ignore' });
    // Another program may be at it, such as a second test run on a new machine: only `install` can wait for its turn.
    for (let tries = 0; tries < 20 && !apt('update'); tries++) run('sleep', ['5']);
    apt('install', '-y', '-o', 'DPkg::Lock::Timeout=300', 'chromium');
  }
  return known() || giveUp('The browser tests need Chromium: install it, or set CHROMIUM to its full path.');
}
