/*
 * Joins the basket, the reward cart and a product's own counter into one set of props for an add
 * button with a stepper. The line's flags pick a kind, the kind picks the quantity that is held
 * for the id, and that quantity decides whether a stepper shows. Changes come back through
 * `changeCounter`, which sends them to the reward cart, the modal's owner, the suggested order or
 * the basket. A conflict found on adding is handed out with two answers, to keep or to replace the
 * basket.
 */
import { useLayoutEffect } from 'react';

import { useEnv } from '@/config/build';
import { addFeatureForCountry } from '@/config/flags/featureFlags';
import { keysForFeatureAddition } from '@/config/flags/featureTables';
import { type LineKind, lineQuantity, useLineQuantity } from '@/features/basket/hooks/useLineQuantity';
import { useProductCounter } from '@/features/basket/hooks/useProductCounter';
import { useRewardCart } from '@/features/rewards/hooks/useRewardCart';
import { useAppStore } from '@/state/hooks';

import type { CountedProduct, LineProps } from './types';

/**
 * The order of the tests is the precedence: a reward line stays a reward whatever other flags it
 * has, and a rack that is also a return counts as a deposit.
 */
function kindOf({ isRewardBasket, isSuggestedOrder, isDepositRack, isReturn }: LineProps): LineKind {
  if (isRewardBasket) return 'reward';
  if (isSuggestedOrder) return 'suggested';
  if (isDepositRack) return 'deposit';
  return isReturn ? 'return' : 'product';
}

/** What stands under the stepper. */
function labelOf(line: LineProps, { returnMaximumQuantity, unitMultiplier }: CountedProduct): string | undefined {
  if (line.hideSoldMultipleLabel) return undefined;
  // A null maximum falls through to the multiplier: null and 6 give 6, and with both missing the
  // count is 1, which puts no label under a product.
  const count = returnMaximumQuantity ?? unitMultiplier ?? 1;
  if (!line.isDepositRack) {
    return count > 1 ? `${line.translate.OrderView_product_catalogue_sold_multiple_of} ${count}` : undefined;
  }
  if (count <= 0) return undefined;
  return line.isAfhStore ? `${line.DepositTranslation?.depsoit_add_upto ?? ''} ${count}` : '';
}

export function useAddToBasket(line: LineProps) {
  const { id, isSkuModal, onChangeQuantity, isDepositRack: isDepositInfoRack, isReturn, isSuggestedSKUCarousel } = line;
  const { API_SITE_ID } = useEnv();
  // The store is read when a change arrives, not at render, since a late change may find its line
  // gone.
  const { getState } = useAppStore();
  const counter = useProductCounter();
  const bag = useRewardCart();
  const kind = kindOf(line);
  const held = useLineQuantity(id, kind);

  // Rewards are counted one by one.
  const item: CountedProduct = line.isRewardBasket ? {} : line.item;
  const minimum = item.minimumOrderQuantity ?? 1;
  const maximum = item.returnMaximumQuantity;
  const startingQuantity = counter.handleMinimumQuantity(item);
  const quantity = isSkuModal ? counter.quantity : held;

  const { handleLocalQuantity } = counter;
  useLayoutEffect(() => {
    // Zero means that no quantity is set yet. The layout effect fills in the starting one before
    // the screen is painted.
    if (isSkuModal && quantity === 0) handleLocalQuantity(startingQuantity, minimum);
  }, [isSkuModal, quantity, startingQuantity, minimum, handleLocalQuantity]);

  // Below the minimum a basket line drops to 0: with a minimum of 3, stepping from 3 to 2 sends 0.
  function changeCounter(next: number) {
    if (line.isRewardBasket) {
      bag.handleQuantityChange({ id, item: line.item, quantity: next });
    } else if (isSkuModal && onChangeQuantity) {
      if (next === 0) return;
      handleLocalQuantity(next, minimum);
      onChangeQuantity(next);
    } else if (kind === 'suggested') {
      // A step below zero is cut off: 2 less a multiplier of 6 sends 0, not -4.
      counter.handleUpdateSuggestedOrderCart({ item: { id: item.id ?? id, quantity: Math.max(0, next) } });
    } else if (isSkuModal || lineQuantity(getState(), id, kind) > 0) {
      // A line that has gone, with its store perhaps, must not come back with what was typed into it.
      counter.handleQuantityChange({ id, item, quantity: next < minimum ? 0 : next, isDepositInfoRack, isReturn });
    }
  }

  const addition = { id, item, isDepositInfoRack, isReturn, isSuggestedSKUCarousel };
  const isAsked =
    counter.conflict !== 'routeType' ||
    addFeatureForCountry(keysForFeatureAddition.categorySwitchOnAddCart, API_SITE_ID);
  // With a maximum of 5, plus is disabled from 5 on. A missing maximum counts as 0.
  const isAtMaximum = Boolean(isDepositInfoRack && line.isAfhStore) && (maximum ?? 0) <= quantity;
  return {
    hasStepper: isSkuModal ? counter.isCounterVisible : kind === 'suggested' || held > 0,
    stepper: {
      value: quantity,
      minQuantity: startingQuantity,
      multiplier: counter.handleMultiplier(item.unitMultiplier),
      maxQuantity: maximum,
      disableAdd: line.disableAdd || isAtMaximum,
      changeCounter,
    },
    label: labelOf(line, item),
    add() {
      if (line.isRewardBasket) return bag.handleAddToBasket({ id, item: line.item });
      counter.handleAddToBasket(addition);
    },
    conflict: isAsked ? counter.conflict : undefined,
    keepBasket: counter.keepBasket,
    replaceBasket: () => counter.handleAddToBasket({ ...addition, replaces: true }),
  };
}
