import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { counted, strings } from '../../../config/strings';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { ClassType } from '../../../data/database/records';
import { DefaultText } from '../../../widgets';
import { ReachRow } from '../../../widgets/lists/ReachScroll';
import { Spinner } from '../../../widgets/Spinner';
import { StatusText } from '../../../widgets/StatusText';
import { Touchable } from '../../../widgets/Touchable';
import { ofType } from '../cardRules';
import { navigateToClassDetails } from '../viewClass';
import type { OnBookmark } from '../widgets/classParts';
import { UpcomingClassCard } from '../widgets/UpcomingClassCard';
import { RESULT_TYPES } from './matchingClasses';
import type { ClassSearch, SearchResult } from './useClassSearch';

const label = (type: ClassType) => strings(type === 'live' ? 'live' : type === 'private' ? '464' : '460');

interface SearchResultsProps {
  search: ClassSearch;
  updateBookmark: OnBookmark<SearchResult>;
}

/** What was found, by the kind of class. */
export function SearchResults({ search, updateBookmark }: SearchResultsProps) {
  const { classes, type: shown } = search.results;
  return (
    <View style={styles.page}>
      <View role="tablist" style={styles.tabs}>
        {RESULT_TYPES.map((type) => (
          <Touchable
            key={type}
            role="tab"
            aria-selected={type === shown}
            onPress={() => search.selectType(type)}
            style={styles.tab}
          >
            <DefaultText
              title={`${label(type)}(${ofType(classes, type).length})`}
              fontScaling={false}
              style={[styles.label, type === shown && styles.chosen]}
            />
          </Touchable>
        ))}
      </View>
      <Count {...search} />
      <Found search={search} updateBookmark={updateBookmark} />
    </View>
  );
}

function Count({ isSearching, results: { classes, isFromServer } }: ClassSearch) {
  const isConnected = useAppSelector((state) => state.network.isConnected);
  const isCutOff = !isFromServer && !isConnected; // then no other word helps
  const nothing = strings(isCutOff ? 'network_error' : 'no_class_found');
  const count = classes.length;
  return (
    <StatusText
      title={isSearching ? undefined : count === 0 ? nothing : counted(count, 'classes_found')}
      unseen={count > 0}
      style={styles.nothing}
    />
  );
}

function Found({ search, updateBookmark }: SearchResultsProps) {
  const dispatch = useAppDispatch();
  const { classes, type, isFromServer } = search.results;
  if (search.isSearching) return <Spinner />;
  return ofType(classes, type).map((classObj) => (
    <ReachRow key={classObj.id}>
      <UpcomingClassCard
        classObj={classObj}
        onPress={() => dispatch(navigateToClassDetails(classObj, isFromServer))}
        updateBookmark={updateBookmark}
      />
    </ReachRow>
  ));
}

const styles = StyleSheet.create({
  page: { gap: 12, paddingVertical: 8 },
  tabs: { flexDirection: 'row', justifyContent: 'space-between' },
  tab: { flexShrink: 1, paddingHorizontal: 4 },
  label: { color: COLORS.gray_text_color, fontSize: FONTSIZE.bodyText, fontFamily: FONTS.SFUITextMedium },
  chosen: { color: COLORS.hamburgerBlue, fontFamily: FONTS.SFUITextBold },
  nothing: { marginTop: 40, color: COLORS.reminder_text, fontSize: FONTSIZE.titleSize, textAlign: 'center' },
});
