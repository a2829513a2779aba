/*
 * Runs the hook against a test store and compares the labels from left to right, which covers the
 * choice of tabs, their order and their texts at once.
 */
import { renderHook } from '@testing-library/react-native';

import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';

import { useBottomTabNavigator } from './useBottomTabNavigator';

/**
 * Each text equals the last part of its key, so the labels read as tab names.
 */
const translation = Object.fromEntries(
  ['home', 'rewards', 'activity', 'order', 'products', 'basket'].map(tab => [`tab.${tab}`, { en: tab }]),
);
const activities = ['SellMore', 'Games', 'Videos', 'Surveys'];
/**
 * The flags carry the string 'false', not a boolean.
 */
const switchedOff = (names: string[]) =>
  names.map(name => ({ uid: `FF.Poland.Activities.Enable${name}`, enable: 'false' }));

const everyTab = ['home', 'rewards', 'activity', 'order', 'basket'];

// With activities.slice(1) off, SellMore alone is left, and that is enough to keep the activity
// tab. It goes when all four are off.
test.each([
  { storeType: 'CE', off: [], tabs: ['home', 'rewards', 'activity', 'products'] },
  { storeType: 'DO', off: [], tabs: ['home', 'order', 'basket'] },
  { storeType: 'CEDO', off: [], tabs: everyTab },
  { storeType: undefined, off: [], tabs: everyTab },
  { storeType: 'CEDO', off: activities.slice(1), tabs: everyTab },
  { storeType: 'CEDO', off: activities, tabs: ['home', 'rewards', 'order', 'basket'] },
])('the tabs of a $storeType store without $off', ({ storeType, off, tabs }) => {
  const store = createTestStore({
    store: { storeType },
    global: { currentLanguage: 'en', translation, featureFlags: switchedOff(off) },
  });
  const { result } = renderHook(useBottomTabNavigator, { wrapper: appProviders(store) });
  expect(result.current.map(({ label }) => label)).toEqual(tabs);
});
