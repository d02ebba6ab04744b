import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { BlurView } from 'expo-blur';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { useDraft } from '../../../core/store/useDraft';
import { Button, Container, DefaultText, InputValidator, Loader } from '../../../widgets';
import { Icon } from '../../../widgets/icons/Icon';
import { NextPage } from '../../../widgets/NextPage';
import { Touchable } from '../../../widgets/Touchable';
import { UserFeedbackSlides } from '../../onboarding/widgets/UserFeedbackSlides';
import { type DeletionReasons, deleteAccFeedbackQuestions } from '../deletion';
import { deleteFeedBackData, OTHER_REASON } from '../deletionReasons';
import { logout } from '../logout';

const GOODBYE = 2000;

const reasons = (chosen?: number, response_other = ''): DeletionReasons => ({
  response_1: chosen === 1 ? '1' : '0',
  response_2: chosen === 2 ? '1' : '0',
  response_3: chosen === 3 ? '1' : '0',
  response_other,
});

/** Asks why the account is being deleted, deletes it, and says goodbye. */
export function DeleteAccountFeedback() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const language = useAppSelector((state) => state.language.language);
  const [step, setStep] = useState<'question' | 'own words' | 'goodbye'>('question');
  const [deleting, setDeleting] = useState(false);
  const [reason, setReason] = useDraft('delete_account');
  const { question } = deleteFeedBackData;

  const busy = deleting || step === 'goodbye';
  usePreventRemove(deleting, () => undefined);

  const remove = async (answer: DeletionReasons) => {
    if (busy) return;
    setDeleting(true);
    const outcome = await dispatch(deleteAccFeedbackQuestions(answer));
    setDeleting(false);
    if (outcome === 'FAILED') return;
    setStep('goodbye');
    setTimeout(() => dispatch(logout()), GOODBYE); // also when the popup has been left meanwhile
  };

  return (
    <BlurView intensity={12} tint="dark" style={styles.screen}>
      <Pressable
        style={StyleSheet.absoluteFill}
        onPress={() => !busy && navigation.goBack()}
        accessible={false}
        aria-hidden
        testID="backdrop"
      />
      <Container style={styles.place}>
        <View style={[styles.panel, step !== 'question' && styles.tall]} role="dialog" aria-label={question[language]}>
          <NextPage key={step}>
            {step === 'question' && (
              <UserFeedbackSlides
                title={question[language]}
                questionOptions={question.answer}
                language={language}
                _questionItemClick={({ answer_id }) => {
                  if (answer_id === OTHER_REASON) setStep('own words');
                  else remove(reasons(answer_id));
                }}
              />
            )}
            {step === 'own words' && (
              <>
                <Icon name="comment-outline" size={44} color={COLORS.hamburgerBlue} style={styles.picture} />
                <DefaultText title={strings('delete_reason')} role="heading" aria-level={1} style={styles.title} />
                <InputValidator
                  input={{ value: reason, onChange: setReason }}
                  meta={{}}
                  placeholder={strings('type_reason')}
                  multiline
                  isClassReviewPopup
                  style={styles.field}
                />
                <Button
                  label={strings('save_delete')}
                  disabled={reason === ''}
                  onPress={() => remove(reasons(undefined, reason))}
                />
                <Touchable role="link" onPress={() => remove(reasons())} style={styles.without}>
                  <DefaultText title={strings('delete_without_feed')} style={styles.link} />
                </Touchable>
              </>
            )}
            {step === 'goodbye' && (
              <View style={styles.goodbye}>
                <DefaultText title={strings('delete_confirmation')} style={styles.title} />
                <DefaultText title={strings('create_acc_any_time')} style={styles.centred} />
              </View>
            )}
          </NextPage>
        </View>
      </Container>
      <Loader loading={deleting} />
    </BlurView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  place: {
    width: '100%',
    maxWidth: 540,
    alignSelf: 'center',
    justifyContent: 'center',
    padding: 10,
    pointerEvents: 'box-none',
  },
  panel: { flexShrink: 1, maxHeight: 450, padding: 20, borderRadius: 16, backgroundColor: COLORS.whiteText },
  tall: { flexGrow: 1 },
  picture: { alignSelf: 'center', marginBottom: 8 },
  title: {
    fontFamily: FONTS.SFUITextSemiBold,
    fontSize: FONTSIZE.headerTitle,
    color: COLORS.titleText,
    textAlign: 'center',
    marginBottom: 12,
  },
  field: { flex: 1, padding: 12, marginBottom: 12, borderWidth: 1, borderRadius: 8, borderColor: COLORS.InputBorder },
  without: { alignSelf: 'center' },
  link: { fontSize: FONTSIZE.titleSize, color: COLORS.hamburgerBlue },
  goodbye: { flex: 1, justifyContent: 'center' },
  centred: { textAlign: 'center', color: COLORS.slateGray },
});
