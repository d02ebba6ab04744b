import { StyleSheet, View } from 'react-native';
import { strings } from '../../../config/strings';
import { DefaultIcon, DefaultText } from '../../../widgets';
import { Touchable } from '../../../widgets/Touchable';
import { useSingleTap } from '../../../widgets/useSingleTap';
import type { HistoryKind, Mark } from '../../children/marks';
import type { HistoryEntry } from '../../children/records';
import { type ActivityOutcome, OUTCOMES } from '../outcomes';

interface OutcomeButtonsProps {
  entry: HistoryEntry | undefined;
  /** The day that is marked. */
  day: string;
  onPress: (kind: HistoryKind, mark: Mark) => void;
}

/** Says how an activity went, or takes it back. */
export const OutcomeButtons = ({ entry, day, onPress }: OutcomeButtonsProps) => (
  <View style={styles.row}>
    {OUTCOMES.map((outcome) => (
      <OutcomeButton
        key={outcome.kind}
        outcome={outcome}
        isSet={outcome.isSet(entry, day)}
        onPress={(mark) => onPress(outcome.kind, mark)}
      />
    ))}
  </View>
);

interface OutcomeButtonProps {
  outcome: ActivityOutcome;
  isSet: boolean;
  onPress: (mark: Mark) => void;
}

function OutcomeButton({ outcome: { label, icon, colour }, isSet, onPress }: OutcomeButtonProps) {
  // The second tap of a double tap would undo the first.
  const press = useSingleTap(() => onPress(isSet ? -1 : 1));
  return (
    <Touchable label={strings(label)} aria-pressed={isSet} style={styles.button} onPress={press}>
      <DefaultIcon name={icon} size={28} color={isSet ? colour : '#ccc'} />
      <DefaultText title={strings(label)} style={styles.label} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    marginHorizontal: 12,
    borderRadius: 10,
    backgroundColor: 'white',
    boxShadow: '0 1px 6px rgba(41,51,64,0.16)',
  },
  button: { flex: 1, alignItems: 'center', gap: 4, paddingVertical: 10 },
  label: { fontSize: 13 },
});
