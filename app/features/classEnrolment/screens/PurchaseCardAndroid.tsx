/*
 * Shows the chosen class and date for confirmation and runs the enrolment from there. The route
 * parameters go to useEnrolment, which returns a stage and the handlers that move it on. The
 * screen holds no state of its own: the stage alone decides whether the loader, the agreement or
 * one of the payment popups is visible.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE, ON_DEMAND } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { useAppDispatch } from '../../../core/store/hooks';
import { Button, Container, DefaultText, Line, Loader } from '../../../widgets';
import { BackButton } from '../../../widgets/BackButton';
import { useSingleTap } from '../../../widgets/useSingleTap';
import { showSharePopup } from '../../classCatalogue/learnActions';
import type { PurchaseParams } from '../enrolmentSteps';
import { isDated } from '../startDates';
import { useEnrolment } from '../useEnrolment';
import { AgreementModal } from '../widgets/AgreementModal';
import { ClassPaymentPopups } from '../widgets/ClassPaymentPopups';
import { ClassSectionTitle } from '../widgets/ClassSectionTitle';
import { EnrolmentBar } from '../widgets/EnrolmentBar';
import { InformationNote } from '../widgets/InformationNote';
import { NextStartDateCard } from '../widgets/NextStartDateCard';
import { SelectClassCard } from '../widgets/SelectClassCard';

/** The last step before a user joins a class. */
export function PurchaseCardAndroid() {
  const chosen = useRouteParams<'PurchaseCardAndroid'>();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  // Shared by the button, the agreement and the popups, so that all of them act on one enrolment.
  // A second call of the hook would hold a separate stage.
  const enrolment = useEnrolment(chosen);
  const { stage } = enrolment;
  useEffect(() => {
    // Resets the share popup in the store when the screen mounts, before anything here is
    // confirmed.
    dispatch(showSharePopup(false));
  }, [dispatch]);

  // The stages are divided so that no two overlays show at once: 'enrolling' belongs to the
  // loader, 'agreement' to its modal, and any other value is passed to ClassPaymentPopups as its
  // type. A new stage would therefore reach the popups unless it is excluded there too.
  // useSingleTap is called within the markup but is still a hook, so the button must not become
  // conditional, nor may a return be placed before it.
  return (
    <Container style={styles.screen}>
      <View style={styles.top}>
        <BackButton onPress={navigation.goBack} />
        <DefaultText role="heading" aria-level={1} title={strings('confirm_and_join')} style={styles.title} />
      </View>
      <Line />
      <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
        <SelectClassCard selectedClass={chosen.class} />
        <Line />
        {chosen.class.type !== ON_DEMAND && <ChosenDate {...chosen} />}
      </ScrollView>
      <EnrolmentBar>
        <Button
          label={strings('confirm_and_join')}
          onPress={useSingleTap(enrolment.validateAgreement)}
          disabled={enrolment.isButtonDisabled}
          isBraintreeProcessing={enrolment.isLeadingOn}
          style={styles.button}
        />
      </EnrolmentBar>
      <Loader loading={stage === 'enrolling'} text={strings('enrolling')} />
      <AgreementModal
        visible={stage === 'agreement'}
        htmlContent={chosen.class.user_agreement}
        onOkPress={enrolment.agree}
        onClose={enrolment.close}
      />
      <ClassPaymentPopups
        type={stage === 'enrolling' || stage === 'agreement' ? undefined : stage}
        onClose={enrolment.close}
      />
    </Container>
  );
}

/**
 * Used for classes other than on-demand ones. The sessions may be missing, which counts as an
 * empty list, and those that fail isDated are dropped before the card gets them. classSessions is
 * passed on unfiltered.
 */
const ChosenDate = ({ class: { type }, sessions, classSessions }: PurchaseParams) => (
  <>
    <ClassSectionTitle title={strings('your_lesson_date')} />
    <NextStartDateCard sessions={(sessions || []).filter(isDated)} type={type} classSessions={classSessions} />
    <InformationNote text={strings('class_purchase_recording_info')} />
  </>
);

/**
 * The button stretches across the bar, less 16 on each side, which lines it up with the padding of
 * the content above.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: 'white' },
  top: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 12, paddingVertical: 15 },
  title: { flex: 1, color: COLORS.class_text_color, fontSize: FONTSIZE.fontSize20, fontFamily: FONTS.SFUITextBold },
  content: { padding: 16, gap: 16 },
  button: { alignSelf: 'stretch', marginHorizontal: 16, borderRadius: 25 },
});
