/*
 * Shows the pieces of the checkout with sample figures: delivery lines, returned goods, the
 * summary of one order, a choice with its terms, and two popups behind openers. Translations, the
 * currency formatter and a sample product come from hooks in the inner component and are passed
 * down as props. The amounts are plain constants, so nothing here calculates an order.
 */
import { View } from 'react-native';

import { SelectionCard } from '@/components/atoms/SelectionCard';
import { TermsConditions } from '@/components/atoms/TermsConditions';
import { Example } from '@/controls/Example';
import { InMarket } from '@/controls/InMarket';
import { Opener } from '@/controls/Opener';
import { useSampleProducts } from '@/controls/sampleProducts';
import { styles } from '@/controls/styles';
import { ToastMessageModal } from '@/features/basket/components/adding/ToastMessageModal';
import { ErrorContainer } from '@/features/basket/components/checks/ErrorContainer';
import { CheckoutDepositCard } from '@/features/basket/components/lines/CheckoutDepositCard';
import { CheckoutReturnCard } from '@/features/basket/components/lines/CheckoutReturnCard';
import { EstimatedDelivery } from '@/features/basket/components/totals/EstimatedDelivery';
import { SplitOrderSummaryList } from '@/features/basket/components/totals/SplitOrderSummaryList';
import { useCurrencyFormatter } from '@/hooks/formats/useCurrencyFormatter';
import { useTranslate } from '@/hooks/formats/useTranslate';

/**
 * A minimal product for the deposit card, with a name and a base price. The card receives quantity
 * 3 next to it and no line total.
 */
const rack = { displayName: 'Display rack', basePriceValue: 2.5 };

/**
 * Separate from CheckoutParts so that the three hooks run inside InMarket. The summary's figures
 * are written out by hand and have to agree: discounts of 6 and 4 make 10, 120 less 10 is 110, and
 * a tax of 11 brings the final amount to 121. Whoever changes one must adjust the others, or the
 * example shows a sum that does not add up.
 */
function Parts() {
  const { Translate: translate } = useTranslate();
  const { currencyFormat } = useCurrencyFormatter();
  // The returned line passes a price for the whole quantity, netPriceValue times 2, beside a
  // quantity of 2. The two numbers belong together and must change together.
  const { plain } = useSampleProducts();
  // Spread into the toast modal below, whose visible flag and close callback come from the opener.
  // Both popups stay mounted while closed and are told through a prop whether to show.
  const orderStands = {
    title: translate.Checkout_toast_message_modal_title,
    message: translate.Checkout_toast_message_modal_subtitle,
  };
  return (
    <>
      <Example name="Delivery: a date, or a message">
        <EstimatedDelivery title={translate.CheckoutView_Estimated_Delivery} date="24/03/2027" />
        <EstimatedDelivery
          title={translate.CheckoutView_Estimated_Delivery_Msg}
          isCheckOutEstimatedDeliveryMsgVisible
        />
      </Example>
      <Example name="What the store hands back">
        <CheckoutDepositCard data={{ product: rack, quantity: 3 }} currencyFormat={currencyFormat} testID="rack" />
        <CheckoutReturnCard
          data={{ product: plain, quantity: 2, derivedNetPrice: plain.netPriceValue * 2 }}
          currencyFormat={currencyFormat}
          translate={translate}
          testID="returned"
        />
      </Example>
      <Example name="One order of a split basket">
        <View style={styles.wholeWidth}>
          <SplitOrderSummaryList
            translate={translate}
            currencyFormat={currencyFormat}
            orderType="snack"
            subTotal={120}
            totalContractualDiscount={6}
            totalPromotionalDiscount={4}
            netAmount={110}
            totalTax={11}
            totalDiscount={10}
            finalAmount={121}
          />
        </View>
      </Example>
      <Example name="A choice, and the small print">
        <SelectionCard titleText="Payment" valueText="Cash on delivery" onPress={() => {}} />
        <TermsConditions
          content={translate.registrationView_term_and_condition}
          subTitle={translate.Checkout_More_Information}
        />
      </Example>
      <Opener name="No delivery date">
        {(isOpen, close) => (
          <ErrorContainer
            show={isOpen}
            title={translate.CheckoutView_No_Delivery_Estimate_Msg}
            closeErrorContainer={close}
          />
        )}
      </Opener>
      <Opener name="An order stands already">
        {(isOpen, close) => <ToastMessageModal {...orderStands} visible={isOpen} onCloseModal={close} />}
      </Opener>
    </>
  );
}

export default function CheckoutParts() {
  return (
    <InMarket>
      <Parts />
    </InMarket>
  );
}
