import { useFeatureIsOn } from '@growthbook/growthbook-react';
import { useEffect, useReducer, useState } from 'react';

import { DefaultNoOfStores } from '@/config/appConstants';
import { useEnv } from '@/config/build';
import { growthBookFeatureFlags } from '@/config/experiments';
import { addFeatureForCountry } from '@/config/featureFlags';
import { keysForFeatureAddition } from '@/config/featureTables';
import { views } from '@/config/views';
import { useActivity } from '@/features/activities/hooks/useActivity';
import { useOrderCredit } from '@/features/orders/hooks/useOrderCredit';
import { storeImageUploadAction, storeNickNameUpdateAction } from '@/features/session/pictures';
import { isStoreChangeAction, isWelcomeDiscountFlowExecutedAction } from '@/features/session/popups';
import { setCurrentStore, updateCurrentStoreAction } from '@/features/session/stores';
import type { Store } from '@/features/session/types';
import { canTransferPoints } from '@/features/stores/canTransferPoints';
import { getCompleteStoreAddress } from '@/features/stores/storeTexts';
import { useNavigate } from '@/hooks/useNavigate';
import { useNotifications } from '@/hooks/useNotifications';
import { useReduxApi } from '@/hooks/useReduxApi';
import type { PickedImage } from '@/platform/imagePicker';
import { useAppSelector, useAppStore } from '@/state/hooks';

import { useStoreCredit } from './useStoreCredit';

/** The user's stores and what can be done with them, for one screen. */
export function useStore({ showAll = false } = {}) {
  const { getState } = useAppStore();
  const { dispatch } = useReduxApi();
  const { handleUserActivity, getTargetExecutionData } = useActivity();
  const { RedirectToView } = useNavigate();
  const { getAllNotifications } = useNotifications();
  const { loadCreditOf, ...credit } = useStoreCredit();
  const { getOrderCredit } = useOrderCredit();
  const hasOrderCredit = useFeatureIsOn(growthBookFeatureFlags.CREDIT_MANAGEMENT);

  const allStores = useAppSelector(state => state.store.allStores);
  const currentStore = useAppSelector(state => state.store.currentStore);
  const { storeId } = currentStore;

  const [storeData, setStoreData] = useState<Store[]>([]);
  const [scrollToTop, flipScrollToTop] = useReducer((flag: boolean) => !flag, false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: its change is the signal.
  useEffect(flipScrollToTop, [storeId]);

  function handleCurrentStoreChange(id: string): void {
    const store = allStores.find(candidate => candidate.storeId === id);
    if (!store) return;
    dispatch(setCurrentStore(store, storeId));
    // From here on every call goes out for the new store.
    handleUserActivity({ storeId: id });
    getTargetExecutionData(id);
    getAllNotifications();
    if (hasOrderCredit) getOrderCredit();
    loadCreditOf(store);
    if (showAll) RedirectToView(views.myStores);
    if (id === storeId) flipScrollToTop();
  }

  return {
    ...credit,
    ...useStoreEditor(),
    allStores,
    currentStore,
    seeAllStores: showAll,
    storeData,
    handleStoreList(stores: readonly Store[]): void {
      if (stores.length > 0) setStoreData(showAll ? [...stores] : stores.slice(0, DefaultNoOfStores));
    },
    handleSeeAllStores: () => RedirectToView(views.allStores),
    handleCurrentStoreChange,
    /** Changes with the store: lists go back to their top then. */
    scrollToTop,
    onTransferYourPoints: () =>
      canTransferPoints(
        currentStore,
        allStores,
        addFeatureForCountry(keysForFeatureAddition.showVatInformativeBanner, useEnv().API_SITE_ID),
      ),
    getCompleteStoreAddress,
    handleStoreChangeAction: async () => {
      dispatch(isStoreChangeAction());
    },
    handleIsWelcomeDiscountFlowExecutedAction(isDone: boolean): void {
      if (getState().store.currentStore.storeId) dispatch(isWelcomeDiscountFlowExecutedAction(isDone));
    },
  };
}

/** The nickname and the picture that the user gives a store. */
function useStoreEditor() {
  const { getState } = useAppStore();
  const { dispatch, dispatchApi } = useReduxApi();
  const currentStore = useAppSelector(state => state.store.currentStore);
  const imageURL = useAppSelector(
    ({ store }) => store.allStores.find(({ storeId }) => storeId === store.currentStore.storeId)?.image || '',
  );

  const [picked, setPicked] = useState<{ storeId?: string; image?: PickedImage }>({});
  const [isImageUpdate, setIsImageUpdate] = useState(true);
  const [storeImageUploadSuccess, setStoreImageUploadSuccess] = useState(false);
  const [showStoreNickNamePopup, setShowStoreNickNamePopup] = useState(false);
  const [showSuccessPopup, setShowSuccessPopup] = useState(false);

  function changeStore(id: string, changes: Partial<Store>): void {
    const { allStores: stores, currentStore: current } = getState().store;
    const allStores = stores.map(store => (store.storeId === id ? { ...store, ...changes } : store));
    const entry = allStores.find(({ storeId }) => storeId === current.storeId);
    dispatch(updateCurrentStoreAction({ allStores, currentStore: entry ?? current }));
  }

  return {
    /** What was picked for the current store, until its address is known. */
    storeImage: picked.storeId === currentStore.storeId ? picked.image : undefined,
    setStoreImage: (image: PickedImage | undefined) => setPicked({ storeId: currentStore.storeId, image }),
    imageURL,
    isImageUpdate,
    storeImageUploadSuccess,
    setStoreImageUploadSuccess,
    requestCloseSuccess: () => setStoreImageUploadSuccess(false),
    async handleUploadStoreImage(imagebase64: string, storeId: string): Promise<void> {
      setIsImageUpdate(Boolean(currentStore.image));
      const image = await dispatchApi(storeImageUploadAction, { storeId, imagebase64 });
      if (!image) return;
      setStoreImageUploadSuccess(true);
      changeStore(storeId, { image });
    },

    showStoreNickNamePopup,
    setShowStoreNickNamePopup,
    showSuccessPopup,
    setShowSuccessPopup,
    async handleUpdateStoreNickName({ storename }: { storename: string }, storeId: string): Promise<void> {
      const nickName = await dispatchApi(storeNickNameUpdateAction, { storeId, nickName: storename });
      if (!nickName) return;
      setShowSuccessPopup(true);
      changeStore(storeId, { nickName, name: nickName });
    },
  };
}
