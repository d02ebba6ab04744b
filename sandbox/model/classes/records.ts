/*
 * Builds the records of classes, teachers and reviews from catalogue entries, joined with the
 * groups, enrolments and reviews in the state. classRecord draws most of it together: schedule
 * rows, lesson records, ratings and totals, with the viewer deciding whether rows carry the data
 * for joining a call. The numbering of lessons is defined here too, and user positions are traced
 * back to their class through it. Nothing here changes the state.
 */
import type { ClassContent, InstructorContent, LessonContent } from '../../content/types';
import { answered, type Entry } from '../../core/catalogue';
import { fromUtcText, secondsLater, utcText } from '../../core/dates';
import type { Sandbox } from '../../core/sandbox';
import type { Account, ClassGroup, Review } from '../../core/state';
import { BACKWARDS } from '../../seed/classes';
import { enrolledIn, enrolmentIn, groupsOf, isOver, openGroups, startOf } from './groups';

export type ClassItem = Entry<ClassContent>;

const FIRST_CLASS_ADDED = '2023-01-10 09:00:00';
const DAY_IN_SECONDS = 86_400;

const flag = (value: boolean) => (value ? 1 : 0);
const utcOrNull = (ms: number | null) => (ms === null ? null : utcText(ms));

/**
 * Spreads the dates by id, one day apart: class 3 is dated 2023-01-13 09:00:00.
 */
export const createdOn = ({ id }: ClassItem): string => secondsLater(FIRST_CLASS_ADDED, id * DAY_IN_SECONDS);

/**
 * Packs class and place into one number, which classOfLesson takes apart again: the first lesson
 * of class 12 is 121, and 121 / 10 rounds down to 12. This holds for up to nine lessons; a tenth
 * would give 130, which belongs to class 13.
 */
export const lessonId = (classId: number, at: number): number => classId * 10 + at + 1;
export const classOfLesson = (id: number): number => Math.floor(id / 10);

/**
 * A value set in changed.both goes before the content's own; content that says nothing about it
 * counts as public.
 */
export const isPublic = ({ content, changed }: ClassItem): boolean =>
  (changed.both?.is_public ?? flag(content.public !== false)) === 1;

/**
 * Newest first, and of reviews with the same date the one with the higher id first, so the order
 * is the same on each call.
 */
export function reviewsOf({ state }: Sandbox, classIds: number[]): Review[] {
  return state.reviews
    .filter(({ classId }) => classIds.includes(classId))
    .sort((a, b) => b.date.localeCompare(a.date) || b.id - a.id);
}

export const averageRating = (reviews: Review[]): number =>
  reviews.length === 0 ? 0 : reviews.reduce((sum, { rating }) => sum + rating, 0) / reviews.length;

export const totalEnrolled = (sandbox: Sandbox, classId: number): number =>
  groupsOf(sandbox, classId).reduce((sum, group) => sum + enrolledIn(sandbox, group), 0);

export const classesTaughtBy = ({ catalogue }: Sandbox, teacherId: number): ClassItem[] =>
  catalogue.live('classes').filter((item) => item.content.instructor === teacherId && isPublic(item));

/**
 * Gives an empty text both for a class without a teacher and for a teacher who is not found, so
 * callers get a string in either case.
 */
export const teacherDate = ({ catalogue }: Sandbox, { content }: ClassItem): string =>
  (content.instructor !== null && catalogue.find('instructors', content.instructor)?.date) || '';

/**
 * Makes one row for each lesson date of a group. Call number and join address are filled in only
 * if the viewer holds a place and the lesson has a date.
 */
function scheduleRows(sandbox: Sandbox, item: ClassItem, group: ClassGroup, viewer: Account | null) {
  const holds = enrolmentIn(sandbox, group.id, viewer) !== undefined;
  const rooms = `https://meet.example.test/${group.id}`;
  // For the groups in BACKWARDS the row ids run down while the lessons run up: three lessons of
  // group 7 get 72, 71, 70 instead of 70, 71, 72. This shows where classRecord falls back on the
  // id, between rows with equal or no dates.
  const place = (at: number) => (BACKWARDS.includes(group.id) ? group.starts.length - 1 - at : at);
  return group.starts.map((start, at) => ({
    id: group.id * 10 + place(at),
    classes_schedule_id: group.id,
    class_session_id: lessonId(item.id, at),
    utc_date_time: utcOrNull(start),
    zoom_call_id: holds && start !== null ? String(900_000_000 + group.id * 10 + at) : '',
    zoom_call_join_url: holds && start !== null ? `${rooms}-${at + 1}` : '',
    enrolledCount: enrolledIn(sandbox, group),
    purchasesBool: flag(holds),
    transaction_type: holds ? 'free' : '',
    mdate: item.date,
    cdate: createdOn(item),
  }));
}

function lessonRecord(item: ClassItem, lesson: LessonContent, at: number, media: string) {
  const isFilm = item.content.type === 'on-demand';
  const seconds = fromUtcText(`1970-01-01 ${lesson.duration}`) / 1000;
  const { medium = 'mp4' } = lesson;
  // The file is chosen by length and medium alone, so lessons of 600 seconds share lesson-600.mp4.
  // In the record, only "vimeo" lessons get the full address under media; other films get the bare
  // path, and live classes an empty text.
  const film = `videos/lesson-${seconds}.${medium === 'wav' ? 'wav' : 'mp4'}`;
  return {
    id: lessonId(item.id, at),
    class_id: item.id,
    title: lesson.title,
    description: lesson.description,
    email_students: '',
    duration: lesson.duration,
    type: medium,
    video_url: isFilm ? (medium === 'vimeo' ? `${media}/${film}` : film) : '',
    video_thumbnail: isFilm ? `images/classes/sessions/${lessonId(item.content.id, at)}.png` : '',
    attachments: lesson.attachments ? JSON.stringify(lesson.attachments) : '',
    mdate: item.date,
    cdate: createdOn(item),
  };
}

export function classRecord(sandbox: Sandbox, item: ClassItem, viewer: Account | null, media: string) {
  const { content } = item;
  const groups = groupsOf(sandbox, item.id);
  const reviews = reviewsOf(sandbox, [item.id]);
  // Holds the teacher's public classes only, so reviews of hidden ones stay out of the teacher's
  // average.
  const colleagues = content.instructor === null ? [] : classesTaughtBy(sandbox, content.instructor);
  const teacherReviews = reviewsOf(
    sandbox,
    colleagues.map(({ id }) => id),
  );
  // openGroups sorts by start, so its first group is the next one; if none is open, the class has
  // no date of its own.
  const [next] = openGroups(sandbox, item.id);
  // The rows of all groups are merged into one schedule by date; undated rows come first.
  return answered(item, content.lang, {
    id: item.id,
    type: content.type,
    classes_teacher_id: content.instructor,
    classes_topic_id: content.topic,
    classes_tags: content.tags ?? '',
    title: content.title,
    summary: content.summary,
    description: content.description,
    teacher_experience: content.experience ?? '',
    materials: content.materials ?? '',
    user_agreement: content.agreement ?? '',
    is_public: flag(content.public !== false),
    teacher_status: 1,
    class_size_min: content.sizeMin ?? 1,
    class_size_max: content.sizeMax ?? 0,
    age_start: String(content.ageStart),
    age_end: String(content.ageEnd),
    audience: content.audience ?? '',
    currency_name: 'USD',
    price: '0.00',
    discount: '0.00',
    image_url: `${content.id}.png`,
    video_url: content.trailer ? `${content.id}.mp4` : '',
    utc_date_time: next ? utcOrNull(startOf(next)) : null,
    avg_rating: averageRating(reviews).toFixed(1),
    teacher_avg_rating: averageRating(teacherReviews).toFixed(1),
    total_reviews_count: String(reviews.length),
    total_enrolled: totalEnrolled(sandbox, item.id),
    completed_classes_count: groups.filter((group) => isOver(sandbox, group)).length,
    mdate: item.date,
    schedules: groups
      .flatMap((group) => scheduleRows(sandbox, item, group, viewer))
      .sort((a, b) => (a.utc_date_time ?? '').localeCompare(b.utc_date_time ?? '') || a.id - b.id),
    sessions: content.lessons.map((lesson, at) => lessonRecord(item, lesson, at, media)),
  });
}

/**
 * A value set in changed.both decides; without one, teachers with ids up to 12 take part.
 */
export const takesPartInReward = ({ id, changed }: Entry<InstructorContent>): boolean =>
  (changed.both?.reward_participant ?? flag(id <= 12)) === 1;

export function teacherRecord(sandbox: Sandbox, entry: Entry<InstructorContent>) {
  const { content } = entry;
  // In the address, NFD splits an accented letter into the letter and its mark, and the last step
  // drops the mark: "ñ" becomes "n". Lower case has to come before that step, which would
  // otherwise remove the capitals.
  return answered(entry, 'en', {
    id: entry.id,
    email: `${content.firstName}.${content.lastName}@example.test`
      .normalize('NFD')
      .toLowerCase()
      .replace(/[^a-z.@]/g, ''),
    first_name: content.firstName,
    last_name: content.lastName,
    teacher_bio_en: content.bio.en,
    teacher_bio_es: content.bio.es,
    teacher_degrees_en: content.degrees.en,
    teacher_degrees_es: content.degrees.es,
    image: content.picture === false ? null : `${content.id}.png`,
    classes_ids: JSON.stringify(classesTaughtBy(sandbox, entry.id).map(({ id }) => id)),
    is_public: 1,
    completed_classes_count: content.completedClasses ?? 0,
    reward_participant: flag(takesPartInReward(entry)),
    teacher_expertise: content.expertise.en,
    teacher_expertise_es: content.expertise.es,
    mdate: entry.date,
    cdate: FIRST_CLASS_ADDED,
  });
}

export const reviewRecord = ({ id, firstName, lastName, rating, date, text }: Review) => ({
  id,
  first_name: firstName,
  last_name: lastName,
  rating,
  utc_date_time: date,
  review: text,
});
