/*
 * Keeps a tentative selection, a copy of it taken when the sheet is toggled, and the store
 * confirmed in the sheet. The cards and the sheet share the tentative selection, so leaving the
 * sheet without confirming has to bring the copy back. These handlers only change local state and
 * the search; the current store is switched once checkRedirection passes the selection to
 * useStartWork, which logs in there and then navigates.
 */
import { useEffect, useState } from 'react';

import { DefaultNoOfStores } from '@/config/constants/app';
import type { RouteName } from '@/config/routes/routeParameters';
import { views } from '@/config/routes/views';
import type { Store } from '@/features/session/types';
import { areAllRefused } from '@/features/stores/enrolment';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { recorder } from '@/platform/recorder';
import { useAppSelector } from '@/state/hooks';
import { StorageService } from '@/state/storage/StorageService';

import { useEnrolmentPopup } from './useEnrolmentPopup';
import { useStoreChange } from './useStoreChange';
import { useStoreSearch } from './useStoreSearch';

/** The choice of the store to work for, after signing in. */
export function useStoreSelector(redirectedFrom: RouteName | undefined, isShowJiraValidationWarning: boolean) {
  const allStores = useAppSelector(state => state.store.allStores);
  const { search, clearSearch } = useStoreSearch(allStores);
  const startWork = useStartWork(redirectedFrom);

  // Tentative: undefined until a store is picked, and what checkRedirection acts on, whether or
  // not the sheet was ever opened.
  const [selectedStore, setSelectedStore] = useState<Store>();
  /** What closing the sheet goes back to. */
  const [lastSelection, setLastSelection] = useState<Store>();
  // Narrows the card to one store. It is set apart from selectedStore so that a mere tap on a card
  // does not make the other cards vanish.
  const [confirmedStore, setConfirmedStore] = useState<Store>();
  const [showStoreDropDown, setShowStoreDropDown] = useState(false);

  // Runs on mount too, when nothing is selected, hence the empty object in place of undefined.
  useEffect(() => recorder.event('store_selection_change', { selectedStore: selectedStore ?? {} }), [selectedStore]);

  // Shared by confirming and dismissing: the search is cleared as well, so that the sheet does not
  // open again on an old filter.
  const closeSheet = () => {
    setShowStoreDropDown(false);
    clearSearch();
  };

  return {
    ...search,
    ...useEnrolmentPopup(isShowJiraValidationWarning && areAllRefused(allStores)),
    allStores,
    /** What the card shows: a store that was confirmed in the sheet, else the first ones. */
    storeData: confirmedStore ? [confirmedStore] : allStores.slice(0, DefaultNoOfStores),
    selectedStore,
    // Looks in the full list, as the sheet offers stores beyond those on the card. An id that is
    // not found clears the selection.
    handleSelectedStore: (id: string) => setSelectedStore(allStores.find(({ storeId }) => storeId === id)),
    getSelectedStore: (id: string) => selectedStore?.storeId === id,

    showStoreDropDown,
    handleViewAllStores(): void {
      // Must be taken before anything is tapped in the sheet, because a tap there overwrites
      // selectedStore at once.
      setLastSelection(selectedStore);
      setShowStoreDropDown(!showStoreDropDown);
    },
    onStorePopupClose(): void {
      // With A selected, opening the sheet and tapping B makes B the selection; closing without
      // confirming returns to A.
      setSelectedStore(lastSelection);
      closeSheet();
    },
    handleConfirmStore(): void {
      setConfirmedStore(selectedStore);
      closeSheet();
    },
    // Leaves the sheet open or closed as it was. The copy is cleared too, else closing the sheet
    // afterwards would bring the old selection back.
    onClearAll(): void {
      setSelectedStore(undefined);
      setLastSelection(undefined);
      setConfirmedStore(undefined);
      clearSearch();
    },

    checkRedirection: () => selectedStore && startWork(selectedStore),
  };
}

/** Makes the chosen store the current one and leads on. */
function useStartWork(redirectedFrom: RouteName | undefined) {
  const { logInAt } = useStoreChange();
  const { RedirectToView, ResetToInitial } = useNavigate();

  return (store: Store): void => {
    // First of all, because the next screen loads for the current store.
    logInAt(store);
    StorageService.setLocalItem('storeSelector', false);
    // An undefined origin takes the other branch, like any origin but registration.
    if (redirectedFrom === views.registration) RedirectToView(views.OnBoarding, { isDisableBackButton: false });
    else ResetToInitial(views.MainTab);
  };
}
