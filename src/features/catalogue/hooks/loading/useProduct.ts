/*
 * Binds the catalogue's loads and a few lookups to the site, the feature flags and the store
 * state. The loads go through dispatchApi and hand its result back, so a caller can wait for it.
 * The methods are memoised together and read the store only when called, so a change of store does
 * not by itself renew them. The object around them is new at each drawing, so an effect should
 * depend on a single method, not on the whole.
 */
import { useFeatureIsOn } from '@growthbook/growthbook-react';
import { useMemo, useState } from 'react';

import { Version } from '@/api/callParams';
import { useEnv } from '@/config/build';
import { growthBookFeatureFlags } from '@/config/flags/experiments';
import { updateCategoryTypeAction } from '@/features/catalogue/actions';
import { getCategoryList, getProductCategoryList } from '@/features/catalogue/categories/loaders';
import {
  checkIsSnacksAndBeverages,
  GetCategoryType,
  isSameCategoryType,
} from '@/features/catalogue/lists/categoryTypes';
import { fetchSelectedBrandProductsAction } from '@/features/catalogue/products/actions';
import { getAllProductsAction, getAllProductsBFFAction } from '@/features/catalogue/products/loaders';
import { getDepositAction, getFavouriteProductsAction } from '@/features/catalogue/products/sideLists';
import { loadSuggestedOrderAction } from '@/features/catalogue/suggestions/suggestedOrder';
import { getSuggestedSKUsAction } from '@/features/catalogue/suggestions/suggestedSkus';
import type { CategoryChoice } from '@/features/catalogue/types';
import { getAllOrdersAction } from '@/features/orders/history/actions';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useReduxApi } from '@/hooks/useReduxApi';
import type { Id, ProductFacts } from '@/pricing/products/types';
import { useAppStore } from '@/state/hooks';

/**
 * Only the first sale unit counts. Without a price, or with an empty list, this is undefined,
 * which the callers below turn into null.
 */
const saleUnitOf = ({ price }: Pick<ProductFacts, 'price'>) => price?.saleUoms?.[0];

/** Every load of the catalogue, each for the store that is current when it is called. */
export function useProduct() {
  const { getState } = useAppStore();
  const { dispatch, dispatchApi } = useReduxApi();
  const { API_SITE_ID: siteId } = useEnv();
  const flags = useFeatureFlagHook();
  const isProductBff = useFeatureIsOn(growthBookFeatureFlags.EnableProductsBff);
  const freeGoodRewardFlag = useFeatureIsOn(growthBookFeatureFlags.FREE_GOOD_REWARD_PRODUCT);
  const [showSorting, setShowSorting] = useState(false);

  // Any flag value other than version 2 is passed on as undefined.
  const version = flags.Config_ProductApiVersion === Version.VERSION_2 ? Version.VERSION_2 : undefined;
  const numMinutesToStale = Number(flags.Config_NumMinutesToStale_ProductCategories);
  // A missing limit becomes NaN, and NaN > 0 is false, so it counts like 0; a limit of 5 gives
  // true.
  const withHeroes = Number(flags.Suggested_SKU_Try_This_Carrousel_Products_Limit) > 0;

  const operations = useMemo(() => {
    // A function and not a value: a method called after a change of store must see the new one,
    // although the memo was not renewed.
    const store = () => getState().store.currentStore;
    return {
      getAllProducts(mayReplace?: () => boolean) {
        const { userCategoryType: categoryType, afhStore: isAfhStore } = store();
        return dispatchApi(getAllProductsAction, { categoryType, isAfhStore, isProductBff, version, mayReplace });
      },
      getAllProductsBFF: (mayReplace?: () => boolean) =>
        dispatchApi(getAllProductsBFFAction, { freeGoodRewardFlag, mayReplace }),
      loadAllCategories: () => dispatchApi(getCategoryList, {}),
      loadProductsCategories: () => dispatchApi(getProductCategoryList, { numMinutesToStale }),
      getFavouriteProducts: () => dispatchApi(getFavouriteProductsAction),
      getSuggestedSKUs: () => dispatchApi(getSuggestedSKUsAction),
      getDepositData: () => dispatchApi(getDepositAction, { version }),
      getSuggestedOrder: (cacheFirst: boolean, isRepeated = false) =>
        dispatchApi(loadSuggestedOrderAction, { cacheFirst, withHeroes, isRepeated }),
      getRewardProducts: () =>
        dispatchApi(getAllOrdersAction, { orderType: 'REWARDS', status: 'REDEEMED', freeGoodRewardFlag }),

      fetchSelectedBrandProducts(subCategoryId: Id): void {
        dispatch(fetchSelectedBrandProductsAction(subCategoryId));
      },
      // Does nothing when the store's own category type fails the check, or when the wanted type
      // is already selected, even if extra differs. The categoryType comes last in the action, so
      // extra cannot override it; a call without arguments selects null.
      updateCategoryType(categoryType: string | null = null, extra: CategoryChoice = {}): void {
        if (!checkIsSnacksAndBeverages(siteId, store().userCategoryType)) return;
        if (isSameCategoryType(categoryType, getState().product.selectedCategoryType)) return;
        dispatch(updateCategoryTypeAction({ ...extra, categoryType }));
      },
      getCategoryType: (chosen?: string | null) => GetCategoryType(siteId, store().userCategoryType, chosen),
      // With ?? a multiplier of 0 stays 0, where || would make it null.
      conversionMultiplierToBase: (product: ProductFacts) => saleUnitOf(product)?.conversionMultiplierToBase ?? null,
      saleUomsName: (product: ProductFacts) => saleUnitOf(product)?.name ?? null,
      // Flips the latest value, so showSorting need not be a dependency that renews every method.
      onSortingButtonClick: () => setShowSorting(isShown => !isShown),
    };
  }, [
    dispatch,
    dispatchApi,
    getState,
    siteId,
    isProductBff,
    freeGoodRewardFlag,
    version,
    numMinutesToStale,
    withHeroes,
  ]);

  return { ...operations, isProductBff, showSorting };
}
