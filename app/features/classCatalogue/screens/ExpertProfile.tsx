import { useNavigation } from '@react-navigation/native';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { pushScreen } from '../../../core/navigation/service';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { useAppDispatch } from '../../../core/store/hooks';
import { useWindowSize } from '../../../platform/device';
import { DefaultText } from '../../../widgets';
import { BackButton } from '../../../widgets/BackButton';
import { PagedList } from '../../../widgets/lists/PagedList';
import { usePager } from '../../../widgets/lists/usePager';
import { TryAgain } from '../../../widgets/TryAgain';
import { useClockGround } from '../../../widgets/useClockGround';
import { useSingleTap } from '../../../widgets/useSingleTap';
import { ReviewCard } from '../../classEnrolment/widgets/ReviewCard';
import type { Expert } from '../records';
import { ClassHeaderComponent } from '../widgets/ClassHeaderComponent';
import { MeetInstructors } from '../widgets/MeetInstructors';
import { AboutExpert } from './expert/AboutExpert';
import { AskAQuestion } from './expert/AskAQuestion';
import { ExpertClasses } from './expert/ExpertClasses';
import { fetchTeacherReviews, REVIEWS_PAGE } from './expert/expert';
import { RequestSession } from './expert/RequestSession';
import { useExpert } from './expert/useExpert';
import { useClassActions } from './useClassActions';

export function ExpertProfile() {
  const { teacher, isParticipatingInstructor = false } = useRouteParams<'ExpertProfile'>();
  return <Profile key={teacher.id} teacher={teacher} isParticipatingInstructor={isParticipatingInstructor} />;
}

interface ProfileProps {
  teacher: Expert;
  isParticipatingInstructor: boolean;
}

/** An instructor, with the classes to book, some other instructors and what parents say. */
function Profile({ teacher, isParticipatingInstructor }: ProfileProps) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const actions = useClassActions();
  const openOther = useSingleTap((other: Expert) => pushScreen('ExpertProfile', { teacher: other }));
  const { top } = useSafeAreaInsets();
  const { width } = useWindowSize();
  const { onScroll, ground } = useClockGround(teacher.image ? width : 0); // the picture is a square
  const { completedCount, groups, tryAgain, enrolment, otherTeachers } = useExpert(teacher);
  const reviews = usePager({
    list: teacher.id,
    pageSize: REVIEWS_PAGE,
    load: (offset) => dispatch(fetchTeacherReviews(teacher.id, offset)),
  });

  const profile = (
    <View style={styles.profile}>
      <AboutExpert teacher={teacher} completedCount={completedCount}>
        {isParticipatingInstructor ? <RequestSession teacher={teacher} /> : <AskAQuestion enrolment={enrolment} />}
      </AboutExpert>
      <BackButton onPress={navigation.goBack} style={[styles.back, { top: top + 12 }]} />
      <ExpertClasses teacher={teacher} groups={groups} {...actions} />
      {groups?.length === 0 && tryAgain && <TryAgain onPress={tryAgain} />}
      <OtherExperts teachers={otherTeachers} onPress={openOther} />
      {reviews.rows.length > 0 && (
        <View style={styles.heading}>
          <ClassHeaderComponent title={strings('instructor_review')} />
        </View>
      )}
    </View>
  );
  return (
    <View style={styles.page}>
      <PagedList
        data={reviews.rows}
        renderItem={({ item }) => <ReviewCard review={item} style={styles.review} />}
        keyExtractor={({ id }) => String(id)}
        loading={reviews.loading}
        onMore={reviews.loadMore}
        onScroll={onScroll}
        ListHeaderComponent={profile}
        ListFooterComponent={reviews.loading ? <LoadingReviews /> : null}
        contentContainerStyle={{ paddingBottom: 30 }}
      />
      {ground}
    </View>
  );
}

interface OtherExpertsProps {
  teachers: Expert[];
  onPress: (teacher: Expert) => void;
}

const OtherExperts = ({ teachers, onPress }: OtherExpertsProps) => (
  <View>
    <View style={styles.heading}>
      <ClassHeaderComponent title={strings('you_may_also_like')} />
    </View>
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.experts}>
      {teachers.map((teacher) => (
        <MeetInstructors key={teacher.id} teacher={teacher} navToExpertProfile={onPress} />
      ))}
    </ScrollView>
  </View>
);

const LoadingReviews = () => (
  <View style={styles.loading} role="status">
    <ActivityIndicator size="small" color={COLORS.tick_color} aria-hidden />
    <DefaultText title={strings('load_more_review')} style={styles.loadingText} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  profile: { gap: 14 },
  heading: { paddingHorizontal: 14 },
  experts: { paddingHorizontal: 14, paddingTop: 2, paddingBottom: 8, gap: 12 },
  loading: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', gap: 10, padding: 14 },
  loadingText: { color: COLORS.gray_text_color, fontSize: FONTSIZE.bodyText },
  review: { marginHorizontal: 14, marginBottom: 12 },
  back: { position: 'absolute', left: 14 },
});
