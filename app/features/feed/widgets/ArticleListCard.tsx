import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import type { ArticleRow } from '../../../data/database/articles';
import { Card, DefaultText } from '../../../widgets';
import { Touchable } from '../../../widgets/Touchable';
import { sharesText, viewsText } from '../counts';
import { pngAddress } from '../pngPicture';
import { CardFacts } from './CardFacts';
import { CardPicture } from './CardPicture';

export type ShownArticle = Pick<ArticleRow, 'id' | 'title' | 'category' | 'image' | 'view_count'> & {
  /** Lists leave it out. */
  shared_count?: number;
};

interface ArticleListCardProps {
  article: ShownArticle;
  /** "4 min read" */
  readTime?: string | null;
  onPress: (article: ShownArticle) => void;
  /** Lies over the picture. */
  band?: ReactNode;
}

/** An article with its picture at the width of the list. */
export const ArticleListCard = memo(function ArticleListCard({
  article,
  readTime,
  onPress,
  band,
}: ArticleListCardProps) {
  const { title, category, image, view_count, shared_count } = article;
  return (
    <Card style={styles.card}>
      <Touchable onPress={() => onPress(article)}>
        <CardPicture address={image ? pngAddress(image) : undefined} />
        <View style={styles.texts}>
          <CardFacts
            category={category}
            facts={[{ text: sharesText(shared_count) }, { text: viewsText(view_count) }, { text: readTime }]}
          />
          <DefaultText title={title} style={styles.title} />
        </View>
      </Touchable>
      {band}
    </Card>
  );
});

const styles = StyleSheet.create({
  card: { padding: 0, borderRadius: 10, overflow: 'hidden' },
  texts: { paddingHorizontal: 12, paddingTop: 6, paddingBottom: 14, gap: 4 },
  title: {
    fontFamily: FONTS.SFUITextBold,
    fontSize: FONTSIZE.titleSizeHeading,
    lineHeight: FONTSIZE.titleSizeHeading * 1.3,
    color: COLORS.titleText,
  },
});
