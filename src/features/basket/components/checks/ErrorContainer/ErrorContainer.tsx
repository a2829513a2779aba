/*
 * Shows an error card in an overlay, with a stop icon, a close icon and, where given, a title, a
 * description and a button. The card keeps no state: the close icon and leaving the overlay both
 * call `closeErrorContainer`, and the owner then has to turn `show` off.
 */
import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { OverlayBox } from '@/components/atoms/OverlayBox';
import { Text } from '@/components/atoms/Text';

import { styles } from './styles';

interface ErrorContainerProps {
  show?: boolean;
  /**
   * Empty or missing, the text is left out, but its box is still drawn between the two icons.
   */
  title?: string;
  closeErrorContainer: () => void;
  description?: string;
  /**
   * Decides alone whether there is a button; a handler without a title shows none.
   */
  btnTitle?: string;
  /**
   * The button calls this and nothing else, so a handler that should also close the card must do
   * it itself. Without a handler a press does nothing.
   */
  handleBtnClick?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A red card over the screen that says what went wrong. */
export function ErrorContainer(props: ErrorContainerProps) {
  const { show, title, description, btnTitle } = props;
  return (
    <OverlayBox isNews show={show} onLeave={props.closeErrorContainer}>
      <View {...identified('min_order_error_container')} style={[styles.card, props.containerStyle]}>
        <View {...identified('min_order_description_card')} style={styles.header}>
          <Icon type={Icon.Types.Octicons} name="stop" style={styles.stop} testID="icon_stop" />
          <View style={styles.titleBox}>
            {!!title && (
              <Text testID="min_order_description_card_text" style={styles.title}>
                {title}
              </Text>
            )}
          </View>
          <TouchableOpacity
            {...identified('min_order_description_card_close_image_touchable')}
            hitSlop={12}
            onPress={() => props.closeErrorContainer()}
          >
            <Icon type={Icon.Types.Ionicons} name="close" style={styles.close} testID="icon_close" />
          </TouchableOpacity>
        </View>
        {!!description && (
          <Text testID="error_description_text" style={styles.description}>
            {description}
          </Text>
        )}
        {!!btnTitle && (
          <Button
            title={btnTitle}
            onPress={() => props.handleBtnClick?.()}
            style={styles.button}
            textStyle={styles.buttonText}
            testID="add_product_btn"
          />
        )}
      </View>
    </OverlayBox>
  );
}
