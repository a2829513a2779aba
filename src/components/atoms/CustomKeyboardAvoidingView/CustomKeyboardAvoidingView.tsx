import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Platform } from 'react-native';

import { styles } from './styles';

interface CustomKeyboardAvoidingViewProps {
  /** False leaves its children as they are while the keyboard is open. */
  enabled?: boolean;
  children?: ReactNode;
}

/** Keeps a form above the keyboard. */
export function CustomKeyboardAvoidingView({ enabled, children }: CustomKeyboardAvoidingViewProps) {
  return (
    <KeyboardAvoidingView enabled={enabled} behavior={Platform.OS === 'ios' ? 'padding' : 'height'} style={styles.fill}>
      {children}
    </KeyboardAvoidingView>
  );
}
