/*
 * A button that goes to the order tab. It watches the state for a selected category type and, by
 * that, opens either the product catalogue or the list of brands.
 */
import { memo } from 'react';

import { Button } from '@/components/atoms/Button';
import { stackViews, views } from '@/config/routes/views';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useAppSelector } from '@/state/hooks';

import { styles } from './styles';

/**
 * Both routes are nested: the outer screen belongs to the order tab, and params names the screen
 * inside it.
 */
const catalogue = { screen: views.productCatalogueView, params: { screen: views.productCatalogue } };
const brands = { screen: views.order, params: { screen: views.browseBrands } };

/** Leads to the products of the category that the store has chosen, or else to the brands. */
export const OrderProductBtn = memo(function OrderProductBtn({ title }: { title: string }) {
  const { RedirectToView } = useNavigate();
  // The selector gives a boolean, so a switch from one category to another leaves its result the
  // same.
  const hasCategory = useAppSelector(state => !!state.product.selectedCategoryType);
  return (
    <Button
      testID="progress_bar_start_order_button"
      title={title}
      onPress={() => RedirectToView(stackViews.orderTab, hasCategory ? catalogue : brands)}
      style={styles.button}
      textStyle={styles.title}
    />
  );
});
