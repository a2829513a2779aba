import { type ReactNode, useDeferredValue } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

interface BackstageProps {
  isShown: boolean;
  /** Shows as long as the children do not. */
  instead: ReactNode;
  children: ReactNode;
}

/**
 * Keeps its children drawn and laid out while something else shows, from the first quiet moment on. When their turn
 * comes, their modules, styles, fonts and views are there already.
 */
export function Backstage({ isShown, instead, children }: BackstageProps) {
  const isReady = useDeferredValue(true, false);
  return (
    <View style={styles.stage}>
      <View aria-hidden={!isShown} style={[StyleSheet.absoluteFill, !isShown && styles.hidden]}>
        {(isShown || isReady) && children}
      </View>
      {!isShown && instead}
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { flex: 1 },
  // In a browser what is only transparent would still take the keyboard's focus.
  hidden: { opacity: 0, pointerEvents: 'none', ...Platform.select({ web: { visibility: 'hidden' } }) },
});
