import { withLines } from '@/features/basket/lines/changes';
import type { ProductCartState, SuggestedOrderLine } from '@/features/basket/types';
import { getCartItem } from '@/pricing/basket/cartItem';
import type { BasketProduct, CartItem } from '@/pricing/basket/types';
import type { Id } from '@/pricing/products/types';
import { sortByRank } from '@/utils/lists';

import { withSuggestedLines, withTryThisPages } from './suggestedOrder';

type Basket = ProductCartState;

/** The lines whose product can still be ordered, each with its fresh record, in the order of the products. */
function freshLines(lines: readonly CartItem[], products: readonly (BasketProduct & { id: Id })[]): CartItem[] {
  const held = new Map(lines.map(line => [line.id, line]));
  return products.flatMap(product => {
    const line = held.get(product.id);
    return line && !product.outStock ? [getCartItem(line.id, product, line.quantity, line.displayRank)] : [];
  });
}

const heldRewards = ({ productsData }: Basket) => productsData.filter(({ item }) => item?.isRewardProduct);

function freshRewards(basket: Basket): CartItem[] {
  const { featureFlags, rewardCartProducts } = basket.extraData;
  if (!featureFlags.freeGoodRewardFlag) return [];
  const held = heldRewards(basket);
  return basket.dataLoaded.rewardProductsLoaded ? freshLines(held, rewardCartProducts) : held;
}

export const holdsLapsedReward = (basket: Basket) => freshRewards(basket).length < heldRewards(basket).length;

/** What the store hands back is credited at today's price, sold out or not. */
function withFreshReturns(basket: Basket): Basket {
  if (!basket.productReturns?.length) return basket;
  const products = new Map(basket.extraData.formattedProducts.map(({ id, returnProduct }) => [id, returnProduct]));
  const productReturns = basket.productReturns.map(line => ({ ...line, item: products.get(line.id) ?? line.item }));
  return { ...basket, productReturns };
}

function withFreshLines(basket: Basket): Basket {
  if (basket.productsData.length === 0) return basket;
  const products = freshLines(basket.productsData, basket.extraData.formattedProducts);
  return withLines(basket, sortByRank([...products, ...freshRewards(basket)]));
}

function withFreshSuggestions(basket: Basket): Basket {
  const { formattedProducts, suggestedOrder, soWithQuantity, frequentlyBoughtProducts } = basket.extraData;
  if (suggestedOrder.length === 0 && !frequentlyBoughtProducts?.length) return basket;

  const products = new Map(formattedProducts.map(product => [product.id, product]));
  const fresh = (lines: readonly SuggestedOrderLine[] = []) =>
    lines.flatMap(line => {
      const product = products.get(line.id);
      return product && !product.outStock ? [{ ...line, product }] : [];
    });
  const cache = {
    ...basket.extraData,
    suggestedOrder: fresh(suggestedOrder),
    frequentlyBoughtProducts: fresh(frequentlyBoughtProducts),
  };
  const extraData = withTryThisPages(cache, basket.productsData);
  return withSuggestedLines({ ...basket, extraData }, fresh(soWithQuantity), basket.selectedCategoryType);
}

/**
 * Brings the basket and the suggested order up to the priced catalogue: new prices, and no product that is gone or sold
 * out. It is no change by the user, so the basket lapses when it would have.
 */
export const handleRefreshCart = (basket: Basket): Basket =>
  basket.extraData.formattedProducts.length > 0
    ? withFreshSuggestions(withFreshLines(withFreshReturns(basket)))
    : basket;
