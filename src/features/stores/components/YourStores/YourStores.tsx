/*
 * Lays out a scrolling page with a heading and a list of stores. useStore and useStoreList supply
 * the handlers and texts, while the stores themselves come from the caller, so the same page
 * serves a full list and a search result. The caller's stores are passed after the spread and
 * replace whatever the hooks give under those names.
 */
import { View } from 'react-native';

import { H6 } from '@/components/atoms/H6';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { ScrollView } from '@/components/organisms/ScrollView';
import type { Store } from '@/features/session/types';
import { StoreList } from '@/features/stores/components/StoreList';
import { useStore } from '@/features/stores/hooks/useStore';
import { useStoreList } from '@/features/stores/hooks/useStoreList';

import { styles } from './styles';

interface YourStoresProps {
  /**
   * Passed on twice, as stores and as storeData, so both always agree.
   */
  stores: readonly Store[];
  /** They are what a search found. */
  searchStore?: boolean;
  /** Of the list. */
  testID?: string;
}

/** A page of stores. Choosing one makes it the current one and leads to its details. */
export function YourStores({ stores, searchStore = false, testID }: YourStoresProps) {
  const list = useStoreList(useStore({ showAll: true }));
  return (
    <ScrollView
      testID="scv_edit_address"
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
      showsScrollToTopButton={searchStore}
    >
      <View testID="vw_your_stores_heading">
        <H6 style={styles.heading}>{list.translate.MyProfileView_your_stores}</H6>
      </View>
      <View testID="vw_wavy_border_container">
        <WavyBorder style={styles.border} />
      </View>
      <View testID={testID}>
        <StoreList {...list} stores={stores} storeData={stores} searchStore={searchStore} />
      </View>
    </ScrollView>
  );
}
