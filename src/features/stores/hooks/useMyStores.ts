/*
 * Gathers what the screen of the user's stores shows into one object with three parts: the current
 * store's card, the points and the list of stores. One call of useStore feeds them: useStoreList
 * receives its result, the card spreads it and the list takes storeData from it, so the parts work
 * on the same state. Texts, formats, flags, navigation and the balance come from hooks of their
 * own.
 */
import { useState } from 'react';

import { useEnv } from '@/config/build';
import { DefaultNoOfStores } from '@/config/constants/app';
import { AppImagesId } from '@/config/constants/images';
import { permissions } from '@/config/constants/stores';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { views } from '@/config/routes/views';
import { useBalance } from '@/features/points/hooks/useBalance';
import { useTradePoints } from '@/features/points/hooks/useTradePoints';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useCurrencyFormatter } from '@/hooks/formats/useCurrencyFormatter';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useAppImage } from '@/hooks/useAppImage';
import { useAppSelector } from '@/state/hooks';

import { useStore } from './useStore';
import { useStoreList } from './useStoreList';

export function useMyStores() {
  const stores = useStore();
  const list = useStoreList(stores);
  const { API_SITE_ID } = useEnv();
  const { Translate } = useTranslate();
  const { RedirectToView } = useNavigate();
  const { getAppImagesById } = useAppImage();
  const { currencyFormat, pointFormat } = useCurrencyFormatter();
  const { showTaxId, addStoreFeature } = useLocalFeatureFlag();
  const { ClubLoyalty_Program } = useFeatureFlagHook();
  const { handleTradePointsClick } = useTradePoints();
  const totalRewardPoints = useBalance();
  const currentLanguageCode = useAppSelector(state => state.global.currentLanguage);
  const storeType = useAppSelector(state => state.store.storeType);
  const orderCredit = useAppSelector(state => state.order.orderCredit);
  // Switched by the card's two helpline handlers below, while the handler of its call button comes
  // from useStoreList.
  const [isHelplinePopUpVisible, setHelplinePopUpVisible] = useState(false);
  const { allStores, currentStore } = stores;

  // The card is false while the current store has no id, and points is false for a DO store, so a
  // screen can test either before drawing it. Keys written after a spread replace those of the
  // same name from the hook. otherNicknames skips the current store and stores without a name:
  // with Corner on the current store, Depot on a second and no name on a third, it is ['depot'],
  // in the lower case that NickNameEditor asks for.
  return {
    Translate,
    storeCount: allStores.length,
    scrollToTop: stores.scrollToTop,
    addStoreFeature,
    onAddStore: () => RedirectToView(views.addStoreView),

    card: !!currentStore.storeId && {
      ...stores,
      store: currentStore,
      storeType,
      testID: currentStore.storeId,
      translate: Translate,
      API_SITE_ID,
      showInfoCoDr: showTaxId,
      showStoreFooterView: false,
      onUploadImage: stores.handleUploadStoreImage,
      otherNicknames: allStores.flatMap(({ storeId, nickName }) =>
        nickName && storeId !== currentStore.storeId ? nickName.toLowerCase() : [],
      ),
      orderCredit,
      currencyFormat,
      onCallButtonClick: list.onCallButtonClick,
      isHelplinePopUpVisible,
      showHelplineModal: () => setHelplinePopUpVisible(true),
      closeHelplineModal: () => setHelplinePopUpVisible(false),
    },

    points: storeType !== permissions.DO && {
      translate: Translate,
      currentLanguageCode,
      pointFormat,
      totalRewardPoints,
      rewardCardTitle: Translate.RewardView_breakdown_points_msg,
      isMultiStore: allStores.length > 1,
      isTransferYourPoints: stores.onTransferYourPoints(),
      ClubLoyalty_Program,
      showTradePointsForRewardButton: !ClubLoyalty_Program,
      handleTradeForRewards: handleTradePointsClick,
      handleTransferYourPoints: () => RedirectToView(views.TransferPointsView),
      handleLearnHowToEarnPoints: () => RedirectToView(views.faq),
    },

    list: {
      ...list,
      stores: allStores,
      storeData: stores.storeData,
      showSeeAll: allStores.length > DefaultNoOfStores,
      imgSourceUrl: getAppImagesById(AppImagesId.HelpCenterImage),
      addStoreFeature,
    },
  };
}
