import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useAppDispatch } from '../../../core/store/hooks';
import {
  type ChatKind,
  type ClassChatMessage,
  type ClassChatStatus,
  getChatStatus,
  getClassChats,
} from '../chat/chats';
import { usePoll } from '../usePoll';

export interface ChatNews {
  /** Unread messages, once they are known. */
  status: ClassChatStatus | null;
  /** The newest message of each conversation, once they are known. */
  messages: Record<ChatKind, ClassChatMessage[]> | null;
}

/** What is new in a class's conversations, from the opening of its page to its closing. */
export function useChatNews(groupId: number | null) {
  const dispatch = useAppDispatch();
  const [status, setStatus] = useState<ChatNews['status']>(null);
  const [messages, setMessages] = useState<ChatNews['messages']>(null);

  const refreshStatus = useCallback(async () => {
    const { data } = groupId ? await dispatch(getChatStatus(groupId)) : {};
    if (data) setStatus(data);
    return data;
  }, [dispatch, groupId]);
  const refresh = useCallback(async () => {
    if (!groupId) return;
    await Promise.all([refreshStatus(), dispatch(getClassChats(groupId)).then((found) => found && setMessages(found))]);
  }, [dispatch, groupId, refreshStatus]);

  useFocusEffect(
    useCallback(() => {
      refresh(); // also back from a conversation
    }, [refresh]),
  );
  usePoll(refresh);
  return { status, messages, refreshStatus };
}

/** How many unread messages a class has; those of a private class are the instructor's alone. */
export const unreadIn = (status: ChatNews['status'], isPrivate: boolean): number =>
  (status?.['1on1']?.count ?? 0) + (isPrivate ? 0 : (status?.class?.count ?? 0));
