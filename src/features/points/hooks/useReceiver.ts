/*
 * Keeps the choice of a receiving store in two steps: a tap sets a tentative id, and confirming
 * makes it the lasting one.
 */
import { useState } from 'react';

import type { Store } from '@/features/session/types';
import { useEnrolmentPopup } from '@/features/stores/hooks/useEnrolmentPopup';
import { useStoreSearch } from '@/features/stores/hooks/useStoreSearch';

/** The choice of the store that gets the points. Only ids are kept, so its points are always current. */
export function useReceiver(receivers: readonly Store[]) {
  const { search, clearSearch } = useStoreSearch(receivers);
  const [showPicker, setShowPicker] = useState(false);
  const [confirmedId, setConfirmedId] = useState<string>();
  const [tappedId, setTappedId] = useState<string>();
  // A sole receiver needs no tap. Otherwise the tapped id goes before the confirmed one: with 3
  // confirmed and 2 tapped, store 2 is selected. Opening or closing the list drops the tap, and 3
  // counts again.
  const selectedStore =
    receivers.length === 1 ? receivers[0] : receivers.find(({ storeId }) => storeId === (tappedId ?? confirmedId));

  function onDropDownClick(): void {
    setShowPicker(!showPicker);
    setTappedId(undefined);
    clearSearch();
  }
  const enrolment = useEnrolmentPopup(false);

  return {
    selectedStore,
    getStoreSelectorDrawer: {
      ...search,
      showPicker,
      onDropDownClick,
      handleSelectedStore: setTappedId,
      getSelectedStore: (storeId: string) => storeId === selectedStore?.storeId,
      isButtonDisabled: tappedId === undefined,
      handleConfirmStore(): void {
        // While the button is enabled, selectedStore is the tapped store.
        setConfirmedId(selectedStore?.storeId);
        setShowPicker(false);
      },
      handleCheckStatusPress: enrolment.handleCheckStatusPress,
      showConfirmationPopUp: enrolment.showVerificationPopup,
      closeConfirmationModal: enrolment.closeVerificationModal,
      handleJiraRegistrationValidation: enrolment.handleJiraCheckStatus,
    },
  };
}
