import type { ViewProps } from 'react-native';
import { type Edge, SafeAreaView } from 'react-native-safe-area-context';

import { CustomKeyboardAvoidingView } from '@/components/atoms/CustomKeyboardAvoidingView';
import type { Recorded } from '@/components/atoms/recorded';

const edges: Edge[] = ['right', 'bottom', 'left'];

interface SafeViewProps extends ViewProps, Recorded {
  /** For a list with fields, such as those for quantities: it ends above the open keyboard. */
  avoidsKeyboard?: boolean;
}

/** The root of a screen. Headers and popups keep clear of the status bar themselves. */
export function SafeView({ avoidsKeyboard = false, ...view }: SafeViewProps) {
  const screen = <SafeAreaView edges={edges} {...view} />;
  return avoidsKeyboard ? <CustomKeyboardAvoidingView>{screen}</CustomKeyboardAvoidingView> : screen;
}
