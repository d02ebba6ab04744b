import { Image, StyleSheet, type TextStyle, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { counted, strings } from '../../../config/strings';
import { plainText } from '../../../core/helpers/texts';
import { classPicture } from '../../../data/pictures';
import { usePicture } from '../../../data/usePicture';
import { DefaultText } from '../../../widgets';
import { HtmlView } from '../../../widgets/html/HtmlView';
import { TOUCH_SIZE, Touchable } from '../../../widgets/Touchable';
import type { ShownClass } from '../cardRules';
import { ratingOf } from '../ratings';
import { useIsBookmarked } from '../useClassLook';
import { Stars } from './Stars';

// Parts that all cards of classes have in common.

/** Fills its place; the place stays empty without a picture. */
export function ClassPicture({ classObj }: { classObj: Pick<ShownClass, 'mdate' | 'image_url'> }) {
  const address = usePicture(classPicture(classObj));
  return address ? <Image source={{ uri: address }} style={styles.picture} resizeMode="cover" aria-hidden /> : null;
}

/** Lies across the top right corner of a picture or card. */
export const FullRibbon = ({ title = strings('class_full') }: { title?: string }) => (
  <View style={styles.ribbon}>
    <DefaultText title={title} fontScaling={false} style={styles.ribbonText} />
  </View>
);

export const ClassTitle = ({ title, style }: { title: string; style?: TextStyle }) => (
  <HtmlView html={title} numberOfLines={2} fontScaling={false} style={{ ...styles.title, ...style }} />
);

interface ClassRatingProps {
  classObj: ShownClass;
  /** "(12 reviews)" instead of "(12)". */
  inWords?: boolean;
}

/** Nothing for a class with too few reviews. */
export function ClassRating({ classObj, inWords = false }: ClassRatingProps) {
  const rating = ratingOf(classObj);
  if (!rating) return null;
  const reviews = inWords ? counted(rating.reviews, 'reviews') : rating.reviews;
  return (
    <View style={styles.rating}>
      <Stars value={rating.stars} />
      <DefaultText title={`${rating.average}  (${reviews})`} fontScaling={false} style={styles.small} />
    </View>
  );
}

/** 1 puts the class on the user's list, 0 takes it off. */
export type OnBookmark<C> = (favorite: 0 | 1, classObj: C) => void;

interface BookmarkViewProps<C> {
  classObj: C;
  updateBookmark: OnBookmark<C>;
}

/** Whether the class is on the user's list, and the way to change that. */
export function BookmarkView<C extends ShownClass>({ classObj, updateBookmark }: BookmarkViewProps<C>) {
  const isBookmarked = useIsBookmarked(classObj.id);
  return (
    <Touchable
      label={`${strings('my_list')}: ${plainText(classObj.title)}`}
      aria-pressed={isBookmarked}
      onPress={() => updateBookmark(isBookmarked ? 0 : 1, classObj)}
      style={styles.bookmark}
    >
      <Image source={isBookmarked ? CHECK : PLUS} style={styles.mark} aria-hidden />
      <DefaultText title={strings('my_list')} fontScaling={false} style={styles.markText} />
    </Touchable>
  );
}

const CHECK = require('../../../../src/assets/images/v4/completedCheck.png');
const PLUS = require('../../../../src/assets/images/v4/plus.png');

const styles = StyleSheet.create({
  picture: { width: '100%', height: '100%' },
  ribbon: {
    position: 'absolute',
    top: 20,
    right: -36,
    width: 136,
    paddingVertical: 3,
    transform: [{ rotate: '45deg' }],
    backgroundColor: COLORS.hamburgerBlue,
  },
  ribbonText: { color: 'white', fontSize: 11, fontFamily: FONTS.SFUITextSemiBold, textAlign: 'center' },
  title: {
    color: COLORS.titleText,
    fontSize: FONTSIZE.categoryText,
    lineHeight: FONTSIZE.categoryText * 1.25,
    fontFamily: FONTS.SFUITextSemiBold,
  },
  rating: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  small: { color: COLORS.reminder_text, fontSize: FONTSIZE.categorySubText },
  bookmark: { minWidth: TOUCH_SIZE, alignItems: 'center', paddingHorizontal: 4 },
  mark: { width: 13, height: 13 },
  markText: { marginTop: 3, color: COLORS.reminder_text, fontSize: FONTSIZE.kidOldtext },
});
