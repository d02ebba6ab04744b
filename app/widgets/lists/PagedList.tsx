import { ActivityIndicator, FlatList, type FlatListProps, StyleSheet } from 'react-native';
import { COLORS } from '../../config/constants';
import { strings } from '../../config/strings';
import { useEndOfList } from './useEndOfList';

type OwnScrolling = 'onEndReached' | 'onEndReachedThreshold' | 'onScroll' | 'onLayout' | 'onContentSizeChange';

interface PagedListProps<T> extends Omit<FlatListProps<T>, OwnScrolling> {
  /** A further page is on its way. */
  loading: boolean;
  onMore: () => void;
}

/** A list that asks for its next page when a fling reaches its end. Goes well with `usePager`. */
export function PagedList<T>({ loading, onMore, ...list }: PagedListProps<T>) {
  const scrolling = useEndOfList(onMore);
  return (
    <FlatList
      tabIndex={0} // the keyboard scrolls it
      ListFooterComponent={
        loading ? (
          <ActivityIndicator
            size="large"
            color={COLORS.tick_color}
            aria-label={strings('loading')}
            style={styles.more}
          />
        ) : null
      }
      {...list}
      {...scrolling}
    />
  );
}

const styles = StyleSheet.create({ more: { padding: 20 } });
