import { catalogueOf, priced, run, shop } from '@/features/basket/testShop';
import { testLists } from '@/testing/listTables';

import { useDepositCatalogue } from './DepositsCatalogueView/useDepositCatalogue';
import { useReturnProductCatalogue } from './ReturnProductCatalogueView/useReturnProductCatalogue';

jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

testLists([
  {
    name: 'the deposits',
    market: 'Spain',
    useList() {
      const { depositProducts: entries, isEmpty: saysEmpty } = useDepositCatalogue();
      return { entries, saysEmpty };
    },
    answer: { product: [200, { products: [{ id: 'crate' }] }] },
  },
  {
    name: 'the returns',
    market: 'Spain',
    state: { productCart: run(shop, catalogueOf(priced.map(product => ({ ...product, returnProduct: product })))) },
    useList() {
      const { products: entries, isEmpty: saysEmpty } = useReturnProductCatalogue();
      return { entries, saysEmpty };
    },
    answer: { 'returnable/products': [200, { products: ['x-cola'] }] },
  },
]);
