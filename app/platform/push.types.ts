/** The data fields of a push message; the misspelt one is the sender's. */
export interface PushMessage {
  /** The system's name for the shown notification, or empty. */
  id: string;
  messageAction: string;
  messageActionId: string;
  customData1: string;
  customData2: string;
  emial: string;
}

/** "provisional": messages arrive without a sound (iPhone). "undetermined": the user was never asked. */
export type PushPermission = 'granted' | 'provisional' | 'denied' | 'undetermined';

export interface PushService {
  /** Whether the system shows this app's messages. */
  permission(): Promise<PushPermission>;
  /** Lets the system ask the user, which it does only once. */
  askPermission(): Promise<PushPermission>;
  /** The system's page on which the user can change the answer. */
  openSettings(): Promise<void>;
  /** The device's token at the push service. Throws when there is none, or when it does not come soon. */
  deviceToken(): Promise<string>;
  /** Calls back with a token that comes late or replaces the one before. */
  onNewToken(listener: (token: string) => void): void;
  /** Calls back with each message that is tapped while the app runs. Every message counts once, also at the next start. */
  onOpened(listener: (message: PushMessage) => void): () => void;
  /** The tapped message that started the app. */
  launchMessage(): Promise<PushMessage | undefined>;
}

const text = (value: unknown) => (typeof value === 'string' ? value : '');

export function pushMessage(data: Record<string, unknown> = {}, id = ''): PushMessage {
  return {
    id,
    messageAction: text(data.messageAction),
    messageActionId: text(data.messageActionId),
    customData1: text(data.customData1),
    customData2: text(data.customData2),
    emial: text(data.emial),
  };
}
