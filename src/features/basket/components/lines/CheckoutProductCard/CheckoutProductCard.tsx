/*
 * Draws one order line at checkout: picture and labels, then name and prices, then the line total
 * and quantity. The card gathers the promotion marks and chooses between external and own prices,
 * and hands the resulting texts to `Prices`, which only arranges them by market. The total is not
 * calculated here but taken from `data`, so it has to be derived before the card is drawn.
 */
import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { FastImage } from '@/components/atoms/FastImage';
import { identified } from '@/components/atoms/identified';
import { ProductCardContentWrapper } from '@/components/atoms/ProductCardContentWrapper';
import { ProductCardWrapper } from '@/components/atoms/ProductCardWrapper';
import { ProductName } from '@/components/atoms/ProductName';
import { QuantityFrame } from '@/components/atoms/QuantityFrame';
import { Text } from '@/components/atoms/Text';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { LineLabels } from '@/features/basket/components/lines/LineLabels';
import { usePromotionMarks } from '@/features/basket/hooks/usePromotionMarks';
import { getProductUnitPrice } from '@/features/catalogue/cards/prices';
import { hasOnlineFixedPromotion } from '@/features/catalogue/cards/promotionLabels';
import { type ShownPrice, shownPrice } from '@/features/catalogue/cards/shownPrice';
import { useIsExternalPrice } from '@/features/catalogue/hooks/useIsExternalPrice';
import type { BasketProduct, CartProduct } from '@/pricing/basket/types';
import type { MoneyText } from '@/pricing/products/types';
import type { Translations } from '@/translations/useTranslation';
import { sanitizeDisplayValue } from '@/utils/texts';

import { styles } from './styles';

interface Common {
  testID: string;
  translate: Translations['Translate'];
  currencyFormat: MoneyText;
}

interface CheckoutProductCardProps extends Common {
  /**
   * The derived totals are optional; a line that lacks the one needed shows a blank total.
   */
  data: Pick<CartProduct, 'id' | 'quantity'> &
    Partial<Pick<CartProduct, 'derivedNetPrice' | 'derivedNetPriceExternal'>> & {
      /** The line of a past order has only a `name`. */
      product: BasketProduct & { name?: Readonly<Record<string, string | null | undefined>> };
    };
  currentLanguageCode: string;
  style?: StyleProp<ViewStyle>;
}

/** Poland leads with the price of one unit. */
function Prices({
  product,
  prices,
  testID,
  translate,
  currencyFormat,
}: Common & { product: BasketProduct; prices: ShownPrice }) {
  // Mexico matters only for the tax, Poland only for the order of the prices.
  const { isMexico, isPoland } = useLocalFeatureFlag();
  // A product without these fields counts as a single unit with no deposit.
  const { conversionMultiplierToBase: units = 1, depositPrice = 0, VAT } = product;
  // For 6 units at $12 in Poland, "$2/unit" stands on top in the strong style and "$12" moves to
  // the small row below. A single unit is laid out as in the other markets.
  const leadsWithUnit = isPoland && units > 1;
  const named = (prefix: string) => identified(`${prefix}_${testID}`);

  // Both prices carry the same test id, so a query by it finds two elements when one is struck.
  const casePrice = (
    <View style={styles.row}>
      <Text {...named('total_price_text')} style={leadsWithUnit ? styles.small : styles.strong}>
        {prices.price}
      </Text>
      {!!prices.struckPrice && (
        <Text {...named('total_price_text')} style={[styles.small, styles.struck]}>
          {prices.struckPrice}
        </Text>
      )}
    </View>
  );
  const deposit = depositPrice > 0 && (
    <Text {...named('unit_per_case_text')} style={styles.small}>
      {`+${currencyFormat(depositPrice)} ${translate.Basket_Deposit_Amount}`}
    </Text>
  );
  // A missing VAT becomes NaN and fails the comparison, so it draws nothing, as a VAT of 0 does. A
  // VAT of 8 reads "8%" and the word for tax.
  const tax = Number(VAT) > 0 && !isMexico && (
    <Text testID={`txt_checkout_product_pricing_tax_${testID}`} style={styles.small}>
      {`${VAT}% ${translate.Product_Tax}`}
    </Text>
  );
  const unitsPerCase = units > 1 && (
    <View {...named('vw_checkout_product_pricing_units')}>
      <Text {...named('txt_checkout_product_pricing_units')} style={styles.small}>
        {`${units} ${translate.Product_Per_Units} ${translate.Product_Case}`}
      </Text>
    </View>
  );
  // Needs a case of more than one unit as well as a price; for a single unit it would only repeat
  // the price above.
  const unitPrice = units > 1 && !!prices.unitPrice && (
    <Text {...named('price_per_unit_text')} style={leadsWithUnit ? styles.strong : styles.small}>
      {`${prices.unitPrice}/${translate.OrderView_product_catalogue_units_per_case}`}
    </Text>
  );

  // The tax stays between the leading price and the row in both layouts. The deposit follows the
  // case price wherever that goes, because it is added to that price. Pieces that came out as
  // false are skipped by React.
  return (
    <>
      {leadsWithUnit ? unitPrice : casePrice}
      {!leadsWithUnit && deposit}
      {tax}
      <View style={styles.row}>
        {leadsWithUnit && casePrice}
        {leadsWithUnit && deposit}
        {unitsPerCase}
        {!leadsWithUnit && unitPrice}
      </View>
    </>
  );
}

/** A line of an order that is looked over, but no longer changed. */
export const CheckoutProductCard = memo(function CheckoutProductCard(props: CheckoutProductCardProps) {
  // `common` is what remains after the named props, and it goes to `Prices` whole. A prop added to
  // the card ends up there too unless it is taken out here. The `memo` around the card has no
  // comparison of its own, so a new `data` object draws it again.
  const { data, currentLanguageCode, style, ...common } = props;
  const { testID, translate, currencyFormat } = common;
  const { product } = data;
  // Governs the shown price, the unit value and the total alike, so that one line does not mix
  // external and own prices.
  const isExternal = useIsExternalPrice(product.categoryType);
  const { discount, categoryType } = product;
  const { layeredPrice, fixedDiscountPrice } = usePromotionMarks({ id: data.id ?? '', discount, categoryType });
  const isOnlineFixedPromo = hasOnlineFixedPromotion(product.discount);
  // A number, unlike the finished texts in `prices`; `getProductUnitPrice` receives the formatter
  // along with it.
  const unitValue = isExternal ? product.discountedBasePriceValueExternal : product.discountedBasePriceValue;
  // `unitPrice` has to come after the spread, or the one from `shownPrice` could replace it.
  const prices = {
    ...shownPrice(product, { currencyFormat, isExternal, layeredPrice, isOnlineFixedPromo }),
    // Unlike the price of the case, it has a fixed percentage taken off only once the basket has reached that.
    unitPrice: getProductUnitPrice(layeredPrice.unitPrice, fixedDiscountPrice?.unitPrice, unitValue, currencyFormat),
  };
  // Already covers the whole quantity, so it is formatted as it is. Undefined or a negative amount
  // is drawn as blank, while 0 is shown as a price.
  const total = isExternal ? data.derivedNetPriceExternal : data.derivedNetPrice;
  const box = (name: string) => identified(`vw_checkout_product_${name}_${testID}`);
  const nameId = `txt_checkout_product_left_detail_title_${testID}`;

  // The name prefers `displayName` and falls back to the `name` of a past order in the current
  // language.
  return (
    <ProductCardWrapper wrapperStyle={[styles.frame, style]}>
      <ProductCardContentWrapper>
        <View style={styles.pictureColumn}>
          <FastImage
            imagePath={product.imageUrl}
            outStock={product.outStock}
            imageWrapperStyle={styles.picture}
            testID={testID}
          />
          <LineLabels
            discount={product.discount}
            translate={translate}
            currentLanguageCode={currentLanguageCode}
            isRewardProduct={product.isRewardProduct}
            layeredPercentage={layeredPrice.discountPercent}
            onlyLayered={isOnlineFixedPromo}
          />
        </View>
        <View {...box('detail')} style={styles.detail}>
          <View {...box('left_detail')} style={styles.left}>
            <View {...box('left_detail_title')}>
              <ProductName
                name={sanitizeDisplayValue(product.displayName || product.name?.[currentLanguageCode])}
                size={product.displaySize}
                style={styles.strong}
                testID={nameId}
              />
            </View>
            <Prices {...common} product={product} prices={prices} />
            {product.outStock && (
              <View {...box('out_of_stock')} style={styles.outOfStock}>
                <View style={styles.dot} />
                <Text testID={`txt_checkout_product_out_of_stock_${testID}`} style={styles.small}>
                  {translate.Product_Out_Of_Stock}
                </Text>
              </View>
            )}
          </View>
          <View {...box('right_detail')} style={styles.right}>
            <View {...box('title')}>
              <Text testID={`txt_checkout_product_price_${testID}`} style={styles.strong}>
                {total !== undefined && total >= 0 ? currencyFormat(total) : ''}
              </Text>
            </View>
            <View {...box('qty_container')}>
              <QuantityFrame quantity={data.quantity} testID={testID} />
            </View>
          </View>
        </View>
      </ProductCardContentWrapper>
    </ProductCardWrapper>
  );
});
