/*
 * Puts the provider's page into a scroll view, with a name field above it, the caller's content
 * below it, and a failure dialog and loader on top. The gateway object owns all state and
 * handlers, and this component only wires them up. The page loads first, its messages go to the
 * gateway, and once that reports ready the field and the children appear.
 */
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';

import { Icon } from '@/components/atoms/Icon';
import { Loader } from '@/components/atoms/Loader';
import { ControlledInputField } from '@/components/molecules/InputField';
import { FailureModal } from '@/components/organisms/ClearAllConfirmation';
import { StripeDeclineErrorCodes } from '@/config/constants/orders';
import type { CardFailure, Gateway } from '@/features/checkout/hooks/useStripePaymentGateway';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { WebView } from '@/platform/webView';
import { color } from '@/theme';
import type { Translations } from '@/translations/useTranslation';

import { styles } from './styles';

/**
 * Widened to plain strings, because includes() on the narrower type would not accept an arbitrary
 * failure code.
 */
const declines: readonly string[] = Object.values(StripeDeclineErrorCodes);

function textsOf(failure: CardFailure, texts: Translations['PaymentMethodTranslations']) {
  // Checking the kind first also narrows the type: past this branch the failure is known to carry
  // a code.
  if (failure.kind === 'configuration') {
    return {
      title: texts.stripe_configuration_error_title,
      description: texts.stripe_configuration_error_des,
      primaryButtonText: texts.try_again_label,
    };
  }
  // The code fills the endsWith slot of both texts. A code listed in declines gets the
  // card-specific button label, and any other gets the general one for trying again.
  return {
    title: texts.stripe_card_verify_error_title({ endsWith: failure.code }),
    description: texts.stripe_card_verify_error_des({ endsWith: failure.code }),
    primaryButtonText: declines.includes(failure.code)
      ? texts.stripe_card_verify_cta_button_label
      : texts.try_again_label,
  };
}

interface StripePaymentGatewayProps {
  /**
   * Holds the web view's ref, address and height, the name form and the failure, so it has to be
   * the same gateway that handles the page's messages.
   */
  gateway: Gateway;
  /**
   * Called without the scroll event, at most about once in 16 ms, so it tells that the user
   * scrolls but not how far.
   */
  onScroll: () => void;
  /** Under the page, once that is ready. */
  children: ReactNode;
}

/** The name on the card, and the provider's page for all else: the app never sees a card's number. */
export function StripePaymentGateway({ gateway, onScroll, children }: StripePaymentGatewayProps) {
  const { PaymentMethodTranslations: texts } = useTranslate();
  // isReady must not hold back the web view itself, since the page has to load before it can
  // become ready. A saved card makes the name read-only.
  const { holder, failure, isReady } = gateway;
  // The web view gets its height from the gateway, so the outer view can scroll the name, the page
  // and the children as one. A failed load and a restart share one handler, as the page is lost in
  // both cases. Taps count as 'handled' so that a button works at once while the keyboard is open.
  return (
    <>
      <ScrollView
        onScroll={() => onScroll()}
        scrollEventThrottle={16}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        {isReady && (
          <ControlledInputField
            control={holder.form.control}
            name="nameOnCard"
            rules={{ required: texts.stripe_name_on_card_error }}
            title={texts.stripe_name_on_card}
            placeholder={texts.stripe_name_on_card_placeholder}
            placeholderTextColor={color._Disabled_Text_Color}
            readOnly={holder.isSaved}
            isRight
            onChangeText={holder.onType}
            onErrorIconClick={holder.onErrorIconClick}
            mainContainerStyle={styles.name}
            fsClass="fs-mask"
            testID="nameOnCard"
          />
        )}
        <View style={[styles.page, { height: gateway.pageHeight }]}>
          <WebView
            ref={gateway.webViewRef}
            source={{ uri: gateway.address }}
            onLoad={gateway.initPaymentGateway}
            onFailure={gateway.handlePageGone}
            onRestart={gateway.handlePageGone}
            onMessage={gateway.handleOnMessage}
            style={styles.ground}
            testID="webView_payment_gateway"
          />
        </View>
        {isReady && children}
      </ScrollView>
      {failure && (
        <FailureModal
          {...textsOf(failure, texts)}
          show
          iconType={Icon.Types.Ionicons}
          iconName="close-circle-outline"
          showHelpLineBanner
          onClose={gateway.handleCloseErrorPopup}
          testID="stripe_webview_failure"
        />
      )}
      <Loader loading={gateway.isLoading} />
    </>
  );
}
