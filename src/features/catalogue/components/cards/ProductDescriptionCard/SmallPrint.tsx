/*
 * Draws three independent notes under the prices: the recommended selling price, the sugar levy
 * and the VAT. Each one returns null when its value or its market gives no reason to show it. The
 * levy and the VAT share one feature flag, which both reveals the levy and adds a remark to the
 * VAT.
 */
import { View } from 'react-native';

import { Text } from '@/components/atoms/Text';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useCurrencyFormatter } from '@/hooks/formats/useCurrencyFormatter';
import { useAppSelector } from '@/state/hooks';

import { isCase } from './PriceRows';
import { styles } from './styles';
import type { DescriptionProps } from './types';

export function RecommendedPriceContainer({ product, translate, testID }: DescriptionProps) {
  // The price is a finished text and is shown as it stands, whereas the levy below is a number
  // that still needs the currency format.
  if (!product.suggestedRetailSellingPrice) return null;
  return (
    <View style={styles.words}>
      <Text testID={`item_recommended_price_${testID}`} style={styles.dark}>
        {translate.Product_proof_recommended_selling_label}
      </Text>
      <Text style={styles.bold}>{product.suggestedRetailSellingPrice}</Text>
      <Text style={styles.bold}>{translate.Product_proof_per_unit}</Text>
    </View>
  );
}

export function SugarTaxContainer(props: DescriptionProps) {
  const { product, translate, testID } = props;
  const { Product_IncludeSugarTax } = useFeatureFlagHook();
  const { currencyFormat } = useCurrencyFormatter();
  // A levy of 0 hides the row just as an absent one does. The hooks stand above this return
  // because React needs them called in the same order on each render.
  if (!Product_IncludeSugarTax || !product.sugarTax?.value) return null;
  return (
    <View style={styles.words}>
      <Text testID={`item_sugar_${testID}`} style={styles.dark}>
        {`${translate.Product_proof_sugar_levy}  `}
        <Text style={styles.bold}>{currencyFormat(product.sugarTax.value)}</Text>
        {` ${isCase(props) ? translate.Product_proof_per_unit : ''}`}
      </Text>
      <Text style={styles.note}>{translate.Product_proof_included_label}</Text>
    </View>
  );
}

export function VATContainer({ product, translate, testID }: DescriptionProps) {
  const { isMexico } = useLocalFeatureFlag();
  const { Product_IncludeSugarTax } = useFeatureFlagHook();
  const hasSplitRule = useAppSelector(state => Boolean(state.order.splitRule));
  // Mexico shows no VAT row even for a product with VAT of 16. Elsewhere an absent, zero or
  // negative rate hides it. The remark that follows depends on the split rule or the flag, and not
  // on whether this product has a levy.
  if (isMexico || (product.VAT ?? 0) <= 0) return null;
  return (
    <View style={styles.words}>
      <Text testID={`item_vat_${testID}`} style={styles.dark}>
        {translate.Product_proof_vat_label}
        <Text style={styles.bold}>{` ${product.VAT}% `}</Text>
      </Text>
      {(hasSplitRule || Product_IncludeSugarTax) && (
        <Text style={styles.note}>{translate.Product_proof_not_included_label}</Text>
      )}
    </View>
  );
}
