import { useLayoutEffect, useMemo, useRef, useState } from 'react';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { signedIn } from '../../../core/store/session';
import { unawaited } from '../../../data/outbox/queuedRequest';
import { addChat, type ChatKind, type OwnMessage as Outgoing } from './chats';

/**
 * What the user has said and the conversation does not show yet: on its way, or waiting for the server, also since an
 * earlier run of the app.
 *
 * @param loadNewest brings the server's copies
 */
export function useOutbox(groupId: number, kind: ChatKind, loadNewest: () => Promise<void>) {
  const dispatch = useAppDispatch();
  const queue = useAppSelector(({ network }) => network.actionQueue);
  const userId = useAppSelector((state) => signedIn(state).userId);
  const waiting = useMemo(
    () =>
      queue
        .filter(({ function: name, user }) => name === 'addChat' && user === userId)
        .map(({ change }) => change as Outgoing)
        .filter((outgoing) => outgoing.groupId === groupId && outgoing.kind === kind),
    [queue, userId, groupId, kind],
  );

  /** Has left the queue; the server's copy is still to come. */
  const [left, setLeft] = useState<Outgoing[]>([]);
  const before = useRef(waiting);
  const returned = useRef(new Set<Outgoing>());
  useLayoutEffect(() => {
    const gone = before.current.filter((outgoing) => !waiting.includes(outgoing) && !returned.current.has(outgoing));
    before.current = waiting;
    if (gone.length === 0) return;
    setLeft((known) => [...known, ...gone]);
    loadNewest().then(() => setLeft((known) => known.filter((outgoing) => !gone.includes(outgoing))));
  }, [waiting, loadNewest]);

  /** @returns false when the message could not be sent, and the field takes it back */
  const send = async (message: string): Promise<boolean> => {
    const outgoing = { groupId, kind, message };
    const isSent = (await dispatch(addChat(outgoing))) !== 'FAILED';
    if (isSent) return true;
    returned.current.add(outgoing);
    setLeft((known) => known.filter((other) => other !== outgoing));
    return false;
  };

  /** For a message without a field to which it could return. */
  const sendLater = (message: string) => dispatch(unawaited(addChat({ groupId, kind, message })));

  return { outbox: [...left, ...waiting], send, sendLater };
}
