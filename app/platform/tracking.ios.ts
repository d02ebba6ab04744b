import * as Tracking from 'expo-tracking-transparency';
import { whenLayersRest } from './layersAtRest';

/** Asks for the permission to track across apps. */
export async function askForTracking(): Promise<boolean> {
  await whenLayersRest();
  const { status } = await Tracking.requestTrackingPermissionsAsync();
  return status === 'granted';
}

/** The system's id for advertisers. Empty when there is none, as when tracking is not allowed. */
export async function getAdvertisingId(): Promise<string> {
  try {
    return Tracking.getAdvertisingId() ?? '';
  } catch {
    return '';
  }
}
