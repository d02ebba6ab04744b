import { Image, StyleSheet, View } from 'react-native';
import { categoryIn } from '../../../config/catalogue/categoryLooks';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { counted, strings } from '../../../config/strings';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { Card, CategoryImage, DefaultText } from '../../../widgets';
import { vote } from '../polls';
import { pollView } from '../pollView';
import { PollChoice } from './PollChoice';

/** A question to all parents. Each answers once and then sees what the others think. */
export function PollFeedTile({ id }: { id: number | string }) {
  const dispatch = useAppDispatch();
  const language = useAppSelector((state) => state.language.language);
  const poll = useAppSelector((state) => state.user.userPollData?.data?.find((entry) => entry.id === id));
  if (!poll) return null;
  const { question, choices, totalVotes, hasEnded, hasVoted } = pollView(poll, language);
  return (
    <Card style={styles.card}>
      <DefaultText title={strings('wiggleloom_Poll')} style={styles.label} />
      <View style={styles.heading}>
        <Image source={require('../../../../src/assets/images/smallIcon.png')} style={styles.logo} aria-hidden />
        <DefaultText role="heading" aria-level={3} title={strings('poll_of_the_Day')} style={styles.title} />
      </View>
      <DefaultText title={question} style={styles.question} />
      <View style={styles.choices}>
        {choices.map((choice) => (
          <PollChoice
            key={choice.id}
            choice={choice}
            hasVoted={hasVoted}
            hasEnded={hasEnded}
            onPress={() => dispatch(vote(poll.id, choice.id))}
          />
        ))}
      </View>
      <View style={styles.foot}>
        <CategoryImage category={poll.category_name} size={18} />
        <DefaultText title={categoryIn(language, poll.category_name)} style={[styles.footText, styles.category]} />
        <DefaultText
          title={`${counted(totalVotes, 'votes')}${hasEnded ? ` - ${strings('final_result')}` : ''}`}
          style={styles.footText}
        />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: 12, borderRadius: 10, gap: 10 },
  label: { fontSize: FONTSIZE.tabLabel, color: COLORS.gray_text_color },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
  logo: { width: 60, height: 60, borderRadius: 14 },
  title: { fontFamily: FONTS.SFUITextBold, fontSize: FONTSIZE.headerTitle, color: COLORS.titleText },
  question: {
    textAlign: 'center',
    fontFamily: FONTS.SFUITextMedium,
    fontSize: FONTSIZE.titleSizeHeading,
    lineHeight: FONTSIZE.titleSizeHeading * 1.3,
    color: COLORS.titleText,
  },
  choices: { gap: 8 },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  footText: { fontSize: FONTSIZE.bodyText, color: COLORS.feedVideoCategoryColor },
  category: { flex: 1 },
});
