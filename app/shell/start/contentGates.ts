import {
  DEV_BUILD_CLASSES,
  DEV_BUILD_CLEAR_RECENT_CLASSES,
  DEV_BUILD_EXERCISE,
  DEV_BUILD_NUMBER,
  DEV_BUILD_TEACHER,
  DEV_BUILD_TIPS,
  PROD_BUILD_CLEAR_RECENT_CLASSES,
  PROD_BUILD_NUMBER,
  PROD_BUILD_NUMBER_CLASSES,
  PROD_BUILD_NUMBER_EXERCISE,
  PROD_BUILD_NUMBER_TEACHER,
  PROD_BUILD_NUMBER_TIPS,
} from '../../config/constants';
import { IS_DEVELOPMENT_SERVER } from '../../config/settings';
import type { AppThunk } from '../../core/store/types';
import { Database } from '../../data/database';
import { resetLastClassSaveId } from '../../features/classCatalogue/learnActions';
import { syncArticles, syncTips } from '../../features/feed/category';
import { syncExercise } from '../../features/program/exercisesActions';

interface Gate {
  development: string;
  production: string;
  open: AppThunk<unknown>;
}

/**
 * Content that earlier builds have stored and this one cannot use. Each entry names the first build that needs no
 * reload.
 */
const gates: Gate[] = [
  { development: DEV_BUILD_NUMBER, production: PROD_BUILD_NUMBER, open: (dispatch) => dispatch(syncArticles(true)) },
  {
    development: DEV_BUILD_EXERCISE,
    production: PROD_BUILD_NUMBER_EXERCISE,
    open: (dispatch) => dispatch(syncExercise(true)),
  },
  { development: DEV_BUILD_CLASSES, production: PROD_BUILD_NUMBER_CLASSES, open: () => Database.clearClassTable() },
  { development: DEV_BUILD_TEACHER, production: PROD_BUILD_NUMBER_TEACHER, open: () => Database.clearTeacherTable() },
  { development: DEV_BUILD_TIPS, production: PROD_BUILD_NUMBER_TIPS, open: (dispatch) => dispatch(syncTips(true)) },
  {
    development: DEV_BUILD_CLEAR_RECENT_CLASSES,
    production: PROD_BUILD_CLEAR_RECENT_CLASSES,
    open: (dispatch) => dispatch(resetLastClassSaveId()),
  },
];

/**
 * Which content has to be loaded again after an update from this build. None on the first run, or after a build that
 * never got an answer about its location.
 */
export const gatesFor = (build: string, development: boolean): Gate[] =>
  build === ''
    ? []
    : gates.filter((gate) => Number.parseInt(build, 10) < Number(development ? gate.development : gate.production));

export const openContentGates = (): AppThunk => (dispatch, getState) => {
  for (const gate of gatesFor(getState().device.appBuildNummber, IS_DEVELOPMENT_SERVER)) dispatch(gate.open);
};
