import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { strings } from '../../../config/strings';
import { notePlace } from '../../../core/navigation/service';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { AppThunk } from '../../../core/store/types';
import { showAlert } from '../../../platform/alert';
import { whenUntouched } from '../../../platform/touches';
import { Loader } from '../../../widgets';
import { openClassesTab } from '../../classEnrolment/openClassesTab';
import { RescheduleClassSuccess } from '../../classEnrolment/rescheduling/enrolmentPopups';
import type { OpenDate } from '../../classEnrolment/rescheduling/openGroups';
import { RescheduleClassPopup } from '../../classEnrolment/rescheduling/RescheduleClassPopup';
import { cancelEnrolment, confirmCancelling } from '../cancelEnrolment';
import { goToMovedClass } from '../classRoom';
import { allEnrolments, myClasses } from '../enrolments';
import type { HeldClass } from '../records';

const refresh = (): AppThunk<Promise<unknown>> => (dispatch, getState) =>
  dispatch(myClasses(getState().language.language));

/** Leaves the page of an enrolment that another phone has moved or given up: it would go on showing the old dates. */
function useEndElsewhere(registrationId: number, isChangedHere: boolean) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isHeld = useAppSelector(({ learn }) =>
    allEnrolments(learn.myClassesObj).some((held) => held.classes_registrations_id === registrationId),
  );
  const hasEnded = registrationId > 0 && !isHeld && !isChangedHere && isFocused;
  useEffect(() => {
    if (!hasEnded) return;
    let isWanted = true;
    whenUntouched().then(() => {
      if (!isWanted) return;
      dispatch(openClassesTab('MyClasses'));
      showAlert('', strings('moved_elsewhere'));
    });
    return () => {
      isWanted = false;
    };
  }, [hasEnded, dispatch]);
}

/** "done": this phone has made a change, or may still be at it. */
type Step = { name: 'choose' } | { name: 'moved'; lesson: OpenDate } | { name: 'cancelling' } | { name: 'done' };

/** Moves an enrolment to another date, or gives it up. */
export function useEnrolmentChanges(selectedClass: HeldClass, classes_registration_id = 0) {
  const dispatch = useAppDispatch();
  const [step, setStep] = useState<Step>();
  const [isBusy, setBusy] = useState(false);
  useEndElsewhere(classes_registration_id, step !== undefined);

  const cancel = () =>
    confirmCancelling(async () => {
      const isStillHere = notePlace();
      setStep({ name: 'cancelling' });
      const outcome = await dispatch(cancelEnrolment(classes_registration_id));
      setStep({ name: 'done' });
      if (outcome === 'SUCCESS' && isStillHere()) dispatch(openClassesTab('MyClasses'));
    });
  const finish = async (change: () => Promise<unknown>) => {
    setBusy(true);
    await change();
    setBusy(false);
    setStep({ name: 'done' });
  };
  const leave = async () => {
    const isStillHere = notePlace();
    await dispatch(refresh());
    if (isStillHere()) dispatch(openClassesTab('MyClasses'));
  };

  const lesson = step?.name === 'moved' ? step.lesson : undefined;
  const popups = (
    <>
      <Loader loading={step?.name === 'cancelling'} text={strings('loading')} />
      <RescheduleClassPopup
        selectedClass={step?.name === 'choose' ? { ...selectedClass, classes_registration_id } : undefined}
        onClose={() => setStep({ name: 'done' })}
        successRescheduleFunc={(moved) => setStep({ name: 'moved', lesson: moved })}
        onLost={() => finish(leave)}
      />
      <RescheduleClassSuccess
        selectedScheduledClass={lesson}
        onClose={() => !isBusy && finish(leave)}
        onLeave={() => {
          setStep({ name: 'done' });
          dispatch(refresh());
        }}
        goToClassRoom={() => lesson && finish(() => dispatch(goToMovedClass(lesson, 'reschedule')))}
        isBusy={isBusy}
      />
    </>
  );
  return { cancel, reschedule: () => setStep({ name: 'choose' }), popups };
}
