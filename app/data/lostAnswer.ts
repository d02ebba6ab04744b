import { atMost, pause } from '../platform/inTime';
import type { Reply } from './http';

/** Whoever waits for a word on a change gets one so soon after its connection has broken. */
const PATIENCE = 4000;
export const BETWEEN_LOOKS = 1000;

/** A gateway gives up before the server does. */
const GATEWAYS = [502, 504];

/** Whether the server is no longer at work on a request. */
export const hasEnded = (reply: Reply) => 'status' in reply && !GATEWAYS.includes(reply.status);

/**
 * Looks whether a change without an answer has arrived: the connection may just be coming back, the server still be at
 * work on it.
 *
 * @param look for what the change makes; resolves to the answer that it must have had, or to nothing
 * @param isOver the server is no longer at work on it: one look is enough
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
