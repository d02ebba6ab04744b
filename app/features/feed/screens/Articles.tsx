import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { counted, strings } from '../../../config/strings';
import { reportPage } from '../../../core/analytics/report';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { Container, DefaultText } from '../../../widgets';
import { ContentAwaited } from '../../../widgets/ContentAwaited';
import { PagedList } from '../../../widgets/lists/PagedList';
import { MonthCarousel, type MonthEntry } from '../../../widgets/MonthCarousel';
import { SkeletonCard } from '../../../widgets/Skeleton';
import { StatusText } from '../../../widgets/StatusText';
import { useAgeEntry } from '../../children/useAgeEntry';
import { articleAgeGroups, BOOKMARKED, positionOf } from '../articles/ageGroups';
import { FilterPanel } from '../articles/FilterPanel';
import { type ListedArticle, useArticleList, type WhyEmpty } from '../articles/useArticleList';
import type { ArticleTag } from '../category';
import { articlesKind } from '../contentKinds';
import { openArticle } from '../openArticle';
import { ArticleListCard, type ShownArticle } from '../widgets/ArticleListCard';

/** The groups that are no months of age. */
const NAMES: Record<string, () => MonthEntry> = {
  bookmarked: () => {
    const [label = '', unit] = strings('bookmarked_articles').split(' ');
    return { label, unit };
  },
  all_ages: () => ({ label: strings('all_ages'), unit: '' }),
  prenatal: () => ({ label: strings('prenatal'), unit: '' }),
};

/** The library of articles, by the child's age. */
export function Articles() {
  const dispatch = useAppDispatch();
  const { index: position, setIndex: setPosition, keepNext } = useAgeEntry(positionOf);
  const [tag, setTag] = useState<ArticleTag>();
  const { rows, loading, loadMore, found, whyEmpty } = useArticleList(position, tag);

  useFocusEffect(
    useCallback(() => {
      dispatch(reportPage('wl_page_articles'));
    }, [dispatch]),
  );
  const open = useCallback(
    ({ id }: ShownArticle) => {
      keepNext();
      openArticle(id);
    },
    [keepNext],
  );
  const renderItem = useCallback(
    ({ item }: { item: ListedArticle }) => <ArticleListCard {...item} onPress={open} />,
    [open],
  );

  const isBookmarked = position === BOOKMARKED;
  return (
    <Container style={styles.screen}>
      <MonthCarousel
        entries={articleAgeGroups.map(({ id }) => NAMES[id]?.() ?? { label: id })}
        index={position}
        onChange={setPosition}
      />
      <StatusText title={found === undefined ? found : counted(found, 'articles')} unseen />
      <PagedList
        data={rows}
        renderItem={renderItem}
        keyExtractor={({ article }) => String(article.id)}
        loading={loading && rows.length > 0}
        onMore={loadMore}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          <>
            <FilterPanel tag={tag} onTag={setTag} />
            <DefaultText
              role="heading"
              aria-level={1}
              title={strings(isBookmarked ? 'bookmarked_articles' : 'browse_articles')}
              style={styles.heading}
            />
          </>
        }
        ListEmptyComponent={<Nothing why={whyEmpty} isBookmarked={isBookmarked} />}
      />
    </Container>
  );
}

const Placeholders = () => (
  <View>
    <SkeletonCard style={styles.placeholder} />
    <SkeletonCard style={styles.placeholder} />
  </View>
);

function Nothing({ why, isBookmarked }: { why: WhyEmpty; isBookmarked: boolean }) {
  const hasNoBookmark = useAppSelector((state) => state.user.bookmarked_articles.length === 0);
  if (why === 'awaited') {
    return (
      <ContentAwaited kind={articlesKind}>
        <Placeholders />
      </ContentAwaited>
    );
  }
  const none = isBookmarked && hasNoBookmark ? 'no_bookmark' : 'no_articles';
  const isLoading = why === 'loading';
  return (
    <>
      <StatusText
        title={isLoading ? undefined : strings(why === 'offline' ? 'network_error' : none)}
        style={styles.nothing}
      />
      {isLoading && <Placeholders />}
    </>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: 'white' },
  list: { gap: 14, paddingHorizontal: 15, paddingBottom: 110 }, // the last card scrolls clear of the assistant
  heading: {
    paddingTop: 18,
    paddingBottom: 10,
    fontFamily: FONTS.SFUITextBold,
    fontSize: FONTSIZE.headerTitle,
    color: COLORS.titleText,
  },
  placeholder: { marginHorizontal: 0, marginTop: 0, marginBottom: 14 },
  nothing: {
    padding: 30,
    textAlign: 'center',
    fontSize: FONTSIZE.subTitleSize,
    lineHeight: FONTSIZE.subTitleSize * 1.4,
    color: COLORS.headerBlur,
  },
});
