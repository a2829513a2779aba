import { View } from 'react-native';

import { BasketBadge } from '@/components/atoms/BasketBadge';
import { Icon } from '@/components/atoms/Icon';

import { styles } from './styles';

export const cappedCount = (count: number) => (count >= 1000 ? '999+' : count);

/** The drawing at the top of a popup about the basket. Without a count it has no badge. */
export function CartPlate({ count }: { count?: number | string }) {
  return (
    <View style={styles.plate}>
      <Icon type={Icon.Types.Feather} name="shopping-cart" style={styles.cart} />
      {count !== undefined && (
        <BasketBadge
          value={count}
          containerStyle={styles.badgePlace}
          badgeStyle={styles.badge}
          textStyle={styles.badgeText}
        />
      )}
    </View>
  );
}
