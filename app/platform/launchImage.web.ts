import { firstScreenDrawn } from './firstScreen';

/** The page itself holds the launch image. */
export const keepLaunchImage = () => undefined;

/** Called by the first real screen. Later calls do nothing. */
export const hideLaunchImage = () => {
  document.getElementById('launch')?.remove();
  firstScreenDrawn();
};
