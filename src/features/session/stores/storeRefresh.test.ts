import type { Store } from '@/features/session/types';

import { isStoreGone, refreshStores } from './storeRefresh';

const first: Store = { storeId: '1', name: 'First', default: true, permissions: 'CE' };
const second: Store = { storeId: '2', name: 'Second', permissions: 'DO' };
const elsewhere = { isJiraStatusAPICall: false, updateDOPermissionAFH: false };
const russia = { ...elsewhere, isJiraStatusAPICall: true };
const inProgress = { ...first, enrolledJiraStatus: 'In Progress' as const };
const done = { ...second, default: true, enrolledJiraStatus: 'Done' as const };

test.each([
  { what: 'one store', stores: [first], chosen: '1' },
  { what: 'one store that is not marked', stores: [second], chosen: undefined },
  { what: 'no store', stores: [], chosen: undefined },
  { what: 'several stores', stores: [second, first], id: '2', chosen: '1' },
  { what: 'the survey', stores: [first, second], id: '2', useCurrentAsDefault: true, chosen: '2' },
  { what: 'the survey, store gone', stores: [first, second], id: '3', useCurrentAsDefault: true, chosen: undefined },
  { what: 'the survey, one store', stores: [first], id: '3', useCurrentAsDefault: true, chosen: '1' },
  { what: 'a renewal', stores: [first, second], id: '2', options: { isRenewal: true }, chosen: '2' },
  { what: 'a renewal, store gone', stores: [first, second], id: '3', options: { isRenewal: true }, chosen: '1' },
  { what: 'a renewal, no store yet', stores: [first, second], options: { isRenewal: true }, chosen: '1' },
  { what: 'Russia, not checked yet', stores: [first], market: russia, chosen: '1' },
  { what: 'Russia, the second is enrolled', stores: [inProgress, done], market: russia, chosen: '2' },
  { what: 'Russia, none is enrolled', stores: [inProgress], market: russia, chosen: undefined },
  {
    what: 'Russia, a renewal',
    stores: [done, inProgress],
    id: '1',
    options: { isRenewal: true },
    market: russia,
    chosen: '1',
  },
  { what: 'the same elsewhere', stores: [inProgress, done], chosen: '1' },
])('the default store: $what', ({ stores, chosen, id = null, market = elsewhere, ...params }) => {
  expect(refreshStores(stores, { ...params, currentStoreId: id, market })?.defaultStore.storeId).toBe(chosen);
});

test.each([
  { stores: [first], asked: false, replaced: true },
  { stores: [first], asked: undefined, replaced: undefined },
  { stores: [first, second], asked: false, replaced: false },
  { stores: [first, second], asked: true, replaced: true },
])('$stores.length store(s), asked to replace the current one: $asked', ({ stores, asked, replaced }) => {
  const context = { options: { updateCurrentStore: asked }, currentStoreId: null, market: elsewhere };
  expect(refreshStores(stores, context)?.updateCurrentStore).toBe(replaced);
});

test('blocks are lifted for the default store of several, and the list keeps them', () => {
  const blocked = { ...first, nickName: 'Corner', creditBlock: 'yes', salesBlockStatus: true };
  const several = refreshStores([blocked, second], { currentStoreId: null, market: elsewhere });
  expect(several?.defaultStore).toEqual({ ...blocked, creditBlock: 'no', salesBlockStatus: false });
  expect(several?.stores).toEqual([{ ...blocked, name: 'Corner' }, second]);
  expect(refreshStores([blocked], { currentStoreId: null, market: elsewhere })?.defaultStore).toEqual(blocked);
});

test.each([
  ['83', 'BEVERAGE'],
  ['82', 'SNACK'],
  ['7', 'SNACK,BEVERAGE'],
  ['none', 'SNACK,BEVERAGE'],
])('a Turkish away-from-home store whose partner is %s orders %s', (gtmuId, userCategoryType) => {
  const partner = { typeCode: 'Payer', erpId: '9', gtmuId };
  const store = { ...first, afhStore: true, userCategoryType: 'SNACK,BEVERAGE', relatedStore: [partner] };
  const turkey = { ...elsewhere, updateDOPermissionAFH: true };
  const rights = { permissions: 'DO', userCategoryType };
  const refreshed = refreshStores([store], { currentStoreId: null, market: turkey });
  expect(refreshed).toMatchObject({ stores: [rights], defaultStore: rights });
  expect(refreshStores([store], { currentStoreId: null, market: elsewhere })?.defaultStore).toEqual(store);
});

test.each([
  { stores: [first, second], id: '2', isGone: false },
  { stores: [first, second], id: '3', isGone: true },
  { stores: [first, second], id: null, isGone: false },
  { stores: [first], id: '3', isGone: false },
])('store $id among $stores.length is gone: $isGone', ({ stores, id, isGone }) => {
  expect(isStoreGone({ stores, currentStoreId: id })).toBe(isGone);
});
