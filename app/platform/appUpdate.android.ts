import type { AppUpdates } from './appUpdate.types';
import { isExpoGo } from './expoGo';

/** Expo Go has no native half for this library, which fails as soon as it is loaded. */
const load = () => import('expo-in-app-updates');

export const appUpdates: AppUpdates = {
  async isOffered() {
    if (isExpoGo) return false;
    const { updateAvailable, immediateAllowed = false } = await (await load()).checkForUpdate();
    return updateAvailable && immediateAllowed;
  },
  async start() {
    await (await load()).startUpdate(true);
  },
};
