import type { ShownClass } from './cardRules';

/** A class as the review form shows it. */
export const reviewedClass = ({ id, title, teacher }: Pick<ShownClass, 'id' | 'title' | 'teacher'>) => ({
  id,
  title,
  first_name: teacher?.first_name ?? '',
  last_name: teacher?.last_name ?? '',
  teacher_image: teacher?.image ?? '',
  teacherMdate: teacher?.mdate ?? '',
});
