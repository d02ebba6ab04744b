import { navigate } from '../../core/navigation/service';
import { signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { Database } from '../../data/database';
import type { ClassRow } from '../../data/database/classes';
import type { TeacherRow } from '../../data/database/teachers';
import { fetchClassMissingIds, fetchTeacherMissingIds } from './missingRecords';
import type { JoinedClass } from './records';

/** The instructor of a class, fetched if the app lacks the record. */
export async function teacherOf(
  { classes_teacher_id: id }: Pick<ClassRow, 'classes_teacher_id'>,
  token: string,
): Promise<TeacherRow | undefined> {
  if (!id) return undefined;
  await fetchTeacherMissingIds([id], await Database.getTeachersByIds([id]), token);
  return (await Database.getTeachersInfoByIds([id]))[0];
}

/** A class by its id, fetched if the app lacks it. Private and unknown ones are not found. */
export const findClass =
  (id: number): AppThunk<Promise<JoinedClass | undefined>> =>
  async (_, getState) => {
    const { token } = signedIn(getState());
    await fetchClassMissingIds([id], await Database.getClassByIds([id]), token);
    const [found] = await Database.getClassesInfoByIds([id]);
    return found && { ...found, teacher: await teacherOf(found, token) };
  };

/** Opens the page of a class by its id. For a class that is private or unknown nothing happens. */
export const navigateToClass =
  (id: number): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const found = id ? await dispatch(findClass(id)) : undefined;
    if (found) navigate('ClassDetails', { class: found });
  };
