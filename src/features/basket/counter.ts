import { useEnv as buildSettings } from '@/config/build';
import type { SiteId } from '@/config/markets';
import { updateCategoryTypeAction } from '@/features/catalogue/actions';
import { checkIsSnacksAndBeverages, isSameCategoryType } from '@/features/catalogue/lists/categoryTypes';
import { getProductMinimumQuantity } from '@/features/catalogue/lists/quantities';
import type { CategoryChoice } from '@/features/catalogue/types';
import type { BasketProduct } from '@/pricing/basket/types';
import type { AppThunk } from '@/state/types';
import { afterNextFrame } from '@/utils/afterNextFrame';

import {
  addProductsAction,
  emptyCartAction,
  settleBasketAction,
  showQuantityAction,
  updateDepositCartAction,
} from './actions';
import { type Conflict, type Fit, fitInto } from './lines/oneOrder';
import type { AddedProduct, Addition, LineChange } from './types';

/** What the market says about filling a basket. */
export interface CounterSettings {
  siteId: SiteId;
  isMexico: boolean;
  /** The catalogue is browsed by route type. */
  usesRouteTypes: boolean;
}

/** A press on a card's add button. */
export interface CardAddition extends Omit<LineChange, 'item' | 'quantity' | 'siteId'> {
  item: BasketProduct & { quantity?: number };
  /** A redeemed reward, which is added in the quantity it carries. */
  freeGoodRewardFlag?: boolean;
  /** The user has agreed to give the basket up for it. */
  replaces?: boolean;
}

export const handleMinimumQuantity = (product: Pick<BasketProduct, 'unitMultiplier' | 'minimumOrderQuantity'>) =>
  getProductMinimumQuantity(product.unitMultiplier, product.minimumOrderQuantity);

export const handleMultiplier = (multiple?: number | null) => (multiple && multiple > 1 ? multiple : 1);

const isHandedBack = (change: Pick<LineChange, 'isDepositInfoRack' | 'isReturn'>) =>
  change.isDepositInfoRack || change.isReturn;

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

const emptyBasket = { productsData: [] };

/** The one way for products into the basket. Says which went in, or what to ask before `replaces` puts them there. */
export const addProducts =
  <Product extends AddedProduct>(addition: Omit<Addition<Product>, 'siteId'>): AppThunk<Fit<Product>> =>
  (dispatch, getState) => {
    const siteId = buildSettings().API_SITE_ID;
    const fit = fitInto(addition.replaces ? emptyBasket : getState().productCart, addition.products, siteId);
    if (fit.kind === 'fits') dispatch(addProductsAction({ ...addition, siteId }));
    return fit;
  };

/** Racks go with any basket, and what is returned only with products of the route that fetches it. */
const handBack =
  ({ replaces, ...change }: CardAddition & { quantity?: number }, siteId: SiteId): AppThunk<Conflict | undefined> =>
  (dispatch, getState) => {
    const returned = [{ id: change.id, product: change.item, quantity: 1 }];
    const fit = fitInto(replaces ? emptyBasket : getState().productCart, returned, siteId);
    if (!change.isDepositInfoRack && fit.kind === 'asks' && fit.about === 'routeType') return fit.about;
    if (replaces) dispatch(emptyCartAction());
    dispatch(updateDepositCartAction({ ...change, siteId }));
    return undefined;
  };

/** Adds the smallest quantity of a product, or says what to ask first. */
export const addFromCard =
  ({ freeGoodRewardFlag, ...addition }: CardAddition, settings: CounterSettings): AppThunk<Conflict | undefined> =>
  (dispatch, getState) => {
    const { id, item, replaces, isSuggestedSKUCarousel } = addition;
    const quantity = (freeGoodRewardFlag ? item.quantity : handleMinimumQuantity(item)) ?? 0;
    if (isHandedBack(addition)) return dispatch(handBack({ ...addition, quantity }, settings.siteId));
    // The second tap of a double one comes before the stepper takes the place of the button.
    if (getState().productCart.productsData.some(line => line.id === id)) return undefined;

    const fit = dispatch(
      addProducts({ products: [{ id, product: item, quantity, isSuggestedSKUCarousel }], replaces }),
    );
    if (fit.kind === 'asks') return fit.about;
    if (!settings.isMexico) {
      const { selectedRouteTypeId } = getState().product;
      const routeTypeId = selectedRouteTypeId && (item.routeTypeId ?? selectedRouteTypeId);
      dispatch(chooseCategory({ categoryType: item.categoryType ?? '', routeTypeId }, settings));
    }
    return undefined;
  };
