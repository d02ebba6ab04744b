import { ScrollView, StyleSheet, View } from 'react-native';
import { strings } from '../../../../config/strings';
import { ClassHeaderComponent } from '../../widgets/ClassHeaderComponent';
import { MeetInstructors } from '../../widgets/MeetInstructors';
import type { Expert } from './expert';

interface OtherExpertsProps {
  teachers: Expert[];
  onPress: (teacher: Expert) => void;
}

export const OtherExperts = ({ teachers, onPress }: OtherExpertsProps) => (
  <View>
    <View style={styles.heading}>
      <ClassHeaderComponent title={strings('you_may_also_like')} />
    </View>
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {teachers.map((teacher) => (
        <MeetInstructors key={teacher.id} teacher={teacher} navToExpertProfile={onPress} />
      ))}
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  heading: { paddingHorizontal: 14 },
  row: { paddingHorizontal: 14, paddingTop: 2, paddingBottom: 8, gap: 12 },
});
