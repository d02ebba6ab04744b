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

interface Outdated {
  development: string;
  production: string;
  reload: AppThunk<unknown>;
}

/**
 * Content that earlier builds have stored and this one cannot use. Each entry names the first build that needs no
 * reload.
 */
const CONTENT: Outdated[] = [
  { development: DEV_BUILD_NUMBER, production: PROD_BUILD_NUMBER, reload: (dispatch) => dispatch(syncArticles(true)) },
  {
    development: DEV_BUILD_EXERCISE,
    production: PROD_BUILD_NUMBER_EXERCISE,
    reload: (dispatch) => dispatch(syncExercise(true)),
  },
  { development: DEV_BUILD_CLASSES, production: PROD_BUILD_NUMBER_CLASSES, reload: () => Database.clearClassTable() },
  { development: DEV_BUILD_TEACHER, production: PROD_BUILD_NUMBER_TEACHER, reload: () => Database.clearTeacherTable() },
  { development: DEV_BUILD_TIPS, production: PROD_BUILD_NUMBER_TIPS, reload: (dispatch) => dispatch(syncTips(true)) },
  {
    development: DEV_BUILD_CLEAR_RECENT_CLASSES,
    production: PROD_BUILD_CLEAR_RECENT_CLASSES,
    reload: (dispatch) => dispatch(resetLastClassSaveId()),
  },
];

/**
 * Which content has to be loaded again after an update from this build. None on the first run, or after a build that
 * never got an answer about its location.
 */
export const outdatedAfter = (build: string, development: boolean): Outdated[] =>
  build === ''
    ? []
    : CONTENT.filter(
        (content) => Number.parseInt(build, 10) < Number(development ? content.development : content.production),
      );

export const reloadOutdatedContent = (): AppThunk => (dispatch, getState) => {
  for (const content of outdatedAfter(getState().device.appBuildNummber, IS_DEVELOPMENT_SERVER))
    dispatch(content.reload);
};
