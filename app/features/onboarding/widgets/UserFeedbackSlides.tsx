import { ScrollView, type StyleProp, StyleSheet, type TextStyle } from 'react-native';

import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import type { Language } from '../../../config/strings';
import { DefaultText } from '../../../widgets';
import { Touchable } from '../../../widgets/Touchable';
import type { FeedbackAnswer } from '../feedbackRecords';

interface UserFeedbackSlidesProps {
  title: string;
  titleStyle?: StyleProp<TextStyle>;
  questionOptions: FeedbackAnswer[];
  language: Language;
  /** Takes the answer and its place, counted from 1. */
  _questionItemClick: (answer: FeedbackAnswer, position: number) => void;
}

/** One question, and a row to tap for each answer. */
export const UserFeedbackSlides = ({
  title,
  titleStyle,
  questionOptions,
  language,
  _questionItemClick,
}: UserFeedbackSlidesProps) => (
  <>
    <DefaultText title={title} role="heading" aria-level={1} style={[styles.title, titleStyle]} />
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.answers}>
      {questionOptions.map((answer, at) => (
        <Touchable key={answer.answer_id} onPress={() => _questionItemClick(answer, at + 1)} style={styles.answer}>
          <DefaultText title={answer[language]} style={styles.text} />
        </Touchable>
      ))}
    </ScrollView>
  </>
);

const styles = StyleSheet.create({
  title: {
    fontFamily: FONTS.SFUITextSemiBold,
    fontSize: FONTSIZE.headerTitle,
    color: COLORS.titleText,
    textAlign: 'center',
    marginBottom: 16,
  },
  answers: { gap: 12 },
  answer: {
    minHeight: 52,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderWidth: 1,
    borderColor: COLORS.InputBorder,
    borderRadius: 8,
  },
  text: { fontSize: FONTSIZE.titleSize, color: COLORS.titleText },
});
