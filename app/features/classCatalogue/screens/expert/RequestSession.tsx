import { useState } from 'react';
import { strings } from '../../../../config/strings';
import { report } from '../../../../core/analytics/report';
import { useAppDispatch } from '../../../../core/store/hooks';
import { Button } from '../../../../widgets';
import { useShownFor } from '../../../../widgets/useShownFor';
import { openClassesTab } from '../../../classEnrolment/openClassesTab';
import { LivePromoConfirmAlert } from '../../../classEnrolment/widgets/LivePromoConfirmAlert';
import { RequestSessionPopup } from '../../../classEnrolment/widgets/RequestSessionPopup';

const SHOWN_FOR = 3000;

/** Leads to the form, and once the request is sent back to the catalogue. */
export function RequestSession({ teacher }: { teacher: { id: number } }) {
  const dispatch = useAppDispatch();
  const [isAsking, setAsking] = useState(false);
  const confirmation = useShownFor(SHOWN_FOR, () => dispatch(openClassesTab('ExploreClasses')));

  return (
    <>
      <Button label={strings('request_session')} onPress={() => setAsking(true)} />
      <RequestSessionPopup
        visible={isAsking}
        teacher={teacher}
        onClose={() => setAsking(false)}
        rewardAnalytics={(kind) =>
          dispatch(report(kind === 'send' ? 'wl_attend_options_click' : 'wl_attend_options_close'))
        }
        showSendRequestConfirmationAlert={confirmation.show}
      />
      <LivePromoConfirmAlert {...confirmation} />
    </>
  );
}
