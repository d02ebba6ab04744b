import { StyleSheet } from 'react-native';
import { Spinner } from '../Spinner';
import { TryAgain } from '../TryAgain';
import { LongList, type LongListProps } from './LongList';

interface PagedListProps<T> extends Omit<LongListProps<T>, 'onEnd'> {
  /** Another page is being loaded. */
  loading: boolean;
  /** The last page could not be loaded. An empty list then has a button to try again. */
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
