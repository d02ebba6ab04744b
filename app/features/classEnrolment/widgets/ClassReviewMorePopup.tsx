import { ScrollView, StyleSheet } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { DefaultText, PopUpCard } from '../../../widgets';
import { Popup } from '../../../widgets/Popup';
import type { ClassReviewRecord } from '../reviews';
import { ReviewCard } from './ReviewCard';

interface ClassReviewMorePopupProps {
  /** Without it the popup is closed. */
  selectedReview: ClassReviewRecord | undefined;
  onClose: () => void;
}

/** One review in full. */
export const ClassReviewMorePopup = ({ selectedReview, onClose }: ClassReviewMorePopupProps) => (
  <Popup visible={selectedReview !== undefined} label={strings('class_reviews')} onClose={onClose} dim={0.8}>
    <PopUpCard close onPressClose={onClose} style={styles.card}>
      <DefaultText role="heading" aria-level={1} title={strings('class_reviews')} style={styles.title} />
      <ScrollView tabIndex={0}>{selectedReview && <ReviewCard review={selectedReview} isClassReviewMore />}</ScrollView>
    </PopUpCard>
  </Popup>
);

const styles = StyleSheet.create({
  card: { width: 340, maxWidth: '100%', maxHeight: '100%' },
  title: {
    marginBottom: 12,
    color: COLORS.class_text_color,
    fontSize: FONTSIZE.headerTitle,
    fontFamily: FONTS.SFUITextBold,
    textAlign: 'center',
  },
});
