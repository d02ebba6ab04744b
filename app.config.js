/** What `app.json` cannot say: the web site whose links open the app is a setting. */
module.exports = ({ config }) => {
  const hosts = [
    process.env.EXPO_PUBLIC_WEB_LINK_HOST || 'web.example.test',
    process.env.EXPO_PUBLIC_DEV_WEB_LINK_HOST || 'dev.example.test',
  ];
  return {
    ...config,
    ios: { ...config.ios, associatedDomains: hosts.map((host) => `applinks:${host}`) },
    android: {
      ...config.android,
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
