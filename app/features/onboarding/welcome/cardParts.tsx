import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, ScrollView, StyleSheet, type TextStyle, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { useWindowSize } from '../../../platform/device';
import { DefaultText } from '../../../widgets/texts';
import { flowing } from '../flowing';

/** Whether a slide has to do with little room. */
export const useIsShort = () => useWindowSize().height < 700;

/** At most. */
const SLIDE_WIDTH = 520;
const SLIDE_MARGIN = 24;

/** A slide's large picture. It leaves room for the texts on any phone. */
export function SlidePicture({ source, aspectRatio }: { source: ImageSourcePropType; aspectRatio: number }) {
  const { width, height } = useWindowSize();
  const room = height * (useIsShort() ? 0.24 : 0.3);
  const whole = Math.min(width, SLIDE_WIDTH) - 2 * SLIDE_MARGIN;
  return (
    <Image
      source={source}
      style={{ width: '100%', height: Math.min(room, whole / aspectRatio) }}
      resizeMode="contain"
    />
  );
}

/** One slide; what does not fit a small phone can be scrolled. */
export function SlideFrame({ children }: { children: ReactNode }) {
  const room = useIsShort() ? styles.short : styles.tall;
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={[styles.slide, room]}>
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
  <DefaultText
    role="heading"
    aria-level={1}
    title={flowing(title)}
    fontScaling={fontScaling}
    style={[styles.title, style]}
  />
);

interface BenefitRowProps {
  picture: ImageSourcePropType;
  heading: string;
  line: string;
  colour?: string;
}

/** A picture, and beside it a heading over a line. */
export function BenefitRow({ picture, heading, line, colour = COLORS.titleText }: BenefitRowProps) {
  const size = useIsShort() ? 52 : 72;
  return (
    <View style={styles.row}>
      <Image source={picture} style={{ width: size, height: size }} resizeMode="contain" />
      <View style={styles.texts}>
        <DefaultText title={heading} fontScaling={false} style={[styles.heading, { color: colour }]} />
        <DefaultText title={line} fontScaling={false} style={styles.line} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  slide: {
    flexGrow: 1,
    width: '100%',
    maxWidth: SLIDE_WIDTH,
    alignSelf: 'center',
    paddingHorizontal: SLIDE_MARGIN,
    paddingVertical: 6,
  },
  short: { justifyContent: 'space-evenly', gap: 8 },
  tall: { justifyContent: 'center', gap: 20 },
  title: {
    color: COLORS.titleText,
    fontFamily: FONTS.SFUITextBold,
    fontSize: FONTSIZE.headerTitle,
    lineHeight: FONTSIZE.headerTitle * 1.3,
    textAlign: 'center',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  texts: { flex: 1, gap: 4 },
  heading: { fontFamily: FONTS.SFUITextSemiBold, fontSize: FONTSIZE.titleSize },
  line: { color: COLORS.onBoardingSubText, fontSize: FONTSIZE.categoryText, lineHeight: FONTSIZE.categoryText * 1.4 },
});
