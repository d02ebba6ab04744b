import { memo, useCallback, useDeferredValue, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getMilestoneColor } from '../../../config/catalogue/categoryLooks';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { useToday } from '../../../core/clock';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { AppThunk } from '../../../core/store/types';
import { CategoryImage, DefaultText, ProgressSpinner } from '../../../widgets';
import { ContentAwaited } from '../../../widgets/ContentAwaited';
import { SectionedList } from '../../../widgets/lists/SectionedList';
import { MonthCarousel } from '../../../widgets/MonthCarousel';
import { useActivityViews } from '../../activities/useActivityViews';
import { usePageEvent } from '../../activities/usePageEvent';
import { isOlderByBirth } from '../../children/ages';
import { nameOrBaby } from '../../children/childWords';
import { activitiesOf } from '../../children/programDays';
import { selectedKid } from '../../children/selectors';
import type { ExerciseRecord } from '../../program/exercises';
import { getMilestoneData, isOtherDevelopment, percentageOf } from '../checklist';
import { milestonesKind } from '../contentKinds';
import type { MilestoneRecord, MilestoneSection } from '../milestones';
import { MONTH_ENTRIES } from '../months';
import { hasMilestoneAccess, isReached, recordOf } from '../selectors';
import { ExpandableCard } from '../widgets/ExpandableCard';
import { useMilestoneMarks } from '../widgets/useMilestoneMarks';
import { useMonthEntry } from './useMonthEntry';

const pageEvent = () => 'wl_page_kids_milestones';

const NONE = -1;

const activitiesFor =
  (milestoneId: number): AppThunk<ExerciseRecord[]> =>
  (_, getState) => {
    const { relatedActivities, exercises } = getState().exercises;
    return activitiesOf(relatedActivities[milestoneId], exercises);
  };

/** The milestone checklist: what children reach month by month, to be ticked for the selected child. */
export function Milestones() {
  usePageEvent(pageEvent);
  const dispatch = useAppDispatch();
  const { index, setIndex, keepNext } = useMonthEntry();
  const listed = useDeferredValue(index, NONE); // the carousel is there, and answers, before the list is drawn
  const marks = useMilestoneMarks();
  const hasKids = useAppSelector(({ kids }) => kids.kids.length > 0);
  const views = useActivityViews(hasKids, keepNext);
  const open = useCallback(
    (activity: ExerciseRecord, { id }: MilestoneRecord) => views.open(activity, undefined, dispatch(activitiesFor(id))),
    [dispatch, views.open],
  );
  const [unfolded] = useState(() => new Set<number>());

  return (
    <View style={styles.screen}>
      <MonthCarousel entries={MONTH_ENTRIES} index={index} onChange={setIndex} />
      {listed !== NONE && (
        <Checklist
          key={listed}
          index={listed}
          onCheckClick={marks.onCheckClick}
          onEditClick={marks.onEditClick}
          onOpen={open}
          onPreview={views.preview}
          unfolded={unfolded}
        />
      )}
      {marks.element}
      {views.element}
    </View>
  );
}

interface ChecklistProps {
  index: number;
  onCheckClick: (checked: boolean, milestone: MilestoneRecord) => void;
  onEditClick: (milestone: MilestoneRecord) => void;
  onOpen: (activity: ExerciseRecord, milestone: MilestoneRecord) => void;
  onPreview: (activity: ExerciseRecord) => void;
  unfolded: Set<number>;
}

const Checklist = memo(function Checklist({ index, onOpen, onPreview, ...card }: ChecklistProps) {
  const catalogue = useAppSelector((state) => state.milestones.milestones);
  const sections = useMemo(() => getMilestoneData(catalogue, index), [catalogue, index]);
  return (
    <SectionedList
      sections={sections}
      keyExtractor={({ id }) => String(id)}
      contentContainerStyle={styles.list}
      ListHeaderComponent={<Heading />}
      ListEmptyComponent={catalogue.length === 0 ? <ContentAwaited kind={milestonesKind} /> : null}
      renderTitle={(section) => <SectionHeader section={section} />}
      renderItem={({ item, section }) => (
        <ExpandableCard
          milestone={item}
          category={section.title}
          {...card}
          _navRelatedActivity={onOpen}
          onActivityLongPress={onPreview}
        />
      )}
    />
  );
});

function Heading() {
  const kid = useAppSelector(selectedKid);
  useToday();
  if (!kid) return <View style={styles.heading} />;
  const kidName = nameOrBaby(kid);
  const text = isOlderByBirth(kid)
    ? strings('milestone_desc_olderkid', { kidName })
    : `${strings('milestone_desc')}\n${kidName} ${strings('reached')}`;
  return <DefaultText role="heading" aria-level={1} title={text} style={[styles.heading, styles.headingText]} />;
}

function SectionHeader({ section }: { section: MilestoneSection }) {
  const hasAccess = useAppSelector(hasMilestoneAccess);
  const reached = useAppSelector((state) => section.data.filter(({ id }) => isReached(recordOf(state, id))).length);
  const title = section.title.replaceAll('"', '');
  const color = getMilestoneColor(title);
  const percentage = percentageOf(reached, section.data.length);
  return (
    <View style={styles.section}>
      <CategoryImage category={title} size={20} />
      <DefaultText role="heading" aria-level={2} title={title} style={[styles.sectionTitle, { color }]} />
      {hasAccess && !isOtherDevelopment(title) && (
        <ProgressSpinner
          value={percentage}
          valueString={`${Math.round(percentage)}%`}
          progressColor={color}
          shadowColor={COLORS.separator}
          radius={20}
          borderWidth={3}
          style={styles.percentage}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.background },
  list: { paddingBottom: 110 }, // the last card scrolls clear of the assistant
  heading: { minHeight: 16 },
  headingText: {
    paddingVertical: 14,
    paddingHorizontal: 20,
    textAlign: 'center',
    fontFamily: FONTS.SFUITextMedium,
    fontSize: FONTSIZE.titleSizeHeading,
    lineHeight: FONTSIZE.titleSizeHeading * 1.35,
    color: COLORS.headerBlur,
  },
  section: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 52,
    paddingHorizontal: 14,
    backgroundColor: COLORS.background,
  },
  sectionTitle: { flex: 1, fontFamily: FONTS.SFUITextSemiBold, fontSize: FONTSIZE.headerTitle },
  percentage: { padding: 0, fontSize: FONTSIZE.categorySubText },
});
