import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ClassFields } from '../../../data/database/records';
import { Line } from '../../../widgets';
import { ClassDescription } from './ClassDescription';
import { ClassExpert } from './ClassExpert';
import { ClassReviews } from './ClassReviews';
import type { ListedTeacher } from './TeacherCard';

interface OverviewProps {
  selectedClass: ClassFields & { teacher?: ListedTeacher };
  /** Stands below. */
  children?: ReactNode;
}

/** The first tab of a class's page. */
export const Overview = ({ selectedClass, children }: OverviewProps) => (
  <View style={styles.tab}>
    <ClassDescription description={selectedClass.description} materials={selectedClass.materials} />
    <Line customStyle={styles.line} />
    <ClassExpert teacher={selectedClass.teacher} teacher_experience={selectedClass.teacher_experience} />
    <ClassReviews selectedClass={selectedClass} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  tab: { paddingHorizontal: 16, paddingVertical: 15 },
  line: { marginVertical: 15 },
});
