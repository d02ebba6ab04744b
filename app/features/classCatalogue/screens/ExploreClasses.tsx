import { useCallback, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { COLORS } from '../../../config/constants';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { hideLaunchImage } from '../../../platform/launchImage';
import { ReachScroll } from '../../../widgets/lists/ReachScroll';
import { updateClassBookmark } from '../bookmarks';
import { recommendedKey } from '../browse';
import { Catalogue } from '../exploreTab/Catalogue';
import { loadedClasses } from '../exploreTab/matchingClasses';
import { SearchBar } from '../exploreTab/SearchBar';
import { SearchResults } from '../exploreTab/SearchResults';
import { useClassSearch } from '../exploreTab/useClassSearch';
import { useExploreSections } from '../exploreTab/useExploreSections';
import { useLoyalty } from '../exploreTab/useLoyalty';
import { useRescheduling } from '../exploreTab/useRescheduling';

/** The class catalogue. */
export function ExploreClasses() {
  const dispatch = useAppDispatch();
  const child = useAppSelector(({ kids }) => recommendedKey(kids.kid));
  const catalogue = useExploreSections();
  const { sections, isLoaded, tryAgain, reloadBookmarks } = catalogue;
  const updateBookmark = useCallback(
    (favorite: 0 | 1, { id }: { id: number }) => dispatch(updateClassBookmark(favorite, id)),
    [dispatch],
  );
  const loyalty = useLoyalty(sections.teachers);
  const { rescheduleClick, popups } = useRescheduling(isLoaded);
  const search = useClassSearch(() => loadedClasses(sections, child), reloadBookmarks);
  useEffect(hideLaunchImage, []);

  return (
    <ReachScroll style={styles.page} contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
      <SearchBar search={search} />
      {search.isOpen ? (
        <SearchResults search={search} updateBookmark={updateBookmark} />
      ) : (
        <>
          {loyalty.banner}
          <Catalogue
            sections={sections}
            isLoaded={isLoaded}
            tryAgain={tryAgain}
            updateBookmark={updateBookmark}
            rescheduleClick={rescheduleClick}
          />
        </>
      )}
      {popups}
      {loyalty.explanation}
    </ReachScroll>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.background },
  content: { paddingHorizontal: 14, paddingBottom: 24, gap: 10 },
});
