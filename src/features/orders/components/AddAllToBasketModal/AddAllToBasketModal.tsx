/*
 * A modal about the basket with two uses. Without PopupType it reports how many products the
 * basket holds or were added; with it, it asks whether to give up a basket of the other category.
 * Both share the plate with the count and the two buttons, and only the texts and test id differ.
 * It changes nothing itself: the buttons call back, and the owner acts and sets visible to false.
 */
import { View } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { OverlayModal } from '@/components/atoms/OverlayModal';
import { Text } from '@/components/atoms/Text';
import { categoryTypeOf } from '@/features/basket/lines/oneOrder';
import { CartPlate, cappedCount } from '@/features/orders/components/SuggestedOrderPopUp/CartPlate';
import { descriptionText, messageText, styles } from '@/features/orders/components/SuggestedOrderPopUp/styles';
import { isBeverage } from '@/pricing/basket/warehouses';
import { useAppSelector } from '@/state/hooks';
import type { Translations } from '@/translations/useTranslation';
import { getMessageFromTemplate } from '@/utils/texts';

interface AddAllToBasketModalProps {
  /**
   * Supplied by the owner; nothing here looks up the language.
   */
  translate: Translations['Translate'];
  /**
   * Pressing a button does not hide the modal, so the owner has to change this.
   */
  visible: boolean;
  /** With it the modal asks before a basket of the other category is given up; without, it reports what was added. */
  PopupType?: 'AlreadyInBasket';
  /** The basket's count by default. */
  totalCount?: number;
  /**
   * In the question this is the consent to replace the basket, not a mere change of screen. It is
   * called without arguments, so the press event does not reach the owner.
   */
  onGoToBasket(): void;
  /**
   * In the question this is the refusal, which keeps the basket.
   */
  onContinueShoppingClick(): void;
  onCloseModal(): void;
}

/**
 * The question's words, which name both the category in the basket and the one that was refused.
 */
function Question({ translate }: Pick<AddAllToBasketModalProps, 'translate'>) {
  const { Already_In_Basket_Beverages: beverages, Already_In_Basket_Snacks: snacks } = translate;
  // Derived from the basket's own products. Whatever is not a beverage counts as snacks, since
  // there are just these two names to choose from.
  const holdsBeverages = useAppSelector(state => isBeverage(categoryTypeOf(state.productCart.productsData)));
  // With beverages in the basket, held is the beverages' name and other the snacks': the header
  // and the second message name snacks, the first message beverages. Swapping them would ask the
  // user to give up the wrong goods.
  const [held, other] = holdsBeverages ? [beverages, snacks] : [snacks, beverages];
  return (
    <>
      <Text style={styles.header}>
        {getMessageFromTemplate(translate.Already_In_Basket_Header, { categoryType: other })}
      </Text>
      <Text style={messageText}>
        {`${getMessageFromTemplate(translate.Already_In_Basket_Message1, { category: held })} `}
        <Text style={descriptionText}>
          {getMessageFromTemplate(translate.Already_In_Basket_Message2, { category: other })}
        </Text>
      </Text>
    </>
  );
}

/**
 * The body for both uses. It is a component of its own so that its store subscriptions exist only
 * while the modal is open.
 */
function Content({ translate, PopupType, totalCount, ...presses }: AddAllToBasketModalProps) {
  // Only a missing total falls back to the basket's count; a given 0 is kept. The plate and the
  // sentence use the same capped value, so they cannot disagree.
  const count = cappedCount(useAppSelector(state => totalCount ?? state.productCart.productsCount));
  return (
    <View testID={PopupType ? 'clear_already_in_cart_popup' : 'add_all_to_basket_result'} style={styles.content}>
      <CartPlate count={count} />
      {PopupType ? (
        <Question translate={translate} />
      ) : (
        <Text style={messageText}>
          {translate.Easy_orders_cart_popup_message}
          <Text style={descriptionText}>{` ${count} ${translate.Easy_orders_cart_popup_message_1} `}</Text>
          {`\n${translate.Easy_orders_cart_popup_message_2}`}
        </Text>
      )}
      <View style={styles.buttons}>
        <Button
          title={PopupType ? translate.Already_In_Basket_Action_Button_Txt : translate.Easy_orders_cart_go_to_basket}
          onPress={() => presses.onGoToBasket()}
          style={[styles.button, styles.action]}
          textStyle={styles.actionText}
          testID="go_to_basket_button"
        />
        <Button
          title={
            PopupType ? translate.Already_In_Basket_Cancel_Button_Txt : translate.Easy_orders_cart_continue_shopping
          }
          onPress={() => presses.onContinueShoppingClick()}
          style={styles.button}
          textStyle={styles.cancelText}
          testID="btn_ContinueShoppingBtn"
        />
      </View>
    </View>
  );
}

/** Closed, it draws nothing and watches no basket. */
export function AddAllToBasketModal(props: AddAllToBasketModalProps) {
  const { visible, onCloseModal } = props;
  // Returning early is allowed here because this component calls no hooks; those are in Content
  // and Question.
  if (!visible) return null;
  return <OverlayModal visible onCloseModal={onCloseModal} renderBody={() => <Content {...props} />} />;
}
