import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';

interface Sender {
  /** @returns false when the message could not be sent */
  send: (message: string) => Promise<boolean>;
  /** Sends it whenever that becomes possible. */
  sendLater: (message: string) => void;
}

/** The message being written. One that could not be sent returns here, and goes by itself once the parent has left. */
export function useMessageField({ send, sendLater }: Sender) {
  const [text, setText] = useState('');
  const latest = useRef({ text, sendLater });
  latest.current = { text, sendLater };
  const returned = useRef<string[]>([]);
  const hasLeft = useRef(false);

  useFocusEffect(
    useCallback(() => {
      hasLeft.current = false;
      return () => {
        hasLeft.current = true;
        const left = returned.current.filter((message) => latest.current.text.includes(message));
        returned.current = [];
        for (const message of left) {
          latest.current.sendLater(message);
          setText((written) => written.replace(message, '').trim());
        }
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
    setText((since) => [text, since].filter(Boolean).join(' '));
  };

  return { text, setText, submit };
}
