import { StyleSheet } from 'react-native';
import { Spinner } from '../Spinner';
import { LongList, type LongListProps } from './LongList';

interface PagedListProps<T> extends Omit<LongListProps<T>, 'onEnd'> {
  /** A further page is on its way. */
  loading: boolean;
  onMore: () => void;
}

/** A list that asks for its next page when a fling reaches its end. Goes well with `usePager`. */
export const PagedList = <T,>({ loading, onMore, ...list }: PagedListProps<T>) => (
  <LongList
    ListFooterComponent={loading ? <Spinner size="large" style={styles.more} /> : null}
    {...list}
    onEnd={onMore}
  />
);

const styles = StyleSheet.create({ more: { padding: 20 } });
