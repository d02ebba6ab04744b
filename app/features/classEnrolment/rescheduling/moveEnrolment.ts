import { strings } from '../../../config/strings';
import { plainText } from '../../../core/helpers/texts';
import type { AppThunk } from '../../../core/store/types';
import { isQueued, type Queued } from '../../../data/outbox/queuedRequest';
import { showAlert } from '../../../platform/alert';
import { allEnrolments } from '../../attendedClasses/enrolments';
import { answerDelay } from '../enrol';
import { hasBegun, type MoveOutcome, moveRequest } from './moveRequest';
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
    if (isQueued(getState(), moveRequest(move)) && hasBegun(getState(), move)) {
      showAlert('', strings('move_under_way')); // the old place may be gone
      return undefined;
    }
    const outcome = await dispatch(moveRequest(move));
    if (outcome === 'moved') await answerDelay();
    return outcome;
  };
