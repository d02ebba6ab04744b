import { ScrollView, StyleSheet, View } from 'react-native';
import { COLORS, FONTS } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { report } from '../../../core/analytics/report';
import { navigate } from '../../../core/navigation/service';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { AppThunk } from '../../../core/store/types';
import type { StoredTeacher } from '../../../data/database/teachers';
import { DefaultText } from '../../../widgets';
import { CardList } from '../../../widgets/CardRow';
import { ReachRow } from '../../../widgets/lists/ReachScroll';
import { Touchable } from '../../../widgets/Touchable';
import type { AgeEntry, TopicEntry, TopicTagRecord } from '../records';
import { getTopicTileTitle } from '../topicTags';
import { useLanguage } from '../useClassLook';
import { BrowseByAgeCard } from '../widgets/BrowseByAgeCard';
import { ClassHeaderComponent } from '../widgets/ClassHeaderComponent';
import { MeetInstructors } from '../widgets/MeetInstructors';
import { ExpertShimmerPlaceholder, TopicShimmerPlaceholder } from '../widgets/placeholders';
import { SeeAllTile } from '../widgets/SeeAllTile';
import { rowStyles } from './SectionRow';

// The rows of the explore tab that hold no classes but ways to them.

const openTopic =
  (tag: TopicTagRecord, browseTopic: TopicEntry): AppThunk =>
  (dispatch, getState) => {
    dispatch(report('wl_classes_browsetopic_more'));
    const page = getState().learn.topics[tag.id];
    if (page) navigate('NewTopicsPage', { page, topicid: tag.id });
    else navigate('BrowseTopicDetails', { topic: tag, browseTopic });
  };

const AWAITED_TOPICS = [0, 1, 2, 3, 4];

export function TopicRow({ topics }: { topics?: TopicEntry[] }) {
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const tags = useAppSelector(({ learn }) => learn.topicTags);
  if (topics && !topics.some((entry) => tags.some(({ id }) => id === entry.classes_topic_id))) return null;
  return (
    <View>
      <ClassHeaderComponent title={strings('browseByTopic')} />
      <ScrollView
        horizontal
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        style={rowStyles.row}
        contentContainerStyle={rowStyles.cards}
      >
        {topics?.map((entry) => {
          const tag = tags.find(({ id }) => id === entry.classes_topic_id);
          return (
            tag && (
              <Touchable key={tag.id} onPress={() => dispatch(openTopic(tag, entry))} style={styles.topic}>
                <DefaultText
                  title={getTopicTileTitle(language, tag)}
                  numberOfLines={2}
                  fontScaling={false}
                  style={styles.topicTitle}
                />
              </Touchable>
            )
          );
        }) ?? AWAITED_TOPICS.map((place) => <TopicShimmerPlaceholder key={place} />)}
      </ScrollView>
    </View>
  );
}

/** Nothing until the ages are loaded. */
export function AgeRow({ ages = [] }: { ages?: AgeEntry[] }) {
  const dispatch = useAppDispatch();
  if (ages.length === 0) return null;
  const open = (browseByAge: AgeEntry) => {
    dispatch(report('wl_explore_byage'));
    navigate('BrowseTopicDetails', { browseByAge, isBrowseByAge: true });
  };
  return (
    <View>
      <ClassHeaderComponent title={strings('browse_by_age')} />
      <ScrollView
        horizontal
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        style={rowStyles.row}
        contentContainerStyle={styles.ages}
      >
        {ages.map((age) => age.type && <BrowseByAgeCard key={age.id} item={age} onPress={open} />)}
      </ScrollView>
    </View>
  );
}

const openInstructors = (teachers: StoredTeacher[] = []) => navigate('MeetOurInstructor', { teachers });

interface ExpertRowProps {
  teachers?: StoredTeacher[];
  /** How many the catalogue names; so many places wait for them. */
  expected: number;
  total: number;
}

export function ExpertRow({ teachers, expected, total }: ExpertRowProps) {
  const dispatch = useAppDispatch();
  const title = strings('meetOurExperts');
  const open = (teacher: StoredTeacher) => {
    dispatch(report('wl_explore_experts'));
    navigate('ExpertProfile', { teacher });
  };
  const places: (StoredTeacher | undefined)[] = teachers ?? Array.from({ length: expected });
  if (places.length === 0) return null;
  return (
    <ReachRow>
      <ClassHeaderComponent
        title={title}
        link="see_all"
        onPress={total === 1 || total === 2 ? undefined : () => openInstructors(teachers)}
      />
      <CardList
        data={places}
        keyExtractor={(teacher, at) => String(teacher?.id ?? `place ${at}`)}
        renderItem={({ item }) =>
          item?.first_name ? <MeetInstructors teacher={item} navToExpertProfile={open} /> : <ExpertShimmerPlaceholder />
        }
        ListFooterComponent={
          total > 2 ? (
            <SeeAllTile title={title} count={total} height={205} onPress={() => openInstructors(teachers)} />
          ) : null
        }
        style={rowStyles.row}
        contentContainerStyle={rowStyles.cards}
      />
    </ReachRow>
  );
}

const styles = StyleSheet.create({
  topic: { width: 130, height: 50, paddingHorizontal: 6, borderRadius: 6, backgroundColor: 'white' },
  topicTitle: { color: COLORS.titleText, fontSize: 13, fontFamily: FONTS.SFUITextMedium, textAlign: 'center' },
  ages: { paddingHorizontal: 14, paddingBottom: 8 },
});
