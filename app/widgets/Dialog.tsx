/*
 * Writes the invitation line by line on a card and passes the answer to `onYes` or `onNo`. It
 * keeps no state and does not close itself, so the caller has to remove it after an answer.
 */
import { StyleSheet, View } from 'react-native';
import { FONTSIZE } from '../config/constants';
import { strings } from '../config/strings';
import { Button } from './Button';
import { Card } from './Card';
import { DefaultText } from './texts';

interface DialogProps {
  /** Who invites, and to which child's profile. */
  title: string;
  baby: string;
  /**
   * If false, as by default, three more lines of text are added. The first button still works, so
   * `onYes` has to cope with that case.
   */
  canAcceptChild?: boolean;
  onYes: () => void;
  onNo: () => void;
}

/** Asks whether an invitation to a child's profile is accepted. */
export function Dialog({ title, baby, canAcceptChild = false, onYes, onNo }: DialogProps) {
  // Each line is also its own React key, so no two of them may read the same.
  const lines = [
    strings('have_been_invited'),
    strings('would_like_to_share', { name: title }),
    strings('profile_with_you', { ChildName: baby }),
    strings('accept_invitation'),
    ...(canAcceptChild
      ? []
      : [strings('only_5_profile'), strings('you_must_delete_profile'), strings('keep_invitation_later')]),
  ];
  return (
    <Card style={styles.card}>
      {lines.map((line) => (
        <DefaultText key={line} title={line} style={styles.line} />
      ))}
      <View style={styles.buttons}>
        <Button label={strings('236')} onPress={onYes} style={styles.button} />
        <Button label={strings('237')} onPress={onNo} style={styles.button} />
      </View>
    </Card>
  );
}

/**
 * Equal flex gives both buttons the same width, whatever their labels.
 */
const styles = StyleSheet.create({
  card: { gap: 8 },
  line: { fontSize: FONTSIZE.titleSize, textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: 10, marginTop: 8 },
  button: { flex: 1 },
});
