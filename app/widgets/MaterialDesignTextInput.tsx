/*
 * Draws a form field as a row with a line below it: a floating label, the input, and at the end
 * either a clear button or an icon. `useTypedText` holds the text and the focus, and nearly
 * everything else is derived from these two at each render. The screen can take part through its
 * focus callbacks and flags, which change the look but not the real focus.
 */
import { useRef } from 'react';
import { StyleSheet, type TextInputProps, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../config/constants';
import { strings } from '../config/strings';
import { getLimitedText } from '../core/helpers/cutTexts';
import { isWeb } from '../platform/device';
import { FieldError } from './FieldError';
import { type FieldBinding, shownError, useTypedText } from './formField';
import { Icon, type IconName } from './icons/Icon';
import { IconButton } from './Touchable';
import { DefaultText, TextInput } from './texts';

/**
 * Flags by which a screen hides the icon of a field; each field looks at one of them only.
 */
type FocusFlag = 'pwdFocus' | 'fnFocus' | 'lnFocus' | 'parentEmailFocus';

interface MaterialDesignTextInputProps
  extends FieldBinding,
    Pick<
      TextInputProps,
      'secureTextEntry' | 'editable' | 'multiline' | 'numberOfLines' | 'keyboardType' | 'autoComplete'
    >,
    Partial<Record<FocusFlag, boolean>> {
  /** The floating label. */
  placeholder: string;
  /** Called when the field gets and loses the focus. The screen passes its own flag back as `isInFocus`. */
  setFoucs?: () => void;
  setOnBlur?: () => void;
  /**
   * Gives the field its active look even without the real focus. The clear button ignores it.
   */
  isInFocus?: boolean;
  /**
   * Shows a cut text while the field is at rest; a secure field never does this, as it would
   * reveal what was typed.
   */
  showLimitedText?: boolean;
  /** Chooses the icon, the length of a shortened text and the colour behind the error. */
  fieldName?: string;
  onboarding?: boolean;
}

/**
 * Keyed by `fieldName`; a name that is not listed gets no icon. `nickName` shares its flag with
 * `firstname`, so `fnFocus` hides the icon of both.
 */
const ICONS: Record<string, { name: IconName; hiddenBy: FocusFlag }> = {
  password: { name: 'lock-outline', hiddenBy: 'pwdFocus' },
  passwordLogin: { name: 'lock-outline', hiddenBy: 'pwdFocus' },
  firstname: { name: 'account-outline', hiddenBy: 'fnFocus' },
  lastname: { name: 'account-outline', hiddenBy: 'lnFocus' },
  nickName: { name: 'baby-face-outline', hiddenBy: 'fnFocus' },
  parent_email: { name: 'email-outline', hiddenBy: 'parentEmailFocus' },
};

/** A flat text field whose label moves up as soon as there is a text. */
export function MaterialDesignTextInput({
  input,
  meta,
  placeholder,
  setFoucs,
  setOnBlur,
  isInFocus = false,
  showLimitedText = false,
  fieldName = '',
  onboarding = false,
  pwdFocus,
  fnFocus,
  lnFocus,
  parentEmailFocus,
  ...rest
}: MaterialDesignTextInputProps) {
  const field = useRef<TextInput>(null);
  const { focused, text, onFocus, onBlur, onChangeText } = useTypedText(input);
  // While active, the label floats and the placeholder inside the input goes away, so the same
  // words do not show twice. At rest and empty it is the other way round.
  const active = focused || isInFocus;
  // The short text lies over the field, which always contains the whole one: replacing it on focus would end the
  // selection in browsers.
  const shortened = showLimitedText && !active && !rest.secureTextEntry && text !== '';

  const icon = ICONS[fieldName];
  // Picks the one flag that counts for this field: for `lastname` the value of `lnFocus`, whatever
  // the other three say.
  const iconHidden = icon && { pwdFocus, fnFocus, lnFocus, parentEmailFocus }[icon.hiddenBy];
  // Needs the real focus and a text. `editable` is compared with false because leaving it out
  // means the field can be edited.
  const clearable = focused && text !== '' && rest.editable !== false;
  // Tells `FieldError` which background it lies on. `nickName` counts as white only outside
  // onboarding.
  const onWhite = ['passwordLogin', 'parent_email'].includes(fieldName) || (fieldName === 'nickName' && !onboarding);

  return (
    <View style={styles.column}>
      <View style={[styles.row, active && styles.activeRow, rest.editable === false && styles.fixed]}>
        {(active || text !== '') && (
          <DefaultText
            title={placeholder}
            fontScaling={false}
            numberOfLines={1}
            aria-hidden
            style={[styles.label, active && styles.activeLabel]}
          />
        )}
        <View style={styles.place}>
          <TextInput
            {...rest}
            ref={field}
            value={text}
            placeholder={active ? undefined : placeholder}
            placeholderTextColor={COLORS.slateGray}
            aria-label={placeholder}
            autoCapitalize="none"
            autoCorrect={false}
            allowFontScaling={false}
            onChangeText={onChangeText}
            onFocus={() => {
              // Both calls are needed: the first keeps `focused` right, the second tells the
              // screen. Neither passes the event on.
              onFocus();
              setFoucs?.();
            }}
            onBlur={() => {
              onBlur();
              setOnBlur?.();
            }}
            style={[styles.text, styles.typed, shortened && styles.covered]}
          />
          {shortened && (
            <View style={styles.cover} pointerEvents="none" aria-hidden>
              <DefaultText title={getLimitedText(text, 28)} fontScaling={false} numberOfLines={1} style={styles.text} />
            </View>
          )}
        </View>
        {clearable && (
          <IconButton
            name="close-circle"
            size={18}
            color={COLORS.inactiveIcon}
            label={strings('clear')}
            onPress={() => {
              // Goes the same way as typing, so the form learns of the empty text. The focus is
              // then set again so that typing can go on; the button itself vanishes with the text.
              onChangeText('');
              field.current?.focus();
            }}
            {...IN_BROWSER}
          />
        )}
        {icon && !iconHidden && !clearable && (
          <Icon name={icon.name} size={22} color={COLORS.inactiveIcon} style={styles.icon} />
        )}
      </View>
      <FieldError error={shownError(meta)} background={onWhite ? 'white' : COLORS.light_blue_background} />
    </View>
  );
}

// The button goes with the field's focus: a press must not take that, and the keyboard leads to the next field.
const IN_BROWSER = isWeb && {
  // Without this, the browser would move the focus on mouse down, `focused` would turn false and
  // the button would be gone before the press ended. Elsewhere the constant is false, and
  // spreading that adds nothing.
  onMouseDown: (event: { preventDefault(): void }) => event.preventDefault(),
  tabIndex: -1 as const,
};

/**
 * `cover` repeats the paddings 18 and 2 of `typed`, so that the short text lies where the
 * transparent one is; change them together. The 18 at the top also leaves room for the label.
 */
const styles = StyleSheet.create({
  column: { alignSelf: 'stretch' },
  row: {
    height: 55,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderColor: COLORS.InputBorder,
  },
  fixed: { opacity: 0.5 },
  activeRow: { borderColor: COLORS.primary },
  label: { position: 'absolute', top: 4, left: 2, fontSize: FONTSIZE.headerSubTitle, color: COLORS.slateGray },
  activeLabel: { color: COLORS.primary },
  place: { flex: 1, minWidth: 0, alignSelf: 'stretch' },
  text: { fontSize: FONTSIZE.titleSizeHeading, fontFamily: FONTS.SFUITextRegular, color: COLORS.inputTextColor },
  typed: {
    flex: 1,
    paddingTop: 18,
    paddingHorizontal: 2,
  },
  covered: { color: 'transparent' },
  cover: { ...StyleSheet.absoluteFill, justifyContent: 'center', paddingTop: 18, paddingHorizontal: 2 },
  icon: { marginHorizontal: 11 },
});
