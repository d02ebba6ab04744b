import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { getLocalTime } from '../../../core/helpers/dates';
import { DefaultText } from '../../../widgets';
import { HtmlView } from '../../../widgets/html/HtmlView';
import { Touchable } from '../../../widgets/Touchable';
import { useLanguage } from '../../classCatalogue/useClassLook';
import { Stars } from '../../classCatalogue/widgets/Stars';
import type { ClassReviewRecord } from '../reviews';

interface ReviewCardProps {
  review: ClassReviewRecord;
  /** Shows the whole text elsewhere; without it a long text opens in its place. */
  classReviewMore?: (review: ClassReviewRecord) => void;
  /** The whole text from the start. */
  isClassReviewMore?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Longer texts are cut. */
const SHORT = 70;

/** A parent's review; nothing for one without words. */
export function ReviewCard({ review, classReviewMore, isClassReviewMore = false, style }: ReviewCardProps) {
  const language = useLanguage();
  const [isClipped, setClipped] = useState(!isClassReviewMore);
  const { first_name, last_name, rating, utc_date_time: date, review: text } = review;
  if (!text) return null;
  return (
    <View style={[styles.card, style]}>
      <DefaultText title={`${(first_name ?? '').trim()} ${(last_name ?? '').trim()}`} style={styles.name} />
      <View style={styles.row}>
        <Stars value={rating ?? 0} />
        {date && <DefaultText title={getLocalTime(date, 'MMM D, YYYY', language)} style={styles.date} />}
      </View>
      <HtmlView
        html={text}
        content="message"
        style={styles.text}
        {...(isClipped && { maxCharacters: SHORT, numberOfLines: 6 })}
      />
      {!isClassReviewMore && text.length > SHORT && (
        <Touchable
          onPress={() => (classReviewMore ? classReviewMore(review) : setClipped(!isClipped))}
          aria-expanded={classReviewMore ? undefined : !isClipped}
          style={styles.more}
        >
          <DefaultText title={strings(isClipped ? 'more' : 'review_less').toLowerCase()} style={styles.moreText} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: 110,
    padding: 12,
    gap: 6,
    borderWidth: 1,
    borderColor: COLORS.separator,
    borderRadius: 8,
    backgroundColor: 'white',
  },
  name: { color: COLORS.class_text_color, fontSize: FONTSIZE.titleSize, fontFamily: FONTS.SFUITextSemiBold },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  date: { color: COLORS.gray_text_color, fontSize: FONTSIZE.bodyText },
  text: { color: COLORS.reminder_text, fontSize: FONTSIZE.fontSize13Half, lineHeight: FONTSIZE.fontSize13Half * 1.4 },
  more: { alignSelf: 'flex-end', alignItems: 'flex-end', marginVertical: -10 },
  moreText: { color: COLORS.hamburgerBlue, fontSize: FONTSIZE.bodyText, textDecorationLine: 'underline' },
});
