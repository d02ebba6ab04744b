/*
 * Draws a box and its label as one touchable row with the role of a checkbox. It keeps no state: a
 * press only calls `onPress`, and the mark changes once the caller passes a new `checked`.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../config/constants';
import { Icon } from './icons/Icon';
import { Touchable } from './Touchable';
import { DefaultText } from './texts';

interface CheckboxProps {
  label: string;
  checked?: boolean;
  onPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/**
 * `style` comes last, so a caller can override the row's layout and even the fading of a disabled
 * row.
 */
export const Checkbox = ({ label, checked = false, onPress, disabled, style, textStyle }: CheckboxProps) => (
  <Touchable
    role="checkbox"
    aria-checked={checked}
    label={label}
    onPress={onPress}
    disabled={disabled}
    style={[styles.row, disabled && styles.disabled, style]}
  >
    <Icon
      name={checked ? 'checkbox-marked' : 'checkbox-blank-outline'}
      size={27}
      color={checked ? COLORS.green : COLORS.checkBoxColor}
    />
    <DefaultText title={label} style={[styles.label, textStyle]} />
  </Touchable>
);

/**
 * `flexShrink` lets a long label wrap beside the box instead of running out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-start', backgroundColor: 'white' },
  disabled: { opacity: 0.4 },
  label: {
    flexShrink: 1,
    marginLeft: 8,
    color: COLORS.defaultText,
    fontSize: FONTSIZE.titleSize,
    fontFamily: FONTS.SFUITextSemiBold,
  },
});
