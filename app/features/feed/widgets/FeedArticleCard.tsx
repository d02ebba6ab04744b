import { strings } from '../../../config/strings';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { bookmarkArticle } from '../articleActions';
import { isFavouriteArticle } from '../favourites';
import { openArticle } from '../openArticle';
import { shareArticle } from '../share';
import { ArticleListCard, type ShownArticle } from './ArticleListCard';
import { MarkControl, PictureBand, ShareControl } from './PictureBand';

const open = ({ id }: ShownArticle) => openArticle(id);

/** An article in the home feed, to be read, bookmarked and shared. */
export const FeedArticleCard = ({ article }: { article: ShownArticle }) => (
  <ArticleListCard article={article} onPress={open} band={<ArticleBand id={article.id} />} />
);

function ArticleBand({ id }: { id: number }) {
  const dispatch = useAppDispatch();
  const marked = useAppSelector((state) => isFavouriteArticle(id, state.user.bookmarked_articles));
  const busy = useAppSelector((state) => state.user.articleFavLoading);
  return (
    <PictureBand label={strings('article')}>
      <MarkControl kind="bookmark" marked={marked} busy={busy} onPress={() => dispatch(bookmarkArticle(id))} />
      <ShareControl onPress={() => dispatch(shareArticle(id))} />
    </PictureBand>
  );
}
