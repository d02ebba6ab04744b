import { Image, StyleSheet, View } from 'react-native';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { counted, strings } from '../../../config/strings';
import { numFormatterActivity } from '../../../core/helpers/numbers';
import { isTablet } from '../../../platform/device';
import { DefaultIcon, DefaultText } from '../../../widgets';
import { Touchable } from '../../../widgets/Touchable';
import { OutcomeMark } from '../../activities/widgets/OutcomeMark';
import type { ExerciseRecord } from '../exercises';
import { setVideoThumbnailImages } from '../setVideoThumbnailImages';
import { useActivityLook } from './useActivityLook';

interface TilesWithImageProps {
  activity: ExerciseRecord;
  showCategory?: boolean;
  showViews?: boolean;
  /** Most lines of the title. */
  numberOfLines?: number;
  /** The history shows its marks itself. */
  parent?: 'History';
  /** How long a too difficult activity still rests: "12 days". */
  toodifficult?: string;
  onPress: () => void;
  onLongPress?: () => void;
}

/** A row of a list of activities. */
export function TilesWithImage({ activity, showCategory = false, showViews = false, ...props }: TilesWithImageProps) {
  const { title, tile, isDoneToday } = useActivityLook(activity);
  const views = showViews && activity.view_count > 0;
  return (
    <Touchable style={styles.tile} onPress={props.onPress} onLongPress={props.onLongPress}>
      <View style={styles.pictureSide}>
        <Image source={setVideoThumbnailImages(activity.id)} style={styles.picture} resizeMode="cover" />
      </View>
      <View style={styles.texts}>
        <View style={styles.corner}>
          <ReactivateView toodifficult={props.toodifficult} />
          {isDoneToday && props.parent !== 'History' && <OutcomeMark kind="completed" />}
        </View>
        <View style={styles.category}>
          {showCategory && (
            <>
              {tile && <DefaultIcon name={tile.icon} size={isTablet ? 20 : 12} color={tile.iconColor} />}
              <DefaultText title={activity.category} style={styles.small} />
            </>
          )}
          {showCategory && views && <View style={styles.divider} />}
          {views && (
            <DefaultText
              title={counted(activity.view_count, 'views', numFormatterActivity(activity.view_count))}
              style={styles.small}
            />
          )}
        </View>
        <DefaultText title={title} numberOfLines={props.numberOfLines} style={styles.title} />
      </View>
    </Touchable>
  );
}

/** When a too difficult activity comes back. */
const ReactivateView = ({ toodifficult }: Pick<TilesWithImageProps, 'toodifficult'>) =>
  toodifficult ? (
    <View style={styles.reactivates}>
      <DefaultText title={`${strings('reactivates_in')} `} style={styles.small} />
      <DefaultText title={toodifficult} style={[styles.small, styles.days]} />
    </View>
  ) : null;

const HEIGHT = isTablet ? 120 : 80;

const styles = StyleSheet.create({
  tile: {
    flexDirection: 'row',
    minHeight: HEIGHT,
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: 'white',
    boxShadow: '0 2px 5px rgba(153,160,172,0.25)',
  },
  pictureSide: { width: '30%', backgroundColor: COLORS.tabMenuInactive },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  texts: { width: '70%', justifyContent: 'center', paddingHorizontal: 12, paddingVertical: 8, gap: 4 },
  corner: { position: 'absolute', top: 6, right: 8, flexDirection: 'row', alignItems: 'center', gap: 4 },
  category: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  divider: { width: 1, height: 12, backgroundColor: COLORS.separator },
  small: { fontSize: FONTSIZE.categorySubText, color: COLORS.subHeaderBlur },
  title: { fontSize: FONTSIZE.titleSize, color: COLORS.titleText },
  reactivates: { flexDirection: 'row' },
  days: { color: COLORS.primary },
});
