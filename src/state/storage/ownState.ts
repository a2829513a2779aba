import type { RootState } from '@/state/types';

/**
 * What no back end can give again: the language, who is signed in, for which store, and what the user has chosen there.
 * All else is as `initial` has it, and is asked for again.
 */
export function ownStateOf(state: RootState, initial: RootState): RootState {
  const { currentLanguage, currentLanguageData } = state.global;
  const { loginstatus, loginType, userMobile } = state.user;
  const { currentStore, currentStoreId, changes } = state.store;
  const { selectedCategoryType, selectedRouteTypeId, categoryTypeExpirationDate } = state.product;
  return {
    ...initial,
    global: { ...initial.global, currentLanguage, currentLanguageData },
    user: { ...initial.user, loginstatus, loginType, userMobile },
    store: { ...initial.store, currentStore: { storeId: currentStore.storeId }, currentStoreId, changes },
    // The basket was filled in this category.
    product: { ...initial.product, selectedCategoryType, selectedRouteTypeId, categoryTypeExpirationDate },
    productCart: state.productCart,
    rewardCart: state.rewardCart,
    tutorial: state.tutorial,
  };
}
