import { StyleSheet, View } from 'react-native';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { counted } from '../../../config/strings';
import { DefaultText } from '../../../widgets';
import type { ShownClass } from '../../classCatalogue/cardRules';
import { ratingOf } from '../../classCatalogue/ratings';
import { Stars } from '../../classCatalogue/widgets/Stars';

interface RatingLineProps {
  reviewed: Pick<ShownClass, 'avg_rating' | 'total_reviews_count'>;
  /** "4.7 (12)" instead of "4.7 (12 ratings)". */
  isShort?: boolean;
}

/** Nothing for a class with too few reviews. */
export function RatingLine({ reviewed, isShort = false }: RatingLineProps) {
  const rating = ratingOf(reviewed);
  if (!rating) return null;
  const count = isShort ? rating.reviews : counted(rating.reviews, 'ratings').toLowerCase();
  return (
    <View style={styles.row}>
      <Stars value={rating.stars} />
      <DefaultText title={`${rating.average} (${count})`} style={styles.text} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { color: COLORS.reminder_text, fontSize: FONTSIZE.bodyText },
});
