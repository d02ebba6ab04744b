import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { shallowEqual } from 'react-redux';
import { report } from '../../../core/analytics/report';
import { navigate } from '../../../core/navigation/service';
import { useAppDispatch } from '../../../core/store/hooks';
import type { AppThunk } from '../../../core/store/types';
import { CardList } from '../../../widgets/CardRow';
import { ReachRow } from '../../../widgets/lists/ReachScroll';
import { goToClassRoom } from '../../attendedClasses/classRoom';
import { getCompletionProgress } from '../classSessions';
import type { JoinedClass } from '../records';
import { navigateToClassDetails } from '../viewClass';
import { ClassHeaderComponent } from '../widgets/ClassHeaderComponent';
import { getDynamicHeight } from '../widgets/cardSizes';
import type { OnBookmark } from '../widgets/classParts';
import { ExploreClassCards } from '../widgets/ExploreClassCards';
import { ClassShimmerPlaceholder } from '../widgets/placeholders';
import { SeeAllTile } from '../widgets/SeeAllTile';
import { type ClassSection, cardsOf } from './sections';

/** From the recently viewed classes a class opens without moving to their top. */
const openClass =
  ({ event, cardType }: ClassSection, classObj: JoinedClass): AppThunk =>
  (dispatch) => {
    dispatch(report(event));
    if (cardType === 'recentlyViewed') navigate('ClassDetails', { class: classObj });
    else dispatch(navigateToClassDetails(classObj));
  };

const openList = ({ classes = [], listTitle: title, parent }: ClassSection) =>
  navigate(parent === 'custom' ? 'CustomClassesList' : 'BrowseClassesList', { classes, title, parent });

/** The objects of the sections are new each time the tab is drawn; the classes in them stay the same. */
const isSameSection = ({ classes, ...before }: ClassSection, { classes: now, ...after }: ClassSection) =>
  shallowEqual(before, after) && shallowEqual(classes, now);

const isSame = (before: SectionRowProps, after: SectionRowProps) =>
  isSameSection(before.section, after.section) &&
  before.updateBookmark === after.updateBookmark &&
  before.rescheduleClick === after.rescheduleClick;

interface SectionRowProps {
  section: ClassSection;
  updateBookmark: OnBookmark<JoinedClass>;
  rescheduleClick: (classObj: JoinedClass) => void;
}

/** A heading over a row of classes. It is drawn again only when its own classes have changed. */
export const SectionRow = memo(function SectionRow({ section, updateBookmark, rescheduleClick }: SectionRowProps) {
  const dispatch = useAppDispatch();
  const { title, cardType, hasLink, total } = section;
  const card = (classObj: JoinedClass) => (
    <ExploreClassCards
      classObj={classObj}
      cardType={cardType}
      onPress={() => dispatch(openClass(section, classObj))}
      updateBookmark={updateBookmark}
      goToClassRoomClick={() => dispatch(goToClassRoom(classObj))}
      rescheduleClick={rescheduleClick}
      completionProgress={cardType === 'enrolled' ? Number(getCompletionProgress(classObj)) : undefined}
    />
  );
  return (
    <ReachRow>
      <ClassHeaderComponent title={title} link="see_all" onPress={hasLink ? () => openList(section) : undefined} />
      <CardList
        data={cardsOf(section)}
        keyExtractor={(classObj, at) => (classObj ? `${classObj.id} ${classObj.classes_schedule_id ?? ''}` : `${at}`)}
        renderItem={({ item }) => (item ? card(item) : <ClassShimmerPlaceholder cardType={cardType} />)}
        ListFooterComponent={
          total > 2 ? (
            <SeeAllTile
              title={title}
              count={total}
              height={getDynamicHeight(cardType)}
              onPress={() => openList(section)}
            />
          ) : null
        }
        style={rowStyles.row}
        contentContainerStyle={rowStyles.cards}
      />
    </ReachRow>
  );
}, isSame);

/** Cards reach to the edge of the screen, their shadows included. */
export const rowStyles = StyleSheet.create({
  row: { marginHorizontal: -14 },
  cards: { paddingHorizontal: 14, paddingTop: 2, paddingBottom: 8, gap: 12 },
});
