import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { DefaultText } from '../../../widgets';
import { FormScroll } from '../../../widgets/FormScroll';
import { TOUCH_SIZE, Touchable } from '../../../widgets/Touchable';
import { TextInput } from '../../../widgets/texts';
import { type ChosenOption, optionKey } from '../questionnaire';
import type { SurveyRecord } from '../survey';

interface QuestionnairySlideProps {
  title: string;
  titleStyle?: StyleProp<TextStyle>;
  questionOptions: SurveyRecord['options'];
  questionDataSlide?: ChosenOption;
  /** Takes the option and its place, counted from 1. */
  _questionItemClick: (option: SurveyRecord['options'][number], position: number) => void;
  onChangeOther: (text: string) => void;
}

/** One question with its options, of which one can be chosen. "Other" opens a field for the parent's own words. */
export const QuestionnairySlide = ({
  title,
  titleStyle,
  questionOptions,
  questionDataSlide: chosen,
  _questionItemClick,
  onChangeOther,
}: QuestionnairySlideProps) => (
  <View style={styles.slide}>
    <DefaultText role="heading" aria-level={1} title={title} style={[styles.title, titleStyle]} />
    <DefaultText title={strings('select_all_that_apply')} style={styles.hint} />
    <FormScroll role="radiogroup" aria-label={title} contentStyle={styles.options}>
      {questionOptions.map((option, at) => {
        const key = optionKey(option, at + 1, strings('other'));
        const isChosen = chosen?.key === key;
        if (isChosen && key === 'other') {
          return (
            <TextInput
              key={key}
              autoFocus
              value={chosen.other}
              onChangeText={onChangeOther}
              autoCorrect={false}
              placeholder={strings('other')}
              placeholderTextColor={COLORS.slateGray}
              aria-label={strings('other')}
              style={[styles.option, styles.field]}
            />
          );
        }
        return (
          <Touchable
            key={key}
            role="radio"
            aria-checked={isChosen}
            onPress={() => _questionItemClick(option, at + 1)}
            style={[styles.option, isChosen && styles.chosen]}
          >
            <DefaultText title={option.option_text} style={[styles.text, isChosen && styles.chosenText]} />
          </Touchable>
        );
      })}
    </FormScroll>
  </View>
);

const styles = StyleSheet.create({
  slide: { flex: 1 },
  title: {
    color: COLORS.titleText,
    fontFamily: FONTS.SFUITextSemiBold,
    fontSize: FONTSIZE.headerTitle,
    textAlign: 'center',
  },
  hint: { marginVertical: 12, color: COLORS.slateGray, fontSize: FONTSIZE.subTitleSize, textAlign: 'center' },
  options: { gap: 12, paddingBottom: 100 }, // the field stays clear of the keyboard
  option: {
    minHeight: TOUCH_SIZE + 6,
    paddingVertical: 10,
    paddingHorizontal: 20,
    borderRadius: 25,
    backgroundColor: COLORS.gray95,
  },
  chosen: { backgroundColor: COLORS.primary },
  text: { color: COLORS.titleText, fontSize: FONTSIZE.titleSize },
  chosenText: { color: COLORS.whiteText },
  field: {
    borderWidth: 1,
    borderColor: COLORS.primary,
    color: COLORS.inputTextColor,
    fontFamily: FONTS.SFUITextRegular,
    fontSize: FONTSIZE.titleSize,
  },
});
