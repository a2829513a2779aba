import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';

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
  /** What has come can be lower than what was to come. The rest of the room goes with the visit. */
  const [room, setRoom] = useState(0);
  useFocusEffect(useCallback(() => () => setRoom(0), []));
  const keepRoom = ({ nativeEvent }: LayoutChangeEvent) => setRoom(nativeEvent.layout.height);

  return (
    <View style={{ minHeight: room }}>
      <View aria-hidden={!isThere} style={!isThere && styles.hidden} onLayout={isThere ? undefined : keepRoom}>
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
