import { useEffect } from 'react';
import { useAppDispatch } from '../core/store/hooks';
import { returnToForm } from '../features/children/leftForm';
import { createNotificationListeners } from '../features/links/pushMessages';
import { startRouter } from '../features/links/router';
import { afterFirstScreen } from '../platform/firstScreen';
import { startBackgroundWork, startUp } from './start/startUp';

/** Android can close the window of the app and open a new one while the code goes on running. */
let isStarted = false;

interface SplashProps {
  /** The first screen is chosen. */
  onEnd: () => void;
}

/** Draws nothing, so that the launch image stays until the first real screen hides it. */
export function Splash({ onEnd }: SplashProps) {
  const dispatch = useAppDispatch();

  useEffect(() => {
    const isFirst = !isStarted;
    isStarted = true;
    if (isFirst) dispatch(startUp());
    const firstScreen = dispatch(startRouter()).finally(() => dispatch(returnToForm()));
    firstScreen.finally(onEnd);
    if (!isFirst) return;
    dispatch(createNotificationListeners(firstScreen));
    firstScreen.finally(() => afterFirstScreen(() => dispatch(startBackgroundWork())));
  }, [dispatch, onEnd]);

  return null;
}
