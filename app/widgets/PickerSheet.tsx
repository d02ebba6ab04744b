import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS } from '../config/constants';
import { BottomSheet } from './BottomSheet';
import { useClearEnd } from './layout';
import { Touchable } from './Touchable';
import { DefaultText } from './texts';

interface PickerSheetProps {
  visible: boolean;
  /** Shown between the two buttons when `showsTitle` is set. */
  title: string;
  showsTitle?: boolean;
  cancelText: string;
  confirmText: string;
  onCancel: () => void;
  onConfirm: () => void;
  dim?: number;
  /** The content scrolls down to the window's edge, and keeps its own end clear. */
  scrolls?: boolean;
  children: ReactNode;
}

/** A choice at the bottom of the screen. No slip of a thumb loses it. */
export const PickerSheet = ({
  visible,
  title,
  showsTitle = false,
  cancelText,
  confirmText,
  onCancel,
  onConfirm,
  dim = 0.25,
  scrolls,
  children,
}: PickerSheetProps) => (
  <BottomSheet visible={visible} label={title} dim={dim} firm onClose={onCancel}>
    <View style={styles.bar}>
      <BarButton text={cancelText} onPress={onCancel} />
      {showsTitle && <DefaultText title={title} role="heading" numberOfLines={1} style={styles.title} />}
      <BarButton text={confirmText} onPress={onConfirm} strong />
    </View>
    {scrolls ? children : <ClearEnd>{children}</ClearEnd>}
  </BottomSheet>
);

const ClearEnd = ({ children }: { children: ReactNode }) => <View style={useClearEnd(styles.content)}>{children}</View>;

const BarButton = ({ text, onPress, strong }: { text: string; onPress: () => void; strong?: boolean }) => (
  <Touchable onPress={onPress} hitSlop={10} style={styles.button}>
    <DefaultText title={text} style={[styles.buttonText, strong && styles.strong]} />
  </Touchable>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 8,
    borderBottomWidth: 1,
    borderColor: COLORS.separator,
  },
  title: { flex: 1, textAlign: 'center', fontSize: 15, color: COLORS.slateGray },
  button: { paddingHorizontal: 8 },
  buttonText: { fontSize: 17, color: COLORS.hamburgerBlue },
  strong: { fontFamily: FONTS.SFUITextSemiBold },
  content: { paddingBottom: 24 },
});
