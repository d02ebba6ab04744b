import { type ReactNode, useEffect, useRef } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { COLORS, FONTS } from '../config/constants';
import { atMost } from '../platform/inTime';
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
  /** What the system's wheel has told last. */
  turnedTo?: unknown;
  dim?: number;
  /** The content scrolls down to the window's edge, and keeps its own end clear. */
  scrolls?: boolean;
  children: ReactNode;
}

/** A choice at the bottom of the screen. No slip of a thumb loses it. */
export function PickerSheet({
  visible,
  title,
  showsTitle = false,
  cancelText,
  confirmText,
  onCancel,
  onConfirm,
  turnedTo,
  dim = 0.25,
  scrolls,
  children,
}: PickerSheetProps) {
  const { noteTouch, confirm } = useWheelAtRest(turnedTo, visible, onConfirm);
  const content = scrolls ? children : <ClearEnd>{children}</ClearEnd>;
  return (
    <BottomSheet visible={visible} label={title} dim={dim} firm onClose={onCancel}>
      <View style={styles.bar}>
        <BarButton text={cancelText} onPress={onCancel} />
        {showsTitle && (
          <DefaultText title={title} role="heading" aria-level={1} numberOfLines={1} style={styles.title} />
        )}
        <BarButton text={confirmText} onPress={confirm} strong />
      </View>
      {Platform.OS === 'ios' ? (
        <View style={scrolls && styles.scrolls} onTouchStart={noteTouch} onTouchEnd={noteTouch}>
          {content}
        </View>
      ) : (
        content
      )}
    </BottomSheet>
  );
}

/** So long a wheel goes on turning that has been flicked. */
const TURNS_ON = 1200;

/** An iPhone's wheel tells its value once it stands still: who confirms before means the one that it is turning to. */
function useWheelAtRest(turnedTo: unknown, visible: boolean, onConfirm: () => void) {
  /** When it was touched last, in milliseconds since 1970; 0 once it has told its value. */
  const touchedAt = useRef(0);
  const isConfirming = useRef(false);
  const atRest = useRef(() => {});
  const latest = useRef(onConfirm);
  latest.current = onConfirm;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new value tells that the wheel stands
  useEffect(() => {
    touchedAt.current = 0;
    atRest.current();
  }, [turnedTo]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a sheet that is closed confirms nothing, and opens at rest
  useEffect(() => {
    touchedAt.current = 0;
    isConfirming.current = false;
  }, [visible]);
  return {
    noteTouch: () => {
      touchedAt.current = Date.now();
    },
    async confirm() {
      if (isConfirming.current) return;
      const left = touchedAt.current + TURNS_ON - Date.now();
      if (left > 0) {
        isConfirming.current = true;
        await atMost(left, new Promise<void>((stands) => (atRest.current = stands)));
        if (!isConfirming.current) return; // cancelled meanwhile
        isConfirming.current = false;
      }
      latest.current();
    },
  };
}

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
  scrolls: { flexShrink: 1 },
});
