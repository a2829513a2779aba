/*
 * Supplies TabStack with the basket, the checkout and the catalogue for returned products.
 */
import { views } from '@/config/routes/views';
import { BasketView } from '@/features/basket/views/BasketView';
import { ReturnProductCatalogueView } from '@/features/basket/views/ReturnProductCatalogueView';
import { CheckoutView } from '@/features/checkout/views/CheckoutView';

import { StackHeader } from './StackHeader';
import { type StackScreen, TabStack } from './TabStack';

/**
 * No hook can run here at module level, so the one header takes its title as a function of the
 * texts. The basket and the checkout pass no header of their own.
 */
const screens: StackScreen[] = [
  { name: views.basket, getComponent: () => BasketView },
  { name: views.checkout, getComponent: () => CheckoutView },
  {
    name: views.returnProductCatalogueView,
    getComponent: () => ReturnProductCatalogueView,
    header: (
      <StackHeader
        title={texts => texts.Translate.ReturnProductCatalogueView_header}
        isLeftContainer
        showStoreSelector
      />
    ),
  },
];

export function BasketStackNavigator() {
  return <TabStack screens={screens} />;
}
