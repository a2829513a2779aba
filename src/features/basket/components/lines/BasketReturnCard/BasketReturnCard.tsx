/*
 * Draws one product that the store gives back, in the same frame as a bought one but with its
 * price as a credit. Both the deletion and the stepper are told `isReturn`, which keeps them on
 * the returned line instead of a purchase.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { AddToBasket } from '@/features/basket/components/adding/AddToBasket';
import { BasketLineFrame } from '@/features/basket/components/lines/BasketLineFrame';
import { LinePrices } from '@/features/basket/components/lines/BasketLineFrame/LinePrices';
import { useProductCounter } from '@/features/basket/hooks/useProductCounter';
import type { HandedBack } from '@/features/basket/types';
import type { Translations } from '@/translations/useTranslation';

interface BasketReturnCardProps {
  data: HandedBack;
  testID: string;
  translate: Translations['Translate'];
  isLastProduct?: boolean;
  /**
   * Replaces the single deletion when this is the last product; without it the line is deleted by
   * its id.
   */
  emptyReturnBasket?: () => void;
  style?: StyleProp<ViewStyle>;
}

export function BasketReturnCard({
  data: { product },
  isLastProduct,
  emptyReturnBasket,
  ...frame
}: BasketReturnCardProps) {
  // Read from `frame` without being removed, since the frame needs them as well as the stepper and
  // the prices.
  const { translate, testID } = frame;
  const { handleDeleteItem } = useProductCounter();
  return (
    <BasketLineFrame
      {...frame}
      product={product}
      onRemove={() =>
        isLastProduct && emptyReturnBasket
          ? emptyReturnBasket()
          : handleDeleteItem({ id: product.id ?? '', isReturn: true })
      }
      control={
        <AddToBasket
          item={product}
          isReturn
          title={translate.OrderView_product_catalogue_add_to_basket}
          translate={translate}
        />
      }
    >
      <LinePrices
        isRefund
        price={`- ${product.netPrice ?? ''}`}
        units={product.conversionMultiplierToBase}
        unitPrice={product.discountedBasePrice}
        testID={testID}
        translate={translate}
      />
    </BasketLineFrame>
  );
}
