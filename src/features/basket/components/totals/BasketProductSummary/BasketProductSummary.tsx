/*
 * Closes the basket screen with the price rows, the saving, the discount notices, the credit
 * warnings and two buttons. Everything it shows is worked out by useBasketProductSummary; the
 * component only decides which blocks appear and in what order. Both buttons report to the caller,
 * which does the navigation.
 */
import { View } from 'react-native';

import { ButtonRightArrow } from '@/components/atoms/ButtonRightArrow';
import { ProductPriceSummary } from '@/components/atoms/ProductPriceSummary';
import { PromotionTagWrapper } from '@/components/atoms/PromotionTagWrapper';
import { RewardPointsLabel } from '@/components/atoms/RewardPointsLabel';
import { SecondaryLinkButton } from '@/components/atoms/SecondaryLinkButton';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { SystemInfoDescription } from '@/components/molecules/SystemInfoDescription';
import { WavyBorder as Heading } from '@/components/molecules/WavyBorder';
import { useBasketProductSummary } from '@/features/basket/hooks/useBasketProductSummary';
import { images } from '@/resources/images';
import { getMessageFromTemplate } from '@/utils/texts';

import { CreditWarnings } from './CreditWarnings';
import { styles } from './styles';

interface BasketProductSummaryProps {
  /**
   * Passed straight to the hook, which is its only reader here.
   */
  showDeposits: boolean;
  onCheckout: () => void;
  handleContinueShopping: () => void;
}

/**
 * Both discount notices go through this tag, so they share one icon and frame. The notice is
 * spread before the icon's properties, so those set here win over it.
 */
function DiscountTag(notice: { description: string; isHtml?: boolean; numberOfLines: number; testID: string }) {
  return (
    <PromotionTagWrapper style={styles.discount}>
      <SystemInfoDescription
        {...notice}
        source={images.discountIcon}
        isSourceVisible
        imageStyle={styles.discountIcon}
      />
    </PromotionTagWrapper>
  );
}

/** The end of the basket: its totals, the store's warnings, and the way on. */
export function BasketProductSummary({ showDeposits, onCheckout, handleContinueShopping }: BasketProductSummaryProps) {
  // warnings is spread whole into CreditWarnings, so its fields must match that component's
  // properties. canCheckOut alone governs the checkout button: the warnings drawn above it don't
  // disable it by themselves.
  const { translate, rows, saving, onlinePercent, welcomePercent, warnings, canCheckOut, total } =
    useBasketProductSummary(showDeposits);

  // Each optional block has its own test. The saving appears whenever it is defined, while the
  // online notice needs a percentage that isn't zero and the welcome notice one above zero. The
  // double negation matters: a bare 0 would otherwise reach React Native as text outside a Text
  // element, which it refuses. For example, an onlinePercent of 0 becomes false and draws nothing,
  // and 5 fills X in the message. The presses are wrapped in arrow functions so that the touch
  // event isn't passed on to the callbacks.
  return (
    <View testID="go_to_checkout_button" accessibilityLabel="go_to_checkout_button" style={styles.block}>
      <View testID="vw_wavy_border_container">
        <Heading title={translate.Basket_Summary} />
      </View>
      <View testID="vw_basket_product_summary_text_container" style={styles.rows}>
        <ProductPriceSummary data={rows} />
      </View>
      {saving !== undefined && (
        <View testID="vw_basket_product_summary_you_save_container">
          <RewardPointsLabel
            title={`${translate.Product_You_Save}:`}
            value={saving}
            style={styles.saving}
            textStyle={styles.savingText}
          />
        </View>
      )}
      <View style={styles.inset}>
        {!!onlinePercent && (
          <DiscountTag
            isHtml
            description={getMessageFromTemplate(translate.Fixed_Discount_Message, { X: onlinePercent })}
            numberOfLines={3}
            testID="basket_fixed_online_discount"
          />
        )}
        <View testID="vw_wavy_border_container">
          {welcomePercent > 0 && (
            <DiscountTag
              description={getMessageFromTemplate(translate.Welcome_Discount_Title, { discount: welcomePercent })}
              numberOfLines={2}
              testID="basket_welcome_discount"
            />
          )}
          <WavyBorder style={styles.border} />
        </View>
        <CreditWarnings {...warnings} />
        <ButtonRightArrow
          title={translate.CheckoutView_header_text}
          subTitle={total}
          disabled={!canCheckOut}
          onPress={() => onCheckout()}
          touchableOpacityStyle={styles.checkout}
          testID="vw_basket_product_summary_basket_CheckOutView_header"
          viewTestID="checkout_button"
        />
        <SecondaryLinkButton
          title={translate.BasketView_continue_shopping}
          onPress={() => handleContinueShopping()}
          style={styles.continue}
          propTextStyle={styles.continueText}
          testID="vw_basket_product_summary_basket_continue_shopping"
        />
      </View>
    </View>
  );
}
