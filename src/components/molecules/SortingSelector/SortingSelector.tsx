/*
 * Draws an icon, a fixed title and the name of the current order as a single touch target. Both
 * texts come from the owner, and a press only calls `onShowSortingContainer`; whether anything
 * opens, and which order is named afterwards, is decided outside.
 */
import { type StyleProp, type TextStyle, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { FastImage } from '@/components/atoms/FastImage';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { images } from '@/resources/images';

import { styles } from './styles';

interface SortingSelectorProps {
  title?: string;
  /**
   * Ready-made display text, not the option's value. It is held to one line, so a long name is cut
   * off rather than making the button taller.
   */
  selectedSortOption?: string;
  onShowSortingContainer(): void;
  selectedSortStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The button above a list that names its order and opens the sort sheet. */
export function SortingSelector(props: SortingSelectorProps) {
  // The arrow function drops the press event, so the callback runs without arguments.
  return (
    <TouchableOpacity {...identified('main_sorting_selector_button')} onPress={() => props.onShowSortingContainer()}>
      <View {...identified('vw_productSorting_Container')} style={[styles.row, props.containerStyle]}>
        <FastImage
          isSourceVisible
          source={images.sortByIconImage}
          imageWrapperStyle={styles.icon}
          testID="img_sortingIcon"
        />
        <Text testID="txt_sortingProduct_Text" style={styles.title}>
          {props.title}
        </Text>
        <Text
          testID="txt_sortingProduct_selected_text"
          numberOfLines={1}
          style={[styles.order, props.selectedSortStyle]}
        >
          {props.selectedSortOption}
        </Text>
      </View>
    </TouchableOpacity>
  );
}
