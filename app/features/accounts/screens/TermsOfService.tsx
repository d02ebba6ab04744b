import { useEffect } from 'react';
import { termsOfService } from '../../../config/legal/termsOfService';
import { strings } from '../../../config/strings';
import { reportPage } from '../../../core/analytics/report';
import { navigate } from '../../../core/navigation/service';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { useAppDispatch } from '../../../core/store/hooks';
import { LegalPage } from '../widgets/LegalPage';

export function TermsOfService() {
  const dispatch = useAppDispatch();
  const { isTopbar } = useRouteParams<'TermsOfService' | 'App_TermsOfService'>();
  useEffect(() => {
    dispatch(reportPage('wl_page_terms'));
  }, [dispatch]);

  /** The privacy policy opens in the same stack, so that closing it leads back here. */
  const openLink = (target: string) => {
    if (!target.includes('privacy')) return;
    if (isTopbar) navigate('PrivacyPolicy', { isTopbar: true });
    else navigate('App_PrivacyPolicy');
  };

  return (
    <LegalPage
      title={strings('terms_of_service')}
      html={termsOfService}
      accepted={strings('terms_accepted_on')}
      onLinkPress={openLink}
    />
  );
}
