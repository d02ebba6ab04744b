/*
 * Binds a plain text input to a form field and shows the field's error below it. `useTypedText`
 * supplies the text, the focus and the handlers, while `shownError` turns `meta` into what
 * `FieldError` draws. Two flags choose between a bordered box, a tighter one and a borderless text
 * area.
 */
import { type StyleProp, StyleSheet, type TextInputProps, type TextStyle, View, type ViewStyle } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../config/constants';
import { isIOS } from '../platform/device';
import { FieldError } from './FieldError';
import { type FieldBinding, shownError, useTypedText } from './formField';
import { TOUCH_SIZE } from './Touchable';
import { TextInput } from './texts';

interface InputValidatorProps
  extends FieldBinding,
    Pick<
      TextInputProps,
      'placeholder' | 'secureTextEntry' | 'keyboardType' | 'autoCapitalize' | 'multiline' | 'numberOfLines'
    > {
  /** False: the text can only be read. */
  editable?: boolean;
  /** What assistive technology calls the field; the placeholder unless given. */
  label?: string;
  /** Of the outer box, which also holds the error. */
  style?: StyleProp<ViewStyle>;
  /**
   * Has no effect together with `isSmallText` or in the borderless look.
   */
  customStyles?: StyleProp<TextStyle>;
  /**
   * Wins over `isClassReviewPopup`: with both set, the field keeps its border.
   */
  isSmallText?: boolean;
  /** No border; the text begins at the top and fills the outer box. */
  isClassReviewPopup?: boolean;
}

export function InputValidator({
  input,
  meta,
  editable = true,
  placeholder,
  label = placeholder,
  style,
  customStyles,
  isSmallText = false,
  isClassReviewPopup = false,
  ...rest
}: InputValidatorProps) {
  const { focused, text, ...handlers } = useTypedText(input);
  const error = shownError(meta);
  // Order matters: the focus colour comes last, so it also replaces a border colour from
  // `customStyles`. A small field takes padding 8 in place of the 10 or 13 of `box`.
  const boxed = [styles.box, isSmallText ? styles.small : customStyles, focused && styles.focused];
  return (
    <View style={style}>
      <TextInput
        {...rest}
        {...handlers}
        value={text}
        editable={editable}
        placeholder={placeholder}
        placeholderTextColor={COLORS.InputColor}
        aria-label={label}
        autoCorrect={false}
        style={isClassReviewPopup && !isSmallText ? styles.filling : boxed}
      />
      <FieldError error={error} background="#fafbfd" />
    </View>
  );
}

/**
 * Spread into both `box` and `filling`, so the type looks the same with and without a border.
 */
const text: TextStyle = {
  color: COLORS.inputTextColor,
  fontSize: FONTSIZE.fontSize14,
  fontFamily: FONTS.SFUITextRegular,
};

const styles = StyleSheet.create({
  box: {
    ...text,
    minHeight: TOUCH_SIZE,
    borderWidth: 1,
    borderColor: COLORS.InputColor,
    borderRadius: 4,
    padding: isIOS ? 10 : 13,
  },
  small: { padding: 8 },
  focused: { borderColor: COLORS.primary },
  filling: { ...text, flex: 1, textAlignVertical: 'top' },
});
