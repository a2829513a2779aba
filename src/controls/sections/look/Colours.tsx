/*
 * Draws a named swatch for each colour, first those of the theme by role, then the whole palette.
 */
import { View } from 'react-native';

import { Text } from '@/components/atoms/Text';
import { styles } from '@/controls/sections/styles';
import { color, theme } from '@/theme';

function Swatches({ colours }: { colours: Record<string, string> }) {
  return (
    <View style={styles.row}>
      {Object.entries(colours).map(([name, value]) => (
        <View key={name} style={styles.swatch}>
          <View style={[styles.swatchColor, { backgroundColor: value }]} />
          <Text style={styles.swatchName}>{name}</Text>
        </View>
      ))}
    </View>
  );
}

export default function Colours() {
  // Takes mode out, since Swatches would paint it as a background like the rest.
  const { mode: _, ...roles } = theme;
  return (
    <>
      <Swatches colours={roles} />
      <Swatches colours={color} />
    </>
  );
}
