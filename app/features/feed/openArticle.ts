import { navigate } from '../../core/navigation/service';

/** Opens an article over whatever is shown. A link may name it by a text. */
export const openArticle = (articleId: number | string) =>
  navigate('ArticleDetailsStack', { screen: 'ArticleDetails', params: { articleId } });
