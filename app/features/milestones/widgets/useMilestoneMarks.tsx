import { useCallback, useState } from 'react';
import { strings } from '../../../config/strings';
import { serverToday } from '../../../core/helpers/dates';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { AppThunk } from '../../../core/store/types';
import { NoAccessPopup } from '../../../widgets';
import type { KidRecord } from '../../children/records';
import { selectedKid } from '../../children/selectors';
import { isViewOnly, markMilestone } from '../marks';
import type { MilestoneRecord } from '../milestones';
import { MilestoneReachedPopUp } from './MilestoneReachedPopUp';

interface Dated {
  kid: KidRecord;
  milestone: MilestoneRecord;
  /** None until the parent has chosen one. */
  day?: string;
}

const beginDating =
  (milestone: MilestoneRecord): AppThunk<Dated | undefined> =>
  (_, getState) => {
    const kid = selectedKid(getState());
    return kid && { kid, milestone };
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

  // as it is now: another phone may change it meanwhile
  const onRecord = useAppSelector(
    ({ kidsMilestones }) => dated && kidsMilestones[dated.kid.id]?.[dated.milestone.id]?.d,
  );
  const day = dated?.day ?? (onRecord || serverToday());

  const save = () => {
    if (dated && day !== onRecord) {
      const { kid, milestone } = dated;
      dispatch(markMilestone(kid.id, milestone, { checked: true, day, uc: 1, month: milestone.month }));
    }
    setDating(false);
  };

  const element = (
    <>
      <MilestoneReachedPopUp
        milestoneReached={isDating}
        milestone={dated?.milestone}
        pickerDate={day}
        earliest={dated?.kid.dob}
        onDateChange={(chosen) => setDated((now) => now && { ...now, day: chosen })}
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
