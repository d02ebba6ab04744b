import { useEffect } from 'react';
import { _handleOpenURL, handleLaunchLink } from '../../features/links/launchLink';
import { createNotificationListeners } from '../../features/links/notifications';
import { launchLink, onLink } from '../../platform/links';
import { useAppDispatch } from '../store/hooks';
import { showFirstScreen } from './start/firstScreen';
import { startUp } from './start/startUp';

/** Draws nothing, so that the launch image stays until the first real screen hides it. */
export function Splash() {
  const dispatch = useAppDispatch();

  useEffect(() => {
    const start = async () => {
      await dispatch(startUp());
      // only now: the start clears the stored link target
      dispatch(createNotificationListeners());
      const link = await launchLink().catch(() => null);
      if (!link || !(await dispatch(handleLaunchLink(link)))) dispatch(showFirstScreen());
    };
    start();
    return onLink((url) => dispatch(_handleOpenURL(url)));
  }, [dispatch]);

  return null;
}
