import type { KeptToken, TokenVault } from '../tokenVault.types';

let kept: KeptToken | undefined;

export const tokenVault: TokenVault = {
  load: async () => kept,
  save: async (token) => {
    kept = token;
  },
  clear: async () => {
    kept = undefined;
  },
};
