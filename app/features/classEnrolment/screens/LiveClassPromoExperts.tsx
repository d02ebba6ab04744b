/*
 * Offers the instructors who take part in the reward, page by page, under a congratulation. The
 * pager supplies the rows; if it can show nothing because loading failed, the instructors known
 * from the route stand in for them. InstructorList draws either kind and asks for more.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { useAppDispatch } from '../../../core/store/hooks';
import { DefaultText, Line } from '../../../widgets';
import { usePager } from '../../../widgets/lists/usePager';
import { InstructorList } from '../instructors/InstructorList';
import { fetchInstructors, INSTRUCTORS_A_PAGE } from '../instructors/instructorPages';

/** The instructors of whom a parent may choose one for the session that attended classes have earned. */
export function LiveClassPromoExperts() {
  const { teachers: known = [] } = useRouteParams<'LiveClassPromoExperts'>();
  const dispatch = useAppDispatch();
  // The list has a fixed name, as it does not depend on a class or a date, and no first page is
  // given, so rows come from requests alone.
  const { rows, loading, failed, loadMore } = usePager({
    list: 'rewarding',
    pageSize: INSTRUCTORS_A_PAGE,
    load: (offset) => dispatch(fetchInstructors(offset, true)),
  });
  // A failure on a later page keeps what is there: with 20 rows loaded, those 20 stay. The
  // fallback is for an empty list only, and it is filtered because the route may also bring
  // instructors who do not take part.
  const isUnreachable = failed && rows.length === 0;
  return (
    <InstructorList
      header={<Invitation />}
      teachers={isUnreachable ? known.filter((teacher) => teacher.reward_participant) : rows}
      loading={loading}
      failed={failed}
      onMore={loadMore}
      rewarding
    />
  );
}

const Invitation = () => (
  <View style={styles.header}>
    <DefaultText role="heading" aria-level={1} title={strings('congratulations')} style={styles.title} />
    <DefaultText title={strings('liveClassPromoExperts_screen_title')} style={[styles.text, styles.strong]} />
    <DefaultText title={strings('liveClassPromoExperts_screen_desc')} style={styles.text} />
    <Line />
    <DefaultText role="heading" aria-level={2} title={strings('participating_instructors')} style={styles.subtitle} />
  </View>
);

const styles = StyleSheet.create({
  header: { gap: 12 },
  title: {
    color: COLORS.titleText,
    fontSize: FONTSIZE.dialog_size,
    fontFamily: FONTS.SFUITextBold,
    textAlign: 'center',
  },
  text: { color: COLORS.reminder_text, fontSize: FONTSIZE.subTitleSize, textAlign: 'center' },
  strong: { color: COLORS.titleText, fontFamily: FONTS.SFUITextSemiBold },
  subtitle: { color: COLORS.titleText, fontSize: FONTSIZE.titleSizeHeading, fontFamily: FONTS.SFUITextSemiBold },
});
