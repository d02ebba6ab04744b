import { useEffect, useMemo, useRef, useState } from 'react';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { addChat, type ChatKind } from '../../classCatalogue/chats';

interface Outgoing {
  message: string;
}

/** How requests name the conversations. */
const KINDS: ChatKind[] = ['class', '1on1'];
const kindOf = (index: unknown): ChatKind => (index === 0 ? 'class' : '1on1');

/**
 * What the user has said and the conversation does not show yet: on its way, or waiting for the connection, also since
 * an earlier run of the app.
 *
 * @param loadNewest brings the server's copies
 */
export function useOutbox(groupId: number, kind: ChatKind, loadNewest: () => Promise<void>) {
  const dispatch = useAppDispatch();
  const queue = useAppSelector(({ network }) => network.actionQueue);
  const userId = useAppSelector(({ login }) => (login.payload ? login.payload.userId : 0));
  const waiting = useMemo(
    () =>
      queue
        .filter(({ function: name, user }) => name === 'addChat' && user === userId)
        .filter(({ args }) => args[0] === groupId && kindOf(args[2]) === kind)
        .map(({ args }) => args[1] as Outgoing),
    [queue, userId, groupId, kind],
  );
  const [outbox, setOutbox] = useState(waiting);
  const onItsWay = useRef(new Set<Outgoing>());
  const forget = (gone: Outgoing[]) => setOutbox((left) => left.filter((outgoing) => !gone.includes(outgoing)));

  // biome-ignore lint/correctness/useExhaustiveDependencies: only the queue tells that something has left it
  useEffect(() => {
    const sent = outbox.filter((outgoing) => !onItsWay.current.has(outgoing) && !waiting.includes(outgoing));
    if (sent.length > 0) loadNewest().then(() => forget(sent));
  }, [waiting]);

  /** @returns false when the message could not be sent */
  const send = async (message: string): Promise<boolean> => {
    const outgoing = { message };
    onItsWay.current.add(outgoing);
    setOutbox((before) => [...before, outgoing]);
    const outcome = await dispatch(addChat(groupId, outgoing, KINDS.indexOf(kind)));
    onItsWay.current.delete(outgoing);
    if (outcome === 'QUEUED') return true;
    if (outcome === 'SUCCESS') await loadNewest();
    forget([outgoing]);
    return outcome === 'SUCCESS';
  };
  return { outbox, send };
}
