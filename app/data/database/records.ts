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

/** The answer of a content list: some or all records, and what the server holds in all. */
export interface ContentReply<T> {
  data: T[];
  count: number;
  lastModifiedDate: string;
}

export type ArticleReply = ContentReply<ArticleRecord>;
export interface TipReply extends ContentReply<TipRecord> {
  isDeleted?: boolean;
  /** The ids of all tips that the server still has, "4,7,9". */
  deletedResponse?: string;
}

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

/** How far a lesson was watched. */
export interface ClassPositionRecord {
  classes_session_id: number;
  /** "HH:MM:SS" */
  position: string;
  class_id: number;
  mdate: string;
}

/** Any row that names something with a date. */
export interface DatedId {
  id: number;
  mdate: string;
}
