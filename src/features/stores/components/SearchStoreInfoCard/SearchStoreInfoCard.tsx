/*
 * Draws the found stores as a YourStores list on a white, full-height background.
 */
import { StyleSheet, View } from 'react-native';

import type { Store } from '@/features/session/types';
import { YourStores } from '@/features/stores/components/YourStores';
import { color } from '@/theme';

interface SearchStoreInfoCardProps {
  searchedStore: readonly Store[];
  /**
   * Passed straight on to the list; left out, it stays undefined and the list decides what that
   * means.
   */
  searchStore?: boolean;
}

/** The stores that a search found. */
export function SearchStoreInfoCard({ searchedStore, searchStore }: SearchStoreInfoCardProps) {
  return (
    <View style={styles.card}>
      <YourStores stores={searchedStore} searchStore={searchStore} testID="ssic_store_list" />
    </View>
  );
}

const styles = StyleSheet.create({ card: { flex: 1, backgroundColor: color._WHITE } });
