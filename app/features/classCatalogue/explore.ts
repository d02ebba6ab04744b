import { DATE_FORMAT1 } from '../../config/constants';
import { dayjs } from '../../core/helpers/dates';
import { groupedBy } from '../../core/helpers/groups';
import { signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { Database } from '../../data/database';
import type { StoredTeacher } from '../../data/database/teachers';
import { getAgeTopics, recommendedKey } from './browse';
import { entriesOf, idsIn, LISTS } from './catalogueEntries';
import { loadClasses, loadListedClasses } from './loadClasses';
import { refreshTeachers } from './missingRecords';
import type { AgeEntry, ClassBrowseObject, ClassEntry, JoinedClass, RecentClassEntry, TopicEntry } from './records';

// The sections of the explore tab: classes that the browse object names, brought up to date and joined.

/** Filled section by section. */
export interface ExploreSections {
  teachers?: StoredTeacher[];
  topics?: TopicEntry[];
  classes_by_age?: AgeEntry[];
  customClasses?: JoinedClass[];
  recentlyAddedClasses?: JoinedClass[];
  bookmarkClasses?: JoinedClass[];
  trendingClasses?: JoinedClass[];
  high_rated?: JoinedClass[];
  recommended?: Record<string, JoinedClass[]>;
  upcoming?: JoinedClass[];
  ondemand?: JoinedClass[];
  private?: JoinedClass[];
  popular?: JoinedClass[];
  watchAgainClasses?: JoinedClass[];
  enrolledClasses?: JoinedClass[];
  recentlyViewedClasses?: JoinedClass[];
  dynamicTopicClassRes?: JoinedClass[];
}

/**
 * Classes with the dates that the catalogue gives. A class that it does not name is always loaded again.
 *
 * @param listed entries of another list of the server
 */
const catalogueClasses =
  (ids: number[], watched?: number[], listed: ClassEntry[] = []): AppThunk<Promise<JoinedClass[]>> =>
  (dispatch, getState) => {
    const { lmsObj } = getState().learn;
    return dispatch(loadListedClasses(ids, [...entriesOf(lmsObj), ...listed], { watched, teachers: lmsObj.teachers }));
  };

/** The classes of a list of the server, which also gives their dates. */
export const joinedEntries = (entries: ClassEntry[] = [], watched?: number[]) =>
  catalogueClasses([...new Set(entries.map(({ id }) => id))], watched, entries);

export type SectionKey = keyof typeof LISTS | 'bookmarked' | 'recommended';

/** Loads one section. Without a browse object there is none. */
export const fetchGenericClasses =
  (key: SectionKey): AppThunk<Promise<ExploreSections>> =>
  async (dispatch, getState) => {
    const { learn, kids } = getState();
    const { lmsObj } = learn;
    if (!lmsObj.topics) return {};
    if (key === 'recommended') {
      const child = recommendedKey(kids.kid);
      if (!lmsObj.recommended[child]) return {}; // the catalogue for this child is still on its way
      return { recommended: { [child]: await dispatch(joinedEntries(lmsObj.recommended[child])) } };
    }
    if (key === 'bookmarked') {
      return {
        bookmarkClasses: await dispatch(catalogueClasses(learn.classesBookmarks.map(({ class_id }) => class_id))),
      };
    }
    const list = LISTS[key];
    return { [list]: await dispatch(joinedEntries(lmsObj[list])) };
  };

/** Whether another date of a live class has room for the user. */
export const canReschedule = ({
  type,
  schedules,
  class_size_max: size,
}: Pick<JoinedClass, 'type' | 'schedules' | 'class_size_max'>) =>
  type === 'live' &&
  !!schedules?.some(({ purchasesBool, enrolledCount }) => purchasesBool !== 1 && (!size || enrolledCount < size));

/** The classes that the user has enrolled in, one for each enrolment, with all its dates. */
export const fetchEnrolledClasses = (): AppThunk<Promise<ExploreSections>> => async (dispatch, getState) => {
  const { lmsObj } = getState().learn;
  if (!lmsObj.topics) return {};
  const entries = lmsObj.enrolledClasses ?? [];
  const onDemand = entries.filter((entry) => entry.utc_date_time === null).map(({ id }) => id);
  const classes = await dispatch(joinedEntries(entries, onDemand));
  const byId = new Map(classes.map((row) => [row.id, row]));
  const groupIds = entries.map((entry) => entry.classes_schedule_id);
  const rows = await Database.getClassSchedulesInfoByClassIds([...byId.keys()], groupIds);
  const datesOf = groupedBy(rows, (row) => row.classes_schedule_id);
  const enrolledClasses = entries.flatMap(({ id, utc_date_time, classes_schedule_id, classes_registration_id }) => {
    const row = byId.get(id);
    if (!row) return [];
    const dates = datesOf.get(classes_schedule_id)?.map((date) => ({
      utc_date_time: date.utc_date_time,
      session: row.sessions?.find((lesson) => lesson.id === date.class_session_id),
    }));
    const enrolment = { utc_date_time, classes_schedule_id, classes_registration_id, dates };
    return [{ ...row, ...enrolment, ...(canReschedule(row) && { isShowRescheduleView: true }) }];
  });
  return { enrolledClasses };
};

const DAYS_OF_INTEREST = 30;

/** The topic that the user keeps coming back to. */
export function dynamicTopic(recent: RecentClassEntry[], topics: TopicEntry[]): TopicEntry | undefined {
  const since = dayjs().startOf('day').subtract(DAYS_OF_INTEREST, 'day');
  const counts = new Map<number, number>();
  for (const { date, classes_topic_id } of recent) {
    const viewed = dayjs(date, DATE_FORMAT1);
    if (viewed.isBefore(since) || viewed.isAfter(dayjs())) continue;
    counts.set(classes_topic_id, (counts.get(classes_topic_id) ?? 0) + 1);
  }
  const countOf = (topic: TopicEntry) => counts.get(topic.classes_topic_id) ?? 0;
  const candidates = topics
    .filter((topic) => countOf(topic) >= 2)
    .sort((a, b) => a.classes_topic_id - b.classes_topic_id);
  if (candidates.length < 3) return candidates[0];
  return candidates.reduce((best, topic) => (countOf(topic) > countOf(best) ? topic : best));
}

/** A row shows no more. */
const IN_ROW = 10;

/** The classes that the user has opened lately, and those of the topic they point to. */
export const fetchRecentDynamicTopicClasses = (): AppThunk<Promise<ExploreSections>> => async (dispatch, getState) => {
  const { learn, language } = getState();
  const { lmsObj, lastClass } = learn;
  if (!lmsObj.topics) return {};
  const recent = Object.values(lastClass).filter((entry) => entry.language === language.language);
  const viewed = recent.sort((a, b) => b.date.localeCompare(a.date)).map(({ id }) => id);
  const ofTopic = idsIn(dynamicTopic(recent, lmsObj.topics)?.classes_ids);
  const inRows = [...new Set([...viewed.slice(0, IN_ROW), ...ofTopic])];
  const older = viewed.filter((id) => !inRows.includes(id));
  // after years there are hundreds of them: their own pages bring them up to date
  const classes = [...(await dispatch(catalogueClasses(inRows))), ...(await dispatch(loadClasses(older)))];
  return {
    recentlyViewedClasses: classes.filter(({ id }) => viewed.includes(id)),
    dynamicTopicClassRes: classes.filter(({ id }) => ofTopic.includes(id)),
  };
};

/** The instructors, topics and age groups of the explore tab. */
export const fetchBasicClassInfo = (): AppThunk<Promise<ExploreSections>> => async (_, getState) => {
  const { learn, kids } = getState();
  const { lmsObj } = learn;
  if (!lmsObj.topics) return {};
  const entries = lmsObj.teachers ?? [];
  const ids = entries.map(({ id }) => id);
  await refreshTeachers(ids, entries, signedIn(getState()).token);
  const stored = new Map((await Database.getTeachersInfoByIds(ids)).map((teacher) => [teacher.id, teacher]));
  const teachers = entries.flatMap(({ id, classes_ids, completed_classes_count }) => {
    const teacher = stored.get(id);
    return teacher ? [{ ...teacher, classes_ids, completed_classes_count }] : [];
  });
  return { teachers, topics: getAgeTopics(kids.kid, lmsObj), classes_by_age: lmsObj.classes_by_age };
};

/** As many classes as a carousel of the home feed shows. */
const getClassesByLength = <T>(classes: T[] | undefined): T[] => (classes ?? []).slice(0, 5);

/** The class carousels of the home feed. */
export const fetchUpcomingObj =
  (): AppThunk<Promise<Pick<ExploreSections, 'upcoming' | 'ondemand' | 'recentlyAddedClasses'>>> =>
  async (dispatch, getState) => {
    const { lmsObj } = getState().learn;
    if (!lmsObj.topics) return {};
    const lists = {
      upcoming: lmsObj.upcoming,
      ondemand: getClassesByLength(lmsObj.ondemand),
      recentlyAddedClasses: getClassesByLength(lmsObj.recentlyAddedClasses),
    };
    const classes = await dispatch(joinedEntries(Object.values(lists).flat()));
    const among = (entries: ClassEntry[]) => classes.filter((row) => entries.some(({ id }) => id === row.id));
    return {
      upcoming: among(lists.upcoming),
      ondemand: among(lists.ondemand),
      recentlyAddedClasses: among(lists.recentlyAddedClasses),
    };
  };

/** Refreshes the stored instructors of the catalogue; nobody waits for it. */
export const fetchTeacherInfo = (): AppThunk<Promise<void>> => async (_, getState) => {
  const { teachers = [] }: Partial<ClassBrowseObject> = getState().learn.lmsObj;
  await refreshTeachers(
    teachers.map(({ id }) => id),
    teachers,
    signedIn(getState()).token,
  );
};
