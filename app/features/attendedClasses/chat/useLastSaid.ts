import { useEffect, useRef, useState } from 'react';
import { plainText } from '../../../core/helpers/texts';
import type { ShownTeacher } from '../../classCatalogue/cardRules';
import type { ClassChatMessage } from './chats';
import { senderName } from './MessageContainer';

/** What others have said last since the conversation is open, for who only hears it. */
export function useLastSaid(messages: ClassChatMessage[] | undefined, userId: number, teacher?: ShownTeacher) {
  const newest = useRef<number>(undefined);
  const [said, setSaid] = useState<string>();
  useEffect(() => {
    if (!messages) return;
    const before = newest.current;
    newest.current = messages[0]?.id ?? 0;
    if (before === undefined) return;
    const known = messages.findIndex(({ id }) => id === before);
    const texts = messages
      .slice(0, known < 0 ? undefined : known)
      .filter((message) => message.user_id !== userId)
      .map((message) => `${senderName(message, teacher)}: ${plainText(message.message)}`);
    if (texts.length > 0) setSaid(texts.reverse().join('\n'));
  }, [messages, userId, teacher]);
  return said;
}
