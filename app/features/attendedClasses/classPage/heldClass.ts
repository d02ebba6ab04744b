import { useEffect, useState } from 'react';
import { useAppSelector } from '../../../core/store/hooks';
import { Database } from '../../../data/database';
import { withPositions } from '../../classCatalogue/joinClasses';
import type { Lesson } from '../../classCatalogue/records';
import type { HeldClass } from '../records';

/** The lessons of an enrolled class, each with how far it was watched, on whatever device. */
export function useLessons({ id, sessions }: HeldClass): Lesson[] {
  const positionsDate = useAppSelector(({ learn }) => learn.classPositionsMdate);
  const [lessons, setLessons] = useState(sessions ?? []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the date tells that positions have changed
  useEffect(() => {
    let isShown = true;
    Promise.all([Database.getClassSessionsInfoByClassIds([id]), Database.getClassPositionInfoIds([id])]).then(
      ([stored, positions]) => isShown && stored.length > 0 && setLessons(withPositions(stored, positions)),
    );
    return () => {
      isShown = false;
    };
  }, [id, positionsDate]);
  return lessons;
}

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
