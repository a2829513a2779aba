/*
 * Puts together the props of a store list: texts, market settings, colours, the list actions of a
 * `useStore` result, and the open state of two pop-ups. The caller hands in its own `useStore`
 * result, so the list and the screen around it work on one state instead of two.
 */
import { useState } from 'react';

import { useEnv } from '@/config/build';
import { addFeatureForCountry } from '@/config/flags/featureFlags';
import { keysForFeatureAddition } from '@/config/flags/featureTables';
import { isVerified } from '@/features/stores/enrolment';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useGlobal } from '@/hooks/useGlobal';
import { color } from '@/theme';

import type { useStore } from './useStore';

/**
 * Outside the hook, so that the array stays the same one from render to render.
 */
const circleColors = [
  color._FFF0A5,
  color._7FB9EC,
  color._FBC598,
  color._94A0CB,
  color._B07FEA,
  color._7CFFAE,
  color._EF877F,
  color._FFDEA0,
  color._89959F,
];

/** What `StoreList` needs on every screen, but for the stores that it shows. */
export function useStoreList(stores: ReturnType<typeof useStore>) {
  const { API_SITE_ID } = useEnv();
  const { Translate } = useTranslate();
  const { onPressMobileNumberClick } = useGlobal();
  const [showsStatus, setShowsStatus] = useState(false);
  const [jiraLink, setJiraLink] = useState<string | null>();
  const [showsNewStore, setShowsNewStore] = useState(false);
  // One value decides both whether the warning shows and how `handleSelectedStore` checks a store,
  // so the two cannot disagree.
  const isChecked = addFeatureForCountry(keysForFeatureAddition.showJiraValidationWarning, API_SITE_ID);

  return {
    translate: Translate,
    sideId: API_SITE_ID,
    showCircularView: true,
    circleColors,
    handleStoreList: stores.handleStoreList,
    handleSeeAllStores: stores.handleSeeAllStores,
    handleSelectedStore(id: string): void {
      const store = stores.allStores.find(({ storeId }) => storeId === id);
      // An unknown id, or a store that `isVerified` turns down, ends here without a change and
      // without a message.
      if (store && isVerified(store, isChecked)) stores.handleCurrentStoreChange(id);
    },

    isShowJiraValidationWarning: isChecked,
    showJiraStatusConfirmationPopUp: showsStatus,
    setShowJiraStatusConfirmationModal: setShowsStatus,
    closeJiraStatusConfirmationModal: () => setShowsStatus(false),
    jiraLink,
    setJiraLink,

    showNewStoreConfirmationPopUp: showsNewStore,
    showStoreConfirmationModal: () => setShowsNewStore(true),
    closeNewStoreConfirmationModal: () => setShowsNewStore(false),
    onCallButtonClick: onPressMobileNumberClick,
  };
}
