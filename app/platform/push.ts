import * as Notifications from 'expo-notifications';
import { Linking } from 'react-native';
import { isExpoGo, notInExpoGo } from './expoGo';
import { KeyValue } from './keyValue';
import { noteOpening } from './lastOpening';
import { whenLayersRest } from './layersAtRest';
import { type PushMessage, type PushPermission, type PushService, pushMessage } from './push.types';

/**
 * The data of a message. Android gives them directly, an iPhone among everything else that came with the notification.
 */
function messageOf({ notification }: Notifications.NotificationResponse): PushMessage {
  const { identifier, content, trigger } = notification.request;
  const payload = trigger && 'payload' in trigger ? trigger.payload : undefined;
  return pushMessage(payload ?? content.data ?? undefined, identifier);
}

const OPENED = 'push_opened';
const REMEMBERED = 20;

let opened: Promise<string[]> | undefined;

/**
 * Whether a message is new. The one that started the app is reported twice. Android also reports it again when it
 * creates the app's window again, or when the user opens the app from the list of recent apps days later.
 */
async function isNew({ notification }: Notifications.NotificationResponse): Promise<boolean> {
  const name = `${notification.request.identifier} ${notification.date}`;
  opened ??= KeyValue.getItem(OPENED)
    .then((kept) => JSON.parse(kept ?? '[]'))
    .catch(() => []);
  const names = await opened;
  if (names.includes(name)) return false;
  names.push(name);
  KeyValue.setItem(OPENED, JSON.stringify(names.slice(-REMEMBERED))).catch(() => undefined);
  return true;
}

function permissionOf({ status, ios }: Notifications.NotificationPermissionsStatus): PushPermission {
  const { PROVISIONAL, EPHEMERAL } = Notifications.IosAuthorizationStatus;
  return ios?.status === PROVISIONAL || ios?.status === EPHEMERAL ? 'provisional' : status;
}

/** An iPhone that cannot reach Apple waits for its token for ever, and the sign-in would wait with it. */
const PATIENCE = 5000;

const service: PushService = {
  permission: async () => permissionOf(await Notifications.getPermissionsAsync()),
  async askPermission() {
    await whenLayersRest();
    return permissionOf(await Notifications.requestPermissionsAsync());
  },
  openSettings: () => Linking.openSettings(),

  async deviceToken() {
    const token = Notifications.getDevicePushTokenAsync().then(({ data }) => String(data));
    const tooLate = new Promise<never>((_, reject) => setTimeout(reject, PATIENCE, new Error('No push token yet')));
    return Promise.race([token, tooLate]);
  },
  onNewToken(listener) {
    Notifications.addPushTokenListener(({ data }) => listener(String(data)));
  },

  onOpened(listener) {
    const subscription = Notifications.addNotificationResponseReceivedListener(async (response) => {
      noteOpening();
      if (await isNew(response)) listener(messageOf(response));
    });
    return () => subscription.remove();
  },

  async launchMessage() {
    const response = Notifications.getLastNotificationResponse();
    if (!response || !(await isNew(response))) return undefined;
    const message = messageOf(response);
    Notifications.dismissNotificationAsync(message.id).catch(() => undefined);
    return message;
  },
};

/** Expo Go gets no push messages. */
const nothing: PushService = {
  permission: async () => 'granted', // else the app would keep asking for it
  askPermission: async () => 'granted',
  openSettings: async () => undefined,
  async deviceToken() {
    notInExpoGo('push messages');
    throw new Error('No push messages');
  },
  onNewToken: () => undefined,
  onOpened: () => () => undefined,
  launchMessage: async () => undefined,
};

export const push = isExpoGo ? nothing : service;
