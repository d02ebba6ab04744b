import { type Ref, useCallback, useImperativeHandle, useRef, useState } from 'react';
import { strings } from '../../../config/strings';
import { report } from '../../../core/analytics/report';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { AppThunk } from '../../../core/store/types';
import { Popup } from '../../../widgets/Popup';
import { declineFeedback, isOnRecord } from '../../activities/openActivity';
import { recordOutcome, reportFeedback } from '../../activities/recordOutcome';
import { ActivitySheet } from '../../activities/widgets/ActivitySheet';
import { HowWasYourActivity } from '../../activities/widgets/HowWasYourActivity';
import { nameOrBaby } from '../../children/childWords';
import type { HistoryKind, Mark } from '../../children/marks';
import { dayOfMarks, selectedKid } from '../../children/selectors';
import type { ExerciseRecord } from '../exercises';
import { _wl_lastActivityReset, isActionsPerformed, setActivity } from '../exercisesActions';
import { checkTodayCompletion, useCelebration } from './useCelebration';

export interface SheetOptions {
  /** Opened from the daily program. */
  tp: boolean;
  /** The activity can be marked for the child. */
  isShowActions: boolean;
  /** Its milestones can be ticked. */
  showMilestoneActions: boolean;
  /** Shown at the end of the video, to go on with. */
  activitiesCarouselData?: ExerciseRecord[];
}

/** A parent who has only had a short look is not asked how it went. */
const LONG_ENOUGH = 10_000;

const dayNow: AppThunk<string> = (_, getState) => dayOfMarks(getState());

interface SheetHandle {
  open(activity: ExerciseRecord, how: SheetOptions): void;
}

/** The details of an activity in a sheet over the home feed. The feed is not drawn again when it opens. */
export function useActivitySheet() {
  const sheet = useRef<SheetHandle>(null);
  const open = useCallback<SheetHandle['open']>((activity, how) => sheet.current?.open(activity, how), []);
  return { open, element: <ProgramSheet ref={sheet} /> };
}

/** The sheet, and what comes when it closes: the question how it went, and praise for what has been reached today. */
function ProgramSheet({ ref }: { ref: Ref<SheetHandle> }) {
  const dispatch = useAppDispatch();
  const [options, setOptions] = useState<SheetOptions>();
  const [openedAt, setOpenedAt] = useState(0);
  const [isOpen, setOpen] = useState(false);
  /** The day that the question is about. */
  const [askingFor, setAskingFor] = useState<string>();
  const celebration = useCelebration();

  const open = (activity: ExerciseRecord, how: SheetOptions) => {
    dispatch(setActivity(activity));
    setOptions(how);
    setOpenedAt(Date.now());
    setOpen(true);
  };
  useImperativeHandle(ref, () => ({ open }));

  const checkCompletion = () => {
    const reached = options?.tp ? dispatch(checkTodayCompletion()) : undefined;
    if (reached) celebration.tapActivityCompleted(reached);
  };

  const closeWithoutPopup = () => {
    setOpen(false);
    celebration.hide();
  };

  const close = () => {
    closeWithoutPopup();
    if (!options?.isShowActions || dispatch(isOnRecord())) checkCompletion();
    else if (options.tp && Date.now() - openedAt >= LONG_ENOUGH) setAskingFor(dispatch(dayNow));
  };

  const answer = (kind: HistoryKind, mark: Mark) => {
    dispatch(reportFeedback(kind, mark));
    if (!options?.tp || (kind === 'completed' && mark === 1)) dispatch(isActionsPerformed(true));
    dispatch(recordOutcome(kind, mark, options?.isShowActions ?? false, askingFor));
    dispatch(_wl_lastActivityReset());
    setAskingFor(undefined);
    checkCompletion();
  };

  const decline = () => {
    dispatch(report('wl_activity_feedback_close'));
    dispatch(isActionsPerformed(false));
    dispatch(declineFeedback());
    setAskingFor(undefined);
  };

  return (
    <>
      <ActivitySheet visible={isOpen} onClose={close} {...options} closeWithoutPopup={closeWithoutPopup} />
      <Popup
        visible={askingFor !== undefined}
        label={strings('how_was_this_activity_description')}
        dim={0.56}
        entrance="drop"
        firm
        onClose={decline}
        onLeave={() => setAskingFor(undefined)}
      >
        <Question day={askingFor ?? ''} onAnswer={answer} onClose={decline} />
      </Popup>
      {celebration.element}
    </>
  );
}

interface QuestionProps {
  day: string;
  onAnswer: (kind: HistoryKind, mark: Mark) => void;
  onClose: () => void;
}

function Question(props: QuestionProps) {
  const kid = useAppSelector(selectedKid);
  const activityId = useAppSelector((state) => state.exercises.activity.id);
  const entry = useAppSelector(({ kids }) =>
    kid && activityId !== undefined ? kids._wl_history[kid.id]?.[activityId] : undefined,
  );
  return <HowWasYourActivity kidName={nameOrBaby(kid)} entry={entry} {...props} />;
}
