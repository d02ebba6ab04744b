import type { StyleProp, ViewStyle } from 'react-native';
import { useMinute } from '../../../core/clock';
import { useAppSelector } from '../../../core/store/hooks';
import type { ClassFields, ClassScheduleRecord } from '../../../data/database/records';
import type { Lesson } from '../../classCatalogue/records';
import { type DatedSchedule, hasBegun, startDates } from '../startDates';
import { NextStartDateCard } from './NextStartDateCard';

export interface StartDateCardsProps {
  classSchedules: ClassScheduleRecord[];
  selectedClass: Pick<ClassFields, 'type' | 'class_size_max'>;
  classSessions: Lesson[];
  /** Takes the chosen date, as all lessons that are booked with it. */
  navPurchase: (rows: DatedSchedule[]) => void;
  cardStyle?: StyleProp<ViewStyle>;
}

/** All dates on which a class can be begun, to choose one. */
export function StartDateCards({ classSchedules, selectedClass, classSessions, ...props }: StartDateCardsProps) {
  const enrolments = useAppSelector(({ learn }) => learn.myClassesObj);
  useMinute(); // a class may begin while its dates are read
  const dates = startDates(classSchedules, selectedClass, enrolments).filter(({ rows }) => !hasBegun(rows));
  return dates.map(({ id, rows, isEnrolled, isFull }) => (
    <NextStartDateCard
      key={id}
      sessions={rows}
      type={selectedClass.type}
      classSessions={classSessions}
      isEnrolled={isEnrolled}
      maxClassSizeReached={isFull}
      onPress={() => props.navPurchase(rows)}
      style={props.cardStyle}
    />
  ));
}
