import { useEffect } from 'react';
import { privacyPolicy } from '../../../config/legal/privacyPolicy';
import { strings } from '../../../config/strings';
import { commonProperties, eventsMixpanel } from '../../../core/analytics/events';
import { useAppDispatch } from '../../../core/store/hooks';
import { LegalPage } from '../widgets/LegalPage';

export function PrivacyPolicy() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch((_, getState) => eventsMixpanel('wl_page_privacy', commonProperties(getState())));
  }, [dispatch]);
  return <LegalPage title={strings('privacy_policy')} html={privacyPolicy} accepted="Accepted: " />;
}
