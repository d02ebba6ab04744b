import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useDraft } from '../../../core/store/useDraft';
import type { ChatKind } from './chats';

interface Sender {
  /** @returns false when the message could not be sent */
  send: (message: string) => Promise<boolean>;
  /** Sends it whenever that becomes possible. */
  sendLater: (message: string) => void;
}

/** The message being written. One that could not be sent returns here, and goes by itself once the parent has left. */
export function useMessageField(groupId: number, kind: ChatKind, { send, sendLater }: Sender) {
  const [text, setText] = useDraft('chat', groupId, kind);
  const latest = useRef({ text, setText, sendLater });
  latest.current = { text, setText, sendLater };
  const returned = useRef<string[]>([]);
  const hasLeft = useRef(false);

  useFocusEffect(
    useCallback(() => {
      hasLeft.current = false;
      return () => {
        hasLeft.current = true;
        let { text: written } = latest.current;
        const left = returned.current.filter((message) => written.includes(message));
        returned.current = [];
        for (const message of left) {
          latest.current.sendLater(message);
          written = written.replace(message, '').trim();
        }
        if (left.length > 0) latest.current.setText(written);
      };
    }, []),
  );

  const submit = async () => {
    setText('');
    returned.current = [];
    if (text.trim() === '' || (await send(text))) return;
    if (hasLeft.current) {
      latest.current.sendLater(text);
      return;
    }
    returned.current.push(text);
    setText([text, latest.current.text].filter(Boolean).join(' '));
  };

  return { text, setText, submit };
}
