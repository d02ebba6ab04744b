import type { Language } from '../../config/strings';
import { each, type Fields, list, maybe, number, orNull, record, text } from '../../data/answers/readers';
import type { ClassRow, LessonRow } from '../../data/database/classes';
import type { ClassFields, ClassScheduleRecord } from '../../data/database/records';
import type { StoredTeacher } from '../../data/database/teachers';
import type { ShownTeacher } from './cardRules';

// The class catalogue. Dates are texts "YYYY-MM-DD HH:mm:ss"; those named `utc_…` are UTC.

export interface TopicTagRecord {
  id: number;
  category_name_en: string;
  category_name_es: string;
}

export const topicTagRecord = record<TopicTagRecord>({
  id: number,
  ...each(text, 'category_name_en', 'category_name_es'),
});

/** A class as the server's lists name it. */
export interface ClassEntry {
  id: number;
  mdate: string;
  teachers_mdate: string;
}

const entryFields: Fields<ClassEntry> = { id: number, ...each(text, 'mdate', 'teachers_mdate') };
export const classEntry = record(entryFields);

/** A class that the user has enrolled in; one entry for each enrolment. */
export interface EnrolledEntry extends ClassEntry {
  /** The group's start; null for on-demand classes. */
  utc_date_time: string | null;
  classes_schedule_id: number;
  classes_registration_id: number;
}

export const enrolledEntry = record<EnrolledEntry>({
  ...entryFields,
  utc_date_time: orNull(text),
  ...each(number, 'classes_schedule_id', 'classes_registration_id'),
});

/** An entry of a list that comes in pages. */
export interface PageEntry extends ClassEntry {
  utc_date_time: string | null;
  /** The group of dates. */
  schedule_id?: number;
}

export const pageEntry = record<PageEntry>({
  ...entryFields,
  utc_date_time: orNull(text),
  schedule_id: maybe(number),
});

export interface TeacherEntry {
  id: number;
  mdate: string;
  /** JSON list. */
  classes_ids: string;
  completed_classes_count: number;
}

export const teacherEntry = record<TeacherEntry>({
  ...each(number, 'id', 'completed_classes_count'),
  ...each(text, 'mdate', 'classes_ids'),
});

export interface TopicEntry {
  classes_topic_id: number;
  classes_count: number;
  /** JSON list. */
  classes_ids: string;
  /** Empty: the topic has no page. */
  page_mdate: string;
  mdate: string;
}

export const topicEntry = record<TopicEntry>({
  ...each(number, 'classes_topic_id', 'classes_count'),
  ...each(text, 'classes_ids', 'page_mdate', 'mdate'),
});

export interface AgeEntry {
  id: number;
  type: string;
  /** JSON list. */
  classes_ids: string;
  mdate: string;
}

export const ageEntry = record<AgeEntry>({ id: number, ...each(text, 'type', 'classes_ids', 'mdate') });

/** Classes chosen by hand: pages of class ids under one title. */
export interface CustomSlider {
  title: string;
  data?: number[][];
}

const slider = record<CustomSlider>({ title: text, data: list(list(number)) });
export const customSliders = record(each(maybe(slider), 'en', 'es'));

/** The content of the explore tab, as ids with their dates. */
export interface ClassBrowseObject {
  /** By the child's id, or "NoKid". */
  recommended: Record<string, ClassEntry[]>;
  upcoming: ClassEntry[];
  ondemand: ClassEntry[];
  private?: ClassEntry[];
  trendingClasses: ClassEntry[];
  recentlyAddedClasses: ClassEntry[];
  high_rated?: ClassEntry[];
  popular?: ClassEntry[];
  enrolledClasses?: EnrolledEntry[];
  watchAgainClasses?: ClassEntry[];
  teachers?: TeacherEntry[];
  /** Those with a page first, then by id. */
  topics: TopicEntry[];
  classes_by_age?: AgeEntry[];
  classes_by_age_total?: number;
  recommended_total: number;
  upcoming_total: number;
  ondemand_total: number;
  private_total: number;
  teachers_total: number;
  topics_total: number;
  highly_rated_total: number;
  popular_total: number;
  enrolled_classes_total: number;
  watch_again_total: number;
  recently_added_total: number;
  /** Live classes that the user has attended; null: not told. */
  classes_attended: number | null;
  /** So many earn a session with an instructor; 0: no such offer. */
  loyalty_total: number;
  custom: CustomSlider | null;
}

export interface TopicPageRecord {
  classes_topic_id: number;
  page_mdate: string;
  page: {
    theme_page: Record<Language, { image: string; title: string; description: string }>;
    sub_pages: ({ age: string } & Record<Language, TopicSubPage>)[];
  };
}

export interface TopicSubPage {
  title: string;
  description: string;
  sections: { section_title: string; section_description: string; classes_ids: string }[];
}

const classesIn = record<TopicSubPage['sections'][number]>(
  each(text, 'section_title', 'section_description', 'classes_ids'),
);
const subPage = record<TopicSubPage>({ ...each(text, 'title', 'description'), sections: list(classesIn) });

export const topicPageRecord = record<TopicPageRecord>({
  classes_topic_id: number,
  page_mdate: text,
  page: record({
    theme_page: record(each(record(each(text, 'image', 'title', 'description')), 'en', 'es')),
    sub_pages: list(record({ age: text, ...each(subPage, 'en', 'es') })),
  }),
});

/** When a class was last opened. */
export interface RecentClassEntry {
  id: number;
  /** "YYYY/MM/DD HH:mm:ss", the device's time. */
  date: string;
  utc_date_time?: string | null;
  language: Language;
  classes_topic_id: number;
}

export interface ClassBookmark {
  class_id: number;
  /** Missing for one that the server does not know yet. */
  cdate?: string;
}

export const classBookmark = record<ClassBookmark>({ class_id: number, cdate: maybe(text) });

/** A lesson with how far it was watched, "HH:MM:SS". */
export type Lesson = LessonRow & { position?: string };

/** A class with all that screens show of it. */
export interface JoinedClass extends ClassRow {
  teacher?: StoredTeacher;
  teacherName?: string;
  topicName?: string;
  session?: Lesson;
  sessions?: Lesson[];
  /** The dates that can be booked, and undated ones. */
  schedules?: ClassScheduleRecord[];
  /** Another date of the class has room for the user. */
  isShowRescheduleView?: boolean;
  /** On a class that the user has enrolled in. */
  classes_schedule_id?: number;
  classes_registration_id?: number;
  /** All lessons of the enrolment, in their order. */
  dates?: { utc_date_time: string | null; session?: Lesson }[];
}

/** A class as any list hands it over to the next page: some know little of its dates and of its instructor. */
export interface OpenedClass extends ClassFields, Pick<JoinedClass, 'utc_date_time' | 'schedules' | 'sessions'> {
  teacher?: ShownTeacher;
  classes_schedule_id?: number | null;
}

/** An instructor as passed on by other pages. What they do not know comes from the server. */
export type Expert = Pick<
  StoredTeacher,
  | 'id'
  | 'first_name'
  | 'last_name'
  | 'image'
  | 'mdate'
  | 'teacher_bio_en'
  | 'teacher_bio_es'
  | 'teacher_degrees_en'
  | 'teacher_degrees_es'
  | 'classes_ids'
> &
  Partial<Pick<StoredTeacher, 'completed_classes_count'>>;
