import { useNavigation } from '@react-navigation/native';
import { BlurView } from 'expo-blur';
import { useEffect, useRef, useState } from 'react';
import { AppState, Image, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { writeToSupport } from '../../../core/helpers/supportMail';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { useForm } from '../../../core/store/useForm';
import { Button, Container, DefaultText, InputValidator } from '../../../widgets';
import { AlertText } from '../../../widgets/AlertText';
import { NextPage } from '../../../widgets/NextPage';
import { Touchable } from '../../../widgets/Touchable';
import { useSingleTap } from '../../../widgets/useSingleTap';
import { type FeedbackBody, firstPage, pageAfterAnswer } from '../feedback';
import { postUserFeedbackQuestions } from '../feedbackActions';
import type { FeedbackAnswer, UserFeedbackRecord } from '../feedbackRecords';
import { UserFeedbackResponse } from '../widgets/UserFeedbackResponse';
import { UserFeedbackSlides } from '../widgets/UserFeedbackSlides';

const pencil = require('../../../../src/assets/images/v4/suggestionInput.png');

/** Asks a parent who does not enjoy the app what is wrong. It opens only once there are questions. */
export function UserFeedback() {
  const survey = useAppSelector((state) => state.user.userFeedbackData);
  return survey && 'user_feedback_id' in survey ? <FeedbackDialog survey={survey} /> : null;
}

function FeedbackDialog({ survey }: { survey: UserFeedbackRecord }) {
  const dispatch = useAppDispatch();
  const { goBack } = useNavigation();
  const language = useAppSelector((state) => state.language.language);
  const [shown, setShown] = useState(() => firstPage(survey.question));
  const [body, setBody] = useState<FeedbackBody>({
    user_feedback_id: survey.user_feedback_id,
    question_id_1: survey.question.question_id,
    connect: '0',
  });

  const answer = (chosen: FeedbackAnswer) => {
    if (shown.page !== 'question') return;
    const { level, question } = shown;
    const answers = {
      ...body,
      [`question_id_${level}`]: question.question_id,
      [`answer_id_${level}`]: chosen.answer_id,
    };
    const next = pageAfterAnswer(chosen, level, language, strings('other'));
    setBody(answers);
    setShown(next);
    if (next.page === 'noted') dispatch(postUserFeedbackQuestions(answers));
  };
  const sent = useRef<FeedbackBody['connect']>(undefined);
  const send = (connect: FeedbackBody['connect']) => {
    if (sent.current === connect || sent.current === '1') return;
    sent.current = connect;
    dispatch(postUserFeedbackQuestions({ ...body, connect }));
  };
  const isThanked = shown.page === 'thanks';
  // biome-ignore lint/correctness/useExhaustiveDependencies: nothing of what is sent changes on this page
  useEffect(() => {
    if (!isThanked) return;
    const sendAnyway = () => send('0'); // whoever is thanked has told something, however the page is left
    const watch = AppState.addEventListener('change', (state) => state === 'background' && sendAnyway());
    return () => {
      watch.remove();
      sendAnyway();
    };
  }, [isThanked]);
  const end = useSingleTap((connect: FeedbackBody['connect']) => {
    send(connect);
    goBack();
  });
  const contactCustomerService = useSingleTap(() => {
    goBack();
    dispatch(writeToSupport());
  });

  return (
    <BlurView intensity={12} tint="dark" style={styles.screen}>
      <Container style={styles.place}>
        <View
          style={[styles.panel, shown.page !== 'question' && styles.tall]}
          role="dialog"
          aria-label={survey.question[language]}
        >
          <NextPage key={shown.page === 'question' ? shown.level : shown.page}>
            {shown.page === 'question' && (
              <UserFeedbackSlides
                title={shown.question[language] ?? ''}
                questionOptions={shown.question.answer}
                language={language}
                _questionItemClick={answer}
              />
            )}
            {shown.page === 'own words' && (
              <OwnWords
                onDone={(other) => {
                  if (other) setBody({ ...body, other });
                  setShown({ page: 'thanks' });
                }}
              />
            )}
            {shown.page === 'thanks' && (
              <UserFeedbackResponse
                title={strings('thank_you_feedback')}
                para1={strings('willing_to_schedule')}
                para2={strings('will_reach_to_your_mail')}
                buttonText1={strings('lest_connect')}
                buttonText2={strings('next_time')}
                contactService={() => end('1')}
                nav={() => end('0')}
              />
            )}
            {shown.page === 'noted' && (
              <UserFeedbackResponse
                title={strings('letting_us_know')}
                para1={strings('will_investigae')}
                para2={strings('do_you_want_to_contact')}
                buttonText1={strings('contact_support')}
                isCloseButton
                contactService={contactCustomerService}
                nav={goBack}
              />
            )}
          </NextPage>
        </View>
      </Container>
    </BlurView>
  );
}

/** Takes what the parent has typed; nothing when they skip it. */
function OwnWords({ onDone }: { onDone: (words?: string) => void }) {
  const form = useForm<'user_feedback'>('user_feedback');
  const words = form.value('user_feedback');
  const [isMissing, setMissing] = useState(false);
  return (
    <>
      <Image source={pencil} style={styles.picture} />
      <DefaultText role="heading" aria-level={1} title={strings('more_detail')} style={styles.title} />
      <InputValidator
        {...form.bind('user_feedback')}
        placeholder={strings('type_note')}
        multiline
        isClassReviewPopup
        style={styles.field}
      />
      {isMissing && words === '' && <AlertText title={strings('Please_enter_details')} style={styles.error} />}
      <Button label={strings('continue')} onPress={() => (words === '' ? setMissing(true) : onDone(words))} />
      <Touchable onPress={() => onDone()} style={styles.skip}>
        <DefaultText title={strings('skip')} style={styles.link} />
      </Touchable>
    </>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  place: { width: '100%', maxWidth: 552, alignSelf: 'center', justifyContent: 'center', padding: 16 },
  panel: { flexShrink: 1, maxHeight: 480, padding: 20, borderRadius: 16, backgroundColor: COLORS.whiteText },
  tall: { flexGrow: 1 },
  picture: { width: 90, height: 90, alignSelf: 'center' },
  title: {
    marginVertical: 12,
    color: COLORS.titleText,
    fontFamily: FONTS.SFUITextSemiBold,
    fontSize: FONTSIZE.headerTitle,
    textAlign: 'center',
  },
  field: { flex: 1, padding: 12, marginBottom: 12, borderWidth: 1, borderRadius: 8, borderColor: COLORS.InputBorder },
  error: { marginBottom: 8, color: COLORS.red_text, fontSize: FONTSIZE.subTitleSize },
  skip: { alignSelf: 'center', alignItems: 'center' },
  link: { color: COLORS.hamburgerBlue, fontSize: FONTSIZE.titleSize },
});
