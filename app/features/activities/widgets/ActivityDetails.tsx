import { useDeferredValue, useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FONTSIZE, TYPE_VIDEO } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { TitleText } from '../../../widgets';
import { PageScroll } from '../../../widgets/layout';
import { Popup } from '../../../widgets/Popup';
import { nameOrBaby } from '../../children/childWords';
import type { HistoryKind, Mark } from '../../children/marks';
import { dayOfMarks, selectedKid } from '../../children/selectors';
import type { ExerciseRecord } from '../../program/exercises';
import { isActionsPerformed } from '../../program/exercisesActions';
import { beginActivity } from '../openActivity';
import { recordOutcome, reportFeedback } from '../recordOutcome';
import { _wl_page_activity_video, _wlDailyProgramAnalytics } from '../reports';
import { useNextActivity } from '../useNextActivity';
import { reportVisit } from '../visits';
import { ActivityOverlay } from './ActivityOverlay';
import { ActivityTabs } from './ActivityTabs';
import { ActivityVideo } from './ActivityVideo';
import { HowWasYourActivity } from './HowWasYourActivity';
import { InfoRow } from './InfoRow';
import { OutcomeButtons } from './OutcomeButtons';
import { OutcomeToast, useOutcomeToast } from './OutcomeToast';

export interface ActivityDetailsProps {
  /** What the end of the video offers to go on with. */
  activitiesCarouselData?: ExerciseRecord[];
  /** Opened from the daily program. */
  tp?: boolean;
  /** The activity can be marked for the child. */
  isShowActions?: boolean;
  /** Its milestones can be ticked. */
  showMilestoneActions?: boolean;
  /** Closes the sheet without asking how the activity went. */
  closeWithoutPopup: () => void;
}

/**
 * The open activity, drawn in a sheet of the screen that opened it. That screen names the activity (`setActivity`) and
 * the day that its marks belong to (`updateTdate`) first.
 */
export function ActivityDetails(props: ActivityDetailsProps) {
  const activity = useAppSelector((state) => state.exercises.activity);
  return activity.id === undefined ? null : <Details {...props} activity={activity} />;
}

function Details({
  activity,
  activitiesCarouselData = [],
  tp = false,
  isShowActions = false,
  showMilestoneActions = false,
  closeWithoutPopup,
}: ActivityDetailsProps & { activity: ExerciseRecord }) {
  const dispatch = useAppDispatch();
  const language = useAppSelector((state) => state.language.language);
  const kid = useAppSelector(selectedKid);
  const entry = useAppSelector((state) => (kid ? state.kids._wl_history[kid.id]?.[activity.id] : undefined));
  const day = useAppSelector(dayOfMarks);
  const canMark = isShowActions && kid !== undefined;
  const [openedAt] = useState(Date.now);
  const next = useNextActivity({ tp, canMark });
  const toast = useOutcomeToast();

  // Before anybody can tap a mark: one that came first would be forgotten.
  useLayoutEffect(() => {
    dispatch(beginActivity());
  }, [dispatch]);

  // What stands above the title answers the tap at once; the rest follows while the sheet is on its way up.
  const isOnItsWay = useDeferredValue(true, false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each time the sheet opens
  useEffect(() => {
    if (!isOnItsWay) return;
    dispatch(_wl_page_activity_video(activity.id)).catch(() => undefined);
    if (tp) dispatch(_wlDailyProgramAnalytics('wl_daily_program_view'));
  }, [isOnItsWay]);

  const record = (kind: HistoryKind, mark: Mark) => {
    dispatch(reportFeedback(kind, mark));
    dispatch(isActionsPerformed(true));
    dispatch(recordOutcome(kind, mark, isShowActions));
    toast.show(kind, mark);
  };
  const rate = (kind: HistoryKind, mark: Mark) => {
    if (kind !== 'completed') next.rated();
    record(kind, mark);
  };
  const onPlay = (isFirst: boolean) => {
    if (tp && isFirst) dispatch(_wlDailyProgramAnalytics('wl_daily_program_play'));
    dispatch(reportVisit(activity.id, TYPE_VIDEO, isShowActions)).catch(() => undefined);
  };

  return (
    <View style={styles.sheet}>
      <OutcomeToast text={toast.text} />
      <PageScroll contentContainerStyle={styles.page}>
        <ActivityVideo
          key={next.position}
          activity={activity}
          isNext={next.position > 0}
          onPlay={onPlay}
          atEnd={(size) => (
            <ActivityOverlay
              {...size}
              activities={activitiesCarouselData}
              activityId={activity.id}
              tp={tp}
              onChoose={next.choose}
            />
          )}
        />
        {canMark && <OutcomeButtons entry={entry} day={day} onPress={rate} />}
        <InfoRow
          activity={activity}
          bookmark={canMark ? { isSet: (entry?.f ?? 0) > 0, onPress: (mark) => record('favorites', mark) } : undefined}
        />
        <TitleText
          role="heading"
          aria-level={1}
          title={language === 'es' ? activity.title_es : activity.title}
          style={styles.title}
        />
        {isOnItsWay && (
          <ActivityTabs
            activity={activity}
            openedAt={openedAt}
            closeWithoutPopup={closeWithoutPopup}
            isKid={isShowActions}
            tp={tp}
            showMilestoneActions={showMilestoneActions}
          />
        )}
      </PageScroll>
      <Popup
        visible={next.isAsking}
        label={strings('how_was_this_activity_description')}
        dim={0.56}
        entrance="drop"
        firm
        onClose={next.decline}
        onLeave={next.stay}
      >
        <HowWasYourActivity
          kidName={nameOrBaby(kid)}
          entry={entry}
          day={day}
          onAnswer={(kind, mark) => {
            record(kind, mark);
            next.goOn();
          }}
          onClose={next.decline}
        />
      </Popup>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  page: { gap: 12, paddingBottom: 20 },
  title: { marginHorizontal: 16, fontSize: FONTSIZE.headerTitle },
});
