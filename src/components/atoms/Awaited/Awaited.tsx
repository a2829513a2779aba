import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loader } from '@/components/atoms/Loader';

interface AwaitedProps {
  /** Whether the content can be seen and used. */
  isThere: boolean;
  isLoading: boolean;
  /** What is to come, or what takes the same room. */
  children: ReactNode;
}

/** Keeps the room of something that is still to come, so that nothing below it moves when it does. */
export function Awaited({ isThere, isLoading, children }: AwaitedProps) {
  return (
    <View>
      <View aria-hidden={!isThere} style={!isThere && styles.hidden}>
        {children}
      </View>
      {isLoading && (
        <View style={styles.cover}>
          <Loader loading withModal={false} type={Loader.Types.COMPACT} size={Loader.Size.LARGE} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  hidden: { opacity: 0, pointerEvents: 'none' },
  cover: { ...StyleSheet.absoluteFill, justifyContent: 'center', pointerEvents: 'none' },
});
