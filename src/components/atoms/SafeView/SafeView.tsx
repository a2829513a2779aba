import type { ViewProps } from 'react-native';
import { type Edge, SafeAreaView } from 'react-native-safe-area-context';

import type { Recorded } from '@/components/atoms/recorded';

const edges: Edge[] = ['right', 'bottom', 'left'];

/** The root of a screen. Headers and popups keep clear of the status bar themselves. */
export function SafeView(props: ViewProps & Recorded) {
  return <SafeAreaView edges={edges} {...props} />;
}
