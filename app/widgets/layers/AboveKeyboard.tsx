import { createContext, type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '../../config/colours';
import { FONTSIZE } from '../../config/fontSizes';
import { FONTS } from '../../config/fonts';
import { strings } from '../../config/strings';
import { isIOS } from '../../platform/device';
import { closeKeyboard, useKeyboard } from '../../platform/keyboard';
import { EdgesTaken } from '../layout';
import { Touchable } from '../Touchable';
import { DefaultText } from '../texts';

const Lifted = createContext(false);

/** Whether the keyboard is open below this component. */
export const useIsLifted = () => use(Lifted);

interface AboveKeyboardProps {
  /** No other layer lies over it, so the keyboard belongs to one of its fields. */
  isOnTop: boolean;
  children: ReactNode;
}

/**
 * The part of the window above the keyboard. All screens and each layer are drawn in one of these, so none of them has
 * to know about the keyboard. A form only has to scroll its field into view (`FormScroll`).
 */
export function AboveKeyboard({ isOnTop, children }: AboveKeyboardProps) {
  const keyboard = useKeyboard();
  const height = isOnTop ? keyboard.height : 0;
  return (
    <Lifted value={height > 0}>
      <EdgesTaken bottom={height > 0}>
        <View style={[styles.fill, { paddingBottom: height }]} pointerEvents="box-none">
          {children}
          {isOnTop && keyboard.isPad && isIOS && <DoneBar />}
        </View>
      </EdgesTaken>
    </Lifted>
  );
}

/** On an iPhone the keyboard for digits has no key to close it. */
const DoneBar = () => (
  <View style={styles.bar}>
    <Touchable label={strings('done')} onPress={closeKeyboard}>
      <DefaultText title={strings('done')} style={styles.done} />
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  bar: { alignItems: 'flex-end', paddingHorizontal: 8, backgroundColor: COLORS.gray97 },
  done: {
    paddingHorizontal: 8,
    color: COLORS.blueColor,
    fontSize: FONTSIZE.titleSize,
    fontFamily: FONTS.SFUITextSemiBold,
  },
});
