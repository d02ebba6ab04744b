import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';
import { firstScreenDrawn } from './firstScreen';

/** Keeps the launch image on screen beyond the first frame, which is still empty. */
export const keepLaunchImage = () => {
  preventAutoHideAsync().catch(() => undefined);
};

/** For the first real screen. Later calls do nothing. */
export const hideLaunchImage = () => {
  hideAsync().catch(() => undefined);
  firstScreenDrawn();
};
