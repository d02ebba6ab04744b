import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { ADD_CHILD } from '../../../core/actionTypes';
import { report } from '../../../core/analytics/report';
import { resetNavigation } from '../../../core/navigation/service';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { Button, Container, DefaultText } from '../../../widgets';
import { Touchable } from '../../../widgets/Touchable';
import { _campaignNavigation } from '../../accounts/registration';
import { type Chosen, isComplete, optionKey, pageAfter, surveyBody } from '../questionnaire';
import { postSurvey } from '../surveyActions';
import { ProgressBar } from '../widgets/ProgressBar';
import { QuestionnairySlide } from '../widgets/QuestionnairySlide';

const PROGRESS = { 1: 0.35, 2: 0.7, 3: 1 };
const THANKS = 3000;

/** Asks a new parent one question, or two, and sends the answers. */
export function Questionnaires() {
  const dispatch = useAppDispatch();
  const { action } = useRouteParams<'Questionnaires'>();
  const { surveys, surveyVersion } = useAppSelector((state) => state.survey);
  const [page, setPage] = useState<1 | 2 | 3>(1);
  const [chosen, setChosen] = useState<Chosen>({});

  useEffect(() => {
    dispatch(report('wl_form_1_show'));
  }, [dispatch]);

  const leave = () => {
    if (action === ADD_CHILD) dispatch(_campaignNavigation('fma'));
    else resetNavigation({ parent: 'fma' });
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: the answers are complete once the last page opens
  useEffect(() => {
    if (page !== 3) return;
    const timer = setTimeout(() => {
      dispatch(postSurvey(surveyBody(surveyVersion, chosen)));
      leave();
    }, THANKS);
    return () => clearTimeout(timer);
  }, [page]);

  if (page === 3) {
    return (
      <Container style={styles.screen}>
        <ProgressBar value={PROGRESS[page]} />
        <View style={styles.thanks}>
          <DefaultText
            role="heading"
            aria-level={1}
            title={strings('thank_you_for_your_responses')}
            style={styles.title}
          />
          <DefaultText title={strings('survey_slide3_subtitle')} style={styles.text} />
        </View>
      </Container>
    );
  }

  const question = surveys[page - 1];
  const answer = chosen[page];
  const goOn = () => {
    const next = pageAfter(page, answer);
    if (next === 2) dispatch(report('wl_form_2_show'));
    setPage(next);
  };
  const skip = () => {
    dispatch(report(`wl_form_${page}_skip`));
    leave();
  };

  return (
    <Container style={styles.screen}>
      <ProgressBar value={PROGRESS[page]} />
      <QuestionnairySlide
        title={question?.question_text ?? ''}
        questionOptions={question?.options ?? []}
        questionDataSlide={answer}
        _questionItemClick={(option, position) =>
          setChosen({ ...chosen, [page]: { key: optionKey(option, position, strings('other')), other: '' } })
        }
        onChangeOther={(other) => setChosen({ ...chosen, [page]: { key: 'other', other } })}
      />
      <Button label={strings('Continue')} disabled={!isComplete(answer)} onPress={goOn} style={styles.button} />
      <Touchable role="link" onPress={skip} style={styles.skip}>
        <DefaultText title={strings('skip').toUpperCase()} style={styles.link} />
      </Touchable>
    </Container>
  );
}

const styles = StyleSheet.create({
  screen: {
    width: '100%',
    maxWidth: 600,
    alignSelf: 'center',
    padding: 24,
    gap: 16,
    backgroundColor: COLORS.whiteText,
  },
  thanks: { flex: 1, justifyContent: 'center', gap: 16 },
  title: {
    color: COLORS.titleText,
    fontFamily: FONTS.SFUITextSemiBold,
    fontSize: FONTSIZE.fontSize20,
    textAlign: 'center',
  },
  text: { color: COLORS.slateGray, fontSize: FONTSIZE.titleSize, textAlign: 'center' },
  button: { minHeight: 52, borderRadius: 26 },
  skip: { alignSelf: 'center', alignItems: 'center' },
  link: { color: COLORS.hamburgerBlue, fontSize: FONTSIZE.titleSize },
});
