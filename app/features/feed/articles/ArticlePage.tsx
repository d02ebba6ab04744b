import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { articleReadTime } from '../../../core/helpers/texts';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { StoredArticle } from '../../../data/database/articles';
import { useWindowSize } from '../../../platform/device';
import { DefaultText, Line } from '../../../widgets';
import { HtmlView } from '../../../widgets/html/HtmlView';
import { PageScroll } from '../../../widgets/layout';
import { IconButton } from '../../../widgets/Touchable';
import { useClockGround } from '../../../widgets/useClockGround';
import { useSingleTap } from '../../../widgets/useSingleTap';
import { bookmarkArticle } from '../articleActions';
import { viewsText } from '../counts';
import { isFavouriteArticle } from '../favourites';
import { pngAddress, pngProportions } from '../pngPicture';
import { shareArticle } from '../share';
import { ArticleCardSmall } from '../widgets/ArticleCardSmall';
import { CardFacts } from '../widgets/CardFacts';
import { usePictureOf, useRelatedArticles, useViewCount } from './useArticle';

interface ArticlePageProps {
  article: StoredArticle;
  onArticle: (id: number) => void;
  onLinkPress: (target: string) => void;
}

export function ArticlePage({ article, onArticle, onLinkPress }: ArticlePageProps) {
  const { id, title, html, category, related_article_ids } = article;
  const picture = usePictureOf(article);
  const views = useViewCount(article);
  const [pictureHeight, setPictureHeight] = useState(0);
  const { onScroll, ground } = useClockGround(pictureHeight);
  return (
    <>
      <PageScroll
        onScroll={onScroll}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        overScrollMode="never"
        contentContainerStyle={{ paddingBottom: 40 }}
        tabIndex={0}
      >
        <View onLayout={({ nativeEvent }) => setPictureHeight(nativeEvent.layout.height)}>
          <Picture image={picture} />
        </View>
        <View style={styles.sheet}>
          <View style={styles.column}>
            <View style={styles.actions}>
              <BookmarkControl id={id} />
              <ShareControl id={id} />
            </View>
            <CardFacts category={category} facts={[{ text: viewsText(views) }, { text: articleReadTime(article) }]} />
            <DefaultText role="heading" aria-level={1} title={title} style={styles.title} />
            <Line customStyle={styles.line} />
            <HtmlView
              html={html}
              content="article"
              style={styles.body}
              tagStyles={HEADINGS}
              onLinkPress={onLinkPress}
            />
            <View style={styles.actions}>
              <ShareControl id={id} />
            </View>
          </View>
          {related_article_ids ? <Related ids={related_article_ids} onArticle={onArticle} /> : null}
        </View>
      </PageScroll>
      {ground}
    </>
  );
}

/** Whole, as wide as the page, unless it is taller than wide. */
function Picture({ image }: { image: string }) {
  const { width, height: room } = useWindowSize();
  if (!image) return <View style={styles.noPicture} />;
  const height = Math.min(width / Math.max(pngProportions(image) ?? 1, 1), room * 0.6);
  return <Image source={{ uri: pngAddress(image) }} style={[styles.picture, { height }]} resizeMode="contain" />;
}

function BookmarkControl({ id }: { id: number }) {
  const dispatch = useAppDispatch();
  const marked = useAppSelector((state) => isFavouriteArticle(id, state.user.bookmarked_articles));
  return (
    <IconButton
      name={marked ? 'bookmark' : 'bookmark-outline'}
      size={25}
      color={COLORS.blueColor}
      label={strings('bookmark')}
      aria-pressed={marked}
      onPress={useSingleTap(() => dispatch(bookmarkArticle(id)))}
    />
  );
}

function ShareControl({ id }: { id: number }) {
  const dispatch = useAppDispatch();
  const share = useSingleTap(() => dispatch(shareArticle(id)));
  return <IconButton name="share" size={32} color={COLORS.blueColor} label={strings('share')} onPress={share} />;
}

function Related({ ids, onArticle }: { ids: string; onArticle: (id: number) => void }) {
  const articles = useRelatedArticles(ids);
  const { width } = useWindowSize();
  const start = Math.max(INSET, (width - LONGEST_LINE) / 2); // as the text above
  if (articles.length === 0) return null;
  return (
    <>
      <View style={styles.column}>
        <Line customStyle={styles.line} />
        <DefaultText role="heading" aria-level={2} title={strings('related_articles')} style={styles.relatedTitle} />
      </View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={[styles.related, { paddingHorizontal: start }]}
      >
        {articles.map((article) => (
          <ArticleCardSmall key={article.id} article={article} onPress={() => onArticle(article.id)} />
        ))}
      </ScrollView>
    </>
  );
}

const INSET = 30;
/** Longer lines tire the eye. */
const LONGEST_LINE = 620;
const TEXT = FONTSIZE.subTitleSize;

const HEADINGS = {
  h1: { fontSize: TEXT * 1.35, lineHeight: TEXT * 1.75, color: COLORS.titleText },
  h2: { fontSize: TEXT * 1.25, lineHeight: TEXT * 1.65, color: COLORS.titleText },
  h3: { fontSize: TEXT * 1.12, lineHeight: TEXT * 1.5, color: COLORS.titleText },
};

const styles = StyleSheet.create({
  picture: { width: '100%', backgroundColor: COLORS.articleBg },
  noPicture: { height: 250, backgroundColor: COLORS.articleBg },
  sheet: { marginTop: -15, paddingTop: 8, borderTopLeftRadius: 18, borderTopRightRadius: 18, backgroundColor: 'white' },
  column: { width: '100%', maxWidth: LONGEST_LINE + 2 * INSET, alignSelf: 'center', paddingHorizontal: INSET },
  actions: { flexDirection: 'row', justifyContent: 'flex-end', marginRight: -10 },
  title: {
    marginTop: 8,
    fontFamily: FONTS.SFUITextBold,
    fontSize: FONTSIZE.fontSize23,
    lineHeight: FONTSIZE.fontSize23 * 1.25,
    color: COLORS.titleText,
  },
  line: { marginVertical: 18 },
  body: { fontSize: TEXT, lineHeight: TEXT * 1.6, color: COLORS.defaultText },
  relatedTitle: { fontFamily: FONTS.SFUITextBold, fontSize: FONTSIZE.headerTitle, color: COLORS.titleText },
  related: { gap: 14, paddingVertical: 14 },
});
