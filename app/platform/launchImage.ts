import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';
import { firstScreenDrawn } from './firstScreen';

/** Keeps the launch image on screen after the first frame, which is still empty. */
export const keepLaunchImage = () => {
  preventAutoHideAsync().catch(() => undefined);
};

/** Called by the first real screen. Later calls do nothing. */
export const hideLaunchImage = () => {
  hideAsync().catch(() => undefined);
  firstScreenDrawn();
};
