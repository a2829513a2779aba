/*
 * Draws a sheet's heading with a wavy border beneath it, for both the basket summary and the
 * category list.
 */
import { View } from 'react-native';

import { Text } from '@/components/atoms/Text';
import { WavyBorder } from '@/components/atoms/WavyBorder';

import { styles } from './styles';

export function SheetTitle({ testID, title }: { testID: string; title?: string }) {
  return (
    <View style={styles.inset}>
      <Text testID={`${testID}-title-text`} style={styles.title}>
        {title}
      </Text>
      <WavyBorder style={styles.border} />
    </View>
  );
}
