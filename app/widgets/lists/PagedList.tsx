import { StyleSheet } from 'react-native';
import { Spinner } from '../Spinner';
import { TryAgain } from '../TryAgain';
import { LongList, type LongListProps } from './LongList';

interface PagedListProps<T> extends Omit<LongListProps<T>, 'onEnd'> {
  /** A further page is on its way. */
  loading: boolean;
  /** It could not be had. An empty list then offers to ask again. */
  failed?: boolean;
  onMore: () => void;
}

/** A list that asks for its next page when a fling reaches its end. Goes well with `usePager`. */
export const PagedList = <T,>({ loading, failed, onMore, ...list }: PagedListProps<T>) => (
  <LongList
    ListFooterComponent={loading ? <Spinner size="large" style={styles.more} /> : null}
    ListEmptyComponent={failed && !loading ? <TryAgain onPress={onMore} /> : null}
    {...list}
    onEnd={onMore}
  />
);

const styles = StyleSheet.create({ more: { padding: 20 } });
