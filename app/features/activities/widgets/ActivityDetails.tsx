import { useEffect } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import type { GlyphName } from '../../../config/glyphs';
import { strings, type TextKey } from '../../../config/strings';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { CategoryImage, DefaultIcon, DefaultText, TitleText } from '../../../widgets';
import { Touchable } from '../../../widgets/Touchable';
import type { HistoryKind, Mark } from '../../children/historyActions';
import type { HistoryEntry } from '../../children/records';
import { selectedKid } from '../../children/selectors';
import type { ExerciseRecord } from '../../program/exercises';
import { isActionsPerformed } from '../../program/exercisesActions';
import { setVideoThumbnailImages } from '../../program/setVideoThumbnailImages';
import { recordOutcome, reportFeedback } from '../recordOutcome';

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

interface Outcome {
  kind: HistoryKind;
  label: TextKey;
  icon: GlyphName;
  colour: string;
  isSet: (entry: HistoryEntry, tdate: string) => boolean;
}

const OUTCOMES: Outcome[] = [
  { kind: 'archived', label: '329', icon: 'ico-too-easy-blue', colour: COLORS.primary, isSet: ({ a }) => a > 0 },
  {
    kind: 'completed',
    label: 'just_Right',
    icon: 'ico-just-right-blue',
    colour: COLORS.grossMotorTint,
    isSet: ({ d }, tdate) => d.includes(tdate),
  },
  {
    kind: 'advanced',
    label: '327',
    icon: 'ico-too-difficult-blue',
    colour: COLORS.tooDifficult,
    isSet: ({ h }) => h > 0,
  },
];

/** The open activity, drawn in a sheet of the screen that opened it. */
export function ActivityDetails({ isShowActions = false }: ActivityDetailsProps) {
  const dispatch = useAppDispatch();
  const activity = useAppSelector((state) => state.exercises.activity);
  const language = useAppSelector((state) => state.language.language);
  const hasKid = useAppSelector((state) => selectedKid(state) !== undefined);
  useEffect(() => {
    dispatch(isActionsPerformed(false));
  }, [dispatch]);
  if (activity.id === undefined) return null;

  const record = (kind: HistoryKind, mark: Mark) => {
    dispatch(reportFeedback(kind, mark));
    dispatch(isActionsPerformed(true));
    dispatch(recordOutcome(kind, mark, isShowActions));
  };
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Image source={setVideoThumbnailImages(activity.id)} style={styles.poster} alt="" />
      {isShowActions && hasKid && <OutcomeButtons activityId={activity.id} onPress={record} />}
      <View style={styles.category}>
        <CategoryImage category={activity.category} />
        <DefaultText title={activity.category} style={styles.categoryName} />
      </View>
      <TitleText role="heading" title={language === 'es' ? activity.title_es : activity.title} style={styles.title} />
      <DefaultText title={activity.objective} style={styles.text} />
      <DefaultText title={activity.description} style={styles.text} />
    </ScrollView>
  );
}

function OutcomeButtons({
  activityId,
  onPress,
}: {
  activityId: number;
  onPress: (kind: HistoryKind, mark: Mark) => void;
}) {
  const { tdate } = useAppSelector((state) => state.kids);
  const entry = useAppSelector((state) => state.kids._wl_history[selectedKid(state)?.id ?? 0]?.[activityId]);
  return (
    <View style={styles.outcomes}>
      {OUTCOMES.map(({ kind, label, icon, colour, isSet }) => {
        const set = entry !== undefined && isSet(entry, tdate);
        return (
          <Touchable
            key={kind}
            label={strings(label)}
            aria-pressed={set}
            style={styles.outcome}
            onPress={() => onPress(kind, set ? -1 : 1)}
          >
            <DefaultIcon name={icon} size={28} color={set ? colour : '#ccc'} />
            <DefaultText title={strings(label)} style={styles.outcomeLabel} />
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 40, gap: 12 },
  poster: { width: '100%', aspectRatio: 16 / 9, backgroundColor: COLORS.tabMenuInactive },
  outcomes: { flexDirection: 'row', marginHorizontal: 12, borderRadius: 10, backgroundColor: 'white' },
  outcome: { flex: 1, alignItems: 'center', gap: 4, paddingVertical: 8 },
  outcomeLabel: { fontSize: 13 },
  category: { flexDirection: 'row', gap: 6, alignItems: 'center', marginHorizontal: 16 },
  categoryName: { fontSize: FONTSIZE.bodyText, color: COLORS.subHeaderBlur },
  title: { marginHorizontal: 16, fontSize: FONTSIZE.headerTitle },
  text: { marginHorizontal: 16, fontSize: FONTSIZE.titleSize, fontFamily: FONTS.fontDefault, lineHeight: 26 },
});
