import { useEffect } from 'react';
import { privacyPolicy } from '../../../config/legal/privacyPolicy';
import { strings } from '../../../config/strings';
import { reportPage } from '../../../core/analytics/report';
import { useAppDispatch } from '../../../core/store/hooks';
import { LegalPage } from '../widgets/LegalPage';

export function PrivacyPolicy() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(reportPage('wl_page_privacy'));
  }, [dispatch]);
  return <LegalPage title={strings('privacy_policy')} html={privacyPolicy} accepted={strings('accepted_on')} />;
}
