/*
 * Shows a provider's name above its logo in a bordered card, with a shadow unless the caller turns
 * it off.
 */
import { Image, type ImageRequireSource, View } from 'react-native';

import { Text } from '@/components/atoms/Text';

import { styles } from './styles';

interface ProviderSelectionCardProps {
  title: string;
  /**
   * Null or undefined leaves the logo box empty; the name is still shown.
   */
  categoryImage?: ImageRequireSource | null;
  useShadow?: boolean;
  testID?: string;
}

/** A business unit with its logo. */
export function ProviderSelectionCard({
  title,
  categoryImage,
  useShadow = true,
  testID = '',
}: ProviderSelectionCardProps) {
  return (
    <View style={[styles.card, useShadow && styles.shadow]}>
      <Text testID={`category_card_title_${testID}`} style={styles.title}>
        {title}
      </Text>
      <View testID={`vw_category_card_container_${testID}`} style={styles.logoBox}>
        {!!categoryImage && <Image source={categoryImage} resizeMode="contain" style={styles.logo} />}
      </View>
    </View>
  );
}
