import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '../../../core/store/hooks';
import type { KidRecord } from '../records';
import { selectedKid } from '../selectors';
import { KidAvatar } from './KidAvatar';

/** A child's small round picture; without a child given, the selected one's. */
export function KidImage({ kid }: { kid?: KidRecord }) {
  const selected = useAppSelector(selectedKid);
  const shown = kid ?? selected;
  if (!shown) return null;
  return (
    <View style={styles.place}>
      <KidAvatar kid={shown} size={38} />
    </View>
  );
}

const styles = StyleSheet.create({ place: { margin: 2, alignItems: 'center', justifyContent: 'center' } });
