import { Platform } from 'react-native';

/**
 * Whether an answer is incomplete. When a connection breaks or a request is given up, Android hands over what has come
 * so far as if it were everything. For compressed answers it does not tell the length.
 */
export function isBrokenOff({ headers }: Response, signal: AbortSignal, length?: number): boolean {
  if (signal.aborted) return true;
  return Platform.OS === 'android' && length !== undefined && length < Number(headers.get('Content-Length') ?? 0);
}
