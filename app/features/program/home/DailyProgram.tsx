import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { strings } from '../../../config/strings';
import { report, reportPage } from '../../../core/analytics/report';
import { useToday } from '../../../core/clock';
import { today } from '../../../core/helpers/dates';
import { navigate } from '../../../core/navigation/service';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { AppThunk } from '../../../core/store/types';
import { useWindowSize } from '../../../platform/device';
import { saveMark } from '../../activities/recordOutcome';
import { _wl_calculateAge, hasOutgrownProgram, isDueLater, isUnborn } from '../../children/ages';
import { nameOrBaby } from '../../children/childWords';
import { addChildFlow, setVisiblePopover, updateTdate } from '../../children/kidsActions';
import { activitiesOf } from '../../children/programDays';
import type { KidRecord } from '../../children/records';
import { areKidsKnown, selectedKid } from '../../children/selectors';
import { KidsAwaited } from '../../children/widgets/KidsAwaited';
import type { ExerciseRecord } from '../exercises';
import { completionOfToday } from '../progress';
import { DailyProgramInfoModule } from '../widgets/DailyProgramInfoModule';
import { DailyProgramStickyCard } from '../widgets/DailyProgramStickyCard';
import { NoProgramCard } from '../widgets/NoProgramCard';
import { Pager, type PagerPage } from '../widgets/Pager';
import { programTitle, TodayProgramCard } from '../widgets/TodayProgramCard';
import type { SheetOptions } from './useActivitySheet';
import { useProgramDays } from './useProgramDays';

interface DailyProgramProps {
  /** How the screen was reached: "fma" right after a sign-up. */
  parent?: string;
  /** The pages take the place of the card that invited to them. */
  onStart?: () => void;
  onOpen: (activity: ExerciseRecord, options: SheetOptions) => void;
  onPreview: (activity: ExerciseRecord) => void;
}

const CALLOUT_TIME = 6000;

/** An experiment, set from outside: once a day a card invites to the program before its pages are shown. */
const invitesFirst =
  (parent: string | undefined): AppThunk<boolean> =>
  (_, getState) => {
    const { remoteConfigValues, tdPgmExpTileShownDate } = getState().user;
    const kid = selectedKid(getState());
    if (!remoteConfigValues.tdPgmConfigVariable || !kid || hasOutgrownProgram(kid)) return false;
    return parent === 'fma' || tdPgmExpTileShownDate !== today();
  };

/** The selected child's daily program, a page for each day. */
export function DailyProgram({ parent, onStart, ...on }: DailyProgramProps) {
  const dispatch = useAppDispatch();
  const kid = useAppSelector(selectedKid);
  const days = useProgramDays(kid);
  const [isInviting, setInviting] = useState(() => dispatch(invitesFirst(parent)));

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each time the screen opens
  useEffect(() => {
    if (isInviting) dispatch(report('wl_today_start_view'));
    dispatch(reportPage('wl_page_kids_todays_program'));
  }, []);

  if (isUnborn(kid)) return null;
  if (kid && isInviting) {
    const start = () => {
      onStart?.();
      setInviting(false);
      dispatch(report('wl_today_start_click'));
    };
    return <Invitation kid={kid} onStart={start} />;
  }
  return <ProgramPages key={kid?.id} kid={kid} days={days} {...on} />; // another child begins with today
}

function Invitation({ kid, onStart }: { kid: KidRecord; onStart: () => void }) {
  const dispatch = useAppDispatch();
  const value = useAppSelector(({ kids }) =>
    completionOfToday(kids._wl_today.past?.[kid.id]?.[today()], kids._wl_history[kid.id], today()),
  );
  const [isExplaining, setExplaining] = useState(false);
  const explain = () => {
    dispatch(report('wl_today_info'));
    setExplaining(true);
  };
  return (
    <>
      <DailyProgramStickyCard kidName={nameOrBaby(kid)} value={value} onStart={onStart} onInfoClick={explain} />
      <DailyProgramInfoModule showDailyProgramInfoModule={isExplaining} _onClose={() => setExplaining(false)} />
    </>
  );
}

const NAVIGATION_HEADER = 64;
const LEAST_ROOM_BELOW = 170;

/** Whether the program's rows draw together, so that something of the feed shows below them. */
function isMinimized(kid: KidRecord | undefined, windowHeight: number): boolean {
  if (!kid || hasOutgrownProgram(kid)) return false;
  const rows = _wl_calculateAge(kid.dob, kid.id, kid) >= 2 ? 9 : 7;
  return windowHeight - (75 + 48 * rows + NAVIGATION_HEADER + 30) < LEAST_ROOM_BELOW;
}

/** The page of a day; the first one for a day before all of them. */
const startPage = (days: string[], day: string): number => Math.max(0, days.lastIndexOf(day));

interface ProgramPagesProps extends Pick<DailyProgramProps, 'onOpen' | 'onPreview'> {
  kid: KidRecord | undefined;
  days: string[];
}

function ProgramPages({ kid, days, onOpen, onPreview }: ProgramPagesProps) {
  const dispatch = useAppDispatch();
  const language = useAppSelector((state) => state.language.language);
  const catalogue = useAppSelector((state) => state.exercises.exercises);
  const programs = useAppSelector((state) => state.kids._wl_today.past);
  const areKnown = useAppSelector(areKidsKnown);
  const isHintShown = useAppSelector((state) => state.kids.isVisiblePopover);
  // A page stays in view for the day on which it was chosen; each day begins with its own.
  const now = useToday();
  const { height } = useWindowSize();
  const [chosen, setChosen] = useState({ page: now, on: now });

  const onDailyProgramClick = (isToday: boolean) => {
    const show = isToday && !isHintShown;
    dispatch(setVisiblePopover(show));
    if (show) setTimeout(() => dispatch(setVisiblePopover(false)), CALLOUT_TIME);
  };

  if (!kid && !areKnown) {
    return (
      <NoProgramCard onPressTitle={() => onDailyProgramClick(false)}>
        <KidsAwaited />
      </NoProgramCard>
    );
  }
  if (!kid) {
    const addChild = () => {
      dispatch(addChildFlow(true));
      navigate('FamilyShareAddChild', { action: 'AddChild' });
    };
    return (
      <NoProgramCard
        message={strings('no_kid')}
        onPressTitle={() => onDailyProgramClick(false)}
        onAddChild={addChild}
      />
    );
  }
  if (isDueLater(kid)) {
    return <NoProgramCard message={strings('337')} onPressTitle={() => onDailyProgramClick(false)} />;
  }

  const open = (activity: ExerciseRecord, day: string) => {
    if (day <= now) dispatch(updateTdate(day)); // marks made elsewhere may have counted for another day
    onOpen(activity, {
      tp: true,
      isShowActions: day === now,
      showMilestoneActions: day <= now,
      activitiesCarouselData: activitiesOf(programs?.[kid.id]?.[day], catalogue),
    });
  };
  const tick = (activity: ExerciseRecord, done: boolean, day: string) =>
    dispatch(saveMark(kid.id, activity.id, 'completed', done ? 1 : -1, day));

  const minimized = isMinimized(kid, height);
  const pages = days.map(
    (day, at): PagerPage => ({
      key: String(at - days.length),
      label: programTitle(day, language),
      content: (
        <TodayProgramCard
          kid={kid}
          tdate={day}
          minimized={minimized}
          onDailyProgramClick={onDailyProgramClick}
          onClickTodayProgram={open}
          onLongClickTodayProgram={onPreview}
          _updateHistory={tick}
        />
      ),
    }),
  );

  const swaperIndexChnaged = (position: number) => {
    const day = days[position];
    if (!day) return;
    setChosen({ page: day, on: now });
    if (day !== now) dispatch(setVisiblePopover(false));
    if (day === now) dispatch(reportPage('wl_page_kids_todays_program'));
    else dispatch(reportPage(`wl_page_kids_today_program_${day < now ? 'post' : 'tomorrow'}`));
    dispatch(updateTdate(day));
  };
  if (pages.length === 0) return null;
  return (
    <Pager
      pages={pages}
      position={startPage(days, chosen.on === now ? chosen.page : now)}
      onMove={swaperIndexChnaged}
      style={styles.pages}
    />
  );
}

const styles = StyleSheet.create({ pages: { alignSelf: 'stretch' } });
