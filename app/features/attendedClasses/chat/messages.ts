import type { ClassChatMessage } from './chats';

/** So many messages make a page of older ones. */
export const MESSAGES_A_PAGE = 10;

/** How many messages to load first: all unread ones and some read before them, in whole pages. */
export const firstLimit = (unread: number): number =>
  unread > 0
    ? Math.ceil((Math.max(unread, MESSAGES_A_PAGE) + MESSAGES_A_PAGE) / MESSAGES_A_PAGE) * MESSAGES_A_PAGE
    : MESSAGES_A_PAGE;

/**
 * Puts the messages of an answer over the known ones, the newest first. The version of the server counts, except that a
 * message deleted here stays deleted.
 */
export function mergeMessages(known: ClassChatMessage[], loaded: ClassChatMessage[]): ClassChatMessage[] {
  const byId = new Map(known.map((message) => [message.id, message]));
  for (const message of loaded) {
    byId.set(message.id, byId.get(message.id)?.deleted ? { ...message, deleted: 1 } : message);
  }
  return [...byId.values()].sort((a, b) => b.utc_date_time.localeCompare(a.utc_date_time) || b.id - a.id);
}

/** The oldest unread message, by its place in the first answer; the oldest loaded one when there are fewer. */
export const firstUnread = (loaded: ClassChatMessage[], unread: number): ClassChatMessage | undefined =>
  unread > 0 ? loaded[Math.min(unread, loaded.length) - 1] : undefined;

/** Stands above the messages that the user has not read yet. */
export interface UnreadMarker {
  /** The oldest unread message. */
  id: number;
  count: number;
}

export type ChatRow =
  | { key: string; message: ClassChatMessage }
  | { key: string; outgoing: string }
  | { key: string; unread: number }
  | { key: string; day: string };

/** The messages that are still being sent, the newest first. */
export const outgoingRows = (messages: string[]): ChatRow[] =>
  messages.map((outgoing, at) => ({ key: `outgoing ${at}`, outgoing })).reverse();

/**
 * The rows of the conversation, the newest message first, with a title above each day. Days are by UTC, so that they
 * are the same for everybody.
 */
export function chatRows(messages: ClassChatMessage[], marker?: UnreadMarker): ChatRow[] {
  const dayOf = (message: ClassChatMessage | undefined) => message?.utc_date_time.slice(0, 10);
  return messages.flatMap((message, at) => {
    const day = dayOf(message) ?? '';
    const rows: ChatRow[] = [{ key: String(message.id), message }];
    if (message.id === marker?.id) rows.push({ key: 'unread', unread: marker.count });
    if (day !== dayOf(messages[at + 1])) rows.push({ key: day, day });
    return rows;
  });
}
