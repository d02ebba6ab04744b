/*
 * Shows a strip of ages with an arrow at each end, and below it one adjustable control for
 * keyboards and assistive technology. Arrows, a tap on an entry, a swipe that settles and the
 * steps of the control all end in `onChange` with an index. The component keeps no choice of its
 * own, so the strip moves on only when the caller passes the new `index` back.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../config/constants';
import { plural, strings, wordFor } from '../config/strings';
import { isTablet, isWeb, useWindowSize } from '../platform/device';
import { Carousel } from './Carousel';
import { steps } from './steps';
import { IconButton, TOUCH_SIZE, Touchable } from './Touchable';
import { DefaultText } from './texts';

/** Months of age, "4" or "4-6"; an entry of another kind brings its own second line. */
export interface MonthEntry {
  label: string;
  /**
   * Left out, it becomes the word for months; an empty one drops the second line.
   */
  unit?: string;
}

interface MonthCarouselProps {
  entries: readonly MonthEntry[];
  index: number;
  onChange: (index: number) => void;
}

/**
 * The number picks the word's form: '1' gives "month". A range such as '4-6' is not a number, so
 * `wordFor` is called with NaN.
 */
const unitOf = ({ label, unit = wordFor(Number(label), 'months').toLowerCase() }: MonthEntry) => unit;

/** What can be seen is for fingers only: below it lies one control, with a step for each entry. */
const FOR_FINGERS = isWeb ? -1 : undefined;

/** Chooses the months of age for which something is listed. */
export function MonthCarousel({ entries, index, onChange }: MonthCarouselProps) {
  // What the two arrows leave over. The carousel shows a third of it per entry: if `STEP` were 44,
  // a window of 388 would leave 300, so 100 for each.
  const width = useWindowSize().width - 2 * STEP;
  // Undefined when `index` lies outside the entries, for instance while there are none; the
  // control then gets no text.
  const chosen = entries[index];
  // An arrow at the end changes its colour but can still be pressed. It then reports the present
  // index again: with three entries and index 2, the right one calls `onChange(2)`. The caller
  // must bear a call that changes nothing.
  const step = (name: 'chevron-left' | 'chevron-right', to: number) => (
    <IconButton
      name={name}
      size={30}
      color={entries[to] ? COLORS.headerBlur : COLORS.subSideHeader}
      label={strings(name === 'chevron-left' ? 'previous_item' : 'next_item')}
      tabIndex={FOR_FINGERS}
      onPress={() => onChange(entries[to] ? to : index)}
      style={styles.step}
    />
  );
  // The control comes first, so the visible row is drawn over it and takes the touches. `trim`
  // removes the blank that an empty unit leaves behind.
  return (
    <View>
      <View
        {...steps({
          label: strings('by_age'),
          index,
          count: entries.length,
          text: chosen && `${chosen.label} ${unitOf(chosen)}`.trim(),
          onMove: onChange,
        })}
        style={StyleSheet.absoluteFill}
      />
      <View aria-hidden style={styles.row}>
        {step('chevron-left', index - 1)}
        <Carousel
          data={entries}
          index={index}
          onSettle={onChange}
          label={plural('months')}
          width={width}
          height={55}
          itemWidth={width / 3}
          renderItem={(entry, at) => (
            <Touchable
              tabIndex={FOR_FINGERS}
              onPress={() => onChange(at)}
              style={[styles.entry, at === index && styles.selected]}
            >
              <DefaultText
                title={entry.label}
                fontScaling={false}
                style={[
                  styles.label,
                  entry.label.length > 7 && styles.word,
                  entry.label.length > 9 && styles.longWord,
                  at === index && styles.selectedText,
                ]}
              />
              {unitOf(entry) !== '' && (
                <DefaultText
                  title={unitOf(entry)}
                  fontScaling={false}
                  style={[styles.months, at === index && styles.selectedText]}
                />
              )}
            </Touchable>
          )}
        />
        {step('chevron-right', index + 1)}
      </View>
    </View>
  );
}

/**
 * Both the width of an arrow and what is taken off the window for it; the two must stay equal for
 * the row to fit.
 */
const STEP = TOUCH_SIZE;

/**
 * The transparent border of `entry` keeps its 3 units free, so nothing shifts when `selected`
 * colours it. Longer labels shrink in two stages: "All Ages" has 8 characters and gets `word`, one
 * of 10 gets `longWord`.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', backgroundColor: COLORS.topBackground },
  step: { width: STEP, minWidth: STEP, height: 55, zIndex: 1 }, // above the cards that the row cuts off
  entry: {
    flex: 1,
    flexDirection: isTablet ? 'row' : 'column',
    alignItems: 'center',
    gap: isTablet ? 6 : 0,
    borderBottomWidth: 3,
    borderBottomColor: 'transparent',
  },
  selected: { backgroundColor: 'white', borderBottomColor: COLORS.greenColor },
  label: {
    fontFamily: FONTS.SFUITextSemiBold,
    fontSize: FONTSIZE.titleSizeHeading,
    color: COLORS.subHeaderBlur,
    textAlign: 'center',
  },
  word: { fontSize: FONTSIZE.categoryText },
  longWord: { fontSize: FONTSIZE.bodyText },
  months: { fontSize: FONTSIZE.tabLabel, color: COLORS.subHeaderBlur },
  selectedText: { color: COLORS.greenColor },
});
