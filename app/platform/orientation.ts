import { lockAsync, OrientationLock, unlockAsync } from 'expo-screen-orientation';
import { isTablet } from './device';

const ignored = () => undefined;

export const lockLandscape = () => lockAsync(OrientationLock.LANDSCAPE).catch(ignored);

/** How the app stands outside its films: upright on phones, as it is held on tablets. */
export const restoreOrientation = () =>
  (isTablet ? unlockAsync() : lockAsync(OrientationLock.PORTRAIT_UP)).catch(ignored);
