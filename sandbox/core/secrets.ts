import { createHash, randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';

export const newToken = (): string => randomBytes(32).toString('base64url');

/** For random texts, which need no salt. */
export const hashed = (token: string): string => createHash('sha256').update(token).digest('base64url');

export function hashPassword(password: string): string {
  const salt = randomBytes(16);
  return `${salt.toString('base64url')}.${stretch(password, salt).toString('base64url')}`;
}

export function isPassword(password: string, kept: string | null): boolean {
  const [salt, hash] = (kept ?? '').split('.');
  if (!salt || !hash) return false;
  return timingSafeEqual(stretch(password, Buffer.from(salt, 'base64url')), Buffer.from(hash, 'base64url'));
}

const stretch = (password: string, salt: Buffer) => scryptSync(password, salt, 32);
