/** "1" marks a thing, "0" takes the mark away. */
export type Favourite = '1' | '0';

/** The list of marked things with one of them marked or not; the list itself when it is so already. */
export function withFavourite<K extends string>(
  list: Record<K, number>[],
  key: K,
  id: number,
  favorite: Favourite,
): Record<K, number>[] {
  const others = list.filter((entry) => entry[key] !== id);
  const marked = others.length < list.length;
  if (favorite !== '1') return marked ? others : list;
  return marked ? list : [...list, { [key]: id } as Record<K, number>];
}

type Id = string | number;

const sameId = (a: Id, b: Id) => String(a) === String(b);

export const isFavouriteArticle = (id: Id, bookmarks: { article_id: Id }[] | null | undefined): boolean =>
  bookmarks?.some((bookmark) => sameId(bookmark.article_id, id)) ?? false;

export const isFavouriteTip = (id: Id, favourites: { tip_id: Id }[] | null | undefined): boolean =>
  favourites?.some((favourite) => sameId(favourite.tip_id, id)) ?? false;

export const isFavouriteFeedVideo = (id: Id, favourites: { feed_video_id: Id }[] | null | undefined): boolean =>
  favourites?.some((favourite) => sameId(favourite.feed_video_id, id)) ?? false;
