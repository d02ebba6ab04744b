import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

const root = join(__dirname, '..');
const guides = ['app', 'e2e', 'sandbox', 'tools'].flatMap((room) =>
  (readdirSync(join(root, room), { recursive: true }) as string[])
    .filter((name) => name.endsWith('README.md'))
    .map((name) => join(room, name)),
);

it('guides name only files that are there', () => {
  const missing = ['README.md', ...guides].flatMap((guide) => {
    const places = [dirname(guide), '.', 'app/features']; // a path begins at one of these
    const named = readFileSync(join(root, guide), 'utf8').matchAll(/`(\w[\w./-]*\/[\w.-]+\.(?:tsx?|mjs|grit))`/g);
    return [...named]
      .filter(([, file = '']) => !places.some((place) => existsSync(join(root, place, file))))
      .map(([, file]) => `${guide}: ${file}`);
  });
  expect(missing).toEqual([]);
});
