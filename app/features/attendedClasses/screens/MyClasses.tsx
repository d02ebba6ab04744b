import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { useAppDispatch } from '../../../core/store/hooks';
import { Button, DefaultText, Loader } from '../../../widgets';
import { Spinner } from '../../../widgets/Spinner';
import { TryAgain } from '../../../widgets/TryAgain';
import { openClassesTab } from '../../classEnrolment/openClassesTab';
import { cancelEnrolment, confirmCancelling } from '../cancelEnrolment';
import { LiveClasses } from '../classList/LiveClasses';
import { OnDemandClasses } from '../classList/OnDemandClasses';
import { SubTabBar } from '../classList/SubTabBar';
import { subTabsOf } from '../classList/subTabs';
import { useMyClasses } from '../classList/useMyClasses';
import type { EnrolmentRecord, ScheduleSessionRow } from '../records';
import { ClassReviewPopup } from '../reviews/ClassReviewPopup';

/** All classes that the user has enrolled in. */
export function MyClasses() {
  const dispatch = useAppDispatch();
  const { view, version, isLoading, subTab, choose, tryAgain } = useMyClasses();
  const [isCancelling, setCancelling] = useState(false);
  const [toReview, setToReview] = useState<ScheduleSessionRow>();
  const cancel = ({ classes_registrations_id }: EnrolmentRecord) =>
    confirmCancelling(async () => {
      setCancelling(true);
      await dispatch(cancelEnrolment(classes_registrations_id));
      setCancelling(false);
    });

  const tabs = subTabsOf(view);
  if (tabs.length === 0 && isLoading) {
    return (
      <View style={[styles.screen, styles.middle]}>
        <Spinner />
      </View>
    );
  }
  if (tabs.length === 0 && tryAgain) {
    return (
      <View style={[styles.screen, styles.middle]}>
        <TryAgain onPress={tryAgain} />
      </View>
    );
  }
  if (tabs.length === 0) return <NoClasses />;
  return (
    <View style={styles.screen}>
      <SubTabBar tabs={tabs} selected={subTab} onSelect={choose} />
      {subTab === 'live' && <LiveClasses view={view} onCancel={cancel} onReview={setToReview} />}
      {subTab === 'onDemand' && <OnDemandClasses view={view} version={version} onReview={setToReview} />}
      <ClassReviewPopup selectedClass={toReview} onClose={() => setToReview(undefined)} />
      <Loader loading={isCancelling} />
    </View>
  );
}

function NoClasses() {
  const dispatch = useAppDispatch();
  return (
    <View style={[styles.screen, styles.middle]}>
      <DefaultText role="heading" aria-level={2} title={strings('empty_class_title')} style={styles.title} />
      <DefaultText title={strings('empty_class_desc')} style={styles.text} />
      <Button
        label={strings('browse_now')}
        onPress={() => dispatch(openClassesTab('ExploreClasses'))}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.topBackground },
  middle: { alignItems: 'center', justifyContent: 'center', padding: 30, gap: 16 },
  title: {
    color: COLORS.titleText,
    fontSize: FONTSIZE.titleSizeHeading,
    fontFamily: FONTS.SFUITextBold,
    textAlign: 'center',
  },
  text: { color: COLORS.reminder_text, fontSize: FONTSIZE.titleSize, textAlign: 'center' },
  button: { borderRadius: 25, paddingHorizontal: 30 },
});
