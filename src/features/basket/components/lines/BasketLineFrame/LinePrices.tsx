/*
 * Draws the prices of one basket line from texts that the caller has already formatted. The pieces
 * are prepared first, as an element or as false, and the return then only puts them in order, so
 * both layouts share the same pieces and test ids.
 */
import { View } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import type { Translations } from '@/translations/useTranslation';

import { styles } from './styles';

interface LinePricesProps {
  /** Of one sale unit. */
  price: string;
  /**
   * Drawn struck through beside the price; without it the price stands alone.
   */
  struckPrice?: string;
  /** Units in a case, and the price of one. */
  units?: number;
  unitPrice?: string;
  /** As money. */
  deposit?: string;
  /** The store is credited the price. */
  isRefund?: boolean;
  unitPriceLeads?: boolean;
  testID: string;
  translate: Translations['Translate'];
}

/** The prices under the name of a line. */
export function LinePrices({
  price,
  struckPrice,
  units = 1,
  unitPrice,
  deposit,
  isRefund,
  unitPriceLeads,
  testID,
  translate,
}: LinePricesProps) {
  // At 1 unit neither the units nor the unit price is drawn, even if a `unitPrice` was passed.
  const isCase = units > 1;
  // With 6 units and `unitPriceLeads` the unit price comes first in the large style and the case
  // price turns secondary. With 1 unit the flag changes nothing.
  const leadsWithUnit = isCase && unitPriceLeads;
  const named = (prefix: string) => identified(`${prefix}_${testID}`);

  const casePrice = (
    <View {...named('vw_basket_product_pricing_container')} style={styles.row}>
      <Text
        {...named('txt_basket_product_detail_price')}
        style={[leadsWithUnit ? styles.secondary : styles.leading, isRefund && styles.refund]}
      >
        {price}
      </Text>
      {!!struckPrice && (
        <Text {...named('total_price_text')} style={styles.struck}>
          {struckPrice}
        </Text>
      )}
    </View>
  );
  // The `!!` turns an empty text into false, because React Native accepts a string only inside a
  // Text.
  const depositPrice = !!deposit && (
    <Text {...named('unit_per_case_text')} style={styles.secondary}>
      {`+${deposit} ${translate.Basket_Deposit_Amount}`}
    </Text>
  );
  const unitsPerCase = isCase && (
    <Text {...named('unit_per_case_text')} style={styles.secondary}>
      {`${units} ${translate.Product_Per_Units}${translate.Product_Case}`}
    </Text>
  );
  const pricePerUnit = isCase && !!unitPrice && (
    <Text {...named('price_per_unit_text')} style={leadsWithUnit ? styles.leading : styles.secondary}>
      {`${unitPrice}/${translate.OrderView_product_catalogue_units_per_case}`}
    </Text>
  );

  return leadsWithUnit ? (
    <>
      {pricePerUnit}
      <View style={styles.row}>
        {casePrice}
        {depositPrice}
        {unitsPerCase}
      </View>
    </>
  ) : (
    <>
      {casePrice}
      {depositPrice}
      <View style={styles.row}>
        {unitsPerCase}
        {pricePerUnit}
      </View>
    </>
  );
}
