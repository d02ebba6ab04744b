import { navigate } from '../../core/navigation/service';
import { signedIn } from '../../core/store/session';
import type { AppThunk } from '../../core/store/types';
import { Database } from '../../data/database';
import { fetchClassMissingIds, fetchTeacherMissingIds } from './missingRecords';

/** Opens the page of a class by its id. For a class that is private or unknown nothing happens. */
export const navigateToClass =
  (id: number): AppThunk<Promise<void>> =>
  async (_, getState) => {
    if (!id) return;
    const { token } = signedIn(getState());
    await fetchClassMissingIds([id], await Database.getClassByIds([id]), token);
    const [found] = await Database.getClassesInfoByIds([id]);
    if (!found) return;
    const teacherIds = found.classes_teacher_id ? [found.classes_teacher_id] : [];
    await fetchTeacherMissingIds(teacherIds, await Database.getTeachersByIds(teacherIds), token);
    const [teacher] = await Database.getTeachersInfoByIds(teacherIds);
    navigate('ClassDetails', { class: { ...found, teacher } });
  };
