import { STORE_LOOKUP_URL } from '../config/settings';
import type { AppUpdates } from './appUpdate.types';
import { appVersion } from './device';
import { inTime } from './inTime';
import { openLink } from './openLink';
import { storeAddress } from './storePage';

/** Compares part by part: 4.10 is newer than 4.9.2. */
export function isNewer(version: string, than: string): boolean {
  const [parts, others] = [version, than].map((text) => text.split('.').map(Number)) as [number[], number[]];
  const at = parts.findIndex((part, index) => part !== (others[index] ?? 0));
  return at >= 0 && (parts[at] as number) > (others[at] ?? 0);
}

export const appUpdates: AppUpdates = {
  async isOffered() {
    const answer = await inTime(async (signal) => (await fetch(STORE_LOOKUP_URL, { signal })).json());
    const version = (answer as { results?: { version?: string }[] }).results?.[0]?.version;
    return version !== undefined && isNewer(version, appVersion);
  },
  async start() {
    await openLink(storeAddress());
  },
};
