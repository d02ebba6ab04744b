import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { DefaultIcon, DefaultText } from '../../../widgets';
import { EdgeBadge } from '../../../widgets/EdgeBadge';
import { IconButton, Touchable } from '../../../widgets/Touchable';
import { useSingleTap } from '../../../widgets/useSingleTap';
import type { HistoryKind, Mark } from '../../children/marks';
import type { HistoryEntry } from '../../children/records';
import { OUTCOMES } from '../outcomes';

interface HowWasYourActivityProps {
  kidName: string;
  /** What is on record for the activity. */
  entry: HistoryEntry | undefined;
  /** The day that is asked about. */
  day: string;
  onAnswer: (kind: HistoryKind, mark: Mark) => void;
  onClose: () => void;
}

/** Asks how an activity went. */
export function HowWasYourActivity({ kidName, entry, day, onAnswer, onClose }: HowWasYourActivityProps) {
  const answer = useSingleTap(onAnswer);
  const isOddHour = new Date().getHours() % 2 === 1;
  const title = isOddHour ? 'help_us_learn_specific_needs' : 'help_us_personalize_activities';
  return (
    <View style={styles.card}>
      <EdgeBadge size={BADGE} inner={53} color={COLORS.primary}>
        <DefaultIcon name={isOddHour ? 'icon-brain-gray' : 'icon-algorythm-gray'} size={35} color={COLORS.primary} />
      </EdgeBadge>
      <DefaultText role="heading" aria-level={1} title={strings(title, { babyname: kidName })} style={styles.title} />
      <DefaultText title={strings('how_was_this_activity_description')} style={styles.question} />
      <View style={styles.answers}>
        {OUTCOMES.map(({ kind, label, icon, colour, isSet }) => {
          const chosen = isSet(entry, day);
          const chosenColour = kind === 'completed' ? COLORS.primary : colour;
          return (
            <Touchable
              key={kind}
              label={strings(label)}
              aria-pressed={chosen}
              style={styles.answer}
              onPress={() => (chosen ? onClose() : answer(kind, 1))} // the other parent has answered meanwhile
            >
              <DefaultIcon name={icon} size={35} color={chosen ? chosenColour : '#666'} />
              <DefaultText title={strings(label)} style={styles.label} />
            </Touchable>
          );
        })}
      </View>
      <IconButton
        name="close"
        size={18}
        color="black"
        label={strings('close')}
        onPress={onClose}
        style={styles.close}
      />
    </View>
  );
}

const BADGE = 68;

const styles = StyleSheet.create({
  card: {
    width: 330,
    maxWidth: '100%',
    marginTop: BADGE / 2,
    padding: 16,
    paddingTop: BADGE / 2 + 12,
    borderRadius: 12,
    backgroundColor: 'white',
  },
  title: { textAlign: 'center', color: COLORS.primary, fontFamily: FONTS.SFUITextMedium, fontSize: FONTSIZE.titleSize },
  question: { textAlign: 'center', marginTop: 10, marginBottom: 14, fontSize: FONTSIZE.categoryText },
  answers: { flexDirection: 'row', gap: 8 },
  answer: {
    flex: 1,
    alignItems: 'center',
    gap: 6,
    paddingVertical: 12,
    paddingHorizontal: 2,
    borderRadius: 8,
    backgroundColor: 'white',
    boxShadow: '0 1px 6px rgba(41,51,64,0.25)',
  },
  label: { fontSize: FONTSIZE.fontSize10, textAlign: 'center' },
  close: { position: 'absolute', top: 0, right: 0 },
});
