import type { ScheduleSessionRow } from '../attendedClasses/records';
import type { OpenedClass } from './records';

/** The parameters of the page with a whole list. `classes` is the part that the page before has shown. */
export type ClassListParams =
  | { parent: 'watching'; title: string; classes: ScheduleSessionRow[]; teacherId?: undefined; subparent?: undefined }
  | {
      parent: ListName;
      title: string;
      classes: OpenedClass[];
      /** The list holds the classes of one instructor. */
      teacherId?: number;
      subparent?: 'expert_on_demand' | 'expert_private_coaching';
    };

/** Lists that the server knows, and the app's own ones. */
export type ListName = keyof typeof SECTIONS | 'custom' | 'bookmark' | 'recent' | '';

interface Section {
  /** By which the server knows the list. */
  path: string;
  /** Which classes fit depends on the age of the child. */
  byAge?: boolean;
}

const SECTIONS = {
  upcoming: { path: 'upcoming' },
  recommended: { path: 'recommended', byAge: true },
  onDemand: { path: 'ondemand' },
  private_coaching: { path: 'private' },
  high_rated: { path: 'highlyrated', byAge: true },
  popular: { path: 'popular', byAge: true },
  enrolled: { path: 'enrolled', byAge: true },
  watchAgain: { path: 'watchagain', byAge: true },
  recentlyAdded: { path: 'recentlyadded', byAge: true },
} satisfies Record<string, Section>;

const OF_INSTRUCTOR = { expert_on_demand: 'ondemand', expert_private_coaching: 'private' };

export interface ListRequest {
  path: string;
  query: { teacher_id?: number; age?: number };
  /** Each group of dates is an entry of its own. */
  byGroup: boolean;
}

type ListChoice = Pick<ClassListParams, 'parent' | 'teacherId' | 'subparent'>;

/** How the server is asked for a list; undefined for one that it does not know. */
export function listRequest(
  { parent, teacherId, subparent }: ListChoice,
  age: number | undefined,
): ListRequest | undefined {
  const section: Section | undefined = parent in SECTIONS ? SECTIONS[parent as keyof typeof SECTIONS] : undefined;
  if (!section) return undefined;
  const path = (teacherId && subparent && OF_INSTRUCTOR[subparent]) || section.path;
  return {
    path: `classes/browse/${path}`,
    query: teacherId ? { teacher_id: teacherId } : section.byAge ? { age } : {},
    byGroup: parent === 'upcoming' && subparent !== 'expert_on_demand',
  };
}

const EVENTS: Partial<Record<ClassListParams['parent'], string>> = {
  upcoming: 'wl_classes_upcoming_more',
  recommended: 'wl_classes_recommended_more',
  watching: 'wl_classes_recommended_more',
  recent: 'wl_classes_recently_more',
};

/** What analytics call the opening of a list; not all are reported. */
export const listEvent = ({ parent, teacherId }: ListChoice): string | undefined =>
  teacherId ? undefined : EVENTS[parent];
