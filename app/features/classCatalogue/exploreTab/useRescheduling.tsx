import { useCallback, useState } from 'react';
import { useAppDispatch } from '../../../core/store/hooks';
import type { AppThunk } from '../../../core/store/types';
import { cancelEnrolment } from '../../attendedClasses/cancelEnrolment';
import { goToMovedClass } from '../../attendedClasses/classRoom';
import { myClasses } from '../../attendedClasses/enrolments';
import { CancelClassPopup, RescheduleClassSuccess } from '../../classEnrolment/rescheduling/enrolmentPopups';
import type { OpenDate } from '../../classEnrolment/rescheduling/openGroups';
import { RescheduleClassPopup } from '../../classEnrolment/rescheduling/RescheduleClassPopup';
import { browseClasses } from '../browse';
import { currentRow } from '../lessonDates';
import type { JoinedClass } from '../records';
import { useLinkedEnrolment } from './useLinkedEnrolment';

/** The catalogue names the user's enrolments, too; the tab loads its rows when it changes. */
const refreshEnrolments = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { language, kids } = getState();
  dispatch(myClasses(language.language));
  await dispatch(browseClasses(language.language, kids.kid));
};

type Step = { name: 'choose' | 'cancel'; enrolled: JoinedClass } | { name: 'moved'; lesson: OpenDate };

/**
 * Moves and cancels enrolments from the explore tab.
 *
 * @param isLoaded the tab is ready to follow a link
 */
export function useRescheduling(isLoaded: boolean) {
  const dispatch = useAppDispatch();
  const [step, setStep] = useState<Step>();
  const [isBusy, setBusy] = useState(false);
  const close = () => setStep(undefined);
  const rescheduleClick = useCallback((enrolled: JoinedClass) => {
    setStep({ name: 'choose', enrolled: { ...enrolled, ...currentRow(enrolled.dates ?? []) } });
  }, []);

  useLinkedEnrolment(isLoaded, rescheduleClick);

  const finish = async (change: () => Promise<unknown>) => {
    if (isBusy) return;
    setBusy(true);
    await change();
    setBusy(false);
    close();
  };
  const cancelClassFunc = async (enrolled: JoinedClass) => {
    await dispatch(cancelEnrolment(enrolled.classes_registration_id ?? 0));
    dispatch(refreshEnrolments()); // the popup does not wait for it
  };

  const chosen = step?.name === 'choose' ? step.enrolled : undefined;
  const cancelled = step?.name === 'cancel' ? step.enrolled : undefined;
  const moved = step?.name === 'moved' ? step.lesson : undefined;
  const popups = (
    <>
      <RescheduleClassPopup
        selectedClass={chosen}
        onClose={close}
        successRescheduleFunc={(lesson) => {
          setStep({ name: 'moved', lesson });
          dispatch(refreshEnrolments());
        }}
        onLost={() => {
          close();
          dispatch(refreshEnrolments());
        }}
        cancelSchedule={chosen && (() => setStep({ name: 'cancel', enrolled: chosen }))}
      />
      <RescheduleClassSuccess
        selectedScheduledClass={moved}
        onClose={close}
        goToClassRoom={() => moved && finish(() => dispatch(goToMovedClass(moved)))}
        isBusy={isBusy}
      />
      <CancelClassPopup
        selectedScheduledClass={cancelled}
        onClose={close}
        cancelClassFunc={() => cancelled && finish(() => cancelClassFunc(cancelled))}
        isBusy={isBusy}
      />
    </>
  );
  return { rescheduleClick, popups };
}
