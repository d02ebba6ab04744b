import { StyleSheet, View } from 'react-native';
import { COLORS } from '../../../config/constants';
import { Icon } from '../../../widgets/icons/Icon';

interface StarsProps {
  /** 0 to 5. */
  value: number;
  size?: number;
  color?: string;
}

/** A rating, only to be read. */
export const Stars = ({ value, size = 15, color = COLORS.sensoryTint }: StarsProps) => (
  <View accessible style={styles.row} role="img" aria-label={`${value} / 5`}>
    {[0, 1, 2, 3, 4].map((place) => (
      <View key={place}>
        <Icon name="star" size={size} color={COLORS.un_tick_color} />
        <View style={[styles.filled, { width: size * Math.min(Math.max(value - place, 0), 1) }]}>
          <Icon name="star" size={size} color={color} />
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  filled: { position: 'absolute', overflow: 'hidden' },
});
