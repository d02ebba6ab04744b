import { useMemo } from 'react';
import { strings } from '../../../config/strings';
import { useToday } from '../../../core/clock';
import { useFrontSelector } from '../../../core/store/useFrontSelector';
import { isTablet } from '../../../platform/device';
import { ContentAwaited } from '../../../widgets/ContentAwaited';
import { calculatePregnancyWeek, countedAge, isOlderByBirth, isUnborn } from '../../children/ages';
import { selectedKid } from '../../children/selectors';
import { milestonesKind } from '../contentKinds';
import { CategoryProgressGraph } from '../reports/CategoryProgressGraph';
import { ChildReport } from '../reports/ChildReport';
import { HistoricalProgressGraph } from '../reports/HistoricalProgressGraph';
import {
  _wl_kidStatsMilestones,
  _wl_milestonesCount,
  milestonesByCategory,
  monthValues,
  reportMonth,
} from '../reports/milestoneStats';
import { ChartCard, ReportPage, Separator } from '../reports/ReportPage';
import { SummaryCard } from '../reports/SummaryCard';

const GOOD = 66;

/** What the selected child has reached, by category and month by month. */
export const MyChildMilestones = () => (
  <ChildReport report="milestones">
    <MilestoneReport />
  </ChildReport>
);

function MilestoneReport() {
  useToday(); // ages and weeks go on while the report is open
  const kid = useFrontSelector(selectedKid);
  const kids = useFrontSelector((state) => state.kids._wl_kids);
  const kidsMilestones = useFrontSelector((state) => state.kidsMilestones);
  const catalogue = useFrontSelector((state) => state.milestones.milestones);
  const language = useFrontSelector((state) => state.language.language);
  const counts = useMemo(() => _wl_milestonesCount(catalogue), [catalogue]);

  const awaited = catalogue.length === 0 && <ContentAwaited kind={milestonesKind} />;

  const age = countedAge(kid && kids[kid.id]);
  const reached = _wl_kidStatsMilestones(kidsMilestones, kids, kid?.id);
  const isOlder = isOlderByBirth(kid);
  const expected = kid && isUnborn(kid) ? calculatePregnancyWeek(kid.duedate || kid.dob) : undefined;
  const month = expected ?? `${strings('month')} ${age}`;
  const adjusted = kid?.duedate && !expected ? strings('adjusted_age') : '';

  const thisMonth = { number: String(reached.months[reportMonth(age)] ?? 0), lines: [month, adjusted] };
  const all = {
    number: String(reached.total),
    lines: [strings(isTablet ? 'total_milestonesTab' : 'total_milestones')],
  };
  return (
    <ReportPage isOlder={isOlder} period={`(${strings('this_month')})`}>
      <SummaryCard
        cardTitle={strings('mileStones_reached')}
        img={require('../../../../src/assets/images/v4/milestone.png')}
        boxes={isOlder ? [all] : [thisMonth, all]}
      />
      <Separator />
      {!isOlder && (
        <>
          <ChartCard
            title={strings('by_category')}
            subtitle={`${month} ${adjusted}`.trim()}
            footer={`% ${strings('completed')}`}
          >
            {awaited || <CategoryProgressGraph data={milestonesByCategory(age, language, reached, counts)} />}
          </ChartCard>
          <Separator />
        </>
      )}
      <ChartCard
        title={strings('historical_summary')}
        subtitle={`% ${strings('of_Milestones_Reached_by_Month')}`}
        footer={strings('month')}
      >
        {awaited || <HistoricalProgressGraph bars={monthValues(reached, counts)} month={age} cutOff={GOOD} />}
      </ChartCard>
    </ReportPage>
  );
}
