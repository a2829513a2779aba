/*
 * Chooses what fills the order page: a loader while an enabled suggested order is on its way, then
 * its lines, or the past orders if there are none.
 */
import { StyleSheet, View } from 'react-native';

import { ListLoader } from '@/features/catalogue/components/lists/ListLoader';
import { EasyOrders } from '@/features/easyOrders/views/EasyOrders';
import { useEasyOrderSuggestedOrder } from '@/features/suggestedOrder/hooks/useEasyOrderSuggestedOrder';
import { SuggestedOrdersView } from '@/features/suggestedOrder/views/SuggestedOrdersView';
import { color } from '@/theme';

/** The store's suggested order where it has one, else its past orders. */
export function EasyOrderSOContainer() {
  const { isEnabled, isLoading, suggestedOrder } = useEasyOrderSuggestedOrder();
  // Loading counts only when the feature is enabled, so a store without it goes straight to its
  // past orders.
  if (isEnabled && isLoading) return <ListLoader />;

  const isSuggested = isEnabled && suggestedOrder.length > 0;
  return (
    <View testID={isSuggested ? 'suggested-order-view' : 'easy-order-view'} style={styles.page}>
      {isSuggested ? <SuggestedOrdersView products={suggestedOrder} /> : <EasyOrders />}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: color._WHITE } });
