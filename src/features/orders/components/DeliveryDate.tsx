/*
 * Shows a label and a date side by side on a line that may wrap, and nothing when the date is
 * missing or empty.
 */
import { View } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';

import { facts } from './factStyles';

export function DeliveryDate({ label, date }: { label: string; date?: string }) {
  if (!date) return null;
  return (
    <View style={[facts.line, facts.wrapping]}>
      <Text style={facts.text}>{label}</Text>
      <Text {...identified('txt_expected_delivery')} style={facts.text}>
        {date}
      </Text>
    </View>
  );
}
