import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { DefaultText } from '../../../widgets';
import { Touchable } from '../../../widgets/Touchable';
import type { ShownClass } from '../cardRules';
import { getReviewText, getuserReviewBasedAvgRating, ratingOf } from '../ratings';
import { Stars } from './Stars';

export interface Watching {
  /** The watched share in percent. */
  progress: number | string;
  /** The user has reviewed the class. */
  isReviewed: boolean;
  /** A later review may take the place of the first. */
  canRepeat?: boolean;
  reviewPopup: () => void;
}

interface WatchingReviewProps {
  classObj: Pick<ShownClass, 'avg_rating' | 'total_reviews_count'>;
  /** Stands on a `ClassSurface`, which tells the reviews itself. */
  onSurface?: boolean;
  watching: Omit<Watching, 'progress'>;
}

/** What others say of a class, or the invitation to say something oneself. */
export function WatchingReview({ classObj, onSurface = false, watching }: WatchingReviewProps) {
  const { isReviewed, canRepeat = false, reviewPopup } = watching;
  const isButton = !isReviewed || canRepeat;
  const rating = ratingOf(classObj);
  if (!rating && isReviewed) return null;
  const text = getReviewText(isReviewed, classObj);
  const content = (
    <>
      <Stars value={getuserReviewBasedAvgRating(isReviewed, rating?.stars ?? 0)} size={18} color={COLORS.primary} />
      <DefaultText title={text} style={[styles.text, !isReviewed && styles.invitation]} />
    </>
  );
  return isButton ? (
    <Touchable label={text} onPress={reviewPopup} style={styles.row}>
      {content}
    </Touchable>
  ) : (
    // a touch goes through to the card below it
    <View role="group" accessible aria-label={text} aria-hidden={onSurface} pointerEvents="none" style={styles.row}>
      {content}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 6 },
  text: { flexShrink: 1, fontSize: FONTSIZE.categorySubText },
  invitation: { color: '#4B7A0B', fontFamily: FONTS.SFUITextSemiBold },
});
