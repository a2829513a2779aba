import type { ProductCartState } from '@/features/basket/types';

/** The lines that the basket lists: redeemed rewards have a section of their own. */
export const listedLines = ({ cartproducts }: ProductCartState['cartProducts']) =>
  cartproducts.filter(({ product }) => !product.isRewardProduct);
