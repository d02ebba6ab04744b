import { useNavigation } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../../config/constants';
import { Container, DefaultText } from '../../../../widgets';
import { BackButton } from '../../../../widgets/BackButton';
import { PagedList } from '../../../../widgets/lists/PagedList';

interface ClassListPageProps<C> {
  title?: string;
  classes: readonly C[];
  renderClass: (classObj: C) => ReactElement;
  loading?: boolean;
  /** The next page could not be had. */
  failed?: boolean;
  onMore?: () => void;
}

interface Listed {
  id: number;
  classes_schedule_id?: number | null;
}

/** A whole list of classes under its title. */
export function ClassListPage<C extends Listed>(props: ClassListPageProps<C>) {
  const { title, classes, renderClass, loading = false, failed, onMore = doNothing } = props;
  const navigation = useNavigation();
  return (
    <Container scrolls style={styles.page}>
      <View style={styles.bar}>
        <BackButton onPress={navigation.goBack} />
      </View>
      <PagedList
        data={classes}
        renderItem={({ item }) => renderClass(item)}
        // a class may stand in a list with several of its dates, and twice after a change on the server
        keyExtractor={({ id, classes_schedule_id }, at) => `${id} ${classes_schedule_id ?? ''} ${at}`}
        loading={loading}
        failed={failed}
        onMore={onMore}
        ListHeaderComponent={<DefaultText role="heading" aria-level={1} title={title} style={styles.title} />}
        contentContainerStyle={styles.list}
      />
    </Container>
  );
}

const doNothing = () => undefined;

const styles = StyleSheet.create({
  page: { backgroundColor: COLORS.background },
  bar: { paddingHorizontal: 14, paddingVertical: 8 },
  title: {
    paddingTop: 8,
    paddingBottom: 12,
    color: COLORS.titleText,
    fontSize: FONTSIZE.headerTitle,
    fontFamily: FONTS.SFUITextBold,
  },
  list: { gap: 12, paddingHorizontal: 14, paddingBottom: 30 },
});
