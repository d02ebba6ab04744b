/*
 * Lists the instructors page by page below an introduction that can be unfolded. The pager holds
 * the rows and its list key follows the date of the catalogue in the store, while the introduction
 * keeps its own folded state. Opening the screen is reported for the statistics.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { report } from '../../../core/analytics/report';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { DefaultText } from '../../../widgets';
import { usePager } from '../../../widgets/lists/usePager';
import { Touchable } from '../../../widgets/Touchable';
import { InstructorList } from '../instructors/InstructorList';
import { fetchInstructors, INSTRUCTORS_A_PAGE } from '../instructors/instructorPages';

/** All instructors, and how they are chosen. */
export function MeetOurInstructorScreen() {
  const dispatch = useAppDispatch();
  const catalogueDate = useAppSelector(({ learn }) => learn.lmsObjMdate);
  // The catalogue date names the list, so a newer catalogue counts as another list for the pager
  // and not as more pages of the old one.
  const { rows, loading, failed, loadMore } = usePager({
    list: catalogueDate,
    pageSize: INSTRUCTORS_A_PAGE,
    load: (offset) => dispatch(fetchInstructors(offset)),
  });
  useEffect(() => {
    // dispatch stays the same between renders, so this runs when the screen mounts and not with
    // each page that arrives.
    dispatch(report('wl_classes_experts_more'));
  }, [dispatch]);
  return (
    <InstructorList header={<Introduction />} teachers={rows} loading={loading} failed={failed} onMore={loadMore} />
  );
}

/**
 * A component of its own, declared at module level: folding renders the header alone, and new rows
 * do not make it a new component type, which would lose the folded state.
 */
function Introduction() {
  // Begins folded at 3 lines; undefined for numberOfLines lifts the limit.
  const [isFolded, setFolded] = useState(true);
  return (
    <View style={styles.header}>
      <DefaultText role="heading" aria-level={1} title={strings('meetOurExperts')} style={styles.title} />
      <Image source={INSTRUCTORS} style={styles.picture} resizeMode="cover" aria-hidden />
      <DefaultText role="heading" aria-level={2} title={strings('about')} style={styles.subtitle} />
      <DefaultText
        title={strings('meet_our_experts_desc')}
        numberOfLines={isFolded ? 3 : undefined}
        style={styles.text}
      />
      <Touchable onPress={() => setFolded(!isFolded)} aria-expanded={!isFolded} style={styles.toggle}>
        <DefaultText title={strings(isFolded ? 'more' : 'less_text')} style={styles.toggleText} />
      </Touchable>
    </View>
  );
}

const INSTRUCTORS = require('../../../../src/assets/images/v4/instructors.jpg');

/**
 * The toggle's margin of -12 cancels the header's gap of 12, so it sits directly under the text it
 * unfolds.
 */
const styles = StyleSheet.create({
  header: { gap: 12 },
  title: { color: COLORS.titleText, fontSize: FONTSIZE.headerTitle, fontFamily: FONTS.SFUITextBold },
  picture: { width: 'auto', height: 220, marginHorizontal: -16 },
  subtitle: { color: COLORS.titleText, fontSize: FONTSIZE.titleSizeHeading, fontFamily: FONTS.SFUITextSemiBold },
  text: { color: COLORS.reminder_text, fontSize: FONTSIZE.subTitleSize, lineHeight: FONTSIZE.subTitleSize * 1.45 },
  toggle: { alignSelf: 'flex-end', alignItems: 'flex-end', marginTop: -12 },
  toggleText: { color: COLORS.hamburgerBlue, fontSize: FONTSIZE.subTitleSize },
});
