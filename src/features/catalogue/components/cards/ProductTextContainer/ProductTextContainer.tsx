/*
 * Prints a product's name and size, and arranges its prices and case size below them.
 * `ProductTextContainer` works the prices out once through `shownPrice` and passes them on in
 * `piece` to two small components, one for the total and one for the price per unit. Which of the
 * two comes first, in the large style, depends on the market and on whether the product is a case.
 * For a browse-only store both prices go, while the name and the case size stay.
 */
import { type StyleProp, type TextStyle, View } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { ProductName } from '@/components/atoms/ProductName';
import { Text } from '@/components/atoms/Text';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { isBrowseOnly } from '@/features/catalogue/cards/isBrowseOnly';
import { type PriceTerms, type ShownPrice, shownPrice } from '@/features/catalogue/cards/shownPrice';
import { useIsExternalPrice } from '@/features/catalogue/hooks/useIsExternalPrice';
import type { BasketProduct } from '@/pricing/basket/types';
import type { Translations } from '@/translations/useTranslation';

import { styles } from './styles';

interface ProductTextContainerProps extends Omit<PriceTerms, 'isExternal'> {
  data: BasketProduct;
  translate: Translations['Translate'];
  permission?: string | null;
  /** Stands in place of the product's price. */
  depositPrice?: string;
}

interface PieceProps extends ProductTextContainerProps {
  prices: ShownPrice;
  look: StyleProp<TextStyle>;
}

/**
 * A deposit price wins over all of `prices`: it is printed with a minus sign in the refund colour,
 * and no struck price follows it. An empty deposit string counts as none. A returnable product
 * without a deposit gets the same colour, but no minus sign is added here.
 */
function FinalPriceContainer({ data, prices, depositPrice, isReturnable, look }: PieceProps) {
  const id = identified(`total_price_text_${data.testID}`);
  if (depositPrice) {
    return (
      <Text {...id} style={[look, styles.refund]}>
        {`-${depositPrice}`}
      </Text>
    );
  }
  return (
    <View style={styles.row}>
      <Text {...id} style={[look, isReturnable && styles.refund]}>
        {prices.price}
      </Text>
      {!!prices.struckPrice && (
        <Text {...id} style={styles.struck}>
          {prices.struckPrice}
        </Text>
      )}
    </View>
  );
}

/**
 * Draws nothing where there is no unit price, so the callers need not check. In the Polish layout
 * of a case the large line is then absent and the total still stands in the row below.
 */
function PricePerUnitContainer({ data, prices, translate, look }: PieceProps) {
  if (!prices.unitPrice) return null;
  return (
    <Text {...identified(`price_per_unit_text_${data.testID}`)} style={look}>
      {`${prices.unitPrice}/${translate.OrderView_product_catalogue_units_per_case}`}
    </Text>
  );
}

/** A product's name and size, and its prices where the store may see them. */
export function ProductTextContainer(props: ProductTextContainerProps) {
  const { data, translate, permission } = props;
  // A missing multiplier counts as 1, which makes the product a single item and not a case.
  const { testID, displayName, displaySize, conversionMultiplierToBase: units = 1 } = data;
  const { isPoland } = useLocalFeatureFlag();
  const isExternal = useIsExternalPrice(data.categoryType);
  // All the props go along as price terms, so `isReturnable` and its like reach `shownPrice`
  // without being named. `isExternal` is added here because the props' type leaves it out.
  const piece = { ...props, prices: shownPrice(data, { ...props, isExternal }) };
  const hasPrices = !isBrowseOnly(permission);
  const isCase = units > 1;
  // For a case of 12 in Poland the unit price heads the block, and the total goes small before the
  // case size. Elsewhere the total heads it and the unit price comes small after the case size. A
  // product of 1 unit shows the total alone in both, and the row below stays empty.
  const PriceContainerHeader = isPoland && isCase ? PricePerUnitContainer : FinalPriceContainer;

  return (
    <View {...identified(`vw_text_container_${testID}`)}>
      <View style={styles.nameBox}>
        <ProductName
          {...identified(`item_title_${testID}`)}
          sizeTestID={`item_title_text_${testID}`}
          name={displayName}
          size={displaySize}
          style={styles.name}
        />
      </View>
      {hasPrices && <PriceContainerHeader {...piece} look={styles.price} />}
      <View {...identified(`total_price_and_price_per_unit_container_${testID}`)} style={styles.row}>
        {isCase && (
          <>
            {hasPrices && isPoland && <FinalPriceContainer {...piece} look={styles.secondary} />}
            <Text {...identified(`unit_per_case_text_${testID}`)} style={styles.secondary}>
              {`${units} ${translate.Product_Per_Units}${translate.Product_Case}`}
            </Text>
            {hasPrices && !isPoland && <PricePerUnitContainer {...piece} look={styles.secondary} />}
          </>
        )}
      </View>
    </View>
  );
}
