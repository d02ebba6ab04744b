import { execFileSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

const root = join(__dirname, '..');
const guides = execFileSync('git', ['ls-files', '*.md'], { cwd: root, encoding: 'utf8' }).trim().split('\n');

it('guides name only files that are there', () => {
  const missing = guides.flatMap((guide) => {
    const places = [dirname(guide), '.', 'app/features']; // a path begins at one of these
    const named = readFileSync(join(root, guide), 'utf8').matchAll(/`(\w[\w./-]*\/[\w.-]+\.(?:tsx?|mjs|grit))`/g);
    return [...named]
      .filter(([, file = '']) => !places.some((place) => existsSync(join(root, place, file))))
      .map(([, file]) => `${guide}: ${file}`);
  });
  expect(missing).toEqual([]);
});
