import { atMost, pause } from '../platform/inTime';
import type { Reply } from './http';

/** When the connection has broken, somebody who waits for a change is told after this time at the latest. */
const PATIENCE = 4000;
export const BETWEEN_LOOKS = 1000;

/** A gateway may give up while the server is still working. */
const GATEWAYS = [502, 504];

/** Whether the server has surely stopped working on a request. */
export const hasEnded = (reply: Reply) => 'status' in reply && !GATEWAYS.includes(reply.status);

/**
 * Finds out whether a change without an answer has arrived. It looks several times: the connection may just be coming
 * back, and the server may still be working on it.
 *
 * @param look looks for what the change makes. Resolves to the answer that it must have had, or to nothing
 * @param isOver the server has stopped working on it, so one look is enough
 */
export function lostAnswer<T>(look: () => Promise<T | undefined>, isOver: boolean): Promise<T | undefined> {
  const keepLooking = async () => {
    let made = await look();
    for (let ms = 0; !made && !isOver && ms < PATIENCE; ms += BETWEEN_LOOKS) {
      await pause(BETWEEN_LOOKS);
      made = await look();
    }
    return made;
  };
  return atMost(PATIENCE, keepLooking());
}
