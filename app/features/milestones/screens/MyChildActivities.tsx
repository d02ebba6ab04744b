import { StyleSheet } from 'react-native';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { useToday } from '../../../core/clock';
import { useFrontSelector } from '../../../core/store/useFrontSelector';
import { DefaultText } from '../../../widgets';
import { ContentAwaited } from '../../../widgets/ContentAwaited';
import { countedAge, isOlderByBirth } from '../../children/ages';
import { selectedKid } from '../../children/selectors';
import { activitiesKind } from '../../program/contentKinds';
import {
  _wl_kidStats,
  _wl_kidStatsTotal,
  activitiesByCategory,
  WEEKLY_TARGET,
  weekValues,
} from '../reports/activityStats';
import { CategoryProgressGraph } from '../reports/CategoryProgressGraph';
import { ChildReport } from '../reports/ChildReport';
import { wholePercentage } from '../reports/categories';
import { ChartCard, ReportPage, Separator } from '../reports/ReportPage';
import { SummaryCard } from '../reports/SummaryCard';
import { WeeklyChart } from '../reports/WeeklyChart';

/** The activities that the selected child has completed, against a weekly target. */
export const MyChildActivities = () => (
  <ChildReport report="activities">
    <ActivityReport />
  </ChildReport>
);

function ActivityReport() {
  useToday(); // ages and weeks go on while the report is open
  const kid = useFrontSelector(selectedKid);
  const record = useFrontSelector(({ kids }) => kid && kids._wl_kids[kid.id]);
  const history = useFrontSelector((state) => state.kids._wl_history);
  const programs = useFrontSelector(({ kids }) => kid && kids._wl_today.past?.[kid.id]);
  const catalogue = useFrontSelector((state) => state.exercises.exercises);
  const language = useFrontSelector((state) => state.language.language);

  const done = _wl_kidStats(history, kid?.id, catalogue);
  const planned = _wl_kidStatsTotal(programs ?? {}, catalogue);
  const isOlder = isOlderByBirth(kid);
  const count = done.weeks.at(-1) ?? 0;

  const completed = {
    number: String(count),
    of: isOlder ? undefined : strings('of_35'),
    lines: [strings('activities_completed')],
  };
  const share = { number: `${wholePercentage(count, WEEKLY_TARGET)}%`, lines: [strings('of_Weekly_Target')] };
  return (
    <ReportPage isOlder={isOlder} period={strings('this_week')}>
      <SummaryCard
        cardTitle={strings('overall_progress')}
        img={require('../../../../src/assets/images/v4/activity.png')}
        boxes={isOlder ? [completed] : [completed, share]}
      />
      <Separator />
      {!isOlder && (
        <>
          <ChartCard
            title={strings('by_category')}
            subtitle={strings('completed_activities_by_category_vs_weekly_traget')}
            footer={`% ${strings('completed')}`}
          >
            {catalogue.length === 0 ? (
              <ContentAwaited kind={activitiesKind} />
            ) : (
              <CategoryProgressGraph
                data={activitiesByCategory(countedAge(record), language, done, planned)}
                enableDashedLine
              />
            )}
          </ChartCard>
          <Target />
          <Separator />
        </>
      )}
      <ChartCard
        title={strings('historical_summary')}
        subtitle={strings('number_of_completed_activities_vs_weekly_target')}
        footer={strings('Week_Ending')}
      >
        <WeeklyChart points={weekValues(done, language)} />
      </ChartCard>
      <Target />
    </ReportPage>
  );
}

const Target = () => <DefaultText title={strings('Target_number_of_completed_activities')} style={styles.target} />;

const styles = StyleSheet.create({
  target: { marginTop: 12, textAlign: 'center', fontSize: FONTSIZE.bodyText, color: COLORS.subtext },
});
