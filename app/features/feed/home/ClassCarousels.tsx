import { StyleSheet, View } from 'react-native';
import { strings } from '../../../config/strings';
import { report } from '../../../core/analytics/report';
import { navigate } from '../../../core/navigation/service';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { AppThunk } from '../../../core/store/types';
import { CardRow } from '../../../widgets/CardRow';
import { updateClassBookmark } from '../../classCatalogue/bookmarks';
import type { ListName } from '../../classCatalogue/classLists';
import type { ExploreSections } from '../../classCatalogue/explore';
import type { JoinedClass } from '../../classCatalogue/records';
import { ClassHeaderComponent } from '../../classCatalogue/widgets/ClassHeaderComponent';
import { getDynamicHeight } from '../../classCatalogue/widgets/cardSizes';
import { type CardType, ExploreClassCards } from '../../classCatalogue/widgets/ExploreClassCards';
import { SeeAllTile } from '../../classCatalogue/widgets/SeeAllTile';
import { EDGE } from './feedEdge';

interface Section {
  list: 'upcoming' | 'ondemand' | 'recentlyAddedClasses';
  total: 'upcoming_total' | 'ondemand_total' | 'recently_added_total';
  heading: Parameters<typeof strings>[0];
  /** The title of the full list. */
  title: Parameters<typeof strings>[0];
  /** What the full list calls its section. */
  parent: ListName;
  cardType: CardType;
  events: string[];
}

const SECTIONS: Section[] = [
  {
    list: 'upcoming',
    total: 'upcoming_total',
    heading: 'upcoming_live_classes',
    title: 'upcoming_classes',
    parent: 'upcoming',
    cardType: 'upcoming',
    events: ['wl_feed_live_carousel_click'],
  },
  {
    list: 'ondemand',
    total: 'ondemand_total',
    heading: 'on_demand_class',
    title: 'on_demand_class',
    parent: 'onDemand',
    cardType: 'on-demand',
    events: ['wl_feed_ondemand_carousel_click'],
  },
  {
    list: 'recentlyAddedClasses',
    total: 'recently_added_total',
    heading: 'recently_added',
    title: 'recently_added',
    parent: 'recentlyAdded',
    cardType: 'recommend',
    events: ['wl_feed_added_carousel_click', 'wl_explore_added'],
  },
];

/** Fewer fit on the screen. */
const SEE_ALL_FROM = 3;

const openClass =
  (opened: JoinedClass, events: string[]): AppThunk =>
  (dispatch) => {
    for (const name of events) dispatch(report(name));
    navigate('ClassDetails', { class: opened });
  };

/** Classes to come, to watch at any time, and new ones: a row for each kind that has any. */
export const ClassCarousels = (lists: ExploreSections) => (
  <View style={styles.sections}>
    {SECTIONS.map((section) => (
      <ClassRow key={section.list} section={section} classes={lists[section.list] ?? []} />
    ))}
  </View>
);

function ClassRow({ section, classes }: { section: Section; classes: JoinedClass[] }) {
  const dispatch = useAppDispatch();
  const total = useAppSelector((state) => state.learn.lmsObj[section.total] ?? 0);
  if (classes.length === 0) return null;
  const hasMore = total >= SEE_ALL_FROM;
  const seeAll = () =>
    navigate('BrowseClassesList', { classes, title: strings(section.title), parent: section.parent });
  return (
    <View>
      <ClassHeaderComponent title={strings(section.heading)} link="see_all" onPress={hasMore ? seeAll : undefined} />
      <CardRow edge={EDGE} contentContainerStyle={styles.cards}>
        {classes.map((one) => (
          <ExploreClassCards
            key={one.id}
            classObj={one}
            cardType={section.cardType}
            onPress={() => dispatch(openClass(one, section.events))}
            updateBookmark={(favorite) => dispatch(updateClassBookmark(favorite, one.id))}
          />
        ))}
        {hasMore && (
          <SeeAllTile
            title={strings(section.heading)}
            count={total}
            height={getDynamicHeight(section.cardType)}
            onPress={seeAll}
          />
        )}
      </CardRow>
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { paddingBottom: 6 },
  sections: { gap: 14 },
});
