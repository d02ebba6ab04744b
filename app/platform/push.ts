import * as Notifications from 'expo-notifications';
import * as TaskManager from 'expo-task-manager';
import { Linking } from 'react-native';
import { whenLayersRest } from './layersAtRest';
import { type PushPermission, type PushService, pushMessage } from './push.types';

const BACKGROUND_TASK = 'background-push-message';

const messageOf = ({ notification: { request } }: Notifications.NotificationResponse) =>
  pushMessage(request.content.data ?? undefined, request.identifier);

const { PROVISIONAL, EPHEMERAL } = Notifications.IosAuthorizationStatus;

const permissionOf = ({ status, ios }: Notifications.NotificationPermissionsStatus): PushPermission =>
  ios?.status === PROVISIONAL || ios?.status === EPHEMERAL ? 'provisional' : status;

export const push: PushService = {
  permission: async () => permissionOf(await Notifications.getPermissionsAsync()),
  async askPermission() {
    await whenLayersRest();
    return permissionOf(await Notifications.requestPermissionsAsync());
  },
  openSettings: () => Linking.openSettings(),

  deviceToken: async () => String((await Notifications.getDevicePushTokenAsync()).data),

  onOpened(listener) {
    const subscription = Notifications.addNotificationResponseReceivedListener((response) =>
      listener(messageOf(response)),
    );
    return () => subscription.remove();
  },

  async launchMessage() {
    const response = Notifications.getLastNotificationResponse();
    if (!response) return undefined;
    const message = messageOf(response);
    Notifications.dismissNotificationAsync(message.id).catch(() => undefined);
    return message;
  },

  registerBackgroundTask() {
    // The system wants a task for these messages; the app itself reads what it needs when it opens.
    TaskManager.defineTask(BACKGROUND_TASK, async () => undefined);
    Notifications.registerTaskAsync(BACKGROUND_TASK).catch(() => undefined);
  },
};
