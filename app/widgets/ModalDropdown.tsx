/*
 * Opens a list of options in a layer, placed by the measured frame of its button. `useAnchor`
 * holds that frame, and its presence is what counts as open: a press sets it through `open`,
 * `placeOf` turns it into a position, and a choice, a dismissal or leaving clears it through
 * `close`. The text on the default button is separate state, which only `select` on the handle
 * changes. Which row is marked comes from the props, so the caller must pass the choice back.
 */
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Animated, ScrollView, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../config/constants';
import { strings } from '../config/strings';
import { isTablet, windowSize } from '../platform/device';
import { CategoryImage } from './CategoryImage';
import { dropdownPlace, highestList, ROW } from './dropdownPlace';
import { type Frame, useAnchor } from './layers/anchor';
import { Layer } from './layers/Layer';
import { Line } from './layout';
import { Touchable } from './Touchable';
import { DefaultText } from './texts';

interface Option {
  /**
   * Shown in the row and also compared to find the chosen one, so two options of the same name
   * would both be marked.
   */
  name: string;
}

/**
 * `show` and `hide` act at once: they ask neither `onDropdownWillShow` nor `onDropdownWillHide`,
 * and `show` also works while the button is disabled.
 */
export interface ModalDropdownHandle {
  show(): void;
  hide(): void;
  /** Shows the option at this place on the default button; an impossible place shows the default. */
  select(index?: number): void;
}

export interface ModalDropdownProps<T extends Option> {
  options?: readonly T[];
  onSelect?: (option: T) => void;
  /** The button's content; without it the button shows a text. */
  children?: ReactNode;
  /** What assistive technology calls the button and the list. */
  label?: string;
  defaultValue?: string;
  /**
   * Used by `select` only; it does not choose anything on the first render.
   */
  defaultIndex?: number;
  renderButtonText?: (option: T) => string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  dropdownStyle?: StyleProp<ViewStyle>;
  /**
   * Gets the computed place and has the last word on it, even over `dropdownStyle`.
   */
  adjustFrame?: (place: ViewStyle) => ViewStyle;
  /** Called before the list opens, or closes without a choice. `false` prevents that. */
  onDropdownWillShow?: () => boolean | undefined;
  /**
   * Not asked when an option is chosen, nor when the layer reports `onLeave`.
   */
  onDropdownWillHide?: () => boolean | undefined;
  /** Rows begin with their category's glyph. */
  renderCategory?: boolean;
  /** Name of the chosen row, with `renderCategory` or `myClass`. */
  category?: string;
  /**
   * Its name marks the chosen row when neither `renderCategory` nor `myClass` is set.
   */
  selectedMilestones?: Option;
  myClass?: boolean;
  /** Only the button is drawn, never the list. */
  myClassModalHide?: boolean;
  ref?: Ref<ModalDropdownHandle>;
}

/** The look of a list that lies over a page. Its place and size are set by the caller. */
export const LIST_LOOK: ViewStyle = {
  borderRadius: 5,
  backgroundColor: 'white',
  boxShadow: '0 3px 8px rgba(70,90,110,0.35)',
};

/** A button that opens a list of options beside itself. The caller shows the choice in the button. */
export function ModalDropdown<T extends Option>(props: ModalDropdownProps<T>) {
  const { options, onSelect, children, label, disabled, style, textStyle, onDropdownWillShow, onDropdownWillHide } =
    props;
  const {
    defaultValue = strings('please_select'),
    defaultIndex = -1,
    renderButtonText = ({ name }: T) => name,
  } = props;
  const { renderCategory, category, myClass, selectedMilestones, dropdownStyle, adjustFrame, myClassModalHide } = props;
  const button = useRef<View>(null);
  const { frame, open, close } = useAnchor(button);
  // Undefined until `select` finds an option; the button then shows `defaultValue`.
  const [buttonText, setButtonText] = useState<string>();

  // Without a list of dependencies the handle is made anew after each render, so `select` sees the
  // current options.
  useImperativeHandle(props.ref, () => ({
    show: open,
    hide: close,
    select: (index = defaultIndex) => {
      // With three options and the default index -1, `select(1)` shows the second, while
      // `select(7)` finds nothing in either place and brings `defaultValue` back.
      const option = options?.[index] ?? options?.[defaultIndex];
      setButtonText(option && renderButtonText(option));
    },
  }));

  // The source depends on the mode: `category` is ignored without one of the two flags, and
  // `selectedMilestones` with either.
  const chosenName = renderCategory || myClass ? category : selectedMilestones?.name;
  return (
    <View style={style}>
      <Touchable
        ref={button}
        label={label && `${label}, ${chosenName ?? ''}`}
        aria-expanded={frame !== undefined}
        disabled={disabled}
        onPress={() => onDropdownWillShow?.() !== false && open()}
      >
        {children ?? (
          <DefaultText title={buttonText ?? defaultValue} numberOfLines={1} style={[styles.buttonText, textStyle]} />
        )}
      </Touchable>
      <Layer
        visible={frame !== undefined && !myClassModalHide}
        label={label ?? chosenName ?? defaultValue}
        duration={120}
        onClose={() => onDropdownWillHide?.() !== false && close()}
        onLeave={close}
      >
        {(progress) => (
          <View style={[styles.column, { paddingRight: myClass ? 20 : 0 }]} pointerEvents="box-none">
            <Animated.View style={[frame && placeOf(frame, style, dropdownStyle, adjustFrame), { opacity: progress }]}>
              <List
                label={label ?? chosenName ?? defaultValue}
                options={options}
                chosenName={chosenName}
                showsCategory={renderCategory}
                onSelect={(option) => {
                  // Closing comes first, so a `show` made inside `onSelect` is not undone by it.
                  close();
                  onSelect?.(option);
                }}
              />
            </Animated.View>
          </View>
        )}
      </Layer>
    </View>
  );
}

/**
 * Builds the list's style in rising order of strength: the base look, the greatest height, the
 * caller's `dropdownStyle`, and last the computed place.
 */
function placeOf(
  button: Frame,
  style: StyleProp<ViewStyle>,
  dropdownStyle: StyleProp<ViewStyle>,
  adjustFrame: (place: ViewStyle) => ViewStyle = (place) => place,
) {
  const frameStyle = StyleSheet.flatten(dropdownStyle) ?? {};
  // Only a number can be reckoned with: 200 is passed on, while '50%' stays in the style but
  // counts as unknown for the placing.
  const height = typeof frameStyle.height === 'number' ? frameStyle.height : undefined;
  // A list without a width of its own takes the one in the button's outer style, if there is one.
  const width = frameStyle.width ?? StyleSheet.flatten(style)?.width;
  const window = windowSize();
  const maxHeight = highestList(window.height);
  return [styles.frame, { maxHeight }, frameStyle, adjustFrame(dropdownPlace({ window, button, height, width }))];
}

interface ListProps<T extends Option> {
  label: string;
  options?: readonly T[];
  chosenName?: string;
  showsCategory?: boolean;
  onSelect: (option: T) => void;
}

/**
 * Without options nothing is drawn, though the layer still opens. The position serves as key
 * because names may repeat.
 */
const List = <T extends Option>({ label, options, chosenName, showsCategory, onSelect }: ListProps<T>) =>
  options && (
    <ScrollView style={styles.list} contentContainerStyle={styles.rows} role="radiogroup" aria-label={label}>
      {options.map((option, at) => (
        <Row
          key={at}
          name={option.name}
          chosen={option.name === chosenName}
          showsCategory={showsCategory}
          onPress={() => onSelect(option)}
        />
      ))}
    </ScrollView>
  );

interface RowProps {
  name: string;
  chosen: boolean;
  showsCategory?: boolean;
  onPress: () => void;
}

/**
 * The label is set on the touchable itself, so the row is read as one radio button with its state.
 */
const Row = ({ name, chosen, showsCategory, onPress }: RowProps) => (
  <Touchable role="radio" aria-checked={chosen} label={name} onPress={onPress}>
    <View style={styles.row}>
      {showsCategory && (
        <View style={styles.glyph}>
          <CategoryImage category={name} />
        </View>
      )}
      <DefaultText title={name} style={[styles.text, chosen && styles.chosen]} />
    </View>
    <Line color={COLORS.dropDownText} />
  </Touchable>
);

/**
 * A row is at least `ROW - 1` high, which leaves 1 for the line below it; `ROW` comes from the
 * module that also places the list, so both must agree. A long name may wrap and make its row
 * higher.
 */
const styles = StyleSheet.create({
  buttonText: { fontSize: FONTSIZE.tabLabel, fontFamily: FONTS.fontDefault },
  column: { flex: 1 },
  frame: {
    position: 'absolute',
    left: 10,
    padding: 10,
    borderRadius: 2,
    justifyContent: 'center',
  },
  list: { borderRadius: 10 },
  rows: { padding: 3 },
  row: { minHeight: ROW - 1, flexDirection: 'row', alignItems: 'center' },
  glyph: { width: 20, marginRight: 5 },
  text: {
    flexShrink: 1,
    fontSize: isTablet ? FONTSIZE.titleSizeHeading : FONTSIZE.categoryText,
    color: COLORS.dropDownText,
    fontFamily: FONTS.SFUITextRegular,
  },
  chosen: { color: COLORS.darkGray, fontFamily: FONTS.SFUITextBold },
});
