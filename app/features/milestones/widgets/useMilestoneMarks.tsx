import { useCallback, useState } from 'react';
import { strings } from '../../../config/strings';
import { serverToday } from '../../../core/helpers/dates';
import { useAppDispatch } from '../../../core/store/hooks';
import type { AppThunk } from '../../../core/store/types';
import { NoAccessPopup } from '../../../widgets';
import type { KidRecord } from '../../children/records';
import { selectedKid } from '../../children/selectors';
import { isViewOnly, markMilestone } from '../marks';
import type { MilestoneRecord } from '../milestones';
import { recordOf } from '../selectors';
import { MilestoneReachedPopUp } from './MilestoneReachedPopUp';

interface Dated {
  kid: KidRecord;
  milestone: MilestoneRecord;
  /** On record when the parent began. */
  known: string | undefined;
  day: string;
}

const beginDating =
  (milestone: MilestoneRecord): AppThunk<Dated | undefined> =>
  (_, getState) => {
    const kid = selectedKid(getState());
    const known = recordOf(getState(), milestone.id)?.d;
    return kid && { kid, milestone, known, day: known || serverToday() };
  };

/** Ticks milestones for the selected child and sets the days on which they were reached. Who may only look is told so. */
export function useMilestoneMarks() {
  const dispatch = useAppDispatch();
  const [dated, setDated] = useState<Dated>();
  const [isDating, setDating] = useState(false);
  const [isRefused, setRefused] = useState(false);

  const onCheckClick = useCallback(
    (checked: boolean, milestone: MilestoneRecord) => {
      if (dispatch(isViewOnly())) return setRefused(true);
      const kid = dispatch((_: unknown, getState): KidRecord | undefined => selectedKid(getState()));
      const day = checked ? serverToday() : '';
      if (kid) dispatch(markMilestone(kid.id, milestone, { checked, day, uc: 0, month: milestone.month }));
    },
    [dispatch],
  );

  const onEditClick = useCallback(
    (milestone: MilestoneRecord) => {
      if (dispatch(isViewOnly())) return setRefused(true);
      setDated(dispatch(beginDating(milestone)));
      setDating(true);
    },
    [dispatch],
  );

  const save = () => {
    // a day that was only looked at may be another one by now
    if (dated && dated.day !== dated.known) {
      const { kid, milestone, day } = dated;
      dispatch(markMilestone(kid.id, milestone, { checked: true, day, uc: 1, month: milestone.month }));
    }
    setDating(false);
  };

  const element = (
    <>
      <MilestoneReachedPopUp
        milestoneReached={isDating}
        milestone={dated?.milestone}
        pickerDate={dated?.day ?? serverToday()}
        earliest={dated?.kid.dob}
        onDateChange={(day) => setDated((now) => now && { ...now, day })}
        _saveMilestone={save}
        _onClose={() => setDating(false)}
      />
      <NoAccessPopup
        showNoAccess={isRefused}
        title={strings('no_access_details')}
        buttonText={strings('gotIt')}
        _onClose={() => setRefused(false)}
      />
    </>
  );
  return { onCheckClick, onEditClick, element };
}
