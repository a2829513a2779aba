/*
 * Writes the text column of a must-have row: the name with its size, the prices and the
 * out-of-stock line. A group shows its name alone. For a product, partsOf decides from the row
 * type and the permission whether the prices appear.
 */
import { View } from 'react-native';

import { Text } from '@/components/atoms/Text';
import { type ChallengeRow, isGroup, partsOf, type RowType, Types } from '@/features/sellMore/mustHaves/rows';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { unbroken } from '@/utils/texts';

import { styles } from './styles';

/**
 * The card's props extend these, so the card and its texts judge a row by the same type and
 * permission.
 */
export interface HeroSkuRowProps {
  type?: RowType;
  data: ChallengeRow;
  permission: string | null | undefined;
}

/** The texts of a product or a group in a must-have challenge. */
export function HeroSkuProductDetails({ type = Types.SKU_LIST, data, permission }: HeroSkuRowProps) {
  const { SellMoreViewTranslation: texts, Translate } = useTranslate();
  const { id } = data;
  // Narrows the row once. For a group it is undefined, which switches off each of the branches
  // below that read product fields.
  const product = isGroup(data) ? undefined : data;

  // The size is nested in the name's Text, so both wrap as one paragraph. The plain space before
  // it lies outside unbroken, so a line can still break there. A multiplier of 12 reads as "12"
  // followed by the translated units per case.
  return (
    <View testID={`vw_text_container_${id}`} style={styles.details}>
      <Text testID={`item_title_text_${id}`} style={styles.name}>
        {data.displayName?.trim()}
        {!!product?.displaySize && (
          <Text testID={`item_title_text_${id}`} style={styles.size} value={` ${unbroken(product.displaySize)}`} />
        )}
      </Text>
      {product && partsOf(type, permission, product).prices && (
        <>
          <Text testID={`total_price_text_${id}`} style={styles.price} value={product.netPrice} />
          <View testID={`total_price_and_price_per_unit_container_${id}`} style={styles.units}>
            <Text testID={`unit_per_case_text_${id}`} style={styles.unit}>
              {product.conversionMultiplierToBase} {Translate.OrderView_product_catalogue_units_per_case}
            </Text>
            <Text testID={`price_per_unit_text_${id}`} style={styles.unit}>
              {product.basePrice}/{texts.HeroSkuProductPerUnit}
            </Text>
          </View>
        </>
      )}
      {!!product?.outStock && (
        <View testID="vw_out_of_stock" style={styles.stock}>
          <View style={styles.dot} />
          <Text testID="txt_out_of_stock" style={styles.stockText} value={texts.ProductOutOfStock} />
        </View>
      )}
    </View>
  );
}

// Lets a user of the component name a row type without importing the rows module.
HeroSkuProductDetails.Types = Types;
