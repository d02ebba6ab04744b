import { KeyValue } from './keyValue';
import type { EndedSession, Secret, TokenVault } from './tokenVault.types';

/** A browser has no secure store; there the token stays in the saved state. */
export const tokenVault: TokenVault | undefined = undefined;

const ENDED = 'endedSessions';

export const endedSessions: Secret<EndedSession[]> = {
  async load() {
    const kept = await KeyValue.getItem(ENDED);
    return kept ? JSON.parse(kept) : undefined;
  },
  save: (kept) => KeyValue.setItem(ENDED, JSON.stringify(kept)),
  clear: () => KeyValue.setMany({ [ENDED]: null }),
};
