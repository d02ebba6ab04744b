/*
 * Draws a text field, an icon at its end and a list of suggestions below. Text and suggestions
 * come in as props and changes go out through callbacks, so the component itself holds nothing but
 * a ref to the field. Props it does not know are handed on to the field, whether that is the
 * default one or one from `renderTextInput`. Whether there are suggestions is reported to the
 * caller after rendering, and the caller can steer the focus through `ref`.
 */
import { type ReactElement, type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import {
  FlatList,
  type FlatListProps,
  type StyleProp,
  StyleSheet,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../config/constants';
import { strings } from '../config/strings';
import { isIOS, isTablet } from '../platform/device';
import { IconButton } from './Touchable';
import { Text, TextInput } from './texts';

/**
 * The ref is part of what `renderTextInput` gets, since focus control depends on it.
 */
type FieldProps = TextInputProps & { ref?: Ref<TextInput> };

export interface AutocompleteInputHandle {
  focus(): void;
  blur(): void;
  isFocused(): boolean;
}

export interface AutocompleteInputProps<T> extends Omit<TextInputProps, 'ref' | 'style'> {
  /** The suggestions, filtered by the caller as the text changes. */
  data?: readonly T[];
  renderItem?: (row: { item: T; index: number }) => ReactElement | null;
  /** The field's text. */
  defaultValue?: string;
  /** The icon at the field's end was tapped. */
  _clearText?: () => void;
  /** No icon, and nothing reacts to touches unless `editable` is set. */
  familyShare?: boolean;
  /**
   * Removes the list together with its container. `onShowResults` goes on reporting by `data`, so
   * it can say true while nothing is shown.
   */
  hideResults?: boolean;
  /**
   * Called after every render, also when the answer is the same as before. It should therefore not
   * set a state to a new object each time, which would render without end.
   */
  onShowResults?: (any: boolean) => void;
  containerStyle?: StyleProp<ViewStyle>;
  inputContainerStyle?: StyleProp<ViewStyle>;
  listContainerStyle?: StyleProp<ViewStyle>;
  listStyle?: StyleProp<ViewStyle>;
  /**
   * Added to the built-in text style. It has no effect once `style` is given.
   */
  customStyles?: StyleProp<TextStyle>;
  /** Replaces the style of the text completely. */
  style?: StyleProp<TextStyle>;
  /**
   * Must pass on `value` and `ref`: without the ref, `focus` and `blur` do nothing and `isFocused`
   * stays false.
   */
  renderTextInput?: (field: FieldProps) => ReactElement;
  /**
   * By default a tap on a suggestion counts at once. With 'never' the first tap would only close
   * the keyboard.
   */
  keyboardShouldPersistTaps?: FlatListProps<T>['keyboardShouldPersistTaps'];
  /**
   * Returning true takes a touch away from the suggestions before they see it; the default leaves
   * it to them.
   */
  onStartShouldSetResponderCapture?: ViewProps['onStartShouldSetResponderCapture'];
  onEndReached?: () => void;
  onEndReachedThreshold?: number;
  /**
   * Spread after the list's other props, so it can replace even `data` and `renderItem`, but not
   * the keys or the style, which are set later.
   */
  flatListProps?: Partial<FlatListProps<T>>;
  ref?: Ref<AutocompleteInputHandle>;
}

/** For `containerStyle`: as high as the field. With `flex: 0` a browser would leave it no height at all. */
export const FIELD_HEIGHT: ViewStyle = { flexGrow: 0, flexShrink: 0, flexBasis: 'auto' };

/** A text field with suggestions under it. The caller owns both the text and the suggestions. */
export function AutocompleteInput<T>({
  data = [],
  renderItem = ({ item }) => <Text>{String(item)}</Text>,
  defaultValue = '',
  _clearText,
  familyShare = false,
  hideResults = false,
  onShowResults,
  containerStyle,
  inputContainerStyle,
  listContainerStyle,
  listStyle,
  customStyles,
  style,
  renderTextInput = (field) => <TextInput {...field} />,
  keyboardShouldPersistTaps = 'always',
  onStartShouldSetResponderCapture = () => false,
  onEndReached,
  onEndReachedThreshold,
  flatListProps,
  ref,
  ...field
}: AutocompleteInputProps<T>) {
  const text = useRef<TextInput>(null);
  // Reads the ref at the time of the call, so the handle also works if the field is mounted anew,
  // and does no harm while there is none.
  useImperativeHandle(ref, () => ({
    focus: () => text.current?.focus(),
    blur: () => text.current?.blur(),
    isFocused: () => text.current?.isFocused() ?? false,
  }));

  const suggests = data.length > 0;
  // Has no dependencies on purpose of timing: it runs after each render, once the list is in place
  // or gone.
  useEffect(() => onShowResults?.(suggests));

  // The order of the field's props matters: the caller may replace the label and the placeholder's
  // colour, but `value`, `style` and `ref` come last and win. As `value` is fixed to
  // `defaultValue`, typed text stays only if the caller passes it back in.
  return (
    <View
      pointerEvents={familyShare && !field.editable ? 'none' : 'auto'}
      style={[isIOS ? styles.above : styles.filling, containerStyle]}
    >
      <View style={[styles.frame, inputContainerStyle]}>
        <View style={styles.row}>
          <View style={[styles.field, familyShare && styles.shared]}>
            {renderTextInput({
              'aria-label': field.placeholder,
              placeholderTextColor: COLORS.InputColor,
              ...field,
              value: defaultValue,
              style: style ?? [styles.text, customStyles],
              ref: text,
            })}
          </View>
          {!familyShare && (
            <IconButton
              name={defaultValue ? 'close' : 'magnify'}
              size={20}
              color={COLORS.expandTitleColor}
              label={defaultValue ? strings('clear') : strings('open_search')}
              onPress={_clearText}
            />
          )}
        </View>
      </View>
      {!hideResults && (
        <View style={listContainerStyle} onStartShouldSetResponderCapture={onStartShouldSetResponderCapture}>
          {suggests && (
            <FlatList
              data={data}
              renderItem={({ item, index }) => renderItem({ item, index })}
              keyboardShouldPersistTaps={keyboardShouldPersistTaps}
              onEndReached={onEndReached}
              onEndReachedThreshold={onEndReachedThreshold}
              nestedScrollEnabled // else a drag on Android scrolls the page behind it
              {...flatListProps}
              keyExtractor={(_, index) => String(index)}
              style={[styles.list, isIOS && styles.floatingList, listStyle]}
            />
          )}
        </View>
      )}
    </View>
  );
}

/**
 * On iOS the list floats, so `above` lifts the whole component over what follows it. Elsewhere the
 * list takes up room in the layout, and `filling` lets the component grow into the space its
 * parent has left.
 */
const styles = StyleSheet.create({
  above: { zIndex: 1 },
  filling: { flexGrow: 1, flexShrink: 1, flexBasis: 0 },
  frame: { borderWidth: 1, borderColor: COLORS.borderColor, borderRadius: 4 },
  row: { flexDirection: 'row', alignItems: 'center', backgroundColor: 'white', borderRadius: 4 },
  field: { flex: 1, minWidth: 0 },
  shared: { backgroundColor: COLORS.light_blue_background, borderRadius: 3 },
  text: {
    height: 44,
    paddingHorizontal: 10,
    color: COLORS.inputTextColor,
    fontSize: isTablet ? FONTSIZE.titleSizeHeading : FONTSIZE.categoryText,
    fontFamily: FONTS.SFUITextRegular,
    borderRadius: 4,
  },
  list: {
    marginTop: 5,
    backgroundColor: 'white',
    borderRadius: 4,
    boxShadow: '0 2px 5px rgba(0,0,0,0.2)',
  },
  // Lies over what comes after the field.
  floatingList: { position: 'absolute', left: 0, right: 0, borderWidth: 1, borderColor: COLORS.verticalLine },
});
