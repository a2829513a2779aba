import { hideSameCategoryTypePopupAction } from '@/features/basket/actions';
import { useProductCounter } from '@/features/basket/hooks/useProductCounter';
import { useTranslate } from '@/hooks/formats/useTranslate';
import type { BasketProduct } from '@/pricing/basket/types';
import { useAppDispatch, useAppSelector } from '@/state/hooks';

import { AddAllToBasketModal } from './AddAllToBasketModal';

function Refusal({ item }: { item: BasketProduct }) {
  const dispatch = useAppDispatch();
  const { Translate: texts } = useTranslate();
  const { handleAddToBasket } = useProductCounter();
  const keepBasket = () => dispatch(hideSameCategoryTypePopupAction());
  return (
    <AddAllToBasketModal
      visible
      PopupType="AlreadyInBasket"
      translate={texts}
      // The whole basket is given up, so its route type does not stand in the way.
      onGoToBasket={() => handleAddToBasket({ id: item.id ?? '', item, newOrder: true, addingFromPopUp: true })}
      onContinueShoppingClick={keepBasket}
      onCloseModal={keepBasket}
    />
  );
}

/** Offers a new order whenever the basket has refused a product of the other category. */
export function AddAllToBasketModalRootWrapper() {
  const refusal = useAppSelector(
    ({ productCart: { config } }) => config.alreadyInCart?.show && config.alreadyInCart.item,
  );
  return refusal ? <Refusal item={refusal} /> : null;
}
