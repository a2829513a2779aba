/*
 * Runs a change of store in steps: a choice in the drawer, a confirming press, a wait, a question
 * if need be, then the change. `handleConfirmStore` starts a timer that ends in `changeOrAsk`,
 * which goes straight on to `setStore` when both carts are empty and otherwise keeps the id in
 * `change` until the user answers. `change` thus drives both the loading sign and the question.
 * Stores and counts come from `getState` at each step, because the render that set the timer may
 * be out of date when it fires.
 */
import { useRef, useState } from 'react';

import { useProductCounter } from '@/features/basket/hooks/useProductCounter';
import { useRewardCart } from '@/features/rewards/hooks/useRewardCart';
import { isStoreChangeAction } from '@/features/session/account/popups';
import { getConfirmModalStrings } from '@/features/stores/picker/getConfirmModalStrings';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { clearCreditBlockMessageSeenAction } from '@/state/popups/credit';

import { useEnrolmentPopup } from './useEnrolmentPopup';
import { useStoreChange } from './useStoreChange';
import { useStoreSearch } from './useStoreSearch';

/** From the last press on the drawer's button to the change. */
const changeDelay = 1500;
/**
 * Six stores are listed without a search box; the seventh brings it.
 */
const mostStoresWithoutSearch = 6;

/** How far a change has come. It goes on when the drawer is closed meanwhile. */
type Change = { kind: 'none' } | { kind: 'waiting' } | { kind: 'confirming'; storeId: string };

/** The change of store from a screen's header. */
export function useStorePicker() {
  const { getState, dispatch } = useAppStore();
  const { Translate } = useTranslate();
  const storeList = useAppSelector(state => state.store.allStores);
  const current = useAppSelector(state => state.store.currentStore);
  const { search, clearSearch } = useStoreSearch(storeList);
  const { logInAt, reloadOpenScreens } = useStoreChange();
  const basket = useProductCounter();
  const bag = useRewardCart();

  const [showDrawer, setShowDrawer] = useState(false);
  const [chosenId, setChosenId] = useState<string>();
  const [change, setChange] = useState<Change>({ kind: 'none' });
  /** Outlives the question, which needs its texts while it fades. */
  const [confirmModalObject, setConfirmModalObject] = useState({ title: '', subTitle: '' });
  // A ref, so that a press in a later render can still clear the timer of an earlier one.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const closeDrawer = () => setShowDrawer(false);
  const enrolment = useEnrolmentPopup(false);
  // Until a store is current, the default one stands in, if there is one. It then also counts as
  // selected, which keeps the button disabled.
  const currentStore = current.storeId ? current : storeList.find(store => store.default);
  const selectedId = chosenId ?? currentStore?.storeId;

  function setStore(storeId: string): void {
    // Comes before the search for the store, so that the loading sign and the drawer go away even
    // if the store is no longer there.
    setChange({ kind: 'none' });
    closeDrawer();
    // The counts are those from before the change; the two checks at the end rely on them,
    // whatever the steps between do to the state.
    const { store: stores, productCart, rewardCart } = getState();
    const store = stores.allStores.find(candidate => candidate.storeId === storeId);
    if (!store) return;

    dispatch(isStoreChangeAction());
    logInAt(store);
    dispatch(clearCreditBlockMessageSeenAction());
    reloadOpenScreens();
    basket.handleSetSelectedCategoryType();
    if (productCart.productsCount > 0) basket.handleEmptyCart();
    if (rewardCart.rewardsCount > 0) bag.handleEmptyCart();
  }

  // With 3 products and no rewards the user is asked; with 0 of both the change goes ahead at
  // once.
  function changeOrAsk(storeId: string): void {
    const { productsCount } = getState().productCart;
    const { rewardsCount } = getState().rewardCart;
    if (productsCount > 0 || rewardsCount > 0) {
      setConfirmModalObject(getConfirmModalStrings(productsCount, rewardsCount, Translate));
      setChange({ kind: 'confirming', storeId });
    } else setStore(storeId);
  }

  return {
    currentStore,
    openDrawer(): void {
      setChosenId(undefined);
      clearSearch();
      setShowDrawer(true);
    },

    drawer: {
      ...search,
      translate: Translate,
      storeList,
      showDrawer,
      onStorePopupClose: closeDrawer,
      isRenderSearchBox: storeList.length > mostStoresWithoutSearch,
      handleSelectedStore: setChosenId,
      getSelectedStore: (storeId: string) => storeId === selectedId,
      isButtonDisabled: selectedId === currentStore?.storeId,
      isLoading: change.kind !== 'none',
      handleConfirmStore(): void {
        if (!selectedId) return;
        setChange({ kind: 'waiting' });
        // Each press starts the wait again: after presses at 0 and 1000 milliseconds the change
        // comes at 2500, once.
        clearTimeout(timer.current);
        // The id travels with the timer, so opening the drawer again, which clears `chosenId`,
        // does not alter a change under way.
        timer.current = setTimeout(changeOrAsk, changeDelay, selectedId);
      },
      showConfirmationPopUp: enrolment.showVerificationPopup,
      handleCheckStatusPress: enrolment.handleCheckStatusPress,
      handleJiraRegistrationValidation: enrolment.handleJiraCheckStatus,
      closeConfirmationModal: enrolment.closeVerificationModal,
    },

    question: {
      ...confirmModalObject,
      show: change.kind === 'confirming',
      changeStore(): void {
        if (change.kind === 'confirming') setStore(change.storeId);
      },
      // Leaves `chosenId` and the drawer alone, so the user is back at the choice just made.
      closeChangeStoreAlert: () => setChange({ kind: 'none' }),
    },
  };
}
