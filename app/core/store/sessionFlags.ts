/** Values that are kept until the app is closed. They are not saved. */
interface SessionFlags {
  fcmToken: string;
  userCountry: string;
  mixpanelIdentified: boolean;
  pushLogin: boolean;
  pageEventData: PageEventData | '';
  fullCatalogClicked: boolean;
  ratingChecked: boolean;
  notificationStatusSent: boolean;
}

/** The common analytics properties of the signed-in user. */
export interface PageEventData {
  user_id: string;
  language: string;
  app_version: string;
  date: string;
}

const flags: SessionFlags = {
  fcmToken: '',
  userCountry: '',
  mixpanelIdentified: false,
  pushLogin: false,
  pageEventData: '',
  fullCatalogClicked: false,
  ratingChecked: false,
  notificationStatusSent: false,
};

const getter =
  <K extends keyof SessionFlags>(name: K) =>
  (): SessionFlags[K] =>
    flags[name];
const setter =
  <K extends keyof SessionFlags>(name: K) =>
  (value: SessionFlags[K]): void => {
    flags[name] = value;
  };

/** The push messaging service's device token taken in this run. */
export const getFcmToken = getter('fcmToken');
export const setFcmToken = setter('fcmToken');
/** Country of the device's network address; product analytics and pounds depend on it. */
export const getUserCountry = getter('userCountry');
export const setUserCountry = setter('userCountry');
/** The signed-in user has been named to product analytics. */
export const getMixPnelIdentify = getter('mixpanelIdentified');
export const setMixPnelIdentify = setter('mixpanelIdentified');
/** A signed-in user's home feed has been mounted; the periodic requests wait for it. */
export const getPushNotficationLogin = getter('pushLogin');
export const setPushNotficationLogin = setter('pushLogin');
export const getsetPageEventDataForNavigationjs = getter('pageEventData');
export const setPageEventDataForNavigationjs = setter('pageEventData');
/** The activity filter shows the full catalogue. */
export const getFullCatalogClicked = getter('fullCatalogClicked');
export const setFullCatalogClicked = setter('fullCatalogClicked');
export const getRateWiggleloomChecked = getter('ratingChecked');
export const setRateWiggleloomChecked = setter('ratingChecked');
export const getsetWlNotificationEnabled = getter('notificationStatusSent');
export const setWlNotificationEnabled = setter('notificationStatusSent');
