import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

import { CustomKeyboardAvoidingView } from '@/components/atoms/CustomKeyboardAvoidingView';

import { styles } from './styles';

/** Each step begins at its top, and with a form of its own. */
export const StepScroll = ({ step, children }: { step: string | number; children: ReactNode }) => (
  <CustomKeyboardAvoidingView>
    <ScrollView key={step} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      {children}
    </ScrollView>
  </CustomKeyboardAvoidingView>
);
