import type { TokenVault } from './tokenVault.types';

/** A browser has no secure store; there the token stays in the saved state. */
export const tokenVault: TokenVault | undefined = undefined;
