import { execFileSync } from 'node:child_process';
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import privacyManifests from '../modules/privacy/manifest';

const root = join(__dirname, '..');
const project = mkdtempSync(join(tmpdir(), 'phones-'));
afterAll(() => rmSync(project, { recursive: true }));

it("makes the phones' projects, with what the app changes in them", () => {
  for (const path of ['app.config.js', 'app.json', 'package.json', 'modules', 'src/assets/images'])
    cpSync(join(root, path), join(project, path), { recursive: true });
  symlinkSync(join(root, 'node_modules'), join(project, 'node_modules'));
  const env = {
    ...process.env,
    CI: '1',
    EXPO_OFFLINE: '1',
    NODE_OPTIONS: '',
    EXPO_PUBLIC_ANALYTICS_URL: 'https://events.example.test/in',
  };
  execFileSync('npx', ['expo', 'prebuild', '--no-install'], { cwd: project, env, stdio: 'pipe' });

  const android = join(project, 'android/app/src/main');
  expect(readFileSync(join(android, 'AndroidManifest.xml'), 'utf8')).toMatch(
    /configChanges="[^"]*\bdensity\b[^"]*\bfontScale\b/,
  );
  const sourceOf = (name: string) => readFileSync(join(android, 'java', name), 'utf8');
  const activity = sourceOf('com/example/wiggleloom/MainActivity.kt');
  expect(activity).toMatch(
    /LAUNCHED_FROM_HISTORY.*\n.*savedInstanceState != null .*intent = [^}]*super\.onCreate\(null\)/,
  );
  expect(activity).toMatch(/resultCode == 204\) android\.app\.Activity\.RESULT_CANCELED/);
  const application = sourceOf('com/example/wiggleloom/MainApplication.kt');
  expect(application).toMatch(/super\.onCreate\(\)\s*if [^}]*"audioMode"[^}]*}[^}]*\.addOnModeChangedListener/);
  expect(application).toMatch(/RNCWebViewPackage }\n *add\(wiggleloom\.Web/);
  expect(sourceOf('wiggleloom/WebPagePackage.java')).toMatch(/onPermissionRequest[^}]*\.deny\(\);/);

  const privacy = readFileSync(join(project, 'ios/Wiggleloom/PrivacyInfo.xcprivacy'), 'utf8');
  expect(privacy).toMatch(/<key>NSPrivacyTrackingDomains<\/key>\s*<array>\s*<string>events\.example\.test</);
  expect(privacy).toMatch(/NSPrivacyCollectedDataTypeEmailAddress/);
});

it.each([
  ['none without a service of their own', undefined, []],
  ['theirs', 'https://events.example.test/in', ['events.example.test']],
  ['not that of the API, which would be cut off, too', 'https://example.test/in', []],
])('names as hosts of analytics %s', (_, EXPO_PUBLIC_ANALYTICS_URL, hosts) => {
  const privacy = privacyManifests({ EXPO_PUBLIC_ANALYTICS_URL, EXPO_PUBLIC_API_ORIGIN: 'https://api.example.test' });
  expect([privacy.NSPrivacyTracking, privacy.NSPrivacyTrackingDomains]).toEqual([hosts.length > 0, hosts]);
});
