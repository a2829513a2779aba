/*
 * Draws one row with an optional picture, a title and either a radio button or a check box. The
 * row and its control share one handler, which reports the item to the owner; the tick changes
 * only when the item comes back with another `isSelected`.
 */
import { Pressable, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { CheckBox } from '@/components/atoms/CheckBox';
import { FastImage } from '@/components/atoms/FastImage';
import { identified } from '@/components/atoms/identified';
import { RadioButton } from '@/components/atoms/RadioButton';
import { Text } from '@/components/atoms/Text';
import type { ProductFilterItem } from '@/filters/filterTypes';
import { Capitalize, textIn } from '@/utils/texts';

import { styles } from './styles';

/**
 * Only an id is required, so simple lists can use the row too. The original `id` is removed first,
 * since an intersection of both types would accept only what both allow.
 */
type Row = Partial<Omit<ProductFilterItem, 'id'>> & { id: string | number };

interface FilterItemRowProps<Item extends Row> {
  item: Item;
  currentLanguageCode?: string;
  isRadioButton?: boolean;
  isCapitalize?: boolean;
  /**
   * Receives the same item object that was passed in, in the caller's own type.
   */
  handleCheckBoxClick(parentId: Item['parentId'], item: Item): void;
  filterItemContainerStyle?: StyleProp<ViewStyle>;
  txt_filterItemStyle?: StyleProp<TextStyle>;
}

/** One choice of a filter sheet. It reports a press; the owner changes the tick. */
export function FilterItemRow<Item extends Row>(props: FilterItemRowProps<Item>) {
  const { item, currentLanguageCode = '', isRadioButton = false, isCapitalize = false } = props;
  // An item that says nothing about interaction counts as enabled.
  const { id, imageUrl, isSelected, isInteractionEnable = true } = item;
  // Chosen by language before the capitals are changed, so `Capitalize` works on the text that is
  // shown: "CRISPO" becomes "Crispo".
  const title = textIn(item.title, currentLanguageCode);
  // Used by the row and by the control inside it, so a press on the words does the same as one on
  // the box.
  const press = () => props.handleCheckBoxClick(item.parentId, item);

  return (
    <Pressable
      {...identified(`vw_filterItemContainer${id}`)}
      style={[styles.row, props.filterItemContainerStyle]}
      onPress={isRadioButton || isInteractionEnable ? press : undefined}
    >
      {!!imageUrl && (
        <FastImage imagePath={imageUrl} imageWrapperStyle={styles.picture} testID={`img_filterItem${id}`} />
      )}
      <Text
        testID={`txt_filterItem${id}`}
        style={[styles.text, props.txt_filterItemStyle, !isInteractionEnable && styles.disabled]}
      >
        {isCapitalize ? Capitalize(title) : title}
      </Text>
      {isRadioButton ? (
        <RadioButton value={isSelected} onPress={press} testID={`radio_button${id}`} />
      ) : (
        <CheckBox
          {...identified(`checkbox_btn_${id}`)}
          value={isSelected}
          iconDisabled={!isInteractionEnable}
          onPress={press}
        />
      )}
    </Pressable>
  );
}
