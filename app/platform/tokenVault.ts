import * as SecureStore from 'expo-secure-store';
import type { EndedSession, Secret, TokenVault } from './tokenVault.types';

/** In the system's secure store. */
const secret = <T>(key: string): Secret<T> => ({
  async load() {
    const kept = await SecureStore.getItemAsync(key);
    return kept ? JSON.parse(kept) : undefined;
  },
  save: (kept) => SecureStore.setItemAsync(key, JSON.stringify(kept)),
  clear: () => SecureStore.deleteItemAsync(key),
});

export const tokenVault: TokenVault | undefined = secret('session');
export const endedSessions = secret<EndedSession[]>('endedSessions');
