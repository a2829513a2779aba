/*
 * Turns a store into a selectable list row with its name, a text below it, a radio button and a
 * warning for stores that aren't verified. It holds no state: the parent says whether the store is
 * selected and is told when it is pressed. The site id from the environment decides both the text
 * and whether the country shows the warning at all. Children are placed inside the row.
 */
import type { ReactNode } from 'react';

import { useEnv } from '@/config/build';
import { addFeatureForCountry } from '@/config/flags/featureFlags';
import { keysForFeatureAddition } from '@/config/flags/featureTables';
import type { Store } from '@/features/session/types';
import { StoreListItem } from '@/features/stores/components/StoreListItem';
import { isVerified } from '@/features/stores/enrolment';
import type { StoreSearch } from '@/features/stores/hooks/useStoreSearch';
import { optionText } from '@/features/stores/storeTexts';
import type { useTranslate } from '@/hooks/formats/useTranslate';

/** Choosing a store ends the search for it. */
export interface StoreOptionProps extends Pick<StoreSearch, 'setSearchBarClicked'> {
  /**
   * Asked anew on each render, so the parent must render again for a new selection to show.
   */
  getSelectedStore: (storeId: string) => boolean;
  handleSelectedStore: (storeId: string) => void;
  /**
   * Optional: without it, a press on the status link does nothing.
   */
  onPressCheckStatus?: (store: Store) => void;
  translate: ReturnType<typeof useTranslate>['Translate'];
}

/** One of the stores in a choice. */
export function StoreOption({
  store,
  getSelectedStore,
  handleSelectedStore,
  setSearchBarClicked,
  onPressCheckStatus,
  translate,
  children,
}: StoreOptionProps & { store: Store; children?: ReactNode }) {
  // The id also goes into the row's three test ids, so it must differ between the stores of one
  // list.
  const { storeId } = store;
  const { API_SITE_ID } = useEnv();
  return (
    <StoreListItem
      value={getSelectedStore(storeId)}
      title={store.name}
      subTitle={optionText(store, API_SITE_ID)}
      numberOfLinesInSubTitle={3}
      onSelection={() => {
        handleSelectedStore(storeId);
        setSearchBarClicked(false);
      }}
      isJiraValidate={isVerified(store, true)}
      isShowJiraValidationWarning={addFeatureForCountry(keysForFeatureAddition.showJiraValidationWarning, API_SITE_ID)}
      warningTitle={translate.StoreSelector_store_not_verified_label}
      warningLinkTitle={translate.StoreSelector_check_status_label}
      onPressCheckStatus={() => onPressCheckStatus?.(store)}
      testId={storeId}
      testID={`store_selection_list_item_${storeId}`}
      radioTestID={`store_selection_option_${storeId}`}
    >
      {children}
    </StoreListItem>
  );
}
