import { ImageBackground, ScrollView, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { commonProperties, sendToAll } from '../../../core/analytics/events';
import { navigate } from '../../../core/navigation/service';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { AppThunk } from '../../../core/store/types';
import { DefaultText } from '../../../widgets';
import { Icon } from '../../../widgets/icons/Icon';
import { Touchable } from '../../../widgets/Touchable';
import type { ExploreSections } from '../../classes/explore';
import type { JoinedClass } from '../../classes/records';
import { ClassTile } from '../widgets/ClassTile';

interface Section {
  list: 'upcoming' | 'ondemand' | 'recentlyAddedClasses';
  total: 'upcoming_total' | 'ondemand_total' | 'recently_added_total';
  heading: Parameters<typeof strings>[0];
  /** The title of the full list. */
  title: Parameters<typeof strings>[0];
  /** What the full list calls its section. */
  parent: string;
  events: string[];
}

const SECTIONS: Section[] = [
  {
    list: 'upcoming',
    total: 'upcoming_total',
    heading: 'upcoming_live_classes',
    title: 'upcoming_classes',
    parent: 'upcoming',
    events: ['wl_feed_live_carousel_click'],
  },
  {
    list: 'ondemand',
    total: 'ondemand_total',
    heading: 'on_demand_class',
    title: 'on_demand_class',
    parent: 'onDemand',
    events: ['wl_feed_ondemand_carousel_click'],
  },
  {
    list: 'recentlyAddedClasses',
    total: 'recently_added_total',
    heading: 'recently_added',
    title: 'recently_added',
    parent: 'recentlyAdded',
    events: ['wl_feed_added_carousel_click', 'wl_explore_added'],
  },
];

/** Fewer fit on the screen. */
const SEE_ALL_FROM = 3;

const openClass =
  (opened: JoinedClass, events: string[]): AppThunk =>
  (_, getState) => {
    for (const name of events) sendToAll(name, commonProperties(getState()));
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
  const seeAll = () =>
    navigate('BrowseClassesList', { classes, title: strings(section.title), parent: section.parent });
  return (
    <View>
      <View style={styles.header}>
        <DefaultText role="heading" title={strings(section.heading)} style={styles.heading} />
        {total >= SEE_ALL_FROM && (
          <Touchable role="link" label={`${strings('see_all')}: ${strings(section.heading)}`} onPress={seeAll}>
            <DefaultText title={strings('see_all')} style={styles.seeAll} />
          </Touchable>
        )}
      </View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {classes.map((one) => (
          <View key={one.id} style={styles.tile}>
            <ClassTile
              classObj={one}
              instructor={one.teacherName}
              onPress={() => dispatch(openClass(one, section.events))}
            />
          </View>
        ))}
        {total >= SEE_ALL_FROM && (
          <Touchable label={`${strings('see_all')} (${total})`} onPress={seeAll}>
            <ImageBackground
              source={require('../../../../src/assets/images/v4/seeAllTile.png')}
              style={styles.end}
              imageStyle={styles.endPicture}
            >
              <DefaultText title={`${strings('see_all')} (${total})`} style={styles.endText} />
              <Icon name="chevron-right" size={20} color={COLORS.primary} />
            </ImageBackground>
          </Touchable>
        )}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  sections: { gap: 14 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44 },
  heading: { color: COLORS.primary, fontFamily: FONTS.SFUITextBold, fontSize: FONTSIZE.subTitleSize },
  seeAll: { color: COLORS.gray_text_color, fontSize: FONTSIZE.titleSize, textAlign: 'right' },
  row: { gap: 10 },
  tile: { width: 300 },
  end: {
    width: 180,
    height: 110,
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
