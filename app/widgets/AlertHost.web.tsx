/*
 * Shows the current alert of the shared queue as a popup and passes the answer back to that queue.
 * `AlertHost` remembers the last alert, so that the dialog still has its texts while it closes. A
 * tap on a button ends the alert with that button, while closing a cancelable one ends it without
 * any. No button's own `onPress` is called here: `endAlert` gets the whole button instead.
 */
import { useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS, FONTS } from '../config/constants';
import { type AlertButton, endAlert, type ShownAlert, useCurrentAlert } from '../platform/alert';
import { Popup } from './Popup';
import { TOUCH_SIZE, Touchable } from './Touchable';
import { DefaultText } from './texts';

/** Draws the alerts, one after the other: browsers have none that are theirs. The root component holds it once. */
export function AlertHost() {
  const current = useCurrentAlert();
  // When alert A ends and none follows, `current` is empty but this still holds A, which is then
  // drawn with `visible` false. If B follows directly, B takes its place in the same render.
  const last = useRef(current);
  if (current) last.current = current;
  const alert = last.current; // also while it fades away
  // The key gives each alert a dialog of its own, so nothing carries over from the one before.
  return alert ? <AlertDialog key={alert.id} alert={alert} visible={alert === current} /> : null;
}

function AlertDialog({ alert, visible }: { alert: ShownAlert; visible: boolean }) {
  const { id, title, message, buttons, cancelable } = alert;
  // Two buttons share a row as halves with a line between them; one, three or more stand below
  // each other at full width.
  const sideBySide = buttons.length === 2;
  return (
    <Popup
      visible={visible}
      label={title || message}
      dim={0.4}
      onClose={cancelable ? () => endAlert(id) : undefined}
      onLeave={() => undefined} // a phone's alerts wait for their answer, too
      style={styles.box}
    >
      <View style={styles.texts}>
        {title !== '' && <DefaultText title={title} role="heading" aria-level={1} style={styles.title} />}
        {message !== '' && <DefaultText title={message} style={styles.message} />}
      </View>
      <View style={sideBySide && styles.row}>
        {buttons.map((button, at) => (
          <AlertChoice
            key={at}
            button={button}
            style={[sideBySide && styles.half, sideBySide && at > 0 && styles.secondHalf]}
            onPress={() => endAlert(id, button)}
          />
        ))}
      </View>
    </Popup>
  );
}

interface AlertChoiceProps {
  button: AlertButton;
  style: StyleProp<ViewStyle>;
  onPress: () => void;
}

/**
 * The outer view carries the separating lines and the width, the touchable inside it the margin,
 * so the pressed area stays clear of the lines.
 */
const AlertChoice = ({ button, style, onPress }: AlertChoiceProps) => (
  <View style={[styles.choice, style]}>
    <Touchable onPress={onPress} style={styles.button}>
      <DefaultText
        title={button.text}
        style={[
          styles.buttonText,
          button.style === 'cancel' && styles.cancel,
          button.style === 'destructive' && styles.destructive,
        ]}
      />
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  box: { width: 300, backgroundColor: 'white', borderRadius: 14, overflow: 'hidden' },
  texts: { padding: 20, gap: 8 },
  title: { fontSize: 17, textAlign: 'center', fontFamily: FONTS.SFUITextSemiBold, color: COLORS.titleText },
  message: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: COLORS.slateGray },
  row: { flexDirection: 'row' },
  half: { flex: 1 },
  secondHalf: { borderLeftWidth: 1 },
  choice: { borderTopWidth: 1, borderColor: COLORS.separator },
  button: { flex: 1, minHeight: TOUCH_SIZE, margin: 3, paddingVertical: 6, paddingHorizontal: 9, borderRadius: 11 },
  buttonText: { fontSize: 17, textAlign: 'center', fontFamily: FONTS.SFUITextSemiBold, color: COLORS.hamburgerBlue },
  cancel: { fontFamily: FONTS.SFUITextRegular },
  destructive: { color: COLORS.red_text },
});
