import type { HeldClass } from './records';

/** A class as the review form shows it. */
export const reviewedClass = ({ id, title, teacher }: HeldClass) => ({
  id,
  title,
  first_name: teacher?.first_name ?? '',
  last_name: teacher?.last_name ?? '',
  teacher_image: teacher?.image ?? '',
  teacherMdate: teacher?.mdate ?? '',
});
