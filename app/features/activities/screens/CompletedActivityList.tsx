import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { useAppSelector } from '../../../core/store/hooks';
import { DefaultText } from '../../../widgets';
import { completedByDay } from '../history';
import { useActivityViews } from '../useActivityViews';
import { useKidHistory } from '../useKidHistory';
import { ActivitySections } from '../widgets/ActivitySections';
import { ListHeading } from '../widgets/ListHeading';
import { listStyles } from '../widgets/listStyles';

/** All that was ever done with the selected child, by the day on which it was done last. */
export function CompletedActivityList() {
  const navigation = useNavigation();
  const { catalogue, history } = useKidHistory();
  const sections = useMemo(() => completedByDay(catalogue, history), [catalogue, history]);
  const views = useActivityViews(true);

  const isFullCatalog = useAppSelector((state) => state.kids.isFullCatalog);
  useEffect(() => {
    if (isFullCatalog) navigation.goBack(); // the tab now lists activities by age
  }, [isFullCatalog, navigation]);

  return (
    <View style={listStyles.screen}>
      <ListHeading title={strings('completedActivities')} link={strings('viewless')} onPress={navigation.goBack} />
      <ActivitySections
        showCategory
        parent="History"
        sections={sections}
        renderTitle={dayTitle}
        open={useCallback((activity, { title: day }) => views.open(activity, day), [views.open])}
        preview={views.preview}
      />
      {views.element}
    </View>
  );
}

const dayTitle = (day: string) => <DefaultText role="heading" aria-level={2} title={day} style={styles.day} />;

const styles = StyleSheet.create({
  day: { fontFamily: FONTS.SFUITextMedium, fontSize: FONTSIZE.subTitleSize, color: COLORS.slateGray },
});
