import { ScrollView, StyleSheet } from 'react-native';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { HtmlView } from '../../../widgets/html/HtmlView';
import { Touchable } from '../../../widgets/Touchable';

const QUESTIONS = [
  ['deal_tantrums_public', 'deal_tantrums_public_str'],
  ['help_baby_sleep', 'help_baby_sleep_str'],
  ['screen_time_habit', 'screen_time_habit_str'],
  ['recipe_idea_healty', 'recipe_idea_healty_str'],
  ['knocked_front_tooth', 'knocked_front_tooth_str'],
] as const;

/** Questions to begin with, which a tap sends. */
export const PresetQuestions = ({ onAsk }: { onAsk: (question: string) => void }) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    style={styles.row}
    contentContainerStyle={styles.chips}
  >
    {QUESTIONS.map(([shown, sent]) => (
      <Touchable key={sent} label={strings(sent)} onPress={() => onAsk(strings(sent))} style={styles.chip}>
        <HtmlView html={strings(shown)} content="message" numberOfLines={2} style={styles.text} />
      </Touchable>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  chips: { gap: 10, paddingHorizontal: 14, paddingVertical: 8 },
  chip: {
    paddingVertical: 8,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: COLORS.InputBorder,
    borderRadius: 14,
    backgroundColor: COLORS.whiteText,
  },
  text: { fontSize: FONTSIZE.categoryText, lineHeight: FONTSIZE.categoryText * 1.35 },
});
