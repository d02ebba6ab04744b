import { useEffect } from 'react';
import { openResetLink } from '../../features/accounts/resetLink';
import { launchLink, onLink } from '../../platform/links';
import { useAppDispatch } from '../store/hooks';
import { showFirstScreen } from './start/firstScreen';
import { listenToPushMessages } from './start/pushMessages';
import { startUp } from './start/startUp';

/** Draws nothing, so that the launch image stays until the first real screen hides it. */
export function Splash() {
  const dispatch = useAppDispatch();

  useEffect(() => {
    const start = async () => {
      await dispatch(startUp());
      dispatch(listenToPushMessages());
      const link = await launchLink().catch(() => null);
      if (!link || !openResetLink(link)) dispatch(showFirstScreen());
    };
    start();
    return onLink(openResetLink);
  }, [dispatch]);

  return null;
}
