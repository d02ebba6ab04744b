import { Platform } from 'react-native';

/**
 * Whether an answer has ended too early. Android hands over what has come of one that broke off, or was given up, as if it
 * were whole; it leaves away the length of those that came packed.
 */
export function isBrokenOff({ headers }: Response, signal: AbortSignal, length?: number): boolean {
  if (signal.aborted) return true;
  return Platform.OS === 'android' && length !== undefined && length < Number(headers.get('Content-Length') ?? 0);
}
