import { useEffect } from 'react';
import { openResetLink } from '../../features/accounts/resetLink';
import { launchLink, onLink } from '../../platform/links';
import { useAppDispatch } from '../store/hooks';
import { showFirstScreen } from './start/firstScreen';
import { listenToPushMessages } from './start/pushMessages';
import { startBackgroundWork, startUp } from './start/startUp';

/** The first screen is drawn meanwhile. */
const FIRST_SCREEN = 100;

/** Draws nothing, so that the launch image stays until the first real screen hides it. */
export function Splash() {
  const dispatch = useAppDispatch();

  useEffect(() => {
    const start = async () => {
      dispatch(startUp());
      const link = await launchLink().catch(() => null);
      if (!link || !openResetLink(link)) dispatch(showFirstScreen());
      setTimeout(() => {
        dispatch(listenToPushMessages());
        dispatch(startBackgroundWork());
      }, FIRST_SCREEN);
    };
    start();
    return onLink(openResetLink);
  }, [dispatch]);

  return null;
}
