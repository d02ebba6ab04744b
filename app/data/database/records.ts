import {
  each,
  type Fields,
  list,
  maybe,
  number,
  orNull,
  type Reader,
  record,
  text,
  wholeList,
  word,
  yes,
} from '../answers/readers';

// What the server sends and the content database keeps. Dates are texts "YYYY-MM-DD HH:mm:ss".

export interface ArticleRecord {
  id: number;
  title: string;
  html: string;
  category: string;
  author: string;
  pdate: string;
  /** The picture's path on the picture host, after "./". */
  image: string;
  age_start: number;
  age_end: number;
  /** JSON: a list of one-entry objects, from an activity's id to the article's place among that activity's articles. */
  content_ids: string;
  tags_ids: string;
  related_article_ids: string;
  day: string;
  is_public: number;
  view_count: number;
  shared_count: number;
  mdate: string;
}

export const articleRecord = record<ArticleRecord>({
  ...each(number, 'id', 'age_start', 'age_end', 'is_public', 'view_count', 'shared_count'),
  ...each(text, 'title', 'html', 'category', 'author', 'pdate', 'image', 'content_ids', 'tags_ids'),
  ...each(text, 'related_article_ids', 'day', 'mdate'),
});

export interface TipRecord {
  id: number;
  name: string;
  categories_id: number;
  category_name: string;
  /** The picture's path on the picture host, after "./". */
  image_name: string;
  day: string;
  is_public: number;
  shared_count: number;
  liked_count: number;
  link: string;
  mdate: string;
}

export const tipRecord = record<TipRecord>({
  ...each(number, 'id', 'categories_id', 'is_public', 'shared_count', 'liked_count'),
  ...each(text, 'name', 'category_name', 'image_name', 'day', 'link', 'mdate'),
});

/** The answer of a content list: some or all records, and what the server holds in all. */
export interface ContentReply<T> {
  data: T[];
  count: number;
  lastModifiedDate: string;
}

const contentFields = <T>(read: Reader<T>): Fields<ContentReply<T>> => ({
  data: wholeList(read),
  count: number,
  lastModifiedDate: text,
});

export const contentReply = <T>(read: Reader<T>) => record(contentFields(read));

export type ArticleReply = ContentReply<ArticleRecord>;
export interface TipReply extends ContentReply<TipRecord> {
  isDeleted?: boolean;
  /** The ids of all tips that the server still has, "4,7,9". */
  deletedResponse?: string;
}

export const tipReply = record<TipReply>({
  ...contentFields(tipRecord),
  isDeleted: yes,
  deletedResponse: text,
});

export type ClassType = 'live' | 'private' | 'on-demand';

/** One session of a schedule group at its date; those of on-demand classes have none. */
export interface ClassScheduleRecord {
  id: number;
  class_id: number;
  /** The group: all sessions that one enrolment books together. */
  classes_schedule_id: number;
  class_session_id: number;
  /** UTC. */
  utc_date_time: string | null;
  zoom_call_id: string;
  zoom_call_join_url: string;
  mdate: string;
  cdate: string;
  enrolledCount: number;
  /** 1: the signed-in user holds this group. */
  purchasesBool: number | null;
  transaction_type?: string;
}

/** A lesson. */
export interface ClassSessionRecord {
  id: number;
  class_id: number;
  title: string;
  description: string;
  email_students?: string;
  /** "HH:mm:ss" */
  duration: string;
  type: string;
  video_url: string;
  /** Path on the picture host, or empty. */
  video_thumbnail: string;
  /** JSON list of {url, name}. */
  attachments: string;
  mdate: string;
  cdate?: string;
}

/** The fields of a class that every read gives back. */
export interface ClassFields {
  id: number;
  classes_teacher_id: number | null;
  title: string;
  summary: string;
  description: string;
  teacher_experience: string;
  materials: string;
  is_public: number;
  class_size_min: number;
  /** 0: no limit. */
  class_size_max: number;
  age_start: string;
  age_end: string;
  audience: string;
  currency_name: string;
  price: string;
  image_url: string;
  video_url: string;
  mdate: string;
  classes_topic_id: number;
  classes_tags: string;
  type: ClassType;
  user_agreement: string;
  avg_rating: string;
  total_reviews_count: string;
  discount: string;
  total_enrolled: number;
}

/** A class as the server sends it. */
export interface ClassRecord extends ClassFields {
  utc_date_time: string | null;
  teacher_avg_rating: string;
  completed_classes_count: number;
  /** 0: the instructor no longer teaches it. */
  teacher_status?: number;
  schedules?: Omit<ClassScheduleRecord, 'class_id'>[];
  sessions?: ClassSessionRecord[];
}

const scheduleRecord = record<Omit<ClassScheduleRecord, 'class_id'>>({
  ...each(number, 'id', 'classes_schedule_id', 'class_session_id', 'enrolledCount', 'purchasesBool'),
  ...each(text, 'zoom_call_id', 'zoom_call_join_url', 'mdate', 'cdate', 'transaction_type'),
  utc_date_time: orNull(text),
});

const sessionRecord = record<ClassSessionRecord>({
  ...each(number, 'id', 'class_id'),
  ...each(text, 'title', 'description', 'email_students', 'duration', 'type', 'video_url', 'video_thumbnail'),
  ...each(text, 'attachments', 'mdate', 'cdate'),
});

export const classFields: Fields<Omit<ClassRecord, 'schedules' | 'sessions'>> = {
  ...each(number, 'id', 'is_public', 'class_size_min', 'class_size_max', 'classes_topic_id', 'total_enrolled'),
  ...each(number, 'completed_classes_count', 'teacher_status'),
  ...each(text, 'title', 'summary', 'description', 'teacher_experience', 'materials', 'age_start', 'age_end'),
  ...each(text, 'audience', 'currency_name', 'price', 'image_url', 'video_url', 'mdate', 'classes_tags'),
  ...each(text, 'user_agreement', 'avg_rating', 'total_reviews_count', 'discount', 'teacher_avg_rating'),
  classes_teacher_id: orNull(number),
  utc_date_time: orNull(text),
  type: word<ClassType>(),
};

export const classRecord = record<ClassRecord>({
  ...classFields,
  schedules: maybe(list(scheduleRecord)),
  sessions: maybe(list(sessionRecord)),
});

export interface TeacherRecord {
  id: number;
  email: string;
  first_name: string;
  last_name: string;
  teacher_bio_en: string;
  teacher_bio_es: string;
  teacher_degrees_en: string;
  teacher_degrees_es: string;
  /** File name on the picture host. */
  image: string | null;
  mdate: string;
  cdate: string;
  /** JSON list. */
  classes_ids: string;
  is_public: number;
  completed_classes_count: number;
  reward_participant: number;
  teacher_expertise: string;
  teacher_expertise_es: string;
}

export const teacherRecord = record<TeacherRecord>({
  ...each(number, 'id', 'is_public', 'completed_classes_count', 'reward_participant'),
  ...each(text, 'email', 'first_name', 'last_name', 'mdate', 'cdate', 'classes_ids'),
  ...each(text, 'teacher_bio_en', 'teacher_bio_es', 'teacher_degrees_en', 'teacher_degrees_es'),
  ...each(text, 'teacher_expertise', 'teacher_expertise_es'),
  image: orNull(text),
});

/** How far a lesson was watched. */
export interface ClassPositionRecord {
  classes_session_id: number;
  /** "HH:MM:SS" */
  position: string;
  class_id: number;
  mdate: string;
}

export const classPositionRecord = record<ClassPositionRecord>({
  ...each(number, 'classes_session_id', 'class_id'),
  ...each(text, 'position', 'mdate'),
});

/** Any row that names something with a date. */
export interface DatedId {
  id: number;
  mdate: string;
}
