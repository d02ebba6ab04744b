import * as SecureStore from 'expo-secure-store';
import type { TokenVault } from './tokenVault.types';

const KEY = 'session';

/** The system's secure store. */
export const tokenVault: TokenVault | undefined = {
  async load() {
    const kept = await SecureStore.getItemAsync(KEY);
    return kept ? JSON.parse(kept) : undefined;
  },
  save: (kept) => SecureStore.setItemAsync(KEY, JSON.stringify(kept)),
  clear: () => SecureStore.deleteItemAsync(KEY),
};
