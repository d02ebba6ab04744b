import { StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../config/constants';
import { isTablet } from '../platform/device';
import { linkTo } from './linkTo';

interface SharedProps extends Omit<TextProps, 'children'> {
  /** False: the text keeps its size whatever the system's text-size setting. */
  fontScaling?: boolean;
  breakStrategy?: TextProps['textBreakStrategy'];
}

export interface TitleProps extends SharedProps {
  title?: string | number;
}

function Titled({ own, title, style, fontScaling, breakStrategy, ...rest }: TitleProps & { own: TextStyle }) {
  return (
    <Text {...rest} style={[own, style]} allowFontScaling={fontScaling} textBreakStrategy={breakStrategy}>
      {title}
    </Text>
  );
}

export const DefaultText = (props: TitleProps) => <Titled own={styles.text} {...props} />;
export const BodyText = (props: TitleProps) => <Titled own={styles.body} {...props} />;
export const TitleText = (props: TitleProps) => <Titled own={styles.title} {...props} />;

export interface LabelProps extends Omit<SharedProps, 'onPress'> {
  label?: string;
  /** Makes the text a link. */
  onPress?: () => void;
  textDecorationLine?: TextStyle['textDecorationLine'];
}

/** The text of labels and of tappable words. It shrinks until it fits its box. */
export function CustomText({
  label,
  onPress,
  style,
  fontScaling,
  breakStrategy,
  textDecorationLine = 'none',
  ...rest
}: LabelProps) {
  return (
    <Text
      {...rest}
      {...(onPress && linkTo(onPress))}
      adjustsFontSizeToFit
      allowFontScaling={fontScaling}
      textBreakStrategy={breakStrategy}
      style={[styles.label, style, { textDecorationLine }]}
    >
      {label}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: FONTSIZE.headerTitle, color: COLORS.defaultText, fontFamily: FONTS.fontDefault },
  body: {
    fontSize: isTablet ? FONTSIZE.subTitleSize : FONTSIZE.bodyText,
    color: COLORS.bodyText,
    padding: 3,
    fontFamily: FONTS.SFUITextRegular,
  },
  title: {
    fontSize: isTablet ? FONTSIZE.fontSize19 : FONTSIZE.fontSize15,
    color: COLORS.primary,
    fontFamily: FONTS.SFUITextBold,
  },
  label: {
    fontSize: FONTSIZE.buttonSize,
    color: COLORS.defaultText,
    textAlign: 'center',
    fontFamily: FONTS.fontDefault,
  },
});
