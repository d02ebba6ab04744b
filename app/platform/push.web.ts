import { OUTSIDE_URL } from '../config/settings';
import { KeyValue } from './keyValue';
import { type PushService, pushMessage } from './push.types';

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

/** The browser's push service is the local server, which sends tapped messages as events. */
export const push: PushService = {
  deviceToken,

  onOpened(listener) {
    let source: EventSource | undefined;
    let ended = false;
    address('push').then((url) => {
      if (ended) return;
      source = new EventSource(url);
      source.onmessage = (event) => {
        const message = pushMessage(JSON.parse(event.data));
        if (message) listener(message);
      };
    });
    return () => {
      ended = true;
      source?.close();
    };
  },

  async launchMessage() {
    const response = await fetch(await address('push/launch'));
    return response.ok ? pushMessage(await response.json()) : undefined;
  },

  registerBackgroundTask() {}, // a closed page receives nothing
};
