import { sqlite } from '../../platform/sqlite';
import { articleOperations } from './articles';
import { classOperations } from './classes';
import { contentStore } from './connection';
import { repairOperations } from './repair';
import { scheduleOperations } from './schedules';
import { setUpSchema } from './schema';
import { teacherOperations } from './teachers';
import { tipOperations } from './tips';

const store = contentStore(sqlite, 'wiggleloom1.db', setUpSchema);

/**
 * The content that is too large for the store: articles, tips, classes with their instructors, dates, lessons and
 * watched positions. All of it comes from the server and can be fetched again.
 *
 * No operation fails by an error, but `updateArticle` and `updateTip`: lists come back empty, writes answer "FAILED" or
 * "ERROR".
 */
export const Database = {
  ...repairOperations(store),
  ...articleOperations(store),
  ...tipOperations(store),
  ...classOperations(store),
  ...teacherOperations(store),
  ...scheduleOperations(store),
};
