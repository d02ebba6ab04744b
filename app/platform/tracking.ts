import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';

/** Asks for the permission to track across apps (iOS). */
export async function askForTracking(): Promise<boolean> {
  const { status } = await requestTrackingPermissionsAsync();
  return status === 'granted';
}
