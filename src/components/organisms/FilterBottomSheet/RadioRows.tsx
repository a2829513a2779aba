/*
 * Renders filter options as a scrolling list of radio rows. It keeps no state: the rows show what
 * `options` says, and a tap only reports the option.
 */
import { FlatList, type StyleProp, type ViewStyle } from 'react-native';

import { FilterItemRow } from '@/components/molecules/FilterItemRow';
import type { FilterOption } from '@/filters/filterTypes';

interface RadioRowsProps {
  /**
   * The ids must be unique, as they are the rows' keys.
   */
  options: readonly FilterOption[];
  onChoose: (option: FilterOption) => void;
  style?: StyleProp<ViewStyle>;
}

export function RadioRows({ options, onChoose, style }: RadioRowsProps) {
  return (
    <FlatList
      testID="filterBottomSheet_Flatlist"
      data={options}
      bounces={false}
      contentContainerStyle={style}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <FilterItemRow isRadioButton item={item} handleCheckBoxClick={() => onChoose(item)} />}
    />
  );
}
