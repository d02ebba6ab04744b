import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { articleReadTime } from '../../../core/helpers/texts';
import { Database } from '../../../data/database';
import type { ArticleOfContent } from '../../../data/database/articles';
import { openArticle } from '../openArticle';
import { ArticleListCard } from './ArticleListCard';

/** The stored articles that go with an activity, in their order; undefined until they have been read. */
export function useArticlesOf(activityId: number): ArticleOfContent[] | undefined {
  const [articles, setArticles] = useState<ArticleOfContent[]>();
  useEffect(() => {
    let wanted = true;
    Database.getArticlesForContent(activityId).then((found) => wanted && setArticles(found));
    return () => {
      wanted = false;
    };
  }, [activityId]);
  return articles;
}

interface ActivityArticlesProps {
  articles: ArticleOfContent[];
  /** The article opens below the activity's sheet, which has to make way. */
  onLeave: () => void;
}

export const ActivityArticles = ({ articles, onLeave }: ActivityArticlesProps) => (
  <View style={styles.list}>
    {articles.map(({ shared_count: _, ...article }) => (
      <ArticleListCard
        key={article.id}
        article={article}
        readTime={articleReadTime(article)}
        onPress={({ id }) => {
          onLeave();
          openArticle(id);
        }}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({ list: { padding: 16, gap: 14 } });
