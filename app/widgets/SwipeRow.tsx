import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { FONTS } from '../config/constants';
import { Icon, type IconName } from './icons/Icon';
import { Touchable } from './Touchable';
import { DefaultText } from './texts';
import { useNoClickAfterSwipe } from './useNoClickAfterSwipe';

export interface SwipeAction {
  label: string;
  icon?: IconName;
  color: string;
  onPress: () => void;
}

interface SwipeRowProps {
  /** Uncovered from the right end as the row is swiped to the left. */
  actions: readonly SwipeAction[];
  width?: number;
  children: ReactNode;
}

/** A list row that uncovers actions. The keyboard reaches them without a swipe: the row then opens by itself. */
export function SwipeRow({ actions, width = 88, children }: SwipeRowProps) {
  const row = useRef<SwipeableMethods>(null);
  const { noteSwipe, content } = useNoClickAfterSwipe();
  if (actions.length === 0) return children;
  return (
    <Swipeable
      ref={row}
      friction={1.5}
      rightThreshold={width / 2}
      overshootRight={false}
      onSwipeableOpenStartDrag={noteSwipe}
      onSwipeableCloseStartDrag={noteSwipe}
      renderRightActions={() => (
        <View style={styles.actions}>
          {actions.map(({ label, icon, color, onPress }) => (
            <Touchable
              key={label}
              onFocus={() => row.current?.openRight()}
              onPress={() => {
                row.current?.close();
                onPress();
              }}
              style={[styles.action, { width, backgroundColor: color }]}
            >
              {icon && <Icon name={icon} color="white" />}
              <DefaultText title={label} numberOfLines={2} style={styles.label} />
            </Touchable>
          ))}
        </View>
      )}
    >
      <View ref={content}>{children}</View>
    </Swipeable>
  );
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row' },
  action: { alignItems: 'center', gap: 4, padding: 6, borderRadius: 6 },
  label: { color: 'white', fontSize: 13, textAlign: 'center', fontFamily: FONTS.SFUITextMedium },
});
