import * as Notifications from 'expo-notifications';
import * as TaskManager from 'expo-task-manager';
import { type PushService, pushMessage } from './push.types';

const BACKGROUND_TASK = 'background-push-message';

const messageOf = (response: Notifications.NotificationResponse | null) =>
  pushMessage(response?.notification.request.content.data);

export const push: PushService = {
  deviceToken: async () => String((await Notifications.getDevicePushTokenAsync()).data),

  onOpened(listener) {
    const subscription = Notifications.addNotificationResponseReceivedListener((response) => {
      const message = messageOf(response);
      if (message) listener(message);
    });
    return () => subscription.remove();
  },

  launchMessage: async () => messageOf(Notifications.getLastNotificationResponse()),

  registerBackgroundTask() {
    // The system wants a task for these messages; the app itself reads what it needs when it opens.
    TaskManager.defineTask(BACKGROUND_TASK, async () => undefined);
    Notifications.registerTaskAsync(BACKGROUND_TASK).catch(() => undefined);
  },
};
