import { useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { COLORS } from '../../../config/constants';
import { counted, strings } from '../../../config/strings';
import { useToday } from '../../../core/clock';
import { today } from '../../../core/helpers/dates';
import { navigate } from '../../../core/navigation/service';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { AppThunk } from '../../../core/store/types';
import { LongList } from '../../../widgets/lists/LongList';
import { type SwipeAction, SwipeRow } from '../../../widgets/SwipeRow';
import { restingDays } from '../../children/marks';
import { activitiesOf } from '../../children/programDays';
import { selectedKid } from '../../children/selectors';
import type { ExerciseRecord } from '../../program/exercises';
import { isActionsPerformed } from '../../program/exercisesActions';
import { CardWithImage } from '../../program/widgets/CardWithImage';
import { TilesWithImage } from '../../program/widgets/TilesWithImage';
import { completions, getHistory, type HistoryList } from '../history';
import { saveMark } from '../recordOutcome';
import { type ActivityViews, useActivityViews } from '../useActivityViews';
import { useKidHistory } from '../useKidHistory';
import { usePageEvent } from '../usePageEvent';
import { HistoryTabs } from '../widgets/HistoryTabs';
import { ListHeading } from '../widgets/ListHeading';
import { listStyles } from '../widgets/listStyles';
import { NoActivities } from '../widgets/NoActivities';

const pageName = () => 'wl_page_kids_history';

const MOST_RECENT = 8;

/** Takes the mark of a list from an activity of the selected child. */
const withdraw =
  (activityId: number, list: HistoryList): AppThunk =>
  (dispatch, getState) => {
    const kid = selectedKid(getState());
    if (!kid) return;
    dispatch(saveMark(kid.id, activityId, list, -1, today()));
    dispatch(isActionsPerformed(!getState().exercises.actionsPerformed));
  };

/** What the parent has done, bookmarked and set aside for the selected child. */
export function History() {
  const dispatch = useAppDispatch();
  const language = useAppSelector((state) => state.language.language);
  const { catalogue, history } = useKidHistory();
  const [shown, setShown] = useState<HistoryList>('favorites');
  const day = useToday();
  // biome-ignore lint/correctness/useExhaustiveDependencies: activities rest by the day
  const lists = useMemo(() => getHistory(catalogue, history), [catalogue, history, day]);
  const views = useActivityViews(true);
  usePageEvent(pageName);

  const action = (activity: ExerciseRecord): SwipeAction => ({
    ...(shown === 'favorites'
      ? { label: strings('remove'), icon: 'trash-can-outline', color: COLORS.catSpeechTint }
      : { label: strings('reactivate'), icon: 'refresh', color: COLORS.grossMotorTint }),
    onPress: () => dispatch(withdraw(activity.id, shown)),
  });
  return (
    <View style={listStyles.screen}>
      <LongList
        data={lists[shown]}
        keyExtractor={({ id }) => `${shown} ${id}`}
        contentContainerStyle={listStyles.content}
        ListHeaderComponent={
          <>
            <RecentlyCompleted {...views} />
            <HistoryTabs selected={shown} onSelect={setShown} />
          </>
        }
        ListEmptyComponent={<NoActivities />}
        renderItem={({ item }) => (
          <View style={listStyles.row}>
            <SwipeRow of={language === 'es' ? item.title_es : item.title} actions={[action(item)]}>
              <TilesWithImage
                activity={item}
                showCategory
                parent="History"
                toodifficult={shown === 'advanced' ? counted(restingDays(history?.[item.id]?.hd), 'days') : undefined}
                onPress={() => views.open(item)}
                onLongPress={() => views.preview(item)}
              />
            </SwipeRow>
          </View>
        )}
      />
      {views.element}
    </View>
  );
}

function RecentlyCompleted({ open, preview }: ActivityViews) {
  const { catalogue, history } = useKidHistory();
  const recent = useMemo(() => {
    const ids = completions(history).slice(0, MOST_RECENT);
    return activitiesOf(
      ids.map(({ activityId }) => activityId),
      catalogue,
    );
  }, [catalogue, history]);
  return (
    <>
      <ListHeading
        title={strings('recently_completed')}
        link={strings('viewall')}
        onPress={() => navigate('CompletedActivityList')}
      />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
        {recent.map((activity) => (
          <CardWithImage
            key={activity.id}
            activity={activity}
            parent="History"
            onPress={() => open(activity)}
            onLongPress={() => preview(activity)}
          />
        ))}
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  cards: { gap: 10, paddingHorizontal: 10, paddingBottom: 14 },
});
