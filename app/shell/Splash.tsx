import { useEffect } from 'react';
import { useAppDispatch } from '../core/store/hooks';
import { createNotificationListeners } from '../features/links/pushMessages';
import { startRouter } from '../features/links/router';
import { startBackgroundWork, startUp } from './start/startUp';

/** The first screen is drawn meanwhile. */
const FIRST_SCREEN = 100;

/** Draws nothing, so that the launch image stays until the first real screen hides it. */
export function Splash() {
  const dispatch = useAppDispatch();

  useEffect(() => {
    dispatch(startUp());
    const firstScreen = dispatch(startRouter());
    dispatch(createNotificationListeners(firstScreen));
    firstScreen.finally(() => setTimeout(() => dispatch(startBackgroundWork()), FIRST_SCREEN));
  }, [dispatch]);

  return null;
}
