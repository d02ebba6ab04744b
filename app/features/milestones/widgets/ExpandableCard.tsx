import { memo, useMemo, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { getMilestoneColor } from '../../../config/catalogue/categoryLooks';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { replaceSpecialChars } from '../../../core/helpers/texts';
import { useAppSelector } from '../../../core/store/hooks';
import { isTablet } from '../../../platform/device';
import { Card, CategoryImage, DefaultText, Line } from '../../../widgets';
import { HtmlView } from '../../../widgets/html/HtmlView';
import { Icon } from '../../../widgets/icons/Icon';
import { Touchable } from '../../../widgets/Touchable';
import { activitiesOf } from '../../children/programDays';
import type { ExerciseRecord } from '../../program/exercises';
import { isOtherDevelopment } from '../checklist';
import { shortDay } from '../dayText';
import type { MilestoneRecord } from '../milestones';
import { hasMilestoneAccess, isReached, recordOf } from '../selectors';
import { RelatedActivitiesCard } from './RelatedActivitiesCard';

interface ExpandableCardProps {
  milestone: MilestoneRecord;
  /** The title of its section. */
  category: string;
  onCheckClick: (checked: boolean, milestone: MilestoneRecord) => void;
  onEditClick: (milestone: MilestoneRecord) => void;
  _navRelatedActivity: (activity: ExerciseRecord, milestone: MilestoneRecord) => void;
  onActivityLongPress: (activity: ExerciseRecord) => void;
  /** The milestones whose activities are shown. The screen keeps them, because a card out of view is removed. */
  unfolded: Set<number>;
}

/**
 * A milestone of the checklist, with the activities that train it. It reads the child's record itself, so that a tick
 * redraws this card alone.
 */
export const ExpandableCard = memo(function ExpandableCard({ category, ...props }: ExpandableCardProps) {
  const { milestone } = props;
  if (!isOtherDevelopment(category)) return <TickableCard {...props} />;
  return (
    <Card style={styles.card}>
      <View style={styles.titleRow}>
        <CategoryImage category={milestone.category} size={18} />
        <Title milestone={milestone} />
      </View>
    </Card>
  );
});

function TickableCard({ milestone, onCheckClick, ...on }: Omit<ExpandableCardProps, 'category'>) {
  const hasAccess = useAppSelector(hasMilestoneAccess);
  const reached = useAppSelector((state) => isReached(recordOf(state, milestone.id)));
  return (
    <Card style={styles.card}>
      {hasAccess ? (
        <Touchable
          role="checkbox"
          aria-checked={reached}
          label={replaceSpecialChars(milestone.title)}
          onPress={() => onCheckClick(!reached, milestone)}
          style={styles.titleRow}
        >
          <View style={styles.box}>
            {reached && <Icon name="check" size={18} color={getMilestoneColor(milestone.category)} />}
          </View>
          <Title milestone={milestone} />
        </Touchable>
      ) : (
        <View style={styles.titleRow}>
          <Title milestone={milestone} />
        </View>
      )}
      <Footer milestone={milestone} hasAccess={hasAccess} {...on} />
    </Card>
  );
}

const Title = memo(function Title({ milestone }: { milestone: MilestoneRecord }) {
  const html = (milestone.title ?? '').replaceAll('[b]', '<b>').replaceAll('[/b]', '</b>');
  return (
    <View style={styles.title}>
      <HtmlView html={html} style={styles.titleText} />
    </View>
  );
});

type FooterProps = Pick<
  ExpandableCardProps,
  'milestone' | 'onEditClick' | '_navRelatedActivity' | 'onActivityLongPress' | 'unfolded'
> & {
  hasAccess: boolean;
};

function Footer({ milestone, hasAccess, unfolded, onEditClick, ...on }: FooterProps) {
  const related = useAppSelector(({ exercises }) =>
    exercises.exercises.length > 0 ? exercises.relatedActivities[milestone.id] : undefined,
  );
  const [isOpen, setOpen] = useState(unfolded.has(milestone.id));
  const toggle = () => {
    if (isOpen) unfolded.delete(milestone.id);
    else unfolded.add(milestone.id);
    setOpen(!isOpen);
  };
  const hasRelated = related !== undefined && related.length > 0;
  return (
    <>
      {hasRelated && isOpen && (
        <RelatedActivities
          ids={related}
          onPress={(activity) => on._navRelatedActivity(activity, milestone)}
          onLongPress={on.onActivityLongPress}
        />
      )}
      {(hasRelated || hasAccess) && <Line color={COLORS.separator} />}
      <View style={styles.footer}>
        {hasRelated && <Toggle isOpen={isOpen} onPress={toggle} />}
        {hasRelated && hasAccess && <View style={styles.divider} />}
        {hasAccess && <DateLink milestone={milestone} onPress={() => onEditClick(milestone)} />}
      </View>
    </>
  );
}

interface RelatedActivitiesProps {
  ids: number[];
  onPress: (activity: ExerciseRecord) => void;
  onLongPress: (activity: ExerciseRecord) => void;
}

function RelatedActivities({ ids, onPress, onLongPress }: RelatedActivitiesProps) {
  const catalogue = useAppSelector(({ exercises }) => exercises.exercises);
  const activities = useMemo(() => activitiesOf(ids, catalogue), [ids, catalogue]);
  return (
    <ScrollView horizontal style={styles.strip} contentContainerStyle={styles.stripContent}>
      {activities.map((activity) => (
        <RelatedActivitiesCard
          key={activity.id}
          activity={activity}
          _navRelatedActivity={onPress}
          onActivityLongPress={onLongPress}
        />
      ))}
    </ScrollView>
  );
}

const Toggle = ({ isOpen, onPress }: { isOpen: boolean; onPress: () => void }) => (
  <Touchable aria-expanded={isOpen} onPress={onPress} style={[styles.part, styles.shrinks]}>
    <Icon
      name={isOpen ? 'chevron-up' : 'chevron-down'}
      size={isTablet ? 24 : 20}
      color={isOpen ? COLORS.grossMotorTint : COLORS.milestoneHideTitleColor}
    />
    <DefaultText
      title={strings(isOpen ? 'hide_related_activities' : 'show_related_activities')}
      fontScaling={false}
      numberOfLines={1}
      style={[styles.footerText, styles.related, isOpen && styles.openText]}
    />
  </Touchable>
);

function DateLink({ milestone, onPress }: { milestone: MilestoneRecord; onPress: () => void }) {
  const language = useAppSelector((state) => state.language.language);
  const record = useAppSelector((state) => recordOf(state, milestone.id));
  const day = isReached(record) && record?.d;
  return (
    <Touchable onPress={onPress} style={styles.part}>
      <Image
        source={require('../../../../src/assets/images/v4/calendar.png')}
        tintColor={COLORS.milestoneHideTitleColor}
        style={styles.calendar}
      />
      <DefaultText
        title={day ? `${strings('milestone_reached_on')} ${shortDay(day, language)}` : strings('milestone_date')}
        fontScaling={false}
        style={styles.footerText}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 10, marginBottom: 10, padding: 0 },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-start', gap: 12, padding: 12 },
  box: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 3,
    borderColor: COLORS.inactiveIcons,
  },
  title: { flex: 1 },
  titleText: { fontSize: FONTSIZE.subTitleSize, color: COLORS.titleText },
  strip: { height: isTablet ? 270 : 160, backgroundColor: COLORS.gray97 },
  stripContent: { gap: 10, padding: 10 },
  footer: { flexDirection: 'row', justifyContent: 'center' },
  part: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 4,
  },
  shrinks: { flexShrink: 1 },
  divider: { width: 1, height: 30, alignSelf: 'center', backgroundColor: COLORS.separator },
  footerText: {
    fontFamily: FONTS.SFUITextRegular,
    fontSize: FONTSIZE.bodyText,
    color: COLORS.milestoneHideTitleColor,
  },
  related: { flexShrink: 1, fontSize: FONTSIZE.headerSubTitle },
  openText: { color: COLORS.milestoneExpandTitleColor },
  calendar: { width: 22, height: 22 },
});
