import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { today } from '../../../core/helpers/dates';
import { useAppSelector } from '../../../core/store/hooks';
import { DefaultText, ProgressSpinner } from '../../../widgets';
import { Carousel } from '../../../widgets/Carousel';
import { Touchable } from '../../../widgets/Touchable';
import { selectedKid } from '../../children/selectors';
import type { ExerciseRecord } from '../../program/exercises';
import { completionOfPast, DAILY_GOAL } from '../../program/progress';
import { setVideoThumbnailImages } from '../../program/setVideoThumbnailImages';
import { lastSavedActivity } from '../lastSavedActivity';
import { ActivityRightView } from './ActivityRightView';

interface ActivityOverlayProps {
  /** What to go on with. */
  activities: ExerciseRecord[];
  /** The one whose film has ended. */
  activityId: number;
  /** Opened from the daily program. */
  tp: boolean;
  /** Of the film's frame. */
  width: number;
  height: number;
  onChoose: (activity: ExerciseRecord) => void;
}

const HEADER_HEIGHT = 60;
const MARGIN_BELOW = 14;
/** Of a card, as wide as its picture's form needs on a tablet. */
const LEAST_WIDTH = 200;
const WIDTH_TO_HEIGHT = 1.4;

/** Lies over a film that has ended, and offers what to play next. */
export function ActivityOverlay({ activities, activityId, tp, width, height, onChoose }: ActivityOverlayProps) {
  const [index, setIndex] = useState(() =>
    Math.max(
      0,
      activities.findIndex(({ id }) => id === activityId),
    ),
  );
  const heading = tp
    ? "continue_with_Today's_Program"
    : activities.length > 1
      ? 'explore_related_activities'
      : 'replay_this_activity';
  const cardHeight = height - HEADER_HEIGHT - MARGIN_BELOW;
  return (
    <View style={styles.frame}>
      <View style={styles.header}>
        <View style={styles.texts}>
          <DefaultText
            role="heading"
            aria-level={2}
            title={strings(heading)}
            numberOfLines={1}
            style={styles.heading}
          />
          {tp && <CompletionText />}
        </View>
        {tp && <CompletionCircle />}
      </View>
      <Carousel
        data={activities}
        index={index}
        onSettle={setIndex}
        label={strings(heading)}
        width={width}
        height={cardHeight}
        itemWidth={Math.max(LEAST_WIDTH, Math.round(cardHeight * WIDTH_TO_HEIGHT))}
        inactiveScale={0.8}
        renderItem={(activity) => (
          <NextActivity activity={activity} isCurrent={activity.id === activityId} onPress={() => onChoose(activity)} />
        )}
      />
    </View>
  );
}

/** How much of the program was done on the day that the user acts on. */
const useCompletion = () =>
  useAppSelector((state) => {
    const kid = selectedKid(state);
    const { _wl_today, _wl_history, tdate } = state.kids;
    return kid ? Math.min(100, completionOfPast(_wl_today.past?.[kid.id]?.[tdate], _wl_history[kid.id], tdate)) : 0;
  });

function CompletionText() {
  const count = (useCompletion() * DAILY_GOAL) / 100;
  const text = strings('completionCountText', { count: String(count), total: String(DAILY_GOAL) });
  return <DefaultText title={text} numberOfLines={1} style={styles.count} />;
}

function CompletionCircle() {
  const value = useCompletion();
  return (
    <ProgressSpinner value={value} valueString={`${value}%`} radius={25} borderWidth={5.5} style={styles.circle} />
  );
}

interface NextActivityProps {
  activity: ExerciseRecord;
  isCurrent: boolean;
  onPress: () => void;
}

function NextActivity({ activity, isCurrent, onPress }: NextActivityProps) {
  const language = useAppSelector((state) => state.language.language);
  const entry = useAppSelector((state) => state.kids._wl_history[selectedKid(state)?.id ?? 0]?.[activity.id]);
  const wasPlayed = useAppSelector(
    (state) =>
      isCurrent ||
      lastSavedActivity(selectedKid(state)?.id, activity.id, state.kids._wl_history, state.kids._wl_makeNoHistory) ===
        0,
  );
  const title = language === 'es' ? activity.title_es : activity.title;
  const picture = setVideoThumbnailImages(activity.id);
  return (
    <Touchable onPress={onPress} style={styles.card}>
      <View style={styles.picture}>
        {picture && (
          <>
            <Image source={picture} style={styles.thumbnail} />
            <Image source={wasPlayed ? REPLAY : PLAY} style={styles.play} />
          </>
        )}
      </View>
      <View style={styles.cardFooter}>
        <DefaultText title={title} numberOfLines={1} style={styles.cardTitle} />
        <ActivityRightView entry={entry} day={today()} />
      </View>
    </Touchable>
  );
}

const PLAY = require('../../../../src/assets/images/v4/play.png');
const REPLAY = require('../../../../src/assets/images/v4/replayButton.png');

const styles = StyleSheet.create({
  frame: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.6)' },
  header: { height: HEADER_HEIGHT, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 14 },
  texts: { flex: 1, gap: 2 },
  heading: { color: 'white', fontFamily: FONTS.SFUITextMedium, fontSize: FONTSIZE.categoryText },
  count: { color: 'white', fontSize: FONTSIZE.tabLabel },
  circle: { fontSize: 11, padding: 0, color: COLORS.titleText },
  card: { flex: 1, borderRadius: 8, overflow: 'hidden', backgroundColor: 'white' },
  picture: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.primary_100 },
  thumbnail: { position: 'absolute', width: '100%', height: '100%' },
  play: { width: 40, height: 40 },
  cardFooter: { height: 26, flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 8 },
  cardTitle: { flex: 1, fontSize: 12 },
});
