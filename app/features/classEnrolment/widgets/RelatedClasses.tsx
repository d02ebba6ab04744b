import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { pushScreen } from '../../../core/navigation/service';
import { useAppDispatch } from '../../../core/store/hooks';
import type { ClassFields } from '../../../data/database/records';
import { CardList } from '../../../widgets/CardRow';
import { updateClassBookmark } from '../../classCatalogue/bookmarks';
import type { JoinedClass } from '../../classCatalogue/records';
import { ExploreClassCards } from '../../classCatalogue/widgets/ExploreClassCards';
import { fetchRelatedClasses } from '../relatedClasses';
import { ClassSectionTitle } from './ClassSectionTitle';

/** The other classes of a class's topic; nothing without any. Each opens in a page of its own. */
export function RelatedClasses({ selectedClass }: { selectedClass: Pick<ClassFields, 'id' | 'classes_topic_id'> }) {
  const dispatch = useAppDispatch();
  const classes = useRelatedClasses(selectedClass);
  if (classes.length === 0) return null;
  return (
    <View>
      <View style={styles.band} />
      <View style={styles.title}>
        <ClassSectionTitle title={strings('related_classes')} />
      </View>
      <CardList
        tabIndex={0}
        data={classes}
        keyExtractor={({ id }) => String(id)}
        contentContainerStyle={styles.cards}
        renderItem={({ item }) => (
          <ExploreClassCards
            classObj={item}
            cardType="on-demand"
            onPress={(related) => pushScreen('ClassDetails', { class: related })}
            updateBookmark={(favorite, { id }) => dispatch(updateClassBookmark(favorite, id))}
          />
        )}
      />
    </View>
  );
}

function useRelatedClasses({ id, classes_topic_id }: Pick<ClassFields, 'id' | 'classes_topic_id'>): JoinedClass[] {
  const dispatch = useAppDispatch();
  const [classes, setClasses] = useState<JoinedClass[]>([]);
  useEffect(() => {
    let isShown = true;
    setClasses([]);
    dispatch(fetchRelatedClasses({ id, classes_topic_id })).then((related) => isShown && setClasses(related));
    return () => {
      isShown = false;
    };
  }, [id, classes_topic_id, dispatch]);
  return classes;
}

const styles = StyleSheet.create({
  band: { height: 7, marginVertical: 15, backgroundColor: COLORS.paleGreyFive },
  title: { paddingHorizontal: 16, marginBottom: 10 },
  cards: { paddingHorizontal: 16, paddingBottom: 8, gap: 12 },
});
