/*
 * Puts three hooks that load a list through the shared checks of testLists. Each row cuts its hook
 * down to entries and a load state, and names the market, features or state it needs and the
 * answer for each path.
 */
import { catalogueOf, priced, run, shop } from '@/features/basket/testShop';
import { testLists } from '@/testing/listTables';

import { useBrowseBrandsCategories } from './categories/useBrowseBrands';
import { useCategorySelection } from './categories/useCategorySelection';
import { useYourFavourites } from './useYourFavourites';

// Only the sending is replaced; the rest of the module stays real.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

const productCart = run(shop, catalogueOf(priced));

testLists([
  {
    name: 'the favourites',
    state: { productCart },
    useList() {
      const { favouriteProductList: entries, loadState } = useYourFavourites();
      return { entries, loadState };
    },
    answer: { favorites: [200, { products: [{ id: 'cola' }] }] },
  },
  {
    name: "the products service's categories",
    market: 'Mexico',
    featuresOn: ['products-b2b-bff'],
    useList() {
      const { allCategories: entries, loadState } = useBrowseBrandsCategories();
      return { entries, loadState };
    },
    answer: { 'products/categories': [200, { categories: [{ categoryID: 'a', subCategories: [] }] }] },
  },
  {
    name: 'the route types',
    market: 'Mexico',
    // An empty list of route types counts as a failure in this hook, so the answer below holds
    // one.
    useList() {
      const { categories: entries, loadState } = useCategorySelection();
      return { entries, loadState };
    },
    answer: { 'categories/list': [200, { data: [{ routeTypeId: '1' }] }] },
  },
]);
