import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Text } from '@/components/atoms/Text';

import { styles } from './styles';

/** One control in one state, with the state's name above it. */
export function Example({ name, children }: { name: string; children: ReactNode }) {
  return (
    <View style={styles.example}>
      <Text style={styles.caption}>{name}</Text>
      {children}
    </View>
  );
}
