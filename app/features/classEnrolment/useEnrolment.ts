import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useAppDispatch } from '../../core/store/hooks';
import { bookingOf, enrollClasses } from './enrol';
import { openNewClass, type PurchaseParams } from './enrolmentSteps';
import { usePause } from './usePause';

/** What lies over the confirmation: the agreement of a private class, or how the enrolment is going. */
export type EnrolmentStage = 'agreement' | 'enrolling' | 'processing' | 'success' | 'failed';

const OUTCOME_SHOWN_FOR = 3000;

/** Enrols the user in the chosen date, then opens the class. A private class tells at each step how it goes. */
export function useEnrolment({ class: classObj, sessions }: PurchaseParams) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const pause = usePause();
  const [stage, setStage] = useState<EnrolmentStage>();
  const [isButtonDisabled, setButtonDisabled] = useState(false);
  const [isLeadingOn, setLeadingOn] = useState(false);
  const [hasEnrolled, setEnrolled] = useState(false);
  const isPrivate = classObj.type === 'private';
  const groupId = sessions ? sessions[0]?.classes_schedule_id : undefined;

  const leadOn = () => {
    setStage(undefined);
    setEnrolled(true);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: who has followed a link meanwhile is led on when back here
  useEffect(() => {
    if (!hasEnrolled || !isFocused) return;
    let isWanted = true;
    setLeadingOn(true);
    dispatch(openNewClass(classObj, groupId, () => isWanted)).then(() => setLeadingOn(false));
    return () => {
      isWanted = false;
    };
  }, [hasEnrolled, isFocused]);

  const enrol = async () => {
    if (isButtonDisabled) return;
    setButtonDisabled(true);
    setStage(isPrivate ? 'processing' : 'enrolling');
    const isTaken = (await dispatch(enrollClasses(bookingOf(groupId ?? ''), classObj))) === 'SUCCESS';
    if (isPrivate) {
      setStage(isTaken ? 'success' : 'failed');
      await pause(OUTCOME_SHOWN_FOR);
    }
    if (isTaken) return leadOn();
    setStage(undefined);
    setButtonDisabled(false);
  };

  return {
    stage,
    isButtonDisabled,
    isLeadingOn,
    /** The confirm button's tap. */
    validateAgreement: () => {
      if (isPrivate && classObj.user_agreement) setStage('agreement');
      else enrol();
    },
    agree: enrol,
    /** The enrolment goes on under a popup that is closed early. */
    close: () => (stage === 'success' ? leadOn() : setStage(undefined)),
  };
}
