import type { ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { isIOS, isWeb } from '../../../platform/device';

interface FormScrollProps {
  children: ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
}

/** Keeps the focused field above the keyboard, and lets a button be tapped while the keyboard is open. */
export const FormScroll = ({ children, contentStyle }: FormScrollProps) => (
  <KeyboardAvoidingView style={styles.fill} behavior={isIOS && !isWeb ? 'padding' : undefined}>
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={contentStyle}>
      {children}
    </ScrollView>
  </KeyboardAvoidingView>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
