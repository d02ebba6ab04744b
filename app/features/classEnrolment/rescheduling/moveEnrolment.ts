import { plainText } from '../../../core/helpers/texts';
import type { AppThunk } from '../../../core/store/types';
import { isQueued, QUEUED, type Queued } from '../../../data/outbox/queuedRequest';
import { allEnrolments } from '../../attendedClasses/enrolments';
import { answerDelay } from '../enrol';
import { type MoveOutcome, moveRequest } from './moveRequest';
import type { MovableClass } from './openGroups';

/** Moves an enrolment to another group of its class. */
export const moveEnrolment =
  (
    { id, title, classes_registration_id: registrationId = 0 }: MovableClass,
    groupId: number,
  ): AppThunk<Promise<MoveOutcome | Queued | undefined>> =>
  async (dispatch, getState) => {
    const { learn, language } = getState();
    const others = allEnrolments(learn.myClassesObj)
      .filter((held) => held.class_id === id)
      .map((held) => held.classes_registrations_id)
      .filter((held) => held !== registrationId);
    const move = { classId: id, title: plainText(title), registrationId, groupId, others, lang: language.language };
    if (isQueued(getState(), moveRequest(move))) return QUEUED; // to the date that was chosen before
    const outcome = await dispatch(moveRequest(move));
    if (outcome === 'moved') await answerDelay();
    return outcome;
  };
