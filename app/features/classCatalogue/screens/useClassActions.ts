import { useAppDispatch } from '../../../core/store/hooks';
import { updateClassBookmark } from '../bookmarks';
import type { OpenedClass } from '../records';
import { navigateToClassDetails } from '../viewClass';

/** What the cards of the catalogue's lists do: open the class, and put it on the user's list or take it off. */
export function useClassActions() {
  const dispatch = useAppDispatch();
  return {
    onPress: (classObj: OpenedClass) => dispatch(navigateToClassDetails(classObj)),
    updateBookmark: (favorite: 0 | 1, { id }: Pick<OpenedClass, 'id'>) => dispatch(updateClassBookmark(favorite, id)),
  };
}
