import { useEffect } from 'react';
import { TODAY_DATE_FORMAT, WL_MAX_AGE, WL_MIN_AGE } from '../../../config/constants';
import { formatDate } from '../../../core/helpers/dates';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { AppThunk } from '../../../core/store/types';
import { isDueLater } from '../../children/ages';
import { programInstants } from '../../children/kidsAnswer';
import { generateTodayProgram } from '../../children/programActions';
import type { KidRecord } from '../../children/records';
import { selectedKid } from '../../children/selectors';
import { generateActivityCategory, generateKidsCategory } from '../generateActivityCategory';

/** The catalogue's lists as the program needs them: for the child's age, or whole while the birth is far ahead. */
const showCatalogueOfKid = (): AppThunk => (dispatch, getState) => {
  const kid = selectedKid(getState());
  if (kid && isDueLater(getState().kids._wl_kids[kid.id])) {
    dispatch(generateActivityCategory(WL_MIN_AGE, WL_MAX_AGE, 'FULL_CATELOG'));
  } else {
    dispatch(generateKidsCategory());
  }
};

/** The days of the child's program, from four days ago to tomorrow. Those without activities are filled on the way. */
export function useProgramDays(kid: KidRecord | undefined): string[] {
  const dispatch = useAppDispatch();
  const currentDate = useAppSelector((state) => state.kids.currentDate);
  const lastSync = useAppSelector((state) => state.sync._12HoursSyncLastSynctime);
  const canGenerate = useAppSelector(
    ({ exercises, user }) => exercises.categories.length > 0 && Object.keys(user.user).length > 0,
  );
  const hasDays = useAppSelector(({ kids }) => kid !== undefined && kids._wl_today.past?.[kid.id] !== undefined);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a refresh, too, may bring another child
  useEffect(() => {
    dispatch(showCatalogueOfKid());
  }, [dispatch, kid?.id]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them may open or permit new days
  useEffect(() => {
    if (kid) dispatch(generateTodayProgram(kid));
  }, [dispatch, kid, currentDate, lastSync, canGenerate]);

  if (!kid || !(kid.dob || hasDays)) return [];
  return programInstants()
    .map((instant) => formatDate(instant, TODAY_DATE_FORMAT))
    .filter((day) => day >= kid.dob);
}
