import { useEffect } from 'react';
import { TODAY_DATE_FORMAT } from '../../../config/constants';
import { useToday } from '../../../core/clock';
import { formatDate } from '../../../core/helpers/dates';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { programInstants } from '../../children/kidsAnswer';
import { generateTodayProgram } from '../../children/programActions';
import type { KidRecord } from '../../children/records';
import { ageWindowOf, generateKidsCategory } from '../generateActivityCategory';

/** The days of the child's program, from four days ago to tomorrow. Those without activities are filled on the way. */
export function useProgramDays(kid: KidRecord | undefined): string[] {
  const dispatch = useAppDispatch();
  const now = useToday(); // at midnight the days move on together with the page that is shown
  const currentDate = useAppSelector((state) => state.kids.currentDate);
  const lastSync = useAppSelector((state) => state.sync._12HoursSyncLastSynctime);
  const canGenerate = useAppSelector(
    ({ exercises, user }) => exercises.categories.length > 0 && Object.keys(user.user).length > 0,
  );
  const hasDays = useAppSelector(({ kids }) => kid !== undefined && kids._wl_today.past?.[kid.id] !== undefined);
  const lastMonth = useAppSelector((state) => ageWindowOf(state).endMonth);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a refresh may bring another child, and a child grows
  useEffect(() => {
    dispatch(generateKidsCategory());
  }, [dispatch, kid?.id, lastMonth]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them may open or permit new days
  useEffect(() => {
    if (kid) dispatch(generateTodayProgram(kid));
  }, [dispatch, kid, now, currentDate, lastSync, canGenerate]);

  if (!kid || !(kid.dob || hasDays)) return [];
  return programInstants()
    .map((instant) => formatDate(instant, TODAY_DATE_FORMAT))
    .filter((day) => day >= kid.dob);
}
