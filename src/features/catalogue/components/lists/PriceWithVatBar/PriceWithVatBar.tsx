/*
 * Shows a centred label, or an empty gap where the feature tables remove the label for the current
 * site id. The environment gives that id, and the caller gives the words.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { useEnv } from '@/config/build';
import { removeFeatureFromCountry } from '@/config/flags/featureFlags';
import { keysForFeatureRemoval } from '@/config/flags/featureTables';

import { styles } from './styles';

/** Says whether the prices of a list are with VAT. */
export function PriceWithVatBar({ title, style }: { title?: string; style?: StyleProp<ViewStyle> }) {
  const { API_SITE_ID } = useEnv();
  if (removeFeatureFromCountry(keysForFeatureRemoval.ShowAllpriceswithVATLabel, API_SITE_ID)) {
    // The gap has a fixed height of its own; the caller's title and style have no effect here.
    return <View {...identified('vw_empty_container')} style={styles.spacer} />;
  }
  // The caller's style comes last in the array, so it overrides the bar's own.
  return (
    <View {...identified('vw_price_with_vat_container')} style={[styles.bar, style]}>
      <Text {...identified('txt_price_with_vat_text')} style={styles.text}>
        {title}
      </Text>
    </View>
  );
}
