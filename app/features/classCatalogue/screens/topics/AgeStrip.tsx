import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../../config/constants';
import { DefaultText } from '../../../../widgets';
import { useScrollTo } from '../../../../widgets/lists/useScrollTo';
import { Touchable } from '../../../../widgets/Touchable';
import { titleLines } from './agePages';

interface AgeStripProps {
  titles: string[];
  index: number;
  /** The one for the child's age, which comes into view by itself. */
  fitting: number;
  onSelect: (index: number) => void;
}

/** The ages that a topic's page speaks of. */
export function AgeStrip({ titles, index, fitting, onSelect }: AgeStripProps) {
  const { goTo, scroller } = useScrollTo('x');
  const places = useRef<number[]>([]);
  const [isLaidOut, setLaidOut] = useState(false);
  useEffect(() => {
    if (isLaidOut) goTo((places.current[fitting] ?? 0) - MARGIN, true);
  }, [fitting, isLaidOut, goTo]);
  return (
    <ScrollView
      {...scroller}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.boxes}
      role="tablist"
    >
      {titles.map((title, at) => {
        const isSelected = at === index;
        const [first, second] = titleLines(title);
        const text = [styles.text, isSelected && styles.selectedText];
        return (
          <Touchable
            key={at}
            role="tab"
            aria-selected={isSelected}
            onPress={() => onSelect(at)}
            onLayout={({ nativeEvent }) => {
              places.current[at] = nativeEvent.layout.x;
              if (at === fitting) setLaidOut(true);
            }}
            style={[styles.box, isSelected && styles.selected]}
          >
            <DefaultText title={first} style={[text, styles.strong]} />
            <DefaultText title={second} style={text} />
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

const MARGIN = 16;

const styles = StyleSheet.create({
  strip: { marginHorizontal: -MARGIN, flexGrow: 0 },
  boxes: { paddingHorizontal: MARGIN, gap: 10 },
  box: {
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: COLORS.hamburgerBlue,
  },
  selected: { backgroundColor: COLORS.hamburgerBlue },
  text: { color: COLORS.hamburgerBlue, fontSize: FONTSIZE.bodyText, textAlign: 'center' },
  strong: { fontFamily: FONTS.SFUITextSemiBold },
  selectedText: { color: 'white' },
});
