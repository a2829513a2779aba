import { type StyleProp, View, type ViewStyle } from 'react-native';

import { FreebiesProductCard } from '@/features/basket/components/gifts/FreebiesProductCard';
import { useAppSelector } from '@/state/hooks';

/** A card for each promotion whose gifts the basket has earned and the store chooses. */
export function GiftChoices({ style }: { style?: StyleProp<ViewStyle> }) {
  const offers = useAppSelector(state => state.productCart.cartProducts.freeProductsFromYList);
  if (!offers?.length) return null;
  return (
    <View style={style}>
      {offers.map(offer => (
        <FreebiesProductCard
          key={offer.promoId}
          freeProductsFromYListData={offer}
          testID={`basketScreen_freebiesProductCard_${offer.promoId}`}
        />
      ))}
    </View>
  );
}
