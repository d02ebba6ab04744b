import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { DefaultText } from '../../../widgets/texts';
import { flowing } from '../flowing';
import { SlideFrame, SlidePicture, SlideTitle } from './cardParts';

interface OnboardingCard1Props {
  titleValue: string;
  subtitle: string;
  subtitle1: string;
  subtitle2: string;
  resource: ImageSourcePropType;
}

/** The welcome: a title, a picture and what the app is, in three lines. */
export const OnboardingCard1 = ({ titleValue, subtitle, subtitle1, subtitle2, resource }: OnboardingCard1Props) => (
  <SlideFrame>
    <SlideTitle title={titleValue} fontScaling={false} style={styles.title} />
    <SlidePicture source={resource} aspectRatio={960 / 780} />
    <View>
      <DefaultText title={subtitle} fontScaling={false} style={styles.promise} />
      <DefaultText title={subtitle1} fontScaling={false} style={styles.promise} />
    </View>
    <DefaultText title={flowing(subtitle2)} fontScaling={false} style={styles.text} />
  </SlideFrame>
);

const styles = StyleSheet.create({
  title: { fontSize: FONTSIZE.actionBarSize, lineHeight: FONTSIZE.actionBarSize * 1.2 },
  promise: {
    color: COLORS.green,
    fontFamily: FONTS.SFUITextBold,
    fontSize: FONTSIZE.fontSize22,
    textAlign: 'center',
  },
  text: { fontSize: FONTSIZE.subTitleSize, lineHeight: FONTSIZE.subTitleSize * 1.4, textAlign: 'center' },
});
