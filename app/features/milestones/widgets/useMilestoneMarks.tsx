import { useCallback, useRef, useState } from 'react';
import { strings } from '../../../config/strings';
import { serverToday } from '../../../core/helpers/dates';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { AppThunk } from '../../../core/store/types';
import { NoAccessPopup } from '../../../widgets';
import type { KidRecord } from '../../children/records';
import { selectedKid } from '../../children/selectors';
import type { KidMilestoneRecord } from '../kidsMilestones';
import { confirmDay, isViewOnly, markMilestone } from '../marks';
import type { MilestoneRecord } from '../milestones';
import { MilestoneReachedPopUp } from './MilestoneReachedPopUp';

interface Dated {
  kid: KidRecord;
  milestone: MilestoneRecord;
  /** None until the parent has chosen one. */
  day?: string;
}

const SLIP = 60_000;

const recordOf =
  ({ id }: MilestoneRecord): AppThunk<{ kid?: KidRecord; onRecord?: KidMilestoneRecord }> =>
  (_, getState) => {
    const kid = selectedKid(getState());
    return { kid, onRecord: kid && getState().kidsMilestones[kid.id]?.[id] };
  };

/**
 * Ticks milestones of the selected child, and sets the days on which they were reached. Users who may only look are
 * told so.
 */
export function useMilestoneMarks() {
  const dispatch = useAppDispatch();
  const [dated, setDated] = useState<Dated>();
  const [isDating, setDating] = useState(false);
  const [isRefused, setRefused] = useState(false);

  /** What has just been unticked: if it was a mistake, the day of the first steps must not be lost. */
  const unticked = useRef<{ key: string; at: number; onRecord: KidMilestoneRecord }>(undefined);

  const onCheckClick = useCallback(
    (checked: boolean, milestone: MilestoneRecord) => {
      if (dispatch(isViewOnly())) return setRefused(true);
      const { kid, onRecord } = dispatch(recordOf(milestone));
      if (!kid) return;
      const key = `${kid.id} ${milestone.id}`;
      const last = unticked.current;
      const before = last?.key === key && Date.now() - last.at < SLIP ? last.onRecord : undefined;
      unticked.current = checked || !onRecord?.d ? undefined : { key, at: Date.now(), onRecord };
      const day = checked ? before?.d || serverToday() : '';
      const uc = (checked && before?.uc) || 0;
      dispatch(markMilestone(kid.id, milestone, { checked, day, uc, month: milestone.month }));
    },
    [dispatch],
  );

  const onEditClick = useCallback(
    (milestone: MilestoneRecord) => {
      if (dispatch(isViewOnly())) return setRefused(true);
      const { kid } = dispatch(recordOf(milestone));
      setDated(kid && { kid, milestone });
      setDating(true);
    },
    [dispatch],
  );

  // read now, since another phone may have changed it
  const onRecord = useAppSelector(({ kidsMilestones }) => dated && kidsMilestones[dated.kid.id]?.[dated.milestone.id]);
  const day = dated?.day ?? (onRecord?.d || serverToday());

  const save = () => {
    const isConfirmed = onRecord?.d === day && onRecord.uc === 1;
    if (dated && !isConfirmed) {
      const { kid, milestone } = dated;
      if (onRecord?.d === day) dispatch(confirmDay(kid.id, milestone));
      else dispatch(markMilestone(kid.id, milestone, { checked: true, day, uc: 1, month: milestone.month }));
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
