import { getFcmToken } from '../../core/store/sessionFlags';
import type { AppThunk } from '../../core/store/types';
import { deviceRegister } from '../../data/deviceRegister';
import { isUnheard } from '../../data/failure';
import { Http } from '../../data/http';
import { onceConnected } from '../../data/outbox/connection';
import { endedSessions } from '../../platform/tokenVault';
import type { EndedSession } from '../../platform/tokenVault.types';

/** The server can do without the news for a while. */
const GOODBYE = 6000;

/** Until the server has heard it, this phone, perhaps in other hands, gets the messages for the family that has left. */
const sayGoodbye =
  (ended?: EndedSession): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const waiting = (await endedSessions.load().catch(() => undefined)) ?? [];
    if (ended) waiting.push(ended);
    if (waiting.length === 0) return true;
    await endedSessions.save(waiting).catch(() => undefined);
    const unheard: EndedSession[] = [];
    for (const session of waiting) {
      const { token, userId, uuid } = session;
      const options = { token, query: { userId }, timeout: GOODBYE };
      const reply = await Http.put('logout', { uuid }, { ...options, arrived: null });
      if (isUnheard(reply)) unheard.push(session);
      else if (!reply.ok) dispatch(deviceRegister(getFcmToken())); // an ended token tells nothing more
    }
    await (unheard.length > 0 ? endedSessions.save(unheard) : endedSessions.clear()).catch(() => undefined);
    if (unheard.length > 0) onceConnected('goodbye', () => dispatch(goodbyeSaid()));
    return unheard.length === 0;
  };

let running: Promise<boolean> | undefined;

/**
 * Tells the server of all sessions that have ended on this device. Until then it would take a new sign-in here for the one
 * before.
 *
 * @param ended the one that ends now
 * @returns whether it has heard
 */
export const goodbyeSaid =
  (ended?: EndedSession): AppThunk<Promise<boolean>> =>
  (dispatch) => {
    if (running && !ended) return running;
    const own = Promise.resolve(running)
      .then(() => dispatch(sayGoodbye(ended)))
      .finally(() => {
        if (running === own) running = undefined;
      });
    running = own;
    return own;
  };
