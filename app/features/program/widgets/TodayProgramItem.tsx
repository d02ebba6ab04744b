/*
 * Draws one activity of a day's program as a row with a line under it, and shares the row's height
 * as a hook. The day's `time` chooses the right side: a past day gets a checkbox next to the
 * touchable title, today gets `ActivityRightView` with a chevron to fall back on, and a later day
 * gets the chevron alone. The row keeps no state of its own: the tick is worked out from `entry`
 * and `tdate`, and presses go to the caller's callbacks.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { useAppSelector } from '../../../core/store/hooks';
import { isTablet, useWindowSize } from '../../../platform/device';
import { BodyText, CategoryImage, Line } from '../../../widgets';
import { Icon } from '../../../widgets/icons/Icon';
import heightPercentageToDP from '../../../widgets/screenSizes';
import { TOUCH_SIZE, Touchable } from '../../../widgets/Touchable';
import { ActivityRightView } from '../../activities/widgets/ActivityRightView';
import type { HistoryEntry } from '../../children/records';
import type { ExerciseRecord } from '../exercises';
import { isDoneOn } from '../progress';

interface TodayProgramItemProps {
  item: ExerciseRecord;
  /** Which day the row belongs to. */
  time: 'past' | 'today' | 'later';
  /**
   * The day that `entry` is held against, both for the checkbox and in `ActivityRightView`.
   */
  tdate: string;
  entry: HistoryEntry | undefined;
  /**
   * Takes the extra padding off the title on a phone; on a tablet it changes nothing, as the
   * padding is never added there.
   */
  minimized: boolean;
  onPress: () => void;
  onLongPress: () => void;
  /** Marks a past day's activity as done, or as not done. */
  onTick: (done: boolean) => void;
}

/** Of every row, without its line. */
export function useRowHeight() {
  useWindowSize(); // draws it again when the device is turned
  // On a phone the height follows the screen but does not fall below `TOUCH_SIZE`: if the
  // percentage gave 33 and `TOUCH_SIZE` were 44, the row would be 44 high.
  return isTablet ? TOUCH_SIZE : Math.max(heightPercentageToDP(5.5), TOUCH_SIZE);
}

/** An activity of a day's program. */
export function TodayProgramItem({ item, time, tdate, entry, minimized, ...on }: TodayProgramItemProps) {
  const language = useAppSelector((state) => state.language.language);
  const height = useRowHeight();
  const title = language === 'es' ? item.title_es : item.title;
  // A press on the checkbox reports the opposite of this value, and the tick changes only once the
  // caller passes an entry that says so.
  const done = isDoneOn(entry, tdate);
  return (
    <View>
      <View style={[styles.row, { height }]}>
        <Touchable style={styles.activity} onPress={on.onPress} onLongPress={on.onLongPress}>
          <CategoryImage category={item.category} size={isTablet ? 20 : 15} />
          <BodyText
            title={title}
            numberOfLines={1}
            fontScaling={false}
            style={[styles.title, !isTablet && !minimized && styles.roomy]}
          />
          {time === 'today' && <ActivityRightView entry={entry} day={tdate} otherwise={<Chevron />} />}
          {time === 'later' && <Chevron />}
        </Touchable>
        {time === 'past' && (
          <Touchable
            role="checkbox"
            label={title}
            aria-checked={done}
            style={styles.tick}
            onPress={() => on.onTick(!done)}
          >
            <View style={styles.box}>{done && <Icon name="check" size={16} color={COLORS.grossMotorTint} />}</View>
          </Touchable>
        )}
      </View>
      <Line />
    </View>
  );
}

const Chevron = () => <Icon name="chevron-right" size={20} color={COLORS.arrowColor} />;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  activity: { flex: 1, alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: 6, paddingLeft: 4 },
  title: {
    flex: 1,
    color: COLORS.black,
    padding: 0,
    fontSize: isTablet ? FONTSIZE.titleSizeHeading : FONTSIZE.titleSize,
  },
  roomy: { padding: 3 },
  tick: { alignItems: 'flex-end', alignSelf: 'stretch' },
  box: {
    width: 20,
    height: 20,
    borderWidth: 1,
    borderRadius: 2,
    borderColor: COLORS.subHeaderBlur,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
