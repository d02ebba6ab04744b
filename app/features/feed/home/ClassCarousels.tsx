import { ImageBackground, StyleSheet, View } from 'react-native';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { report } from '../../../core/analytics/report';
import { navigate } from '../../../core/navigation/service';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { AppThunk } from '../../../core/store/types';
import { DefaultText } from '../../../widgets';
import { CardRow } from '../../../widgets/CardRow';
import { Icon } from '../../../widgets/icons/Icon';
import { Touchable } from '../../../widgets/Touchable';
import { updateClassBookmark } from '../../classCatalogue/bookmarks';
import type { ExploreSections } from '../../classCatalogue/explore';
import type { JoinedClass } from '../../classCatalogue/records';
import { ClassHeaderComponent } from '../../classCatalogue/widgets/ClassHeaderComponent';
import { getDynamicHeight } from '../../classCatalogue/widgets/cardSizes';
import { type CardType, ExploreClassCards } from '../../classCatalogue/widgets/ExploreClassCards';
import { EDGE } from './feedEdge';

interface Section {
  list: 'upcoming' | 'ondemand' | 'recentlyAddedClasses';
  total: 'upcoming_total' | 'ondemand_total' | 'recently_added_total';
  heading: Parameters<typeof strings>[0];
  /** The title of the full list. */
  title: Parameters<typeof strings>[0];
  /** What the full list calls its section. */
  parent: string;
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
        {hasMore && <SeeAllTile total={total} height={getDynamicHeight(section.cardType)} onPress={seeAll} />}
      </CardRow>
    </View>
  );
}

const SeeAllTile = ({ total, height, onPress }: { total: number; height: number; onPress: () => void }) => {
  const text = `${strings('see_all')} (${total})`;
  return (
    <Touchable label={text} onPress={onPress}>
      <ImageBackground
        source={require('../../../../src/assets/images/v4/seeAllTile.png')}
        style={[styles.end, { height }]}
        imageStyle={styles.endPicture}
      >
        <DefaultText title={text} style={styles.endText} />
        <Icon name="chevron-right" size={20} color={COLORS.primary} />
      </ImageBackground>
    </Touchable>
  );
};

const styles = StyleSheet.create({
  cards: { paddingBottom: 6 },
  sections: { gap: 14 },
  end: {
    width: 180,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    padding: 10,
    borderRadius: 8,
    backgroundColor: '#D3E3EE',
  },
  endPicture: { width: '100%', height: '100%', borderRadius: 8 },
  endText: { color: COLORS.primary, fontSize: FONTSIZE.titleSize },
});
