/*
 * Draws a button with a centred label and, if wanted, an arrow or a spinner. Touches and the
 * disabled state are left to `Touchable`; this component chooses the colours that go with them. It
 * keeps no state, so the caller decides when it is busy or disabled.
 */
import { ActivityIndicator, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../config/constants';
import { Icon } from './icons/Icon';
import { TOUCH_SIZE, Touchable } from './Touchable';
import { DefaultText } from './texts';

export interface ButtonProps {
  /**
   * Both the visible text and the name given to `Touchable`.
   */
  label: string;
  onPress?: () => void;
  disabled?: boolean;
  /**
   * Applied last, so it also overrides the background of a disabled button.
   */
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  rightArrow?: boolean;
  /**
   * Colours the arrow only; the spinner takes its colour from `disabled`.
   */
  iconColor?: string;
  /** Shows a spinner. The button can still be pressed: pass `disabled`, too, if it must not. */
  isBraintreeProcessing?: boolean;
}

export function Button({
  label,
  onPress,
  disabled = false,
  style,
  textStyle,
  rightArrow = false,
  iconColor = 'white',
  isBraintreeProcessing = false,
}: ButtonProps) {
  // The spinner is hidden from assistive technology because `aria-busy` already tells the state.
  return (
    <Touchable
      label={label}
      onPress={onPress}
      disabled={disabled}
      aria-busy={isBraintreeProcessing}
      style={[styles.box, disabled ? styles.disabled : styles.enabled, style]}
    >
      <DefaultText
        title={label}
        fontScaling={false}
        style={[styles.label, disabled && styles.disabledLabel, textStyle]}
      />
      {rightArrow && <Icon name="chevron-right" size={30} color={iconColor} style={styles.arrow} />}
      {isBraintreeProcessing && (
        <ActivityIndicator
          size="small"
          color={disabled ? COLORS.blueyGray : 'white'}
          style={styles.spinner}
          aria-hidden
        />
      )}
    </Touchable>
  );
}

/**
 * The arrow is positioned absolutely, so the label stays centred; the spinner stands in the row
 * and moves it aside.
 */
const styles = StyleSheet.create({
  box: {
    minHeight: TOUCH_SIZE,
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    padding: 12,
    borderRadius: 5,
    borderWidth: 0.2,
    borderColor: 'rgba(0,0,0,0.15)',
  },
  enabled: { backgroundColor: COLORS.grossMotorTint, boxShadow: '0 2px 5px rgba(0,0,0,0.2)' },
  disabled: { backgroundColor: COLORS.paleGrey },
  label: { color: 'white', fontSize: FONTSIZE.buttonSize, fontFamily: FONTS.fontDefault, textAlign: 'center' },
  disabledLabel: { color: COLORS.blueyGray },
  arrow: { position: 'absolute', right: 0 },
  spinner: { marginHorizontal: 10 },
});
