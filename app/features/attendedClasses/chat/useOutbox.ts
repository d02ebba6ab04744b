import { useCallback, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { signedIn } from '../../../core/store/session';
import { usePoll } from '../usePoll';
import { addChat, type ChatKind, type OwnMessage as Outgoing } from './chats';

/**
 * Messages of the user that the conversation does not show yet: on their way, or waiting for the server, perhaps since
 * the app was last open.
 *
 * @param loadNewest loads the messages as the server has them; resolves to false when it could not
 */
export function useOutbox(groupId: number, kind: ChatKind, loadNewest: () => Promise<boolean>) {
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
  const bringCopies = useCallback(
    async (of: Outgoing[]) => {
      if (await loadNewest()) setLeft((known) => known.filter((outgoing) => !of.includes(outgoing)));
    },
    [loadNewest],
  );
  const before = useRef(waiting);
  const returned = useRef(new Set<Outgoing>());
  useLayoutEffect(() => {
    const gone = before.current.filter((outgoing) => !waiting.includes(outgoing) && !returned.current.has(outgoing));
    before.current = waiting;
    if (gone.length === 0) return;
    setLeft((known) => [...known, ...gone]);
    bringCopies(gone);
  }, [waiting, bringCopies]);
  usePoll(async () => {
    if (left.length > 0) await bringCopies(left); // the first load has failed
  });

  /** @returns false when the message could not be sent, and the field takes it back */
  const send = async (message: string): Promise<boolean> => {
    const outgoing = { groupId, kind, message };
    const isSent = (await dispatch(addChat(outgoing))) !== 'FAILED';
    if (isSent) return true;
    returned.current.add(outgoing);
    setLeft((known) => known.filter((other) => other !== outgoing));
    return false;
  };

  return { outbox: useMemo(() => [...left, ...waiting], [left, waiting]), send };
}
