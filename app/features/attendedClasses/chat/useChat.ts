import { useCallback, useEffect, useRef, useState } from 'react';
import { useAppDispatch } from '../../../core/store/hooks';
import { useRetry } from '../../../data/useRetry';
import { usePoll } from '../usePoll';
import { type ChatKind, type ClassChatMessage, deleteChat, getClassMessages } from './chats';
import { firstLimit, firstUnread, MESSAGES_A_PAGE, mergeMessages, type UnreadMarker } from './messages';

/**
 * One conversation: the newest messages first, older ones page by page, and new ones as they come.
 *
 * @param unreadAtStart the number of unread messages
 * @param isAtNewest whether the user sees the end of the conversation
 */
export function useChat(groupId: number, kind: ChatKind, unreadAtStart: number, isAtNewest: () => boolean) {
  const dispatch = useAppDispatch();
  const [messages, setMessages] = useState<ClassChatMessage[]>();
  const [marker, setMarker] = useState<UnreadMarker>();
  const [hasFailed, setFailed] = useState(false);
  const [isLoadingOlder, setLoadingOlder] = useState(false);
  const older = useRef({ offset: 0, hasMore: false });
  const unread = useRef(unreadAtStart);
  /** Something has been said that this phone does not show yet. */
  const hasNews = useRef(false);
  const shown = useRef(messages);
  shown.current = messages;
  const isShown = ({ id }: ClassChatMessage) => shown.current?.some((message) => message.id === id) ?? false;

  const load = useCallback(
    async (offset: number, limit: number) => {
      setMarker(undefined);
      const { data } = await dispatch(getClassMessages(groupId, kind, offset, limit));
      if (data) setMessages((known = []) => mergeMessages(known, data));
      return data;
    },
    [dispatch, groupId, kind],
  );

  /** @returns whether it could be had */
  const loadNewest = useCallback(async (): Promise<boolean> => {
    const known = new Set(shown.current?.map(({ id }) => id));
    hasNews.current = false;
    for (let limit = MESSAGES_A_PAGE; ; limit *= 2) {
      const loaded = await load(0, limit);
      if (!loaded) return false;
      // no message may be missing between these and the known ones
      if (loaded.length < limit || known.size === 0 || loaded.some(({ id }) => known.has(id))) return true;
    }
  }, [load]);

  const loadFirst = useCallback(async () => {
    const limit = firstLimit(unread.current);
    const loaded = await load(0, limit);
    setFailed(!loaded);
    if (!loaded) return;
    older.current = { offset: loaded.length, hasMore: loaded.length === limit };
    const first = firstUnread(loaded, unread.current);
    if (first) setMarker({ id: first.id, count: unread.current });
    unread.current = 0;
  }, [load]);

  useEffect(() => {
    loadFirst();
  }, [loadFirst]);

  useRetry(!messages, loadFirst);

  usePoll(async () => {
    if (!messages) return loadFirst();
    // the number of unread messages is not enough: the user may have read them on another phone
    const { data } = await dispatch(getClassMessages(groupId, kind, 0, 1));
    const isDeleted = ({ id, deleted }: ClassChatMessage) =>
      deleted && shown.current?.some((message) => message.id === id && !message.deleted);
    if (data?.some(isDeleted)) setMessages((known = []) => mergeMessages(known, data));
    hasNews.current = data?.some((message) => !isShown(message)) ?? false;
    if (hasNews.current && isAtNewest()) await loadNewest();
  });

  const loadOlder = async () => {
    const { offset, hasMore } = older.current;
    if (isLoadingOlder || !hasMore) return;
    setLoadingOlder(true);
    const loaded = await load(offset, MESSAGES_A_PAGE);
    if (loaded) older.current = { offset: offset + loaded.length, hasMore: loaded.length === MESSAGES_A_PAGE };
    setLoadingOlder(false);
  };

  const remove = async (id: number) => {
    if ((await dispatch(deleteChat({ groupId, kind, id }))) === 'FAILED') return;
    setMessages((known) => known?.map((message) => (message.id === id ? { ...message, deleted: 1 } : message)));
  };

  return {
    messages,
    /** Tries again to load the conversation. That also happens by itself. */
    tryAgain: hasFailed
      ? () => {
          setFailed(false);
          loadFirst();
        }
      : undefined,
    marker,
    isLoadingOlder,
    loadOlder,
    loadNewest,
    remove,
    /** The user has come to the end of the conversation. */
    reachedNewest: () => hasNews.current && loadNewest(),
  };
}
