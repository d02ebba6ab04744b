const { AndroidConfig, withAndroidManifest, withAndroidStyles, withMainActivity } = require('expo/config-plugins');
const withCalls = require('./modules/calls/plugin');
const privacyManifests = require('./modules/privacy/manifest');
const withWebPages = require('./modules/web-page/plugin');

const CAMERA_STORAGE = 'android.permission.WRITE_EXTERNAL_STORAGE';

/** What no setting of Expo's can say about the Android app. */
const withOwnManifest = (config) =>
  withAndroidManifest(config, (own) => {
    // a change of the sizes, also by unfolding, would take the app's window away and begin a new one
    const { $: window } = AndroidConfig.Manifest.getMainActivityOrThrow(own.modResults);
    const changes = new Set(window['android:configChanges'].split('|'));
    for (const change of ['density', 'fontScale', 'fontWeightAdjustment']) changes.add(change);
    window['android:configChanges'] = [...changes].join('|');
    // only up to Android 9 does a camera put its picture where this permission is needed
    for (const { $: permission } of own.modResults.manifest['uses-permission'])
      if (permission['android:name'] === CAMERA_STORAGE) permission['android:maxSdkVersion'] = '28';
    return own;
  });

const COLOURS = [
  // of the system's own dialogs and of the cursor
  { name: 'colorAccent', value: '#0493CC' },
  // phones of some makers turn bright apps dark by themselves, texts but not pictures
  { name: 'android:forceDarkAllowed', value: 'false', targetApi: '29' },
];

const withOwnColours = (config) =>
  withAndroidStyles(config, (own) => {
    const parent = AndroidConfig.Styles.getAppThemeGroup();
    for (const colour of COLOURS)
      own.modResults = AndroidConfig.Styles.assignStylesValue(own.modResults, { add: true, parent, ...colour });
    return own;
  });

/**
 * When the system makes the app's window anew, or somebody opens the app from the list of recent ones, it hands over the
 * link or message that the app was opened with days ago. A new one comes after it, mostly before any JavaScript runs to
 * hear of it. Phones stand upright before that, too.
 */
const WINDOW = `
    val isFromHistory = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) intent = android.content.Intent(android.content.Intent.ACTION_MAIN)
    if (resources.configuration.smallestScreenWidthDp < 600)
      requestedOrientation = android.content.pm.ActivityInfo.SCREEN_ORIENTATION_PORTRAIT
    super.onCreate(null)
  }

  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

  // code 204: the frame for photos cannot read one, for which Expo's picker would end the app
  override fun onActivityResult(requestCode: Int, resultCode: Int, data: android.content.Intent?) {
    super.onActivityResult(requestCode, if (resultCode == 204) android.app.Activity.RESULT_CANCELED else resultCode, data)
  }
`;

const withOwnWindow = (config) =>
  withMainActivity(config, ({ modResults, ...own }) => {
    const contents = modResults.contents.replace(/\n *super\.onCreate\(null\)\n *}\n/, WINDOW);
    if (contents === modResults.contents) throw new Error('MainActivity begins in another way than expected.');
    return { ...own, modResults: { ...modResults, contents } };
  });

/** The stores compare releases by a whole number: 40900 for 4.9.0. */
const buildOf = (version) => version.split('.').reduce((build, part) => build * 100 + Number(part), 0);

/** What `app.json` cannot say: what is a setting of the build, and how Android treats the app's window. */
module.exports = ({ config }) => {
  const hosts = [
    process.env.EXPO_PUBLIC_WEB_LINK_HOST || 'web.example.test',
    process.env.EXPO_PUBLIC_DEV_WEB_LINK_HOST || 'dev.example.test',
  ];
  const build = buildOf(config.version);
  return {
    ...config,
    plugins: [...config.plugins, withOwnManifest, withOwnColours, withOwnWindow, withWebPages, withCalls],
    extra: { buildNumber: String(build) }, // the browser's build leaves out what is meant for phones
    ios: {
      ...config.ios,
      buildNumber: String(build),
      associatedDomains: hosts.map((host) => `applinks:${host}`),
      privacyManifests: privacyManifests(process.env),
    },
    android: {
      ...config.android,
      versionCode: build,
      googleServicesFile: process.env.GOOGLE_SERVICES_FILE,
      intentFilters: [
        {
          action: 'VIEW',
          autoVerify: true,
          category: ['BROWSABLE', 'DEFAULT'],
          data: hosts.flatMap((host) => ['https', 'http'].map((scheme) => ({ scheme, host }))),
        },
      ],
    },
  };
};
