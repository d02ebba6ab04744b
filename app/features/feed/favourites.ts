/** "1" marks a thing, "0" takes the mark away. */
export type Favourite = '1' | '0';

/** The list of marked things with one of them marked or not; the list itself when it is so already. */
export function withFavourite<K extends string>(
  list: Record<K, number>[],
  key: K,
  id: number,
  favorite: Favourite,
): Record<K, number>[] {
  const others = list.filter((entry) => Number(entry[key]) !== Number(id));
  const marked = others.length < list.length;
  if (favorite !== '1') return marked ? others : list;
  return marked ? list : [...list, { [key]: id } as Record<K, number>];
}
