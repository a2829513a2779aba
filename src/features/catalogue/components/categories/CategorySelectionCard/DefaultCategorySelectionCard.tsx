/*
 * Lays out a row in which the picture has a fixed size and the button's side takes the remaining
 * width. Only the button reacts to a press. The caller's container style is applied last, so it
 * can override the card's frame.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { FastImage } from '@/components/atoms/FastImage';
import { identified } from '@/components/atoms/identified';

import { styles } from './styles';

interface DefaultCategorySelectionCardProps {
  /**
   * Part of each identifier in the card, so two cards on one screen, such as snacks and beverages,
   * need different ids.
   */
  testID: string;
  categoryImage?: string | null;
  buttonTitle?: string;
  /**
   * Called without the press event, so the handler receives no argument.
   */
  buttonOnPress(): void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Snacks or beverages: a picture and a button. */
export function DefaultCategorySelectionCard(props: DefaultCategorySelectionCardProps) {
  const { testID } = props;
  return (
    <View {...identified(`vw_category_selection_card_container_${testID}`)} style={[styles.card, props.containerStyle]}>
      <FastImage
        imagePath={props.categoryImage}
        placeholderResizeMode="cover"
        imageWrapperStyle={styles.tallPicture}
        testID={`category_selection_card_image_${testID}`}
      />
      <View {...identified(`vw_category_selection_card_button_container_${testID}`)} style={styles.content}>
        <Button
          title={props.buttonTitle}
          onPress={() => props.buttonOnPress()}
          style={styles.button}
          textStyle={styles.buttonText}
          testID={`btn_category_selection_card_${testID}`}
        />
      </View>
    </View>
  );
}
