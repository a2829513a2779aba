/*
 * Draws one option of the picker as a touchable row, either with a label and radio button or with
 * a component from the caller. In both cases a press anywhere on the row reports the whole option.
 */
import type { ComponentType } from 'react';
import { type StyleProp, type TextStyle, TouchableOpacity, View } from 'react-native';

import { RadioButton } from '@/components/atoms/RadioButton';
import { Text } from '@/components/atoms/Text';
import type { DropdownOption } from '@/components/molecules/Dropdown';

import { styles } from './styles';

interface DropdownItemProps<Option extends DropdownOption> {
  item: Option;
  checked: boolean;
  onPress: (option: Option) => void;
  /** Draws the option in place of its label and radio button. */
  RenderDropdownItem?: ComponentType<{ item: Option }>;
  /**
   * Applies to the built-in label only; a custom drawing doesn't receive it.
   */
  customItemStyle?: StyleProp<TextStyle>;
  /**
   * Base for the inner ids: `city` gives `city-label` and `city-radio`.
   */
  testID: string;
}

export function DropdownItem<Option extends DropdownOption>({
  item,
  checked,
  onPress,
  RenderDropdownItem,
  customItemStyle,
  testID,
}: DropdownItemProps<Option>) {
  // The radio button has no handler and just mirrors `checked`. A custom drawing gets the item
  // alone, so it can't tell from its props whether it is chosen.
  return (
    <TouchableOpacity testID={testID} onPress={() => onPress(item)}>
      {RenderDropdownItem ? (
        <RenderDropdownItem item={item} />
      ) : (
        <View style={styles.item}>
          <Text testID={`${testID}-label`} style={[styles.itemLabel, customItemStyle]}>
            {item.label}
          </Text>
          <RadioButton value={checked} iconDisabled testID={`${testID}-radio`} />
        </View>
      )}
    </TouchableOpacity>
  );
}
