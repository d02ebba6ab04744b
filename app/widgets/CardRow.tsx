import { Children, type ReactNode, useContext, useState } from 'react';
import {
  FlatList,
  type FlatListProps,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewProps,
  StyleSheet,
} from 'react-native';
import { PicturesWanted } from '../data/usePicture';
import { useWindowSize } from '../platform/device';

// Rows of cards side by side. Their pictures are loaded when they are in view or come next.

const CARD_WIDTH = 200;
/** In widths of the row. */
const NEAR = 1.5;

function useReached(count: number) {
  const { width } = useWindowSize();
  const atFirst = Math.ceil((NEAR * width) / CARD_WIDTH);
  const [scrolledTo, reach] = useState(0);
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const end = contentOffset.x + NEAR * layoutMeasurement.width;
    reach((before) => Math.max(before, Math.ceil((end / contentSize.width) * count)));
  };
  const inView = Math.ceil(width / CARD_WIDTH);
  return { reached: Math.max(atFirst, scrolledTo), inView, scroll: { onScroll, scrollEventThrottle: 100 } };
}

function Reached({ isNear, children }: { isNear: boolean; children: ReactNode }) {
  const isRowNear = useContext(PicturesWanted);
  return <PicturesWanted value={isRowNear && isNear}>{children}</PicturesWanted>;
}

interface CardRowProps extends Omit<ScrollViewProps, 'horizontal' | 'style' | 'onScroll'> {
  /** The padding of the page at its sides. The row reaches over it. */
  edge: number;
}

/** Cards side by side, which scroll from one edge of the screen to the other. */
export function CardRow({ edge, contentContainerStyle, children, ...row }: CardRowProps) {
  const { reached, scroll } = useReached(Children.count(children));
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      {...row}
      {...scroll}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={{ marginHorizontal: -edge }}
      contentContainerStyle={[styles.cards, { paddingHorizontal: edge }, contentContainerStyle]}
    >
      {Children.map(children, (card, at) => (
        <Reached isNear={at < reached}>{card}</Reached>
      ))}
    </ScrollView>
  );
}

type CardListProps<T> = Omit<FlatListProps<T>, 'horizontal' | 'onScroll' | 'extraData' | 'renderItem'> & {
  renderItem: NonNullable<FlatListProps<T>['renderItem']>;
};

/** The same for many cards: only those near the view are drawn. */
export function CardList<T>({ renderItem, ...list }: CardListProps<T>) {
  const { reached, inView, scroll } = useReached(list.data?.length ?? 0);
  return (
    <FlatList
      keyboardShouldPersistTaps="handled"
      initialNumToRender={inView}
      windowSize={5} // in widths of the row
      {...list}
      {...scroll}
      horizontal
      showsHorizontalScrollIndicator={false}
      extraData={reached}
      renderItem={(card) => <Reached isNear={card.index < reached}>{renderItem(card)}</Reached>}
    />
  );
}

const styles = StyleSheet.create({ cards: { gap: 10 } });
