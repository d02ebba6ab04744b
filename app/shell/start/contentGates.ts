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

/** What an update makes unusable, by the first build that can do without it. */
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

/** Which gates open for an update from this build; the first run and a build without a lookup open none. */
export const gatesFor = (build: string, development: boolean): Gate[] =>
  build === ''
    ? []
    : gates.filter((gate) => Number.parseInt(build, 10) < Number(development ? gate.development : gate.production));

export const openContentGates = (): AppThunk => (dispatch, getState) => {
  for (const gate of gatesFor(getState().device.appBuildNummber, IS_DEVELOPMENT_SERVER)) dispatch(gate.open);
};
