/*
 * Sums up one part of a split basket: a heading by order type, the subtotal, details that unfold,
 * the saving and the final amount. The amounts arrive already computed, and nothing here checks
 * that they add up. detailRows picks the rows worth showing, and currencyFormat turns every amount
 * into text.
 */
import { View } from 'react-native';

import { Accordion } from '@/components/atoms/Accordion';
import { ProductCardWrapper } from '@/components/atoms/ProductCardWrapper';
import { ProductPriceSummary } from '@/components/atoms/ProductPriceSummary';
import { RewardPointsLabel } from '@/components/atoms/RewardPointsLabel';
import { WavyBorder } from '@/components/molecules/WavyBorder';
import { SplitOrderType } from '@/config/constants/orders';
import type { MoneyText } from '@/pricing/products/types';
import type { Translations } from '@/translations/useTranslation';

import { styles } from './styles';

type Money = number | null;

interface SplitOrderSummaryListProps {
  translate: Translations['Translate'];
  /**
   * Compared with SplitOrderType.snack only; any other value, or none, gives the beverages
   * heading.
   */
  orderType?: string;
  subTotal?: Money;
  /** False where the subtotal already includes it. */
  totalContractualDiscount?: Money | false;
  totalPromotionalDiscount?: Money;
  netAmount?: Money;
  totalTax?: Money;
  /** All that the store saves. */
  totalDiscount?: Money;
  finalAmount?: Money;
  currencyFormat: MoneyText;
  /**
   * The free goods row needs this flag and isFreeGoodsPresent together.
   */
  freeGoodRewardFlag?: boolean;
  /** Some line of this part is a redeemed reward. */
  isFreeGoodsPresent?: boolean;
}

/**
 * Builds the rows in their display order: discounts, free goods, net amount, tax. The subtotal
 * isn't among them; the caller puts it in front.
 */
function detailRows(props: SplitOrderSummaryListProps) {
  const { translate, currencyFormat } = props;
  // Returns a list of one row or none, so that spreading it adds nothing for null, undefined,
  // false, zero or a negative amount. With the sign "- ", an amount of 12 becomes "- " followed by
  // the formatted 12.
  const aboveZero = (title: string, amount: Money | false | undefined, sign = '') =>
    amount && amount > 0 ? [{ title, value: `${sign}${currencyFormat(amount)}` }] : [];
  // Made without aboveZero, which would drop it: its value is a formatted zero on purpose.
  const rewards = { title: translate.RewardsCatalogue_Free_Dalvero_Products_Checkout_title, value: currencyFormat(0) };
  return [
    ...aboveZero(translate.Product_Contractual_Discount, props.totalContractualDiscount, '- '),
    ...aboveZero(translate.Product_Promotional_Discount, props.totalPromotionalDiscount, '- '),
    ...(props.freeGoodRewardFlag && props.isFreeGoodsPresent ? [rewards] : []),
    ...aboveZero(translate.Product_Net_Amount, props.netAmount),
    ...aboveZero(translate.Product_Tax, props.totalTax),
  ];
}

/** What one of the two orders of a split basket costs. */
export function SplitOrderSummaryList(props: SplitOrderSummaryListProps) {
  const { translate, currencyFormat, totalDiscount } = props;
  // Used twice, above the accordion and again as the first row of its details.
  const subTotal = { title: translate.Product_Sub_Total, value: currencyFormat(props.subTotal) };
  const isSnack = props.orderType === SplitOrderType.snack;
  // A missing totalDiscount counts as 0, and the saving appears only above that. The final amount
  // is drawn whatever its value.
  return (
    <View>
      <WavyBorder
        title={
          isSnack ? translate.Checkout_split_snack_order_summary : translate.Checkout_split_beverages_order_summary
        }
        titleStyle={styles.heading}
      />
      <View style={styles.rows}>
        <ProductPriceSummary data={[subTotal]} />
        <Accordion
          title={translate.Checkout_view_more_details}
          expandedTitle={translate.Checkout_view_less_details}
          showExpandedTitle
          disableAnimation
          containerStyle={styles.details}
          questionRow={styles.detailsHeader}
          titleStyle={styles.detailsTitle}
          iconRight={styles.chevron}
          Children={<ProductPriceSummary data={[subTotal, ...detailRows(props)]} />}
        />
      </View>
      {(totalDiscount ?? 0) > 0 && (
        <RewardPointsLabel title={`${translate.Product_You_Save}:`} value={currencyFormat(totalDiscount)} />
      )}
      <ProductCardWrapper wrapperStyle={styles.divider} />
      <ProductPriceSummary
        hideColon
        data={[{ title: translate.Checkout_product_Total, value: currencyFormat(props.finalAmount) }]}
        rowContainerStyle={styles.rows}
        valueContainerStyle={styles.total}
      />
      <View style={styles.band} />
    </View>
  );
}
