/*
 * Shows a deposit as a basket line, filling the shared frame with a quantity control, a refund
 * price and a way to remove it. The frame asks before it removes anything, so `onRemove` here acts
 * at once.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { AddToBasket } from '@/features/basket/components/adding/AddToBasket';
import { BasketLineFrame } from '@/features/basket/components/lines/BasketLineFrame';
import { LinePrices } from '@/features/basket/components/lines/BasketLineFrame/LinePrices';
import { depositLineId } from '@/features/basket/deposits/depositProduct';
import { useProductCounter } from '@/features/basket/hooks/useProductCounter';
import type { HandedBack } from '@/features/basket/types';
import type { Translations } from '@/translations/useTranslation';

interface BasketDepositCardProps {
  data: HandedBack;
  testID: string;
  translate: Translations['Translate'];
  DepositTranslation?: Translations['DepositTranslation'];
  isAfhStore?: boolean;
  isLastProduct?: boolean;
  /**
   * Used instead of the single delete when this is the last deposit line; without it the last line
   * is deleted like the others.
   */
  emptyDepositBasket?: () => void;
  style?: StyleProp<ViewStyle>;
}

export function BasketDepositCard({
  data: { product },
  DepositTranslation,
  isAfhStore,
  isLastProduct,
  emptyDepositBasket,
  ...frame
}: BasketDepositCardProps) {
  const { translate, testID } = frame;
  const { handleDeleteItem } = useProductCounter();
  // The delete and the quantity control get the same id, so both act on one line.
  const id = depositLineId(product.id);
  // The price is the base price behind a minus sign: 0.25 becomes -0.25, and a missing price
  // leaves only the sign.
  return (
    <BasketLineFrame
      {...frame}
      product={product}
      onRemove={() =>
        isLastProduct && emptyDepositBasket ? emptyDepositBasket() : handleDeleteItem({ id, isDepositInfoRack: true })
      }
      control={
        <AddToBasket
          id={id}
          item={product}
          isDepositRack
          isAfhStore={isAfhStore}
          title={translate.OrderView_product_catalogue_add_to_basket}
          translate={translate}
          DepositTranslation={DepositTranslation}
        />
      }
    >
      <LinePrices isRefund price={`-${product.basePrice ?? ''}`} testID={testID} translate={translate} />
    </BasketLineFrame>
  );
}
