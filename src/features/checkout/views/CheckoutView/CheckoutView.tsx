/*
 * Draws the checkout screen around one `useCheckout` result, created here and handed down, so the
 * list, the card form, the popups and the loader all act on the same state. The body is the card
 * form, the split list or the plain list, chosen anew on each render. The refusal popup, the
 * confirmation modal and the loader stand outside that choice, so they can appear with whichever
 * body is up. Once there is a confirmation, the body is no longer drawn at all.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import { KeyboardAvoidingView, View } from 'react-native';

import { Loader, SafeView } from '@/components/atoms';
import { MinimumQuantityModal } from '@/components/molecules';
import { ConfirmOrderModal, ErrorContainer, Header, RouteTypeErrorModal } from '@/components/organisms';
import type { RouteParameters } from '@/config/routes/routeParameters';
import { type Checkout, useCheckout } from '@/features/checkout/hooks/useCheckout';
import { StripePaymentGatewayView } from '@/features/checkout/views/StripePaymentGatewayView';
import { useCurrencyFormatter, useTranslate } from '@/hooks';
import { getMessageFromTemplate } from '@/utils/texts';

import { CheckoutProducts } from './CheckoutProducts';
import { SplitOrderProducts } from './SplitOrderProducts';
import { styles } from './styles';

function RefusalPopup({ refusal, closeRefusal, leave }: Checkout) {
  const { Translate } = useTranslate();
  const { currencyFormat } = useCurrencyFormatter();
  // With no refusal the kind is undefined, which lands in the default case and draws nothing.
  switch (refusal?.kind) {
    case 'noDeliveryDate':
      return (
        <ErrorContainer
          show
          title={Translate.CheckoutView_No_Delivery_Estimate_Msg}
          closeErrorContainer={closeRefusal}
        />
      );
    case 'noRouteType':
      return <RouteTypeErrorModal visible isNews onCloseModal={closeRefusal} />;
    // Closing this one only dismisses the refusal, while its browse button calls `leave` instead.
    case 'dailyLimit':
      return (
        <MinimumQuantityModal
          visible
          isNews
          title={getMessageFromTemplate(Translate.Checkout_Maximum_Limit_Exceed_Title, {
            price: currencyFormat(refusal.amount, true),
          })}
          message={Translate.Checkout_Maximum_Limit_Exceed_Description}
          buttonTitle={Translate.Checkout_Maximum_Limit_Exceed_Button_Title}
          onCloseModal={closeRefusal}
          onBrowseProduct={leave}
        />
      );
    default:
      return null;
  }
}

export function CheckoutView() {
  const { params } = useRoute<RouteProp<RouteParameters, 'Checkout'>>();
  // The route may come without params; the flag then counts as false.
  const checkout = useCheckout(Boolean(params?.isCreditOrderWarning));
  const { isCardViewOpen, confirmation } = checkout;
  const { Translate, PaymentMethodTranslations } = useTranslate();
  // Kept here because the plain list unmounts while the card form stands in its place; a ref in
  // this component outlives that.
  const listPlace = useRef(0);

  // Called as a function, not used as a component: a component type made anew on each render would
  // remount the whole body. The card form is tested first, so it also replaces a split order.
  function body() {
    if (isCardViewOpen) return <StripePaymentGatewayView checkout={checkout} />;
    if (checkout.isOrderSplit) return <SplitOrderProducts checkout={checkout} />;
    return <CheckoutProducts checkout={checkout} place={listPlace} />;
  }

  return (
    <SafeView testID="vw_checkout_view_container" style={[styles.screen, isCardViewOpen && styles.grey]}>
      <KeyboardAvoidingView behavior="padding" style={styles.fill}>
        <View style={styles.header}>
          <Header
            isLeftContainer
            onBackClick={checkout.onBackClick}
            isTextContainer
            headerText={
              isCardViewOpen ? PaymentMethodTranslations.payment_method_add : Translate.CheckoutView_header_text
            }
            showStoreSelector={!isCardViewOpen}
            storeProps={{ isDisabled: true }}
          />
        </View>
        <View style={styles.fill}>{!confirmation && body()}</View>
      </KeyboardAvoidingView>
      <RefusalPopup {...checkout} />
      {confirmation && (
        <ConfirmOrderModal
          {...confirmation}
          onCloseModal={checkout.onCloseModal}
          onGoToHomePage={checkout.handleGoToHomePageModel}
        />
      )}
      <Loader loading={checkout.isLoading} />
    </SafeView>
  );
}
