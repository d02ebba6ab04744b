import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { strings } from '../../../config/strings';
import { notePlace } from '../../../core/navigation/service';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { showAlert } from '../../../platform/alert';
import { whenUntouched } from '../../../platform/touches';
import { Loader } from '../../../widgets';
import { openClassesTab } from '../../classEnrolment/openClassesTab';
import { RescheduleClassSuccess } from '../../classEnrolment/rescheduling/enrolmentPopups';
import { isMoveWaiting } from '../../classEnrolment/rescheduling/moveRequest';
import type { OpenDate } from '../../classEnrolment/rescheduling/openGroups';
import { RescheduleClassPopup } from '../../classEnrolment/rescheduling/RescheduleClassPopup';
import { cancelEnrolment, confirmCancelling } from '../cancelEnrolment';
import { goToMovedClass } from '../classRoom';
import { allEnrolments } from '../enrolments';
import type { HeldClass } from '../records';

/**
 * Leaves the page of a place that the user no longer has: another phone has moved it or given it up, or this one while the
 * page was not in front. It would go on showing the old dates.
 *
 * @param isChanging this phone is at it, and leads on itself
 */
function useEndOfPlace({ classes_schedule_id }: HeldClass, registrationId: number, isChanging: boolean) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isHeld = useAppSelector(({ learn }) =>
    allEnrolments(learn.myClassesObj).some((held) => held.classes_schedule_id === classes_schedule_id),
  );
  const known = useRef(0);
  known.current = registrationId || known.current;
  // a class in another language is on none of these lists, and has no number here
  const hasEnded = known.current > 0 && !isHeld && !isChanging && isFocused;
  useEffect(() => {
    if (!hasEnded) return;
    let isWanted = true;
    whenUntouched().then(() => {
      if (!isWanted) return;
      dispatch(openClassesTab('MyClasses'));
      if (!dispatch(isMoveWaiting(known.current))) showAlert('', strings('moved_elsewhere')); // else its end is told
    });
    return () => {
      isWanted = false;
    };
  }, [hasEnded, dispatch]);
}

type Step = { name: 'choose' } | { name: 'moved'; lesson: OpenDate } | { name: 'cancelling' };

/** Moves an enrolment to another date, or gives it up. */
export function useEnrolmentChanges(selectedClass: HeldClass, classes_registration_id = 0) {
  const dispatch = useAppDispatch();
  const [step, setStep] = useState<Step>();
  const [isMoving, setMoving] = useState(false);
  const [isOpening, setOpening] = useState(false);
  const isChanging = isMoving || step?.name === 'moved' || step?.name === 'cancelling';
  useEndOfPlace(selectedClass, classes_registration_id, isChanging);

  const cancel = () =>
    confirmCancelling(async () => {
      const isStillHere = notePlace();
      setStep({ name: 'cancelling' });
      const outcome = await dispatch(cancelEnrolment(classes_registration_id));
      if (outcome === 'SUCCESS' && isStillHere()) dispatch(openClassesTab('MyClasses'));
      setStep(undefined);
    });
  const leave = () => {
    dispatch(openClassesTab('MyClasses'));
    setStep(undefined);
  };
  const openMoved = async (lesson: OpenDate) => {
    setOpening(true);
    await dispatch(goToMovedClass(lesson, 'reschedule'));
    setOpening(false);
    setStep(undefined);
  };

  const lesson = step?.name === 'moved' ? step.lesson : undefined;
  const popups = (
    <>
      <Loader loading={step?.name === 'cancelling'} text={strings('loading')} />
      <RescheduleClassPopup
        selectedClass={step?.name === 'choose' ? { ...selectedClass, classes_registration_id } : undefined}
        onClose={() => setStep(undefined)}
        onMoving={setMoving}
        successRescheduleFunc={(moved) => setStep({ name: 'moved', lesson: moved })}
        onLost={leave}
      />
      <RescheduleClassSuccess
        selectedScheduledClass={lesson}
        onClose={leave}
        onLeave={() => setStep(undefined)}
        goToClassRoom={() => lesson && openMoved(lesson)}
        isBusy={isOpening}
      />
    </>
  );
  return { cancel, reschedule: () => setStep({ name: 'choose' }), popups };
}
