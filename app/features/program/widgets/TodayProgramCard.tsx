import { Image, StyleSheet } from 'react-native';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { formatDate, today } from '../../../core/helpers/dates';
import { navigate } from '../../../core/navigation/service';
import { useAppSelector } from '../../../core/store/hooks';
import { isTablet } from '../../../platform/device';
import { BodyText, ProgressSpinner } from '../../../widgets';
import { capitalize } from '../../../widgets/capitalize';
import { Touchable } from '../../../widgets/Touchable';
import { activitiesOf } from '../../children/programDays';
import type { KidRecord } from '../../children/records';
import type { ExerciseRecord } from '../exercises';
import { completionOfPast, completionOfToday } from '../progress';
import { NoProgram } from './NoProgram';
import { ProgramCard } from './ProgramCard';
import { TodayProgramItem } from './TodayProgramItem';

export interface ProgramPageHandlers {
  /** A tap on the title; the hint belongs to today's page. */
  onDailyProgramClick: (isToday: boolean) => void;
  onClickTodayProgram: (activity: ExerciseRecord, tdate: string) => void;
  onLongClickTodayProgram: (activity: ExerciseRecord) => void;
  _updateHistory: (activity: ExerciseRecord, done: boolean, tdate: string) => void;
}

interface TodayProgramCardProps extends ProgramPageHandlers {
  kid: KidRecord;
  tdate: string;
  minimized: boolean;
}

/** The name of a page: "Daily Program: Today", "Daily Program: Mar 9". */
export function programTitle(tdate: string, language: 'en' | 'es'): string {
  const now = today();
  if (tdate > now) return strings('daily_program') + strings('tomorrow_program');
  if (tdate === now) return strings('daily_program') + strings('today');
  return strings('daily_program') + capitalize(formatDate(tdate, 'MMM D', language));
}

/** A day of a child's program. */
export function TodayProgramCard({ kid, tdate, minimized, ...on }: TodayProgramCardProps) {
  const program = useAppSelector((state) => state.kids._wl_today.past?.[kid.id]?.[tdate]);
  const entries = useAppSelector((state) => state.kids._wl_history[kid.id]);
  const catalogue = useAppSelector((state) => state.exercises.exercises);
  const language = useAppSelector((state) => state.language.language);

  const now = today();
  const time = tdate < now ? 'past' : tdate === now ? 'today' : 'later';
  const done = Math.min(100, (time === 'today' ? completionOfToday : completionOfPast)(program, entries, tdate));
  const activities = activitiesOf(program, catalogue);
  return (
    <ProgramCard
      title={programTitle(tdate, language)}
      subtitle={time === 'today' ? strings('select_activities_for_a_day') : undefined}
      minimized={minimized}
      onPressTitle={() => on.onDailyProgramClick(time === 'today')}
      side={time === 'later' ? <MaterialsLink /> : <Circle percentage={done} />}
    >
      {activities.map((activity) => (
        <TodayProgramItem
          key={activity.id}
          item={activity}
          time={time}
          tdate={tdate}
          entry={entries?.[activity.id]}
          minimized={minimized}
          onPress={() => on.onClickTodayProgram(activity, tdate)}
          onLongPress={() => on.onLongClickTodayProgram(activity)}
          onTick={(done) => on._updateHistory(activity, done, tdate)}
        />
      ))}
      {activities.length === 0 && <NoProgram kid={kid} />}
    </ProgramCard>
  );
}

const Circle = ({ percentage }: { percentage: number }) => (
  <ProgressSpinner
    value={percentage}
    valueString={`${percentage}%`}
    radius={isTablet ? 34 : 28}
    borderWidth={5.5}
    style={styles.percentage}
  />
);

const MaterialsLink = () => (
  <Touchable role="link" style={styles.materials} onPress={() => navigate('MaterialsAndProductsStack')}>
    <Image source={require('../../../../src/assets/images/v4/materials.png')} style={styles.basket} />
    <BodyText title={strings('view_all_Materials_For_The_Month')} style={styles.materialsLabel} />
  </Touchable>
);

const styles = StyleSheet.create({
  percentage: { fontSize: FONTSIZE.bodyText },
  materials: { alignItems: 'center', paddingVertical: 4 },
  basket: { width: 26, height: 26 },
  materialsLabel: { color: COLORS.primary, fontSize: FONTSIZE.fontSize10 },
});
