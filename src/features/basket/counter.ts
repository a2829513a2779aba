import type { SiteId } from '@/config/markets';
import { updateCategoryTypeAction } from '@/features/catalogue/actions';
import { checkIsSnacksAndBeverages, isSameCategoryType } from '@/features/catalogue/lists/categoryTypes';
import { getProductMinimumQuantity } from '@/features/catalogue/lists/quantities';
import type { CategoryChoice } from '@/features/catalogue/types';
import type { BasketProduct } from '@/pricing/basket/types';
import type { AppThunk } from '@/state/types';
import { afterNextFrame } from '@/utils/afterNextFrame';

import { settleBasketAction, showQuantityAction, updateCartAction, updateDepositCartAction } from './actions';
import { isRefused } from './lines/changes';
import { routeTypeOf } from './lines/listedLines';
import type { LineChange } from './types';

/** What the market says about filling a basket. */
export interface CounterSettings {
  siteId: SiteId;
  isMexico: boolean;
  /** The catalogue is browsed by route type. */
  usesRouteTypes: boolean;
}

export interface Addition extends Omit<LineChange, 'item' | 'quantity' | 'siteId'> {
  item: BasketProduct & { quantity?: number };
  /** A redeemed reward, which is added in the quantity it carries. */
  freeGoodRewardFlag?: boolean;
  /** The user has agreed to give up the basket of another route type. */
  addingFromPopUp?: boolean;
}

export const handleMinimumQuantity = (product: Pick<BasketProduct, 'unitMultiplier' | 'minimumOrderQuantity'>) =>
  getProductMinimumQuantity(product.unitMultiplier, product.minimumOrderQuantity);

export const handleMultiplier = (multiple?: number | null) => (multiple && multiple > 1 ? multiple : 1);

const isHandedBack = (change: LineChange) => change.isDepositInfoRack || change.isReturn;

const changeLine = (change: LineChange) =>
  isHandedBack(change) ? updateDepositCartAction(change) : updateCartAction(change);

/** A long basket takes a slow phone several frames to price, so a product's new number is drawn before that. */
export const changeQuantity =
  (change: LineChange): AppThunk =>
  (dispatch, getState) => {
    dispatch(isHandedBack(change) ? updateDepositCartAction(change) : showQuantityAction(change));
    if (getState().productCart.waitingChange) afterNextFrame(() => dispatch(settleBasketAction()));
  };

/** Records what the user browses, in the stores that browse a part of the catalogue at a time. */
export const chooseCategory =
  (choice: CategoryChoice, { siteId, usesRouteTypes }: CounterSettings): AppThunk =>
  (dispatch, getState) => {
    const { store, product } = getState();
    const isOtherType =
      checkIsSnacksAndBeverages(siteId, store.currentStore?.userCategoryType) &&
      !isSameCategoryType(product.selectedCategoryType, choice.categoryType);
    if (isOtherType || usesRouteTypes) dispatch(updateCategoryTypeAction(choice));
  };

/** Adds the smallest quantity of a product, unless the basket is for another route. */
export const addToBasket =
  (addition: Addition, settings: CounterSettings): AppThunk<'sent' | 'otherRouteType'> =>
  (dispatch, getState) => {
    const { freeGoodRewardFlag, addingFromPopUp, ...given } = addition;
    const { productCart: basket, product: browsed } = getState();

    const refused = given.newOrder ? basket.config.alreadyInCart?.item : undefined;
    const change =
      refused?.id === undefined
        ? { ...given, quantity: freeGoodRewardFlag ? given.item.quantity : handleMinimumQuantity(given.item) }
        : { ...given, id: refused.id, item: refused, quantity: handleMinimumQuantity(refused) };
    const { categoryType, routeTypeId = null } = change.item;
    const isProduct = !change.isDepositInfoRack;

    if (!settings.isMexico && !isRefused(basket, change, change.item)) {
      dispatch(
        chooseCategory({ categoryType: categoryType ?? '', routeTypeId: browsed.selectedRouteTypeId }, settings),
      );
    }

    const basketRoute = routeTypeOf(basket.cartProducts) ?? null;
    if (basket.productsCount > 0 && isProduct && !addingFromPopUp && routeTypeId !== basketRoute)
      return 'otherRouteType';
    dispatch(changeLine({ ...change, siteId: settings.siteId }));
    return 'sent';
  };
