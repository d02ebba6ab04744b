import type { ClassDateRow } from '../../data/database/schedules';
import type { ScheduleSessionRow } from '../classCatalogue/enrolledClasses';

/** An enrolled class at one of its dates. The home feed opens its page with less than the other screens. */
export type HeldClass = ClassDateRow &
  Partial<Pick<ScheduleSessionRow, 'class_session_count' | 'session' | 'sessions' | 'teacher'>>;

/** What the page of an enrolled class opens with. */
export interface ClassPageParams {
  class: HeldClass;
  /** All its dates. */
  scheduleSessions: HeldClass[];
  myClassObj?: { classes_registrations_id?: number };
  /** It is still to come. */
  isActiveClasses?: boolean;
  /** Who opened it, for the way back. */
  parent?: 'reschedule';
  isFeed?: boolean;
  isExploreEnrolledClasses?: boolean;
  isFromDetail?: boolean;
}
