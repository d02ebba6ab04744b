import { OUTSIDE_URL } from '../config/settings';

/** The remote configuration as one flat record. Fails by an error when it cannot be had. */
export async function fetchRemoteConfig(): Promise<Record<string, unknown>> {
  const response = await fetch(`${OUTSIDE_URL}/remote-config`);
  if (!response.ok) throw new Error(`Remote configuration answered ${response.status}`);
  return response.json();
}
