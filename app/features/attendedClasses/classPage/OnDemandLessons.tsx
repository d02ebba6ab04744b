import { useEffect, useState } from 'react';
import { useAppDispatch } from '../../../core/store/hooks';
import type { Lesson } from '../../classCatalogue/records';
import { filmAddress, resumeAt } from '../lessonRules';
import { classesPositions, sessionStatusUpdate } from '../positions';
import type { HeldClass } from '../records';
import { ClassFilm } from '../widgets/ClassFilm';
import { Lessons } from '../widgets/Lessons';

interface OnDemandLessonsProps {
  selectedClass: HeldClass;
  lessons: Lesson[];
}

/** The lessons of an on-demand class, each to be watched from where it was left. */
export function OnDemandLessons({ selectedClass, lessons }: OnDemandLessonsProps) {
  const dispatch = useAppDispatch();
  const [playing, setPlaying] = useState<Lesson>();
  useEffect(() => {
    dispatch(classesPositions()); // a lesson may have been left a moment ago on another device
  }, [dispatch]);
  return (
    <>
      <Lessons
        selectedClass={selectedClass}
        classSessions={lessons}
        onPlay={(lesson) => filmAddress(lesson) && setPlaying(lesson)}
      />
      {playing && (
        <ClassFilm
          address={filmAddress(playing)}
          label={playing.title}
          groupId={selectedClass.classes_schedule_id}
          startAt={resumeAt(playing)}
          onStop={(position) => dispatch(sessionStatusUpdate({ session_id: playing.id, position }))}
          onClose={() => setPlaying(undefined)}
        />
      )}
    </>
  );
}
