// npm run album: pictures of every screen on each device in both languages, for people to look at.
// npm run album -- android es classes: only these devices, languages and parts.
import { spawnSync } from 'node:child_process';
import { mkdirSync, readdirSync, rmSync } from 'node:fs';
import { basename, join } from 'node:path';
import { buildWeb, checkNode, findChromium, install, root } from './prepare.mjs';

checkNode();
install();
await buildWeb();
const { default: sharp } = await import('sharp');

const wanted = process.argv.slice(2);
const parts = readdirSync(`${root}/e2e/album`)
  .map((file) => basename(file, '.ts'))
  .filter((part) => part !== 'tour');
const chosen = parts.filter((part) => wanted.includes(part));
const files = (chosen.length ? chosen : parts).map((part) => `e2e/album/${part}.ts`);

const { status } = spawnSync('npx', ['tsx', '--test', '--test-concurrency=3', ...files], {
  cwd: root,
  stdio: 'inherit',
  env: { ...process.env, CHROMIUM: findChromium(), ALBUM: wanted.join(' ') },
});

const WIDTH = 280;
const ACROSS = 5;
const GAP = 8;

/** All pictures of a way through the app on one sheet. */
async function sheet(folder, out) {
  const files = readdirSync(folder).sort();
  const pictures = await Promise.all(
    files.map((file) => sharp(join(folder, file)).resize({ width: WIDTH }).toBuffer({ resolveWithObject: true })),
  );
  const height = Math.max(...pictures.map(({ info }) => info.height)) + GAP;
  const place = (at) => ({ left: (at % ACROSS) * (WIDTH + GAP), top: Math.floor(at / ACROSS) * height });
  await sharp({
    create: {
      width: Math.min(files.length, ACROSS) * (WIDTH + GAP),
      height: Math.ceil(files.length / ACROSS) * height,
      channels: 3,
      background: '#555',
    },
  })
    .composite(pictures.map(({ data }, at) => ({ input: data, ...place(at) })))
    .png()
    .toFile(out);
}

const album = join(root, '.album');
const sheets = join(album, 'sheets');
rmSync(sheets, { recursive: true, force: true });
mkdirSync(sheets, { recursive: true });
for (const frame of readdirSync(album).filter((name) => name !== 'sheets')) {
  for (const way of readdirSync(join(album, frame))) {
    const folder = join(album, frame, way);
    if (readdirSync(folder).length > 0) await sheet(folder, join(sheets, `${frame} ${way}.png`));
  }
}
console.log(`The pictures are in ${album}, all of a way through the app on one sheet in ${sheets}`);
process.exit(status ?? 1);
