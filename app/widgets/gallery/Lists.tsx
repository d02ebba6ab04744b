import { StyleSheet, View } from 'react-native';
import { PagedList } from '../lists/PagedList';
import { usePager } from '../lists/usePager';
import { DefaultText } from '../texts';
import { Sample } from './Sample';

const PAGE = 10;
const ALL = 34;

async function load(offset: number) {
  await new Promise((resolve) => setTimeout(resolve, 400));
  const rows = Array.from({ length: Math.min(PAGE, ALL - offset) }, (_, at) => `Row ${offset + at + 1}`);
  return { rows, received: rows.length };
}

export function Lists() {
  const { rows, loading, loadMore } = usePager({ list: 'rows', pageSize: PAGE, load });
  return (
    <Sample name={`PagedList: ${rows.length} of ${ALL} rows`}>
      <View style={styles.window}>
        <PagedList
          data={rows}
          keyExtractor={(title) => title}
          loading={loading}
          onMore={loadMore}
          renderItem={({ item }) => <DefaultText title={item} style={styles.row} />}
        />
      </View>
    </Sample>
  );
}

const styles = StyleSheet.create({ window: { height: 400 }, row: { paddingVertical: 14 } });
