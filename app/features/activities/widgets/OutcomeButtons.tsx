import { StyleSheet, View } from 'react-native';
import { strings } from '../../../config/strings';
import { DefaultIcon, DefaultText } from '../../../widgets';
import { Touchable } from '../../../widgets/Touchable';
import type { HistoryKind, Mark } from '../../children/marks';
import type { HistoryEntry } from '../../children/records';
import { OUTCOMES } from '../outcomes';

interface OutcomeButtonsProps {
  entry: HistoryEntry | undefined;
  /** The day that is marked. */
  day: string;
  onPress: (kind: HistoryKind, mark: Mark) => void;
}

/** Says how an activity went, or takes it back. */
export const OutcomeButtons = ({ entry, day, onPress }: OutcomeButtonsProps) => (
  <View style={styles.row}>
    {OUTCOMES.map(({ kind, label, icon, colour, isSet }) => {
      const set = isSet(entry, day);
      return (
        <Touchable
          key={kind}
          label={strings(label)}
          aria-pressed={set}
          style={styles.button}
          onPress={() => onPress(kind, set ? -1 : 1)}
        >
          <DefaultIcon name={icon} size={28} color={set ? colour : '#ccc'} />
          <DefaultText title={strings(label)} style={styles.label} />
        </Touchable>
      );
    })}
  </View>
);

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
