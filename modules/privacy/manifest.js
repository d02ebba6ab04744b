const TYPE = 'NSPrivacyCollectedDataType';

/** What the app's own server learns, so that the app works. */
const FOR_THE_APP = ['Health', 'SensitiveInfo', 'PhotosorVideos', 'OtherUserContent'];
/** What those that measure the app learn as well. */
const FOR_ANALYTICS = ['CoarseLocation', 'PerformanceData'];
/** What also tells which advertisements have led here. */
const FOR_ADVERTISING = ['Name', 'EmailAddress', 'UserID', 'DeviceID', 'ProductInteraction'];

const collected = (types, tracking, purposes) =>
  types.map((type) => ({
    [TYPE]: TYPE + type,
    [`${TYPE}Linked`]: true,
    [`${TYPE}Tracking`]: tracking,
    [`${TYPE}Purposes`]: purposes.map((purpose) => `${TYPE}Purpose${purpose}`),
  }));

const hostOf = (address) => (address ? new URL(address).hostname : '');

/**
 * What an iPhone's privacy report tells about the app. The system cuts off the hosts named here for whoever refuses to
 * be tracked, so the one that the app itself needs is never among them.
 */
module.exports = ({ EXPO_PUBLIC_ANALYTICS_URL: analytics, EXPO_PUBLIC_API_ORIGIN: api }) => {
  const hosts = [hostOf(analytics)].filter((host) => host && !`.${hostOf(api)}`.endsWith(`.${host}`));
  const isTracking = hosts.length > 0;
  return {
    NSPrivacyTracking: isTracking,
    NSPrivacyTrackingDomains: hosts,
    NSPrivacyCollectedDataTypes: [
      ...collected(FOR_THE_APP, false, ['AppFunctionality']),
      ...collected(FOR_ANALYTICS, false, ['AppFunctionality', 'Analytics']),
      ...collected(FOR_ADVERTISING, isTracking, ['AppFunctionality', 'Analytics', 'DeveloperAdvertising']),
    ],
  };
};
