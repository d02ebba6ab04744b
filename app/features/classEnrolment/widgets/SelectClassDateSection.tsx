import { StyleSheet, View } from 'react-native';
import { strings } from '../../../config/strings';
import { useWindowSize } from '../../../platform/device';
import { Line } from '../../../widgets';
import { CardRow } from '../../../widgets/CardRow';
import { ClassSectionTitle } from './ClassSectionTitle';
import { InformationNote } from './InformationNote';
import { StartDateCards, type StartDateCardsProps } from './StartDateCards';

/** The dates of a class side by side, in its page. */
export function SelectClassDateSection(cards: Omit<StartDateCardsProps, 'cardStyle'>) {
  const { width } = useWindowSize();
  return (
    <View style={styles.section}>
      <Line customStyle={styles.line} />
      <ClassSectionTitle title={strings('next_start_date')} />
      <CardRow edge={EDGE} tabIndex={0} contentContainerStyle={styles.cards}>
        <StartDateCards {...cards} cardStyle={{ width: width / 1.45 }} />
      </CardRow>
      <InformationNote text={strings('recording_info')} />
    </View>
  );
}

/** The page's own margin. */
const EDGE = 16;

const styles = StyleSheet.create({
  section: { gap: 14 },
  line: { marginTop: 18, marginBottom: 4 },
  cards: { alignItems: 'flex-start', paddingVertical: 3 },
});
