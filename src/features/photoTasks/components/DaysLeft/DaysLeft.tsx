/*
 * Draws a clock and one centred line of text in which the number of days is bold and the rest is
 * not.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/atoms/Icon';
import { Text } from '@/components/atoms/Text';
import { onGradient } from '@/features/sellMore/components/ChallengePage';
import { color, share } from '@/theme';

/** "3 days left to send your photos", on the gradient. */
export function DaysLeft({ days, rest, iconTestID }: { days: string; rest: string; iconTestID: string }) {
  // The days are a text nested in the text, so number and words flow and wrap as one sentence.
  return (
    <View style={styles.line}>
      <Icon
        type={Icon.Types.MaterialCommunityIcons}
        name="clock-time-four-outline"
        size={16}
        color={color._WHITE}
        testID={iconTestID}
      />
      <Text style={[onGradient.text, styles.text]}>
        <Text testID="labelDaysLeft" style={[onGradient.text, onGradient.bold]} value={days} /> {rest}
      </Text>
    </View>
  );
}

/**
 * React Native does not shrink children of a row by default; without `flexShrink` a long
 * translation would run out of the row instead of wrapping.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: share(1.5) },
  text: { flexShrink: 1 },
});
