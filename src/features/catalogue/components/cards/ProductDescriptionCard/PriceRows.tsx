/*
 * Lays out the prices on a product's description and the number of units in a case. The amounts
 * come formatted from detailPrice, and the code here only decides which of them is shown large,
 * which small and which not at all. That depends on the market, on whether the product is a case,
 * and on whether there is a unit price.
 */
import { View } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { useEnv } from '@/config/build';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { useLayeredPrice } from '@/features/basket/hooks/usePromotionMarks';
import { detailPrice } from '@/features/catalogue/cards/detailPrice';
import { hasOnlineFixedPromotion } from '@/features/catalogue/cards/promotionLabels';
import { useIsExternalPrice } from '@/features/catalogue/hooks/useIsExternalPrice';
import { useCurrencyFormatter } from '@/hooks/formats/useCurrencyFormatter';

import { styles } from './styles';
import type { DescriptionProps } from './types';

/**
 * A multiplier of 1 means that the sale unit is the piece itself, so a count and a price per piece
 * would say nothing new.
 */
export const isCase = ({ product }: DescriptionProps) => product.conversionMultiplierToBase > 1;

/**
 * Checks for a case itself, so it can be placed anywhere without a condition around it.
 */
export function UnitsPerCase(props: DescriptionProps) {
  const { product, translate, testID } = props;
  if (!isCase(props)) return null;
  return (
    <Text {...identified(`unit_per_case_text_${testID}`)} style={styles.dark}>
      {`${product.conversionMultiplierToBase} ${translate.Product_Per_Units}${translate.Product_Case}`}
    </Text>
  );
}

/** The price of a sale unit and that of one piece. Poland leads with the piece. */
export function PriceRows(props: DescriptionProps) {
  const { product, translate, testID } = props;
  const { API_SITE_ID } = useEnv();
  const { isPoland } = useLocalFeatureFlag();
  // Three of these values come from hooks, so the object must be built on each render and before
  // any early return.
  const terms = {
    currencyFormat: useCurrencyFormatter().currencyFormat,
    isExternal: useIsExternalPrice(product.categoryType),
    layeredPrice: useLayeredPrice(product),
    isOnlineFixedPromo: hasOnlineFixedPromotion(product.discount),
  };
  const { price, struckPrice, unitPrice } = detailPrice(product, terms, API_SITE_ID);
  // A unit price alone is not enough: for a product that is no case it stays hidden.
  const hasUnitPrice = isCase(props) && !!unitPrice;

  // A function, because the same price with its struck price is needed in two sizes.
  const priceRow = (look: 'large' | 'small') => (
    <View style={styles.row}>
      <Text style={styles[look]}>{price}</Text>
      {!!struckPrice && (
        <Text {...identified(`total_price_text_${testID}`)} style={styles.struck}>
          {struckPrice}
        </Text>
      )}
    </View>
  );
  // The slash is passed in since the large form has spaces around it and the small one has none.
  const perUnit = (slash: string, look: 'large' | 'small') => (
    <Text testID={`price_per_unit_text_${testID}`} style={styles[look]}>
      {`${unitPrice}${slash}${translate.OrderView_product_catalogue_unit}`}
    </Text>
  );

  // For a case of 12 with a unit price, Poland shows the piece large, then the case price and the
  // count below. Elsewhere the case price is large, with the count and the piece price below. A
  // product that is no case has just the large price in both.
  return (
    <View>
      {isPoland && hasUnitPrice ? perUnit(' / ', 'large') : priceRow('large')}
      {(isPoland ? isCase(props) : hasUnitPrice) && (
        <View style={styles.row}>
          {isPoland && priceRow('small')}
          <UnitsPerCase {...props} />
          {!isPoland && perUnit('/', 'small')}
        </View>
      )}
    </View>
  );
}
