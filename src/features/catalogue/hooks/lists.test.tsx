import { catalogueOf, priced, run, shop } from '@/features/basket/testShop';
import { testLists } from '@/testing/listTables';

import { useBrowseBrandsCategories } from './categories/useBrowseBrands';
import { useCategorySelection } from './categories/useCategorySelection';
import { useYourFavourites } from './useYourFavourites';

jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

const productCart = run(shop, catalogueOf(priced));

testLists([
  {
    name: 'the favourites',
    state: { productCart },
    useList() {
      const { favouriteProductList: entries, isEmpty: saysEmpty } = useYourFavourites();
      return { entries, saysEmpty };
    },
    answer: { favorites: [200, { products: [{ id: 'cola' }] }] },
  },
  {
    name: "the products service's categories",
    market: 'Mexico',
    featuresOn: ['products-b2b-bff'],
    useList() {
      const { allCategories: entries, isLoaded } = useBrowseBrandsCategories();
      return { entries, saysEmpty: isLoaded && entries.length === 0 };
    },
    answer: { 'products/categories': [200, { categories: [{ categoryID: 'a', subCategories: [] }] }] },
  },
  {
    name: 'the route types',
    market: 'Mexico',
    // Without any, the screen says that something went wrong.
    useList: () => ({ entries: useCategorySelection().categories, saysEmpty: false }),
    answer: { 'categories/list': [200, { data: [{ routeTypeId: '1' }] }] },
  },
]);
