import { execFileSync } from 'node:child_process';
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

const root = join(__dirname, '..');
const project = mkdtempSync(join(tmpdir(), 'phones-'));
afterAll(() => rmSync(project, { recursive: true }));

it("makes the phones' projects, with what the app changes in them", () => {
  for (const path of ['app.config.js', 'app.json', 'package.json', 'src/assets/images'])
    cpSync(join(root, path), join(project, path), { recursive: true });
  symlinkSync(join(root, 'node_modules'), join(project, 'node_modules'));
  const env = { ...process.env, CI: '1', EXPO_OFFLINE: '1', NODE_OPTIONS: '' };
  execFileSync('npx', ['expo', 'prebuild', '--no-install'], { cwd: project, env, stdio: 'pipe' });

  const android = join(project, 'android/app/src/main');
  expect(readFileSync(join(android, 'AndroidManifest.xml'), 'utf8')).toMatch(/configChanges="[^"]*\bfontScale\b/);
  const activity = readFileSync(join(android, 'java/com/example/wiggleloom/MainActivity.kt'), 'utf8');
  expect(activity).toMatch(/if \(savedInstanceState != null\) intent = .*\n[^}]*super\.onCreate\(null\)/);
});
