type Id = string | number;

const sameId = (a: Id, b: Id) => String(a) === String(b);

export const isFavouriteArticle = (id: Id, bookmarks: { article_id: Id }[] | null | undefined): boolean =>
  bookmarks?.some((bookmark) => sameId(bookmark.article_id, id)) ?? false;

export const isFavouriteTip = (id: Id, favourites: { tip_id: Id }[] | null | undefined): boolean =>
  favourites?.some((favourite) => sameId(favourite.tip_id, id)) ?? false;

const VIEW = 1;
const EDIT = 2;

/** Whether a child's milestones offer their actions. To a viewer they explain why they cannot be used. */
export function isShowAccess(
  kids: Record<number, unknown> | null | undefined,
  kid: { id: number; access_content_milestones?: number | null },
): boolean {
  if (kid.access_content_milestones === VIEW) return true;
  return kid.access_content_milestones === EDIT && kids != null && kid.id in kids;
}
