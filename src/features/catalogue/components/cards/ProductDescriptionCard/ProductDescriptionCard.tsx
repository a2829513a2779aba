/*
 * Stacks the texts of a product above a wavy border and its commercial details below it. The
 * permission decides the lower half: a store that only browses gets the units per case alone, and
 * other stores get labels, prices and the small print. Each of those blocks receives the card's
 * props unchanged and decides for itself whether it has anything to draw.
 */
import { View } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { isBrowseOnly } from '@/features/catalogue/cards/isBrowseOnly';

import { Labels } from './Labels';
import { PriceRows, UnitsPerCase } from './PriceRows';
import { RecommendedPriceContainer, SugarTaxContainer, VATContainer } from './SmallPrint';
import { styles } from './styles';
import type { DescriptionProps } from './types';

/** All that a product's own page says about it. A store that only browses sees no label and no price. */
export function ProductDescriptionCard(props: DescriptionProps) {
  const { product, testID, permission } = props;
  const { isIncreaseLineHeightForText: isTall } = useLocalFeatureFlag();
  // Null, undefined or empty text draws nothing. The name is passed with a space at its end, so
  // its line is drawn even when the product has no name.
  const line = (text: string | null | undefined, look: 'name' | 'subtitle' | 'description' | 'tallDescription') =>
    !!text && (
      <Text testID={`item_title_text_${testID}`} style={styles[look]}>
        {text}
      </Text>
    );

  return (
    <View {...identified(`vw_text_container_${testID}`)} accessible={false} style={styles.block}>
      {line(`${product.displayName ?? ''} `, 'name')}
      {line(product.displaySize, 'subtitle')}
      {line(product.shortDescription, 'subtitle')}
      {line(product.longDescription, isTall ? 'tallDescription' : 'description')}
      <WavyBorder style={styles.border} />
      {isBrowseOnly(permission) ? (
        <UnitsPerCase {...props} />
      ) : (
        <>
          <Labels {...props} />
          <PriceRows {...props} />
          <RecommendedPriceContainer {...props} />
          <SugarTaxContainer {...props} />
          <VATContainer {...props} />
        </>
      )}
    </View>
  );
}
