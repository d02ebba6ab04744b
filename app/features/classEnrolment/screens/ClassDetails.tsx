/*
 * Shows one class under two tabs and leads the user from it towards enrolment. The class comes
 * from the route, useClassContent adds schedules and sessions, and that content feeds the tabs,
 * the date section and the date modal alike. The footer button waits for the content and then
 * branches: an on-demand class goes on to getStarted, another one opens the modal. Dates from the
 * modal and from the page end in the same openPurchase call.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, FONTSIZE, ON_DEMAND } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { showAlert } from '../../../platform/alert';
import { Button, DefaultText } from '../../../widgets';
import { useSingleTap } from '../../../widgets/useSingleTap';
import { Lessons } from '../../attendedClasses/widgets/Lessons';
import { isHeld, useClassContent } from '../classContent';
import { reportButtonClick, reportClassView } from '../classEvents';
import { getStarted, openPurchase } from '../enrolmentSteps';
import type { DatedSchedule } from '../startDates';
import { useLinkTarget } from '../useLinkTarget';
import { ClassDetailTopView } from '../widgets/ClassDetailTopView';
import { ClassPage } from '../widgets/ClassPage';
import { EnrolmentBar } from '../widgets/EnrolmentBar';
import { Overview } from '../widgets/Overview';
import { RelatedClasses } from '../widgets/RelatedClasses';
import { SelectClassDateSection } from '../widgets/SelectClassDateSection';
import { SelectDateModal } from '../widgets/SelectDateModal';

/** A class of the catalogue, with the way to enrol in it. */
export function ClassDetails() {
  const { class: opened, isSearchResult = false, lessonsTab = false } = useRouteParams<'ClassDetails'>();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isConnected = useAppSelector(({ network }) => network.isConnected);
  const { content, loaded, isClosed: hasEnded } = useClassContent(opened, isSearchResult);
  // A class that has ended stays open to a user who holds it. The selector has to stand before the
  // &&: behind it, the hook would be skipped while hasEnded is false, and React needs the same
  // hooks on each render.
  const isClosed = !useAppSelector(({ learn }) => isHeld(content, learn.myClassesObj)) && hasEnded;
  // The route decides the first tab alone; later changes come from the tab bar. Index 0 is the
  // overview, 1 the lessons.
  const [index, setIndex] = useState(lessonsTab ? 1 : 0);
  const [isChoosingDate, setChoosingDate] = useState(false);
  const [isOpening, setOpening] = useState(false);
  useLinkTarget(opened.id);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a page counts once, whatever it shows later
  useEffect(() => {
    // Reports the class as the route gave it, so the view counts even if the content never loads.
    dispatch(reportClassView(opened));
  }, []);

  const { classObj, schedules, sessions } = content;
  const isOnDemand = classObj.type === ON_DEMAND;
  const enrol = useSingleTap((rows: DatedSchedule[]) => openPurchase(classObj, sessions, rows));
  // isOpening disables the button and shows its progress while the content is awaited, which may
  // take as long as a request.
  const start = useSingleTap(async () => {
    dispatch(reportButtonClick());
    setOpening(true);
    const known = await loaded();
    // The user may have left during the wait, so the modal opens only if this screen still has the
    // focus. An on-demand class passes isFocused itself, not its result, so that getStarted can
    // ask at a later moment. Without content the alert depends on whether the phone was connected
    // when the button was pressed.
    if (!known) showAlert(strings(isConnected ? 'something_went_wrong' : 'network_error'));
    else if (!isOnDemand) setChoosingDate(navigation.isFocused());
    else await dispatch(getStarted(known, navigation.isFocused));
    // Reached after the alert, the modal and getStarted alike, so the button can be used again
    // when the user comes back.
    setOpening(false);
  });
  const dates = { classSchedules: schedules, selectedClass: classObj, classSessions: sessions };
  // For an on-demand class this is false, which React renders as nothing. Both tabs place the same
  // element.
  const dateSection = !isOnDemand && <SelectClassDateSection {...dates} navPurchase={enrol} />;

  return (
    <>
      <ClassPage
        key={classObj.id} // a link can bring another class, which begins at its top
        classObj={classObj}
        onBack={navigation.goBack}
        header={<ClassDetailTopView selectedClass={classObj} classSessions={sessions} />}
        tabs={[{ title: strings('overview') }, { title: strings('454') }]}
        index={index}
        onIndexChange={setIndex}
        bottomSpace={50}
        footer={
          <EnrolmentBar>
            {isClosed && <DefaultText role="status" title={strings('class_closed')} style={styles.closed} />}
            <Button
              label={strings(isOnDemand ? 'get_started' : 'show_dates')}
              onPress={start}
              disabled={isOpening || isClosed}
              isBraintreeProcessing={isOpening}
              style={styles.button}
            />
          </EnrolmentBar>
        }
      >
        {index === 0 ? (
          <Overview selectedClass={classObj}>{dateSection}</Overview>
        ) : (
          <>
            <Lessons selectedClass={classObj} classSessions={sessions} />
            <View style={styles.dates}>{dateSection}</View>
          </>
        )}
        <RelatedClasses selectedClass={classObj} />
      </ClassPage>
      <SelectDateModal
        {...dates}
        isShowSelectDateModal={isChoosingDate}
        onClose={() => setChoosingDate(false)}
        navPurchase={(rows) => {
          // Nothing in enrol resets isChoosingDate, so without this the modal would still be open
          // on return from the purchase.
          setChoosingDate(false);
          enrol(rows);
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  button: { width: 200, borderRadius: 25 },
  closed: { marginBottom: 10, color: COLORS.reminder_text, fontSize: FONTSIZE.titleSize },
  dates: { paddingHorizontal: 16 },
});
