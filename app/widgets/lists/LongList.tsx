import { LegendList, type LegendListRef } from '@legendapp/list/react-native';
import { type ReactElement, type ReactNode, type Ref, useImperativeHandle, useMemo, useRef } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { isIOS, isWeb } from '../../platform/device';
import { useClearEnd } from '../layout';
import { createEndOfList } from './endOfList';
import { useHeldRows } from './useHeldRows';

export interface LongListProps<T> extends Pick<ScrollViewProps, 'keyboardShouldPersistTaps' | 'onScroll' | 'style'> {
  ref?: Ref<LongListHandle>;
  data: readonly T[];
  /** Must stay the same for the same row: it tells the list where the reader is. */
  keyExtractor: (item: T, index: number) => string;
  /** Rows of one type have about the same height. */
  kindOf?: (item: T) => string;
  /** When this is another function, all rows are drawn again. */
  renderItem: (row: { item: T }) => ReactNode;
  /**
   * Rows that would join the others between those in view wait until these have been scrolled on. So do those that would
   * be drawn just above: while the reader scrolls, a busy phone would measure them too late to make up for their height.
   */
  isCalm?: boolean;
  /** The number of first rows that always stay drawn. */
  lasting?: number;
  /** Stands above the rows. It must keep its height; what can grow belongs into a row. */
  ListHeaderComponent?: ReactElement | null;
  ListFooterComponent?: ReactElement | null;
  /** Shown while there are no rows. */
  ListEmptyComponent?: ReactElement | null;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** These rows stay at the top while those below them scroll. */
  stickyHeaderIndices?: number[];
  /** It begins at its last row and stays there while others follow, as in a conversation. Its end is then the first row. */
  fromEnd?: boolean;
  /** Called when a fling has reached the end (see `createEndOfList`). */
  onEnd?: () => void;
  /** How near the end that is, in heights of the list. */
  endWithin?: number;
}

export interface LongListHandle {
  scrollToTop(animated?: boolean): void;
  scrollToLast(): void;
  /** Brings a row to the top of the screen. */
  scrollTo(key: string): void;
}

/** Where the eye rests, counted from the top of the list. */
const READ_AT = 1 / 3;

/** How far beyond the screen rows are drawn, in points. */
const AHEAD = 800;

/** Rows may change their height without moving what is on screen. For rows that come and go there is `useHeldRows`. */
const HOLD = { size: true, data: false };

/**
 * A list of rows of any height. Only those near the screen are drawn. What the reader looks at stays in place when
 * other rows come, go or change their height. This is the only file that knows the list library.
 */
export function LongList<T>({
  ref,
  onEnd,
  endWithin = 0.05,
  lasting = 0,
  fromEnd = false,
  isCalm = false,
  ...props
}: LongListProps<T>) {
  const { data, kindOf, renderItem, stickyHeaderIndices, contentContainerStyle, onScroll, style, ...own } = props;
  const { ListHeaderComponent: header, ListFooterComponent: footer, ListEmptyComponent: empty } = props;
  const list = useRef<LegendListRef>(null);
  useImperativeHandle(ref, () => ({
    scrollToTop: (animated = true) => list.current?.scrollToOffset({ offset: 0, animated }),
    scrollToLast: () => list.current?.scrollToEnd({ animated: true }),
    scrollTo: (key) => list.current?.scrollToKey({ key, animated: true, viewPosition: 0 }),
  }));

  /** How the list stands; undefined where a reader at its beginning is to see what is new there. */
  const reading = () => {
    const state = list.current?.getState();
    const isAtStart = !state || (fromEnd ? state.isWithinMaintainScrollAtEndThreshold : state.scroll <= 0);
    if (isAtStart) return undefined;
    const { data: known, scroll, scrollLength, positionAtIndex } = state;
    /** The last row that begins above this share of the screen. */
    const rowAt = (share: number) => {
      let row = Math.max(0, state.start);
      while (row + 1 < known.length && positionAtIndex(row + 1) <= scroll + scrollLength * share) row += 1;
      return row;
    };
    return { known: known as readonly T[], rowAt, firstDrawn: Math.max(0, state.startBuffered) };
  };
  const [rows, lookAgain] = useHeldRows(
    { data, renderItem, stickyHeaderIndices },
    {
      choose: (next) => {
        const now = isCalm && reading();
        if (!now) return next;
        const keys = (some: readonly T[]) => some.map(own.keyExtractor);
        const joining = joiningBetween(
          keys(now.known),
          keys(now.known.slice(now.firstDrawn, now.rowAt(1) + 1)),
          keys(next),
        );
        return joining.size === 0 ? next : next.filter((_, place) => !joining.has(place));
      },
      hold: () => {
        const now = reading();
        const read = now?.rowAt(READ_AT) ?? 0;
        const row = now?.known[read];
        if (row) list.current?.anchorVisibleContent({ key: own.keyExtractor(row, read) });
      },
    },
  );

  const draw = isCalm ? renderItem : rows.renderItem; // other rows may be a while in coming

  const latest = useRef({ onEnd, endWithin, fromEnd });
  latest.current = { onEnd, endWithin, fromEnd };
  const end = useMemo(() => {
    const isAtEnd = () => {
      const state = list.current?.getState();
      if (!state) return false;
      const distance = latest.current.fromEnd ? state.scroll : state.distanceFromEnd;
      return distance <= latest.current.endWithin * state.scrollLength;
    };
    return createEndOfList(isAtEnd, () => latest.current.onEnd?.());
  }, []);
  const move = () => end.moved();
  const scroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (isWeb) end.moved();
    else end.scrolled();
    lookAgain();
    onScroll?.(event);
  };

  return (
    <LegendList
      tabIndex={0} // the keyboard scrolls it
      keyboardShouldPersistTaps="handled" // else the first tap would only close the keyboard
      {...own}
      {...rows}
      renderItem={draw}
      ref={list}
      getItemType={kindOf}
      extraData={draw}
      recycleItems={false} // rows have a state of their own
      alwaysRender={{ top: lasting }}
      drawDistance={AHEAD}
      maintainVisibleContentPosition={HOLD}
      alignItemsAtEnd={fromEnd}
      initialScrollAtEnd={fromEnd}
      maintainScrollAtEnd={fromEnd}
      ListHeaderComponent={header && <View>{header}</View>}
      ListHeaderComponentStyle={styles.header}
      ListFooterComponent={footer && <View>{footer}</View>}
      ListEmptyComponent={empty && <View>{empty}</View>}
      style={[styles.list, style]}
      contentContainerStyle={eachSide(StyleSheet.flatten(useClearEnd(contentContainerStyle)))}
      onScroll={scroll}
      onMomentumScrollBegin={end.fling}
      // in a browser and on Android a list without anything to scroll sends these alone
      {...(isWeb && { onWheel: move })}
      {...((isWeb || !isIOS) && { onTouchMove: move })}
    />
  );
}

/** The places of new rows that join the known ones between some of them. Where any has gone, it is another list: none. */
function joiningBetween(known: string[], some: string[], next: string[]): Set<number> {
  const places = new Map(next.map((key, place) => [key, place]));
  if (known.some((key) => !places.has(key))) return new Set();
  const old = new Set(known);
  const seen = some.map((key) => places.get(key) ?? 0);
  const [first, last] = [Math.min(...seen), Math.max(...seen)];
  return new Set(next.flatMap((key, place) => (place > first && place < last && !old.has(key) ? place : [])));
}

/** In a browser the engine draws elements of its own, which know no style for two sides at once. */
function eachSide({ padding, paddingHorizontal = padding, paddingVertical = padding, ...style }: ViewStyle = {}) {
  return {
    paddingTop: paddingVertical,
    paddingBottom: paddingVertical,
    paddingLeft: paddingHorizontal,
    paddingRight: paddingHorizontal,
    ...style,
  };
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  header: { position: 'relative', zIndex: 1 }, // what opens from it lies over the rows
});
