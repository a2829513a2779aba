/*
 * Shows a popup about a suggested order: a picture, a header, up to two HTML texts and a column of
 * buttons. Content passes its props to headerOf and bodyOf, which pick the wording, and leaves out
 * the header or a text that comes back empty. The popup keeps no state of its own, so the owner
 * closes it by changing visible in answer to the callbacks.
 */
import { View } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { OverlayModal } from '@/components/atoms/OverlayModal';
import { Text } from '@/components/atoms/Text';

import { CartPlate } from './CartPlate';
import { bodyOf, hasUnits, headerOf, type PopUpSubject } from './popUpTexts';
import { descriptionText, messageText, styles } from './styles';

interface SuggestedOrderPopUpProps extends PopUpSubject {
  visible: boolean;
  /** Each of the two gives an action button. */
  onGoToBasket?: () => void;
  onAddToBasket?: () => void;
  /** The cancel button, unless the order is being repeated. */
  onContinueShoppingClick?: () => void;
  /**
   * Runs when the modal is closed, and also from the cancel button when the order is being
   * repeated.
   */
  onDismiss: () => void;
}

function Content(props: SuggestedOrderPopUpProps) {
  // The default of 0 serves only the picture. headerOf and bodyOf receive the untouched props and
  // deal with a missing count themselves. A count of 0 leaves the cart without a badge, whereas
  // "999+" is shown on it as it stands.
  const { count = 0, onGoToBasket, onAddToBasket, onContinueShoppingClick, onDismiss } = props;
  const isRepeat = props.PopupType === 'RepeatExpressOrder';
  const header = headerOf(props);
  const { message, description, action, cancel } = bodyOf(props);
  // Shared by both action buttons, since bodyOf gives one action title for each kind of popup.
  const actionLook = { title: action, style: [styles.button, styles.action], textStyle: styles.actionText };

  return (
    <View {...identified('suggested_order_popup_container')} style={styles.content}>
      {isRepeat ? (
        <Icon type={Icon.Types.Feather} name="alert-triangle" style={styles.warning} />
      ) : (
        <CartPlate count={hasUnits(count) ? count : undefined} />
      )}
      {!!header && (
        <Text {...identified('suggested_order_popup_header_text')} style={styles.header}>
          {header}
        </Text>
      )}
      {!!message && <Text isHtml value={message} textStyle={messageText} />}
      {!!description && <Text isHtml value={description} textStyle={descriptionText} />}
      <View style={styles.buttons}>
        {onGoToBasket && <Button {...actionLook} onPress={() => onGoToBasket()} testID="go_to_basket_button" />}
        {onAddToBasket && <Button {...actionLook} onPress={() => onAddToBasket()} testID="add_to_basket_button" />}
        <Button
          title={cancel}
          onPress={() => (isRepeat ? onDismiss() : onContinueShoppingClick?.())}
          style={styles.button}
          textStyle={styles.cancelText}
          testID="btn_ContinueShoppingBtn"
        />
      </View>
    </View>
  );
}

/** Confirms that a suggested order is in the basket, or asks before a basket is given up. */
export function SuggestedOrderPopUp(props: SuggestedOrderPopUpProps) {
  const { visible, onDismiss } = props;
  return <OverlayModal visible={visible} onCloseModal={onDismiss} renderBody={() => <Content {...props} />} />;
}
