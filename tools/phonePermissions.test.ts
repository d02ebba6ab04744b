import { execFileSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const root = join(__dirname, '..');

interface Permission {
  $: { 'android:name': string; 'android:maxSdkVersion'?: string; 'tools:node'?: string };
}

interface Evaluated {
  locales: { es: { ios: object } };
  _internal: {
    modResults: {
      ios: { infoPlist: Record<string, unknown> };
      android: { manifest: { manifest: { 'uses-permission': Permission[] } } };
    };
  };
}

/** The settings of both phones' builds, as all plugins leave them. */
const evaluated: Evaluated = JSON.parse(
  execFileSync('npx', ['expo', 'config', '--type', 'introspect', '--json'], { cwd: root, encoding: 'utf8' }),
);

/** What the libraries bring along: Android adds it to the app's own. */
function wantedByLibraries(): string[] {
  const { packages } = JSON.parse(readFileSync(join(root, 'package-lock.json'), 'utf8'));
  const { exclude } = JSON.parse(readFileSync(join(root, 'package.json'), 'utf8')).expo.autolinking.android;
  return Object.keys(packages)
    .filter((path) => !exclude.some((name: string) => path.endsWith(`/${name}`)))
    .map((path) => join(root, path, 'android/src/main/AndroidManifest.xml'))
    .filter((manifest) => existsSync(manifest))
    .flatMap((manifest) => [...readFileSync(manifest, 'utf8').matchAll(/<uses-permission\s+android:name="([^"]+)"/g)])
    .map(([, name]) => name as string);
}

it('asks Android only for what the app uses', () => {
  const own = evaluated._internal.modResults.android.manifest.manifest['uses-permission'].map(({ $ }) => $);
  const refused = own.filter((permission) => permission['tools:node'] === 'remove');
  const names = new Set([...own.map((permission) => permission['android:name']), ...wantedByLibraries()]);
  for (const permission of refused) names.delete(permission['android:name']);
  expect([...names].sort()).toEqual([
    'android.permission.ACCESS_NETWORK_STATE',
    'android.permission.CAMERA',
    'android.permission.INTERNET',
    'android.permission.POST_NOTIFICATIONS',
    'android.permission.VIBRATE',
    'android.permission.WRITE_EXTERNAL_STORAGE',
  ]);
  const storage = own.find((permission) => permission['android:name'].endsWith('WRITE_EXTERNAL_STORAGE'));
  expect(storage?.['android:maxSdkVersion']).toBe('28');
});

it('asks iPhones only for what the app uses, in both languages', () => {
  const { infoPlist } = evaluated._internal.modResults.ios;
  const asked = Object.keys(infoPlist).filter((key) => key.endsWith('UsageDescription'));
  expect(asked.sort()).toEqual([
    'NSCalendarsUsageDescription',
    'NSCalendarsWriteOnlyAccessUsageDescription',
    'NSCameraUsageDescription',
    'NSMicrophoneUsageDescription', // a web page may ask for a video, which ends an app that does not have it
    'NSPhotoLibraryAddUsageDescription', // the share sheet's "Save Image" ends an app that does not have it
    'NSPhotoLibraryUsageDescription',
    'NSUserTrackingUsageDescription',
  ]);
  expect(Object.keys(evaluated.locales.es.ios).sort()).toEqual(asked);
  expect(infoPlist.UIBackgroundModes).toBeUndefined();
  expect(infoPlist.CFBundleLocalizations).toEqual(['en', 'es']); // else an English phone shows the system's parts in Spanish
});
