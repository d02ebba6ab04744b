import { useAppDispatch } from '../../../core/store/hooks';
import { updateClassBookmark } from '../bookmarks';
import { navigateToClassDetails } from '../viewClass';

interface CatalogueClass {
  id: number;
  classes_topic_id: number;
  utc_date_time?: string | null;
}

/** What the cards of the catalogue's lists do: open the class, and put it on the user's list or take it off. */
export function useClassActions() {
  const dispatch = useAppDispatch();
  return {
    onPress: (classObj: CatalogueClass) => dispatch(navigateToClassDetails(classObj)),
    updateBookmark: (favorite: 0 | 1, { id }: CatalogueClass) => dispatch(updateClassBookmark(favorite, id)),
  };
}
