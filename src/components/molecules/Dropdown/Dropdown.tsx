import { type ReactNode, type Ref, useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import {
  FlatList,
  ScrollView,
  type StyleProp,
  type TextStyle,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from 'react-native';

import { Icon } from '@/components/atoms/Icon';
import { ItemSeparator } from '@/components/atoms/ItemSeparator';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';

import { styles } from './styles';
import type { DropdownOption } from './types';

export interface DropdownHandle {
  /** Closes an open list, for a tap elsewhere in the form. */
  toggleList: () => void;
}

/** Other properties go to the box. */
interface DropdownProps<Option extends DropdownOption>
  extends Omit<TouchableOpacityProps, 'children' | 'onPress' | 'onBlur' | 'ref'> {
  data: readonly Option[];
  selectedValue?: Option | null;
  onChangeText?: (option: Option) => void;
  placeholder?: string;
  /** Called in place of unfolding the list. */
  onPress?: () => void;
  /** There is nothing to choose, so the list stays closed. */
  isSingleValue?: boolean;
  /** Shows the list whether it is open or not. */
  isShowList?: boolean;
  /** Keeps the choice in the box while the list is open, and marks it there. */
  isShowSelectedValue?: boolean;
  /** Draws the choice in place of its label. */
  multiDropdownText?: (() => ReactNode) | false;
  errorMessage?: string;
  /** Called whenever the list is closed, and once at first. */
  onBlur?: () => void;
  /** Called before the list opens. */
  onClearError?: () => void;
  mainContainer?: StyleProp<ViewStyle>;
  inputContainerStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<TextStyle>;
  placeholderStyle?: StyleProp<TextStyle>;
  selectedTxtStyle?: StyleProp<TextStyle>;
  flatListStyle?: StyleProp<ViewStyle>;
  dropdownListStyle?: StyleProp<ViewStyle>;
  ref?: Ref<DropdownHandle>;
}

/**
 * A box with a choice, whose list unfolds over what stands below. That reaches no further than the view round it:
 * where that has neighbours below, it needs a `zIndex` too. For more rows than the list shows take `DropdownPicker`: an
 * Android passes on taps outside the view round a list, but doesn't scroll there.
 */
export function Dropdown<Option extends DropdownOption>({
  data,
  selectedValue,
  onChangeText,
  placeholder = '',
  onPress,
  isSingleValue = false,
  isShowList = false,
  isShowSelectedValue = false,
  multiDropdownText = false,
  errorMessage,
  onBlur,
  onClearError,
  testID,
  mainContainer,
  inputContainerStyle,
  iconStyle,
  placeholderStyle,
  selectedTxtStyle,
  flatListStyle,
  dropdownListStyle,
  ref,
  ...others
}: DropdownProps<Option>) {
  const [isOpen, setOpen] = useState(false);

  const reportBlur = useEffectEvent(() => onBlur?.());
  useEffect(() => {
    if (!isOpen) reportBlur();
  }, [isOpen]);

  const press = () => {
    if (onPress) return onPress();
    if (!isOpen) onClearError?.();
    setOpen(!isSingleValue && !isOpen);
  };
  useImperativeHandle(ref, () => ({
    toggleList: () => {
      if (isOpen) press();
    },
  }));
  const choose = (option: Option) => {
    setOpen(!isOpen);
    onChangeText?.(option);
  };

  const isListShown = isOpen || isShowList;
  return (
    <View style={[styles.container, isListShown && styles.above, mainContainer]}>
      <TouchableOpacity
        {...identified('touchable_dropdown_container')}
        {...others}
        testID={testID ?? 'touchable_dropdown_container'}
        onPress={press}
        style={[
          styles.box,
          !!errorMessage && styles.wrongBox,
          isOpen ? [styles.openBox, isShowSelectedValue && styles.joinedBox] : styles.closedBox,
          inputContainerStyle,
        ]}
      >
        <View testID="vw_selected_container" style={styles.selected}>
          {selectedValue && (!isOpen || isShowSelectedValue) ? (
            multiDropdownText ? (
              multiDropdownText()
            ) : (
              <Text
                testID={`txt_selected_label_${selectedValue.label}`}
                numberOfLines={1}
                style={[styles.text, isOpen && selectedTxtStyle]}
              >
                {selectedValue.label}
              </Text>
            )
          ) : (
            <Text
              testID={`txt_selected_label_${placeholder}`}
              numberOfLines={1}
              style={[styles.text, styles.placeholder, placeholderStyle]}
            >
              {placeholder}
            </Text>
          )}
          <Icon
            type={Icon.Types.Entypo}
            name="select-arrows"
            size={15}
            style={[styles.arrows, iconStyle]}
            testID="icon_select_arrows"
          />
        </View>
      </TouchableOpacity>
      {isListShown && (
        <ScrollView
          horizontal
          bounces={false}
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          style={[styles.list, isOpen && [styles.openList, !isShowSelectedValue && styles.glow], dropdownListStyle]}
          contentContainerStyle={styles.listContent}
        >
          <FlatList
            {...identified(`vw_dropdown_flatlist_label_${testID ?? 'id'}`)}
            data={data}
            keyExtractor={({ value }) => String(value)}
            renderItem={({ item }) => (
              <Row
                option={item}
                isMarked={isShowSelectedValue && item.value === selectedValue?.value}
                onPress={choose}
              />
            )}
            ItemSeparatorComponent={ItemSeparator}
            bounces={false}
            nestedScrollEnabled
            showsVerticalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            style={[styles.rows, flatListStyle]}
          />
        </ScrollView>
      )}
      {!!errorMessage && (
        <Text testID="vw_input_error_text" style={styles.error}>
          {errorMessage}
        </Text>
      )}
    </View>
  );
}

interface RowProps<Option> {
  option: Option;
  isMarked: boolean;
  onPress: (option: Option) => void;
}

function Row<Option extends DropdownOption>({ option, isMarked, onPress }: RowProps<Option>) {
  return (
    <TouchableOpacity
      {...identified(`touchable_flatlist_item_${option.value}`)}
      onPress={() => onPress(option)}
      style={styles.row}
    >
      <Text testID={`txt_flatlist_item_${option.value}`} style={styles.text}>
        {option.label}
      </Text>
      {isMarked && <Icon type={Icon.Types.Entypo} name="check" size={15} style={styles.check} testID="icon_check" />}
    </TouchableOpacity>
  );
}
