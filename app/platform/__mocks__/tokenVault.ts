import type { EndedSession, KeptToken, Secret } from '../tokenVault.types';

function secret<T>(): Secret<T> {
  let kept: T | undefined;
  return {
    load: async () => kept,
    save: async (own) => {
      kept = own;
    },
    clear: async () => {
      kept = undefined;
    },
  };
}

export const tokenVault = secret<KeptToken>();
export const endedSessions = secret<EndedSession[]>();
