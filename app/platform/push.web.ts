import { OUTSIDE_URL } from '../config/settings';
import { strings } from '../config/strings';
import { showAlert } from './alert';
import { KeyValue } from './keyValue';
import { type PushPermission, type PushService, pushMessage } from './push.types';

const TOKEN = 'push_device_token';

let known: Promise<string> | undefined;

async function readOrMakeToken(): Promise<string> {
  const kept = await KeyValue.getItem(TOKEN);
  if (kept) return kept;
  const made = crypto.getRandomValues(new Uint32Array(4)).join('-');
  await KeyValue.setItem(TOKEN, made);
  return made;
}

const deviceToken = () => {
  known ??= readOrMakeToken();
  return known;
};

const address = async (path: string) =>
  `${OUTSIDE_URL}/${path}?device_token=${encodeURIComponent(await deviceToken())}`;

/**
 * The local server needs no permission to send messages. The app asks all the same, as on a phone, and keeps the
 * answer: the storage of the page stands for the settings of the system, and "denied" can be written there.
 */
const PERMISSION = 'push_permission';

const permission = async () => (localStorage.getItem(PERMISSION) ?? 'undetermined') as PushPermission;

/** The browser's push service is the local server, which sends tapped messages as events. */
export const push: PushService = {
  permission,

  async askPermission() {
    if ((await permission()) === 'undetermined') localStorage.setItem(PERMISSION, 'granted');
    return permission();
  },

  /** A page can only ask once. After that only the user can change the answer. */
  async openSettings() {
    if ((await Notification.requestPermission()) === 'granted') localStorage.setItem(PERMISSION, 'granted');
    else showAlert('', strings('allow_in_browser'));
  },

  deviceToken,
  onNewToken: () => undefined,

  onOpened(listener) {
    let source: EventSource | undefined;
    let ended = false;
    address('push').then((url) => {
      if (ended) return;
      source = new EventSource(url);
      source.onmessage = (event) => listener(pushMessage(JSON.parse(event.data)));
    });
    return () => {
      ended = true;
      source?.close();
    };
  },

  async launchMessage() {
    const response = await fetch(await address('push/launch'));
    const data = response.ok ? await response.json() : {};
    return Object.keys(data).length > 0 ? pushMessage(data) : undefined;
  },
};
