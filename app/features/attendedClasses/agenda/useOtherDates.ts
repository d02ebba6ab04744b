import { useEffect, useState } from 'react';
import { Database } from '../../../data/database';
import type { ClassScheduleRecord } from '../../../data/database/records';

/** The dates of a class that the user does not hold and can still enrol in. */
export function useOtherDates(classId: number): ClassScheduleRecord[] {
  const [dates, setDates] = useState<ClassScheduleRecord[]>([]);
  useEffect(() => {
    let isShown = true;
    Database.getClassSchedulesInfo(classId, false, 'my_class').then((found) => isShown && setDates(found));
    return () => {
      isShown = false;
    };
  }, [classId]);
  return dates;
}
