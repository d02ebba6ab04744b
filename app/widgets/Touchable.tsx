import type { ReactNode, Ref } from 'react';
import {
  Platform,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type View,
  type ViewStyle,
} from 'react-native';
import { isWeb } from '../platform/device';
import { noteTouch } from '../platform/touches';
import '../platform/withoutTouch'; // the keyboard presses all of these
import { Icon, type IconProps } from './icons/Icon';

/** The smallest side of anything to be hit with a thumb. */
export const TOUCH_SIZE = 44;

export interface TouchableProps extends Omit<PressableProps, 'style' | 'children'> {
  /** What assistive technology reads out; needed where no text stands inside. */
  label?: string;
  /** The button stands for a choice that holds. */
  'aria-pressed'?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  ref?: Ref<View>;
}

/** Everything that can be tapped: a button that dims while pressed and is never smaller than a thumb needs. */
export function Touchable({ label, role = 'button', style, children, ...rest }: TouchableProps) {
  const { onPress, disabled } = rest;
  // VoiceOver would touch the middle of the place, where something else may lie over it, as over what a swipe uncovers
  const activate = () => {
    noteTouch();
    onPress?.(undefined as never); // no handler of the app's asks where it was
  };
  return (
    <Pressable
      onAccessibilityTap={Platform.OS === 'ios' && onPress && !disabled ? activate : undefined}
      role={role}
      aria-label={label}
      aria-selected={isWeb ? undefined : rest['aria-pressed']} // phones have one word for both
      {...rest}
      style={({ pressed }) => [styles.area, style, pressed && styles.pressed]}
    >
      {children}
    </Pressable>
  );
}

interface IconButtonProps
  extends Omit<TouchableProps, 'children' | 'label'>,
    Pick<IconProps, 'name' | 'color' | 'size'> {
  label: string;
}

/** An icon to tap. The icon may be small, its touch area is not. */
export function IconButton({ name, color, size, style, ...rest }: IconButtonProps) {
  return (
    <Touchable {...rest} style={[styles.icon, rest.disabled && styles.disabled, style]}>
      <Icon name={name} color={color} size={size} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  area: { minWidth: TOUCH_SIZE, minHeight: TOUCH_SIZE, justifyContent: 'center' },
  icon: { alignItems: 'center' },
  pressed: { opacity: 0.5 },
  disabled: { opacity: 0.4 },
});
