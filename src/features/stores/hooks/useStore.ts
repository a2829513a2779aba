/*
 * Gives a screen the user's stores from the shared state, a local list to draw, and the actions on
 * them. A choice goes by id through `handleCurrentStoreChange`, which looks up the record and
 * hands it to `useStoreChange`; the new current store then comes back through the selectors. The
 * edits of nickname and picture live in `useStoreEditor`, whose fields are spread into the same
 * result. Each edit sends its call first and writes to the shared stores only once an answer has
 * come.
 */
import { useEffect, useReducer, useState } from 'react';

import { useEnv } from '@/config/build';
import { DefaultNoOfStores } from '@/config/constants/app';
import { addFeatureForCountry } from '@/config/flags/featureFlags';
import { keysForFeatureAddition } from '@/config/flags/featureTables';
import { views } from '@/config/routes/views';
import { storeImageUploadAction, storeNickNameUpdateAction } from '@/features/session/account/pictures';
import { isWelcomeDiscountFlowExecutedAction } from '@/features/session/account/popups';
import { updateAllStoresData } from '@/features/session/stores/stores';
import type { Store } from '@/features/session/types';
import { canTransferPoints } from '@/features/stores/canTransferPoints';
import { useTellOfFailure } from '@/hooks/loading/useTellOfFailure';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useReduxApi } from '@/hooks/useReduxApi';
import type { PickedImage } from '@/platform/imagePicker';
import { useAppSelector, useAppStore } from '@/state/hooks';

import { useStoreChange } from './useStoreChange';

/** The user's stores and what can be done with them, for one screen. */
export function useStore({ showAll = false } = {}) {
  const { getState, dispatch } = useAppStore();
  const { RedirectToView } = useNavigate();
  const { visit, reloadOpenScreens } = useStoreChange();
  const allStores = useAppSelector(state => state.store.allStores);
  const currentStore = useAppSelector(state => state.store.currentStore);
  const { storeId } = currentStore;

  const [storeData, setStoreData] = useState<Store[]>([]);
  // Only the flip counts, not whether the flag is true. The effect below also runs after the first
  // render, so a screen sees one flip on opening.
  const [scrollToTop, flipScrollToTop] = useReducer((flag: boolean) => !flag, false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: its change is the signal.
  useEffect(flipScrollToTop, [storeId]);

  function handleCurrentStoreChange(id: string): void {
    const store = allStores.find(candidate => candidate.storeId === id);
    if (!store) return;
    visit(store);
    reloadOpenScreens();
    if (showAll) RedirectToView(views.myStores);
    // Choosing the current store again leaves `storeId` as it was, so the effect stays quiet and
    // the flip has to come from here.
    if (id === storeId) flipScrollToTop();
  }

  return {
    ...useStoreEditor(),
    allStores,
    currentStore,
    seeAllStores: showAll,
    storeData,
    handleStoreList(stores: readonly Store[]): void {
      // An empty list is ignored, so the stores shown last stay. Otherwise the state gets a copy:
      // the whole list with `showAll`, else at most the first `DefaultNoOfStores`.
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
    handleIsWelcomeDiscountFlowExecutedAction(isDone: boolean): void {
      if (getState().store.currentStore.storeId) dispatch(isWelcomeDiscountFlowExecutedAction(isDone));
    },
  };
}

/** The nickname and the picture that the user gives a store. */
function useStoreEditor() {
  const { dispatch, dispatchApi } = useReduxApi();
  const tellOfFailure = useTellOfFailure({ isNews: true });
  const currentStore = useAppSelector(state => state.store.currentStore);
  // Taken from the entry in `allStores`, not from `currentStore`; a missing entry and a missing
  // image both give an empty string.
  const imageURL = useAppSelector(
    ({ store }) => store.allStores.find(({ storeId }) => storeId === store.currentStore.storeId)?.image || '',
  );

  // The id is kept beside the picture so that a pick does not show at another store: picked for
  // store 1, it is hidden while store 2 is current and is back with store 1.
  const [picked, setPicked] = useState<{ storeId?: string; image?: PickedImage }>({});
  const [isImageUpdate, setIsImageUpdate] = useState(true);
  const [storeImageUploadSuccess, setStoreImageUploadSuccess] = useState(false);
  const [showStoreNickNamePopup, setShowStoreNickNamePopup] = useState(false);
  const [showSuccessPopup, setShowSuccessPopup] = useState(false);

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
      // True when the current store had a picture before this upload, false when this is its
      // first.
      setIsImageUpdate(Boolean(currentStore.image));
      const image = await dispatchApi(storeImageUploadAction, { storeId, imagebase64 });
      if (!image) {
        // What was not stored must not look saved.
        setPicked(last => (last.storeId === storeId ? {} : last));
        tellOfFailure();
        return;
      }
      setStoreImageUploadSuccess(true);
      // Goes out under the `storeId` of the call, as the current store may have changed during the
      // wait.
      dispatch(updateAllStoresData([{ storeId, image }]));
    },

    showStoreNickNamePopup,
    setShowStoreNickNamePopup,
    showSuccessPopup,
    setShowSuccessPopup,
    async handleUpdateStoreNickName({ storename }: { storename: string }, storeId: string): Promise<void> {
      const nickName = await dispatchApi(storeNickNameUpdateAction, { storeId, nickName: storename });
      if (!nickName) {
        tellOfFailure();
        return;
      }
      setShowSuccessPopup(true);
      // Both fields take the name from the answer, not the typed `storename`.
      dispatch(updateAllStoresData([{ storeId, nickName, name: nickName }]));
    },
  };
}
