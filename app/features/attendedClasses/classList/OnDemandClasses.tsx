import { StyleSheet, View } from 'react-native';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { navigate } from '../../../core/navigation/service';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { DefaultText } from '../../../widgets';
import { CardList } from '../../../widgets/CardRow';
import { PagedList } from '../../../widgets/lists/PagedList';
import { usePager } from '../../../widgets/lists/usePager';
import { ClassHeaderComponent } from '../../classCatalogue/widgets/ClassHeaderComponent';
import type { MyClassesView } from '../enrolledClasses';
import { fetchEnrolledPage } from '../enrolledPages';
import type { ScheduleSessionRow } from '../records';
import { MyPurchaseCard, OnDemandContinueWatchCard } from './onDemandCards';

interface OnDemandClassesProps {
  view: MyClassesView;
  /** When this changes, the list is loaded again. */
  version: string;
  onReview: (classObj: ScheduleSessionRow) => void;
}

const PAGE_SIZE = 5;

/** The user's on-demand classes: those begun in a row, then all. */
export function OnDemandClasses({ view: { ondemand = [], watching = [] }, version, onReview }: OnDemandClassesProps) {
  const dispatch = useAppDispatch();
  const enrolments = useAppSelector(({ learn }) => learn.myClassesObj);
  const reviewStatus = useAppSelector(({ learn }) => learn.myClassesReviewStatus);
  const { rows, loading, loadMore } = usePager({
    list: version,
    pageSize: PAGE_SIZE,
    first: { rows: ondemand, received: enrolments.ondemand?.length ?? 0 },
    load: (offset) => dispatch(fetchEnrolledPage({ list: 'ondemand', offset, pagecount: PAGE_SIZE })),
  });

  // the list begins with what is stored, which is brought up to date a little later
  const present = new Map(ondemand.map((row) => [row.classes_schedule_id, row]));
  const shown = rows.map((row) => present.get(row.classes_schedule_id) ?? row);

  if (rows.length === 0 && watching.length === 0) {
    return <DefaultText title={strings('no_ondemand_classes')} style={styles.none} />;
  }
  const open = (classObj: ScheduleSessionRow, myClassObj: object | undefined) =>
    navigate('MyClassDetails', { class: classObj, scheduleSessions: [], myClassObj });
  const shared = (classObj: ScheduleSessionRow) => ({
    classObj,
    userReviewFlag: reviewStatus[classObj.id]?.reviewFlag === 1,
    reviewPopup: () => onReview(classObj),
  });

  const begun = watching.length > 0 && (
    <View>
      <ClassHeaderComponent
        title={strings('461')}
        onPress={() => navigate('BrowseClassesList', { classes: watching, title: strings('461'), parent: 'watching' })}
      />
      <CardList
        tabIndex={0}
        data={watching}
        keyExtractor={({ id }) => String(id)}
        style={styles.row}
        contentContainerStyle={styles.cards}
        renderItem={({ item }) => (
          <OnDemandContinueWatchCard
            {...shared(item)}
            navigateToClassDetails={() =>
              open(
                item,
                enrolments.watching?.find(({ class_id }) => class_id === item.id),
              )
            }
          />
        )}
      />
    </View>
  );
  return (
    <PagedList
      data={shown}
      keyExtractor={({ classes_schedule_id }) => String(classes_schedule_id)}
      loading={loading}
      onMore={loadMore}
      contentContainerStyle={styles.list}
      ListHeaderComponent={
        <>
          {begun}
          {rows.length > 0 && <ClassHeaderComponent title={strings('462')} />}
        </>
      }
      renderItem={({ item }) => <MyPurchaseCard {...shared(item)} navigateToClassDetails={() => open(item, item)} />}
    />
  );
}

const EDGE = 16;

const styles = StyleSheet.create({
  none: { margin: 30, textAlign: 'center', color: COLORS.gray_text_color, fontSize: FONTSIZE.titleSize },
  list: { padding: EDGE, paddingBottom: 110, gap: 14 }, // the last card scrolls clear of the assistant
  row: { marginHorizontal: -EDGE },
  cards: { paddingHorizontal: EDGE, paddingBottom: 8, gap: 15 },
});
