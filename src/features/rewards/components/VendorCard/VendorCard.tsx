/*
 * Draws a pressable tile with a text and a radio button. It keeps no state: the parent passes the
 * selection in and hears of a press through one callback, which the tile and its radio button
 * share.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Pressable } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { RadioButton } from '@/components/atoms/RadioButton';
import { Text } from '@/components/atoms/Text';
import { share } from '@/theme';

import { styles } from './styles';

interface VendorCardProps {
  text?: string;
  isSelected?: boolean;
  onPress?: () => void;
  /** Its place in a grid of two columns, and the grid's size. */
  index?: number;
  dataLength?: number;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** Wider towards the edges of the grid. */
function marginsAt(index?: number, count?: number): ViewStyle | undefined {
  // A tile outside a grid gets no margins here and keeps the even ones of its style.
  if (index === undefined || count === undefined) return undefined;
  const isLeft = index % 2 === 0;
  // The remainder, or 2 when it is 0, is the size of the last row: of 5 tiles only index 4 is in
  // it, of 6 both 4 and 5.
  const isInLastRow = index >= count - (count % 2 || 2);
  return {
    marginTop: share(index < 2 ? 4 : 1.5),
    marginBottom: share(isInLastRow ? 4 : 1.5),
    marginLeft: share(isLeft ? 6 : 1.5),
    marginRight: share(isLeft ? 1.5 : 6),
  };
}

/** A tile of a choice in two columns. */
export function VendorCard({
  text,
  isSelected = false,
  onPress,
  index,
  dataLength,
  style,
  textStyle,
}: VendorCardProps) {
  return (
    <Pressable
      {...identified('vw_vendor_container')}
      onPress={onPress}
      style={[styles.tile, isSelected && styles.selected, marginsAt(index, dataLength), style]}
    >
      <Text testID="vw_rewards_catalogue_heading" style={[styles.text, textStyle]}>
        {text}
      </Text>
      <RadioButton value={isSelected} onPress={onPress} />
    </Pressable>
  );
}
