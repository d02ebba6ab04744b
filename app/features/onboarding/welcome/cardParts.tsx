import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, ScrollView, StyleSheet, type TextStyle, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { useWindowSize } from '../../../platform/device';
import { DefaultText } from '../../../widgets/texts';
import { flowing } from '../flowing';

/** Whether a slide has to do with little room. */
export const useIsShort = () => useWindowSize().height < 700;

/** A slide's large picture. It leaves room for the texts on any phone. */
export function SlidePicture({ source, aspectRatio }: { source: ImageSourcePropType; aspectRatio: number }) {
  const { height } = useWindowSize();
  return <Image source={source} style={{ width: '100%', aspectRatio, maxHeight: height * 0.3 }} resizeMode="contain" />;
}

/** One slide; what does not fit a small phone can be scrolled. */
export function SlideFrame({ children }: { children: ReactNode }) {
  const gap = useIsShort() ? 12 : 20;
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={[styles.slide, { gap }]}>
      {children}
    </ScrollView>
  );
}

interface SlideTitleProps {
  title: string;
  fontScaling?: boolean;
  style?: TextStyle;
}

export const SlideTitle = ({ title, fontScaling, style }: SlideTitleProps) => (
  <DefaultText role="heading" title={flowing(title)} fontScaling={fontScaling} style={[styles.title, style]} />
);

interface BenefitRowProps {
  picture: ImageSourcePropType;
  heading: string;
  line: string;
  colour?: string;
}

/** A picture, and beside it a heading over a line. */
export const BenefitRow = ({ picture, heading, line, colour = COLORS.titleText }: BenefitRowProps) => (
  <View style={styles.row}>
    <Image source={picture} style={styles.picture} resizeMode="contain" />
    <View style={styles.texts}>
      <DefaultText title={heading} fontScaling={false} style={[styles.heading, { color: colour }]} />
      <DefaultText title={line} fontScaling={false} style={styles.line} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  slide: {
    flexGrow: 1,
    width: '100%',
    maxWidth: 520,
    alignSelf: 'center',
    justifyContent: 'center',
    paddingHorizontal: 24,
    paddingVertical: 16,
  },
  title: {
    color: COLORS.titleText,
    fontFamily: FONTS.SFUITextBold,
    fontSize: FONTSIZE.headerTitle,
    lineHeight: FONTSIZE.headerTitle * 1.3,
    textAlign: 'center',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  picture: { width: 72, height: 72 },
  texts: { flex: 1, gap: 4 },
  heading: { fontFamily: FONTS.SFUITextSemiBold, fontSize: FONTSIZE.titleSize },
  line: { color: COLORS.onBoardingSubText, fontSize: FONTSIZE.categoryText, lineHeight: FONTSIZE.categoryText * 1.4 },
});
