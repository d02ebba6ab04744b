import { sqlite } from '../platform/sqlite';
import { sqlStore } from '../platform/sqlStore';
import { articleOperations } from './database/articles';
import { classOperations } from './database/classes';
import { repairOperations } from './database/repair';
import { succeeded } from './database/rows';
import { scheduleOperations } from './database/schedules';
import { setUpSchema } from './database/schema';
import { teacherOperations } from './database/teachers';
import { tipOperations } from './database/tips';
import { inOrder } from './order';
import { isInside } from './requestRank';

/** In a browser the first call loads a large WebAssembly file, which the pages before the sign-in do not need. */
const files = {
  ...sqlite,
  open: (name: string) =>
    inOrder(
      () => (isInside('DrawerStack') ? 'now' : 'next'),
      () => sqlite.open(name, true),
    ),
};

const store = sqlStore(files, 'wiggleloom1.db', setUpSchema);

/**
 * Content that is too large for the store: articles, tips, and classes with their instructors, dates, lessons and
 * watched positions. All of it comes from the server and can be fetched again.
 *
 * Only `updateArticle` and `updateTip` throw. After an error lists are empty, and writes return "FAILED" or "ERROR".
 */
export const Database = {
  /** Opens the file before it is first used. */
  open: () => succeeded(store.read('SELECT 1')),
  ...repairOperations(store),
  ...articleOperations(store),
  ...tipOperations(store),
  ...classOperations(store),
  ...teacherOperations(store),
  ...scheduleOperations(store),
};
