import type { Ref } from 'react';
// biome-ignore-start lint/style/noRestrictedImports: this is where they get their limit
import {
  Platform,
  StyleSheet,
  Text as SystemText,
  TextInput as SystemTextInput,
  type TextInputProps,
  type TextProps,
  type TextStyle,
} from 'react-native';
// biome-ignore-end lint/style/noRestrictedImports: as above
import { COLORS, FONTS, FONTSIZE } from '../config/constants';
import { isTablet, isWeb } from '../platform/device';
import { noteTouch } from '../platform/touches';
import { linkTo } from './linkTo';

/** Texts grow with the system's text size up to this factor, which every box of the app bears. */
const LARGEST = 1.3;

const ROOM = 0.1;

/**
 * React Native 0.86 rounds a text's height on iPhones so that now and then it is a hair too low, and its last line is not
 * drawn (react-native#53450). A little room below it cures that.
 */
function withRoom(style: TextProps['style']): TextProps['style'] {
  const own = StyleSheet.flatten(style) ?? {};
  const { height, padding = 0, paddingVertical = padding, paddingBottom = paddingVertical } = own;
  return typeof paddingBottom === 'number' && height === undefined
    ? [style, { paddingBottom: paddingBottom + ROOM }]
    : style;
}

/** React Native translates `aria-live` for boxes alone, and Android lets touches through nothing else. */
export const Text = ({ 'aria-live': live, ...props }: Omit<TextProps, 'pointerEvents'>) => (
  <SystemText
    maxFontSizeMultiplier={LARGEST}
    {...(isWeb ? { 'aria-live': live } : { accessibilityLiveRegion: live === 'off' ? 'none' : live })}
    {...props}
    style={Platform.OS === 'ios' && props.numberOfLines !== 1 ? withRoom(props.style) : props.style}
  />
);

export type TextInput = SystemTextInput;
export const TextInput = ({ onChange, ...props }: TextInputProps & { ref?: Ref<SystemTextInput> }) => (
  <SystemTextInput
    maxFontSizeMultiplier={LARGEST}
    {...props}
    onChange={(event) => {
      noteTouch(); // the keyboard is the system's: its touches are seen nowhere else
      onChange?.(event);
    }}
    style={[styles.field, props.style]}
  />
);

interface SharedProps extends Omit<TextProps, 'children' | 'pointerEvents'> {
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
  // A field's border or line shows the focus. Browsers draw their own outline at any width, unless it has a style.
  // Android would put room of its own around the text.
  field: { outlineStyle: 'solid', outlineWidth: 0, padding: 0 },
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
