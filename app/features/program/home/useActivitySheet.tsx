import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { strings } from '../../../config/strings';
import { commonProperties, sendToAll } from '../../../core/analytics/events';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { BottomSheet } from '../../../widgets/BottomSheet';
import { Popup } from '../../../widgets/Popup';
import { IconButton } from '../../../widgets/Touchable';
import { declineFeedback, isOnRecord } from '../../activities/openActivity';
import { recordOutcome, reportFeedback } from '../../activities/recordOutcome';
import { ActivityDetails } from '../../activities/widgets/ActivityDetails';
import { HowWasYourActivity } from '../../activities/widgets/HowWasYourActivity';
import type { HistoryKind, Mark } from '../../children/historyActions';
import { selectedKid } from '../../children/selectors';
import { setActivityDetailsPage } from '../../sharing/invitationsActions';
import type { ExerciseRecord } from '../exercises';
import { _wl_lastActivityReset, isActionsPerformed, setActivity } from '../exercisesActions';
import { checkTodayCompletion } from './checkTodayCompletion';
import { useCelebration } from './useCelebration';

export interface SheetOptions {
  /** Opened from the daily program. */
  tp: boolean;
  /** The activity can be marked for the child. */
  isShowActions: boolean;
  /** Its milestones can be ticked. */
  showMilestoneActions: boolean;
  /** What the end of the video offers to go on with. */
  activitiesCarouselData?: ExerciseRecord[];
}

/** Whoever only looked in is not asked how it went. */
const LONG_ENOUGH = 10_000;
const CLOSING = 300;

/**
 * The details of an activity in a sheet over the home feed, with what follows when it closes: the question how it went,
 * and praise for what is reached today.
 */
export function useActivitySheet() {
  const dispatch = useAppDispatch();
  const [options, setOptions] = useState<SheetOptions>();
  const [openedAt, setOpenedAt] = useState(0);
  const [isOpen, setOpen] = useState(false);
  const [isAsking, setAsking] = useState(false);
  const celebration = useCelebration();

  const open = (activity: ExerciseRecord, how: SheetOptions) => {
    dispatch(setActivity(activity));
    dispatch(setActivityDetailsPage(true));
    setOptions(how);
    setOpenedAt(Date.now());
    setOpen(true);
  };

  const checkCompletion = () => {
    const reached = options?.tp ? dispatch(checkTodayCompletion()) : undefined;
    if (reached) celebration.tapActivityCompleted(reached);
  };

  const closeWithoutPopup = () => {
    setOpen(false);
    celebration.hide();
    dispatch(setActivityDetailsPage(false));
  };

  const close = () => {
    closeWithoutPopup();
    if (!options?.isShowActions || dispatch(isOnRecord())) checkCompletion();
    // a phone shows one dialog at a time: the sheet has to be gone first
    else if (options.tp && Date.now() - openedAt >= LONG_ENOUGH) setTimeout(() => setAsking(true), CLOSING);
  };

  const answer = (kind: HistoryKind, mark: Mark) => {
    dispatch(reportFeedback(kind, mark));
    if (!options?.tp || (kind === 'completed' && mark === 1)) dispatch(isActionsPerformed(true));
    dispatch(recordOutcome(kind, mark, options?.isShowActions ?? false));
    dispatch(_wl_lastActivityReset());
    setAsking(false);
    checkCompletion();
  };

  const decline = () => {
    dispatch((_: unknown, getState) => sendToAll('wl_activity_feedback_close', commonProperties(getState())));
    dispatch(isActionsPerformed(false));
    dispatch(declineFeedback());
    setAsking(false);
  };

  const element = (
    <>
      <BottomSheet
        full
        visible={isOpen}
        label={strings('activities')}
        onClose={close}
        header={<Close onPress={close} />}
      >
        {options && <ActivityDetails {...options} closeWithoutPopup={closeWithoutPopup} />}
      </BottomSheet>
      <Popup visible={isAsking} label={strings('how_was_this_activity_description')} dim={0.56} entrance="drop">
        <Question onAnswer={answer} onClose={decline} />
      </Popup>
      {celebration.element}
    </>
  );
  return { open, element };
}

const Close = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.header}>
    <IconButton name="close" size={24} label={strings('close')} onPress={onPress} />
  </View>
);

interface QuestionProps {
  onAnswer: (kind: HistoryKind, mark: Mark) => void;
  onClose: () => void;
}

function Question(props: QuestionProps) {
  const kid = useAppSelector(selectedKid);
  const activityId = useAppSelector((state) => state.exercises.activity.id);
  const entry = useAppSelector(({ kids }) =>
    kid && activityId !== undefined ? kids._wl_history[kid.id]?.[activityId] : undefined,
  );
  return <HowWasYourActivity kidName={kid?.name ?? ''} entry={entry} {...props} />;
}

const styles = StyleSheet.create({ header: { alignItems: 'flex-end', paddingRight: 6, marginTop: -16 } });
