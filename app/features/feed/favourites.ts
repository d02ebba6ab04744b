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

export const isFavouriteArticle = (id: number, bookmarks: { article_id: number }[]): boolean =>
  bookmarks.some(({ article_id }) => article_id === id);

export const isFavouriteTip = (id: number, favourites: { tip_id: number }[]): boolean =>
  favourites.some(({ tip_id }) => tip_id === id);

export const isFavouriteFeedVideo = (id: number, favourites: { feed_video_id: number }[]): boolean =>
  favourites.some(({ feed_video_id }) => feed_video_id === id);
