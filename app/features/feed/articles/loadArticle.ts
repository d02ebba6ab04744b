import type { AppThunk } from '../../../core/store/types';
import { Database } from '../../../data/database';
import type { ArticleDetails } from '../../../data/database/articles';
import { getArticle } from '../articleActions';
import { fetchArticleImage } from '../missingContent';

export interface LoadedArticle {
  article?: ArticleDetails;
  /** When the database gave it; missing for one that came from the server. */
  readAt?: number;
}

/** Reads a stored article, or fetches and stores it with its picture. Nothing for one that nobody knows. */
export const loadArticle =
  (id: number | string): AppThunk<Promise<LoadedArticle>> =>
  async (dispatch) => {
    const stored = await Database.getArticleDetails(id);
    if (stored) return { article: stored, readAt: Date.now() };
    const reply = await dispatch(getArticle(id));
    const [fetched] = reply?.data ?? [];
    if (!reply || !fetched) return {};
    await Database.insertArticles(reply);
    const image_name = fetched.image;
    const image = image_name ? await fetchArticleImage({ id: fetched.id, image_name }, fetched.mdate) : '';
    return { article: { ...fetched, image_name, image } };
  };
