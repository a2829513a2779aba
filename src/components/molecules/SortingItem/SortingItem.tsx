/*
 * Renders a list of options as pressable rows, with a radio button at the end of each and a
 * separator below it. It keeps no state: the owner passes the chosen value in, a press hands the
 * whole option to `handleSortOption`, and the mark moves only once a new `sortOptionValue` comes
 * back. Styles from the caller follow the built-in ones in each array, so they win.
 */
import { Pressable, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { RadioButton } from '@/components/atoms/RadioButton';
import { Text } from '@/components/atoms/Text';

import { styles } from './styles';

interface Choice {
  /**
   * Serves as React key and as suffix of the test ids, so it must be unique within the list. Only
   * undefined falls back to the position: a 0 stays 0, and a third option without a sequence gets
   * 2.
   */
  sequence?: number;
  title?: string;
  /**
   * An empty text counts as missing; the `!!` keeps the bare string from landing directly in a
   * View.
   */
  desc?: string;
  /**
   * Compared with `===`, as is the position, but never `sequence`: an option at position 0 with
   * sequence 5 is marked by 0.
   */
  sortType?: unknown;
}

interface SortingItemProps<Option> {
  optionArr?: readonly Option[];
  /** The chosen option's `sortType`, or its position. */
  sortOptionValue?: unknown;
  handleSortOption(option: Option): void;
  listContainerStyle?: StyleProp<ViewStyle>;
  textContainerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
  radioContainerStyle?: StyleProp<ViewStyle>;
  separatorStyle?: StyleProp<ViewStyle>;
}

/** One choice out of a list. It reports a press; the owner moves the mark. */
export function SortingItem<Option extends Choice>(props: SortingItemProps<Option>) {
  const { optionArr = [], sortOptionValue: chosen } = props;
  return (
    <View>
      {optionArr.map((option, position) => {
        const { sequence = position, title, desc, sortType } = option;
        // Shared by the row and its radio button, so both report the same option object.
        const choose = () => props.handleSortOption(option);
        return (
          <View key={sequence}>
            <Pressable
              {...identified(`product_summary_main_container${sequence}`)}
              style={[styles.row, props.listContainerStyle]}
              onPress={choose}
            >
              <View
                {...identified(`product_summary_container${sequence}`)}
                style={[styles.texts, props.textContainerStyle]}
              >
                <Text testID={`product_summary_title${sequence}`} style={[styles.title, props.titleStyle]}>
                  {title}
                </Text>
                {!!desc && (
                  <Text testID={`product_summary_value${sequence}`} style={[styles.desc, props.descriptionStyle]}>
                    {desc}
                  </Text>
                )}
              </View>
              <RadioButton
                value={sortType === chosen || position === chosen}
                onPress={choose}
                containerStyle={props.radioContainerStyle}
                testID={`product_summary_radio_button${sequence}`}
              />
            </Pressable>
            <View style={[styles.separator, props.separatorStyle]} />
          </View>
        );
      })}
    </View>
  );
}
