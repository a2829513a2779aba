/*
 * Runs the hook against a test store and lets the catalogue arrive or fail after the first render.
 * The tests follow the rows, their marks, an open popup and the load state through that change.
 */
import { act, renderHook } from '@testing-library/react-native';

import type { MustHaveTarget } from '@/features/activities/types';
import { catalogueOf, priced } from '@/features/basket/testShop';
import { productsFailed } from '@/features/catalogue/actions';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';

import { useHeroSkuProductList } from './useHeroSkuProductList';

// `RedirectToView` is undefined here, which is enough as long as the tests press groups only: a
// group row returns before the redirect.
jest.mock('@/hooks/navigation/useNavigate', () => ({ useNavigate: () => ({}) }));

/**
 * Three copies of one priced product, with ids a, b, c and external ids A, B, C. Targets name
 * products by external id, while the rows carry the id.
 */
const catalogue = priced
  .slice(0, 1)
  .flatMap(product => ['a', 'b', 'c'].map(id => ({ ...product, id, externalId: id.toUpperCase() })));

/**
 * The results are read through functions because `result.current` is replaced on each render.
 */
function open(target: MustHaveTarget) {
  const store = createTestStore();
  const { result } = renderHook(() => useHeroSkuProductList(target), { wrapper: appProviders(store) });
  return {
    list: () => result.current,
    marks: () => result.current.displayProductList.map(({ id, orderPurchased }) => [id, orderPurchased]),
    catalogueArrives: () => act(() => void store.dispatch(catalogueOf(catalogue))),
    catalogueFails: () =>
      act(() => {
        store.dispatch(productsFailed(''));
        store.dispatch(catalogueOf([]));
      }),
  };
}

// C is listed twice, so its later mark, true, wins; `gone` is not in the catalogue and drops out.
// With both flags set the product list goes first, and the empty group adds no row.
test("products come in the catalogue's order, once each and with their last mark, also beside groups", () => {
  const { marks, catalogueArrives } = open({
    targetProductFlag: true,
    productList: [{ C: false }, { gone: true }, { A: false }, { C: true }],
    targetProductGroupFlag: true,
    productGroupList: [{}],
  });
  expect(marks()).toEqual([]);
  catalogueArrives();
  expect(marks()).toEqual([
    ['a', false],
    ['c', true],
  ]);
});

test('groups that were shown before the catalogue get their marks and products with it', () => {
  const { list, marks, catalogueArrives } = open({
    targetProductGroupFlag: true,
    productGroupList: [
      { productGroupName: 'Nuts', productList: [{ A: false }, { B: true }] },
      { productList: [{ gone: true }] },
    ],
  });
  expect(marks()).toEqual([
    [0, false],
    [1, false],
  ]);
  // The group is pressed while it has no products yet. The popup remembers its id alone, so the
  // products that arrive later appear in the open popup.
  act(() => list().displayProductList.slice(0, 1).forEach(list().handleOnPressItem));
  catalogueArrives();
  // B is marked true, which is enough for group 0. The true mark in group 1 belongs to a product
  // outside the catalogue and counts for nothing.
  expect(marks()).toEqual([
    [0, true],
    [1, false],
  ]);
  expect(list()).toMatchObject({ isPopupOpen: true, group: { displayName: 'Nuts', list: [{ id: 'a' }, { id: 'b' }] } });
});

test('there are no products to order only when the catalogue was loaded', () => {
  const target = { targetProductFlag: true, productList: [{ gone: false }] };
  const [failing, loading] = [open(target), open(target)];
  failing.catalogueFails();
  expect([failing.list().loadState, loading.list().loadState]).toEqual([{ tryAgain: expect.any(Function) }, 'pending']);
  loading.catalogueArrives();
  expect(loading.list()).toMatchObject({ displayProductList: [], loadState: 'loaded' });
});
