import { useNavigation } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigate } from '../../../core/navigation/service';
import type { StoredTeacher } from '../../../data/database/teachers';
import { Container } from '../../../widgets';
import { BackButton } from '../../../widgets/BackButton';
import { PagedList } from '../../../widgets/lists/PagedList';
import { TeacherCard } from '../widgets/TeacherCard';

interface InstructorListProps {
  /** Scrolls with the instructors. */
  header: ReactElement;
  teachers: readonly StoredTeacher[];
  loading: boolean;
  /** The next page could not be had. */
  failed: boolean;
  onMore: () => void;
  /** They give the session that attended classes earn, which can be asked for on their profiles. */
  rewarding?: boolean;
}

/** Instructors, each with the way to the profile. */
export function InstructorList({ header, teachers, loading, failed, onMore, rewarding = false }: InstructorListProps) {
  const navigation = useNavigation();
  const open = (teacher: StoredTeacher) =>
    navigate('ExpertProfile', { teacher, ...(rewarding && { isParticipatingInstructor: true }) });
  return (
    <Container scrolls style={styles.page}>
      <View style={styles.bar}>
        <BackButton onPress={navigation.goBack} />
      </View>
      <PagedList
        data={teachers}
        renderItem={({ item }) => (
          <TeacherCard teacher={item} navToExpertProfile={open} liveClassPromoExperts={rewarding} />
        )}
        keyExtractor={({ id }, at) => `${id} ${at}`}
        loading={loading}
        failed={failed}
        onMore={onMore}
        ListHeaderComponent={header}
        contentContainerStyle={styles.list}
      />
    </Container>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: 'white' },
  bar: { paddingHorizontal: 14, paddingVertical: 8 },
  list: { paddingHorizontal: 16, paddingBottom: 30 },
});
