import { useEffect, useState } from 'react';
import { Database } from '../../../data/database';
import type { HeldClass } from '../records';

/** The instructor of a class, also where the page was opened without one. */
export function useTeacher({ classes_teacher_id: id, teacher }: HeldClass): HeldClass['teacher'] {
  const [found, setFound] = useState(teacher?.id ? teacher : undefined);
  const isMissing = !found && id !== null;
  useEffect(() => {
    if (!isMissing) return;
    let isShown = true;
    Database.getTeachersInfoByIds([id]).then(([stored]) => {
      if (isShown && stored) setFound({ ...stored, teacher_experience: '' });
    });
    return () => {
      isShown = false;
    };
  }, [id, isMissing]);
  return found;
}
