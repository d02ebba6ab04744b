/*
 * Lists the reviews of one class, beginning with those the previous screen handed over and
 * fetching further pages through the pager as the user scrolls. The pager owns the rows and the
 * loading state; the screen only draws them as cards under the title of the class.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { COLORS, FEED_PAGE_COUNT, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { useAppDispatch } from '../../../core/store/hooks';
import { Container, DefaultText, Line } from '../../../widgets';
import { BackButton } from '../../../widgets/BackButton';
import { HtmlView } from '../../../widgets/html/HtmlView';
import { PagedList } from '../../../widgets/lists/PagedList';
import { usePager } from '../../../widgets/lists/usePager';
import { type ClassReviewRecord, fetchReviews } from '../reviews';
import { ReviewCard } from '../widgets/ReviewCard';

/** All reviews of a class. */
export function ClassReviewsList() {
  // The route may come without reviews; the list then begins empty.
  const { selectedClass, classReviews = [] } = useRouteParams<'ClassReviewsList'>();
  const { id, title } = selectedClass;
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  // The first page counts as a full one whatever the length of classReviews. Rows and received
  // differ because fetchReviews drops reviews that are only stars: of 10 received with 3 such, 7
  // rows are left, but the server has still moved on by 10.
  const { rows, loading, loadMore } = usePager<ClassReviewRecord>({
    list: id,
    pageSize: FEED_PAGE_COUNT,
    first: { rows: classReviews, received: FEED_PAGE_COUNT },
    // The offset goes to the server unchanged, where it counts reviews with and without text. A
    // failed request gives the pager undefined instead of a page.
    load: (offset) => dispatch(fetchReviews(id, offset)),
  });
  return (
    <Container scrolls style={styles.screen}>
      <View style={styles.top}>
        <BackButton onPress={navigation.goBack} />
        <View style={styles.titles}>
          <HtmlView html={title} numberOfLines={2} style={styles.title} />
          <DefaultText role="heading" aria-level={1} title={strings('class_reviews')} style={styles.subtitle} />
        </View>
      </View>
      <Line />
      <PagedList
        data={rows}
        keyExtractor={(review) => String(review.id)}
        renderItem={({ item }) => <ReviewCard review={item} />}
        loading={loading}
        onMore={loadMore}
        contentContainerStyle={styles.list}
      />
    </Container>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: 'white' },
  top: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 12, paddingVertical: 15 },
  titles: { flex: 1, gap: 2 },
  title: { color: COLORS.class_text_color, fontSize: FONTSIZE.titleSizeHeading, fontFamily: FONTS.SFUITextSemiBold },
  subtitle: { color: COLORS.gray_text_color, fontSize: FONTSIZE.titleSize },
  list: { padding: 16, gap: 12 },
});
