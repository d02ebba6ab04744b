import { type ReactElement, useLayoutEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  PanResponder,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { COLORS } from '../../../config/constants';
import { awayWhile } from '../../../core/navigation/pages';
import { isWeb } from '../../../platform/device';
import { useScrollTo } from '../../../widgets/lists/useScrollTo';
import { TOUCH_SIZE, Touchable } from '../../../widgets/Touchable';
import { useNoClickAfterSwipe } from '../../../widgets/useNoClickAfterSwipe';
import { useSoon } from '../../../widgets/useSoon';

export interface PagerPage {
  key: string;
  /** The name of the page's dot. */
  label: string;
  content: ReactElement;
}

interface PagerProps {
  pages: PagerPage[];
  /** The page to show; the pager follows when it changes. */
  position: number;
  /** The user has moved to another page. */
  onMove: (position: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** Fingers move a scrolled row by themselves, a mouse does not. */
function useMouseSwipe(turn: (by: 1 | -1) => void) {
  const latest = useRef(turn);
  latest.current = turn;
  const { noteSwipe, content } = useNoClickAfterSwipe();
  const { panHandlers } = useRef(
    PanResponder.create({
      onMoveShouldSetPanResponder: ({ nativeEvent }, { dx, dy }) =>
        (nativeEvent as unknown as Event).type === 'mousemove' && Math.abs(dx) > 8 && Math.abs(dx) > Math.abs(dy),
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: noteSwipe,
      onPanResponderRelease: (_, { dx }) => latest.current(dx < 0 ? 1 : -1),
    }),
  ).current;
  return { ref: content, ...panHandlers };
}

/** The page in view stays there when others come before it. */
const HOLD = { minIndexForVisible: 0 };

/** Pages side by side, to be swiped or reached by their dots. */
export function Pager({ pages, position, onMove, style }: PagerProps) {
  const [width, setWidth] = useState(0);
  // the page in view is drawn first, before it has been measured and before those beside it
  const areOthersDue = useSoon();
  /** The page that fills the view, or will soon. */
  const shown = useRef(-1);
  const { goTo, isGoing, isTouched, scroller } = useScrollTo('x', { onScroll });

  // Pages may come and go before the one that is shown, as at midnight. A browser breaks off an animated move then.
  const row = `${width} ${pages.map(({ key }) => key)}`;
  const placed = useRef('');
  useLayoutEffect(() => {
    // Where a finger has turned to this page, it may be on the way to the next one.
    if (width === 0 || (placed.current === row && shown.current === position)) return;
    placed.current = row;
    shown.current = position;
    goTo(position * width);
  }, [position, width, row, goTo]);

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    if (isGoing()) return;
    const place = width > 0 ? nativeEvent.contentOffset.x / width : shown.current;
    const at = Math.round(place);
    // Browsers do not report the end of a swipe: a page counts when it fills the view.
    if (Math.abs(place - at) > 0.02 || at === shown.current || !pages[at]) return;
    // A browser may report a place late, where the row no longer is.
    if (isWeb && !isTouched()) return goTo(position * width);
    shown.current = at;
    onMove(at);
  }

  const swipe = useMouseSwipe((by) => pages[position + by] && onMove(position + by));
  return (
    <View style={style} {...(isWeb && swipe)} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <ScrollView
        {...scroller}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={width === 0 && styles.alone}
        maintainVisibleContentPosition={HOLD}
      >
        {pages.map(
          ({ key, label, content }, at) =>
            (at === position || width > 0) && (
              <View
                key={key}
                role="tabpanel"
                aria-label={label}
                style={[styles.page, { width: width || '100%' }]}
                {...awayWhile(at !== position)}
              >
                {(at === position || areOthersDue) && content}
              </View>
            ),
        )}
      </ScrollView>
      {pages.length > 1 && (
        <View style={styles.dots} role="tablist">
          {pages.map(({ key, label }, at) => (
            <Touchable
              key={key}
              role="tab"
              label={label}
              aria-selected={at === position}
              style={styles.touch}
              onPress={() => onMove(at)}
            >
              <View style={[styles.dot, at === position && styles.current]} />
            </Touchable>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 }, // browsers put a box around each page, and only that is as high as the highest
  alone: { width: '100%' },
  dots: { flexDirection: 'row', justifyContent: 'center' },
  touch: { alignItems: 'center', minWidth: TOUCH_SIZE },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: COLORS.paginationColor },
  current: { backgroundColor: COLORS.primary },
});
