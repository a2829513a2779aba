/*
 * Puts the two catalogue hooks of the basket through the shared list tests, each with its own
 * market and mocked answer.
 */
import { catalogueOf, priced, run, shop } from '@/features/basket/testShop';
import { testLists } from '@/testing/listTables';

import { useDepositCatalogue } from './DepositsCatalogueView/useDepositCatalogue';
import { useReturnProductCatalogue } from './ReturnProductCatalogueView/useReturnProductCatalogue';

jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

testLists([
  {
    name: 'the deposits',
    market: 'Spain',
    // Renames the hook's list to entries, the shape that both rows share.
    useList() {
      const { depositProducts: entries, loadState } = useDepositCatalogue();
      return { entries, loadState };
    },
    answer: { product: [200, { products: [{ id: 'crate' }] }] },
  },
  {
    name: 'the returns',
    market: 'Spain',
    state: { productCart: run(shop, catalogueOf(priced.map(product => ({ ...product, returnProduct: product })))) },
    // The answer brings only ids, so the priced products, each its own return product here, must
    // already stand in the state.
    useList() {
      const { products: entries, loadState } = useReturnProductCatalogue();
      return { entries, loadState };
    },
    answer: { 'returnable/products': [200, { products: ['x-cola'] }] },
  },
]);
