import type { PushMessage } from './push.types';

const SENT = { messageAction: 'redirect_article_id', messageActionId: '803', customData1: 'a', customData2: 'b' };

const response = (date: number, identifier: string, content: object, trigger: object) => ({
  actionIdentifier: 'expo.modules.notifications.actions.DEFAULT',
  notification: { date, request: { identifier, content, trigger } },
});

/** What the library's native halves make of the same message. */
const shapes = {
  iPhone: response(
    1_772_000_000.5,
    '3F2504E0-4F89-11D3-9A0C-0305E82C3301',
    { title: 'New for you', body: 'An article', data: null, attachments: [], interruptionLevel: 'active' },
    {
      class: 'UNPushNotificationTrigger',
      type: 'push',
      repeats: false,
      payload: { aps: { alert: { title: 'New for you', body: 'An article' } }, 'gcm.message_id': '17', ...SENT },
    },
  ),
  'Android, shown by the system': response(
    1_772_000_000_500,
    '0:1772000000500%1',
    { title: null, data: { 'google.message_id': '0:1772000000500%1', from: '42', collapse_key: 'x', ...SENT } },
    { type: 'push', channelId: null },
  ),
  'Android, shown by the app': response(
    1_772_000_000_600,
    '0:1772000000600%1',
    { title: 'New for you', body: 'An article', data: SENT, badge: null, sound: 'default', autoDismiss: true },
    { type: 'push', remoteMessage: { data: SENT, from: '42', messageId: '0:1772000000600%1' } },
  ),
};

type Response = (typeof shapes)[keyof typeof shapes];

jest.mock('./expoGo', () => ({ isExpoGo: false }));
jest.mock('expo-notifications/build/DevicePushTokenAutoRegistration.fx', () => ({}));

const storage = jest.requireMock('./keyValue');

/** A run of the app, begun by a tap on a message or otherwise. */
function run(tapped: Response | null = null) {
  jest.resetModules();
  jest.doMock('./keyValue', () => storage);
  let tap: (response: Response) => void = () => undefined;
  jest.doMock('expo-notifications/build/NotificationsEmitterModule', () => ({
    __esModule: true,
    default: {
      __expo_module_name__: 'ExpoNotificationsEmitter',
      getLastNotificationResponse: () => tapped,
      addListener: (_: string, listener: typeof tap) => {
        tap = listener;
        return { remove: () => undefined };
      },
    },
  }));
  const { push } = require('./push') as typeof import('./push');
  const opened: PushMessage[] = [];
  push.onOpened((message) => opened.push(message));
  return {
    launchMessage: push.launchMessage,
    async opens(response: Response) {
      tap(response);
      await new Promise(setImmediate);
      return opened.splice(0);
    },
  };
}

it.each(Object.entries(shapes))('reads the data of a tapped message (%s)', async (_, response) => {
  expect(await run(response).launchMessage()).toMatchObject(SENT);
  const later = { ...response, notification: { ...response.notification, date: 1 } } as Response;
  expect(await run().opens(later)).toEqual([expect.objectContaining(SENT)]);
});

it('takes each message once, however often the system reports it', async () => {
  await storage.KeyValue.removeItem('push_opened');
  const message = shapes['Android, shown by the system'];
  const app = run(message);
  expect(await app.launchMessage()).toBeDefined();
  expect(await app.opens(message)).toEqual([]);
  expect(await app.opens(shapes.iPhone)).toHaveLength(1);
  expect(await run(message).launchMessage()).toBeUndefined(); // out of the list of recent apps
});
