/*
 * Shows the message of a failed call in an overlay, with a button that closes it. No state is kept
 * here: the toast configuration passes the toast's visibility as `show`, and the button calls the
 * shared `toasts.hide` instead of changing anything in the card.
 */
import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { OverlayBox } from '@/components/atoms/OverlayBox';
import { Text } from '@/components/atoms/Text';
import { toasts } from '@/hooks/toasts/toasts';

import { errorStyles as styles } from './styles';

interface ApiErrorToastProps {
  show: boolean;
  /**
   * Without a text, or with an empty one, the card still appears with its icon and its close
   * button, so it can be closed.
   */
  title?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A failed call, on a card that the user has to close. */
export function ApiErrorToast({ show, title, containerStyle }: ApiErrorToastProps) {
  return (
    <OverlayBox isCover show={show}>
      <View {...identified('min_order_error_container')} style={[styles.card, containerStyle]}>
        <View {...identified('min_order_description_card')} style={styles.row}>
          <Icon type={Icon.Types.Octicons} name="stop" style={styles.icon} testID="icon_stop" />
          {!!title && (
            <Text style={styles.title} testID="min_order_description_card_text">
              {title}
            </Text>
          )}
          <TouchableOpacity
            {...identified('min_order_description_card_close_image_touchable')}
            hitSlop={12}
            onPress={toasts.hide}
          >
            <Icon type={Icon.Types.Ionicons} name="close" style={styles.closeIcon} testID="icon_close" />
          </TouchableOpacity>
        </View>
      </View>
    </OverlayBox>
  );
}
