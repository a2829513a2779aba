/*
 * Shows chips for filters that are on, and one for the sort order that has no close icon.
 */
import { View } from 'react-native';

import { Chip } from '@/components/atoms/Chip';
import { Example } from '@/controls/Example';
import { styles } from '@/controls/sections/styles';

export default function Chips() {
  // The space at the end of "Size: " keeps the title apart from its value.
  return (
    <>
      <Example name="Filters that are on">
        <View style={styles.chips}>
          <Chip title="LEMONADES" isCapitalize />
          <Chip title="Size: " value="330 ml" />
          <Chip title="Without sugar" />
        </View>
      </Example>
      <Example name="Sort order">
        <View style={styles.chips}>
          <Chip title="Sorted by: " value="newest first" closeIcon={false} />
        </View>
      </Example>
    </>
  );
}
