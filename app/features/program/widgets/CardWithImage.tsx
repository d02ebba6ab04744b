import { Image, StyleSheet, View } from 'react-native';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { isTablet } from '../../../platform/device';
import { Card, DefaultIcon, DefaultText } from '../../../widgets';
import { Icon } from '../../../widgets/icons/Icon';
import { Touchable } from '../../../widgets/Touchable';
import type { ExerciseRecord } from '../exercises';
import { setVideoThumbnailImages } from '../setVideoThumbnailImages';
import { useActivityLook } from './useActivityLook';

interface CardWithImageProps {
  activity: ExerciseRecord;
  /** The history shows its marks itself. */
  parent?: 'History';
  onPress: () => void;
  onLongPress?: () => void;
}

/** A card of a row of activities. Without a picture it keeps its size. */
export function CardWithImage({ activity, parent, onPress, onLongPress }: CardWithImageProps) {
  const { title, tile, isDoneToday } = useActivityLook(activity);
  return (
    <Touchable onPress={onPress} onLongPress={onLongPress}>
      <Card style={styles.card}>
        <Image source={setVideoThumbnailImages(activity.id)} style={styles.picture} resizeMode="cover" />
        <View style={styles.row}>
          {tile && <DefaultIcon name={tile.icon} size={isTablet ? 24 : 18} color={tile.iconColor} />}
          <View style={styles.texts}>
            <DefaultText fontScaling={false} title={activity.category} style={styles.category} />
            <DefaultText fontScaling={false} title={title} numberOfLines={1} style={styles.title} />
          </View>
          {isDoneToday && parent !== 'History' && <Icon name="check" size={20} color={COLORS.grossMotorTint} />}
        </View>
      </Card>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { width: isTablet ? 290 : 250, padding: 0, overflow: 'hidden' },
  picture: { width: '100%', height: isTablet ? 150 : 130, backgroundColor: COLORS.tabMenuInactive },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 10 },
  texts: { flex: 1 },
  category: { fontSize: FONTSIZE.categorySubText, color: COLORS.subHeaderBlur },
  title: { fontSize: FONTSIZE.titleSize, color: COLORS.titleText },
});
