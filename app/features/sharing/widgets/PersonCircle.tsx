import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS } from '../../../config/constants';
import { DefaultText } from '../../../widgets';
import { hashCode, initialsOf, intToRGB, isPending } from '../people';
import type { SharedUserRecord } from '../sharedUsers';

/** Somebody's initials: in the person's own colour, or in a dashed outline until the invitation is accepted. */
export function PersonCircle({ person, size = 48 }: { person: SharedUserRecord; size?: number }) {
  const pending = isPending(person);
  const look = pending ? styles.pending : { backgroundColor: `#${intToRGB(hashCode(person.email ?? ''))}` };
  return (
    <View style={[styles.circle, { width: size, height: size, borderRadius: size / 2 }, look]} aria-hidden>
      <DefaultText
        title={initialsOf(person.name)}
        fontScaling={false}
        style={[styles.initials, { color: pending ? COLORS.subtext : 'white' }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center' },
  pending: { backgroundColor: 'white', borderWidth: 1.5, borderStyle: 'dashed', borderColor: COLORS.blueGray },
  initials: { fontSize: 17, fontFamily: FONTS.SFUITextSemiBold },
});
