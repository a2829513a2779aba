/*
 * Reads flags through useFeatureFlagHook, and money through useCurrencyFormatter, which builds on
 * it, from a test store that holds Spain's list. useIn returns the store beside the rendered hook,
 * so that a test can load another list and see what the hook gives next.
 */
import { act, renderHook } from '@testing-library/react-native';

import { featureFlagViews } from '@/config/flags/remoteFlags';
import { useCurrencyFormatter } from '@/hooks/formats/useCurrencyFormatter';
import { featureFlagsLoaded } from '@/state/global/actions';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';

import { useFeatureFlagHook } from './useFeatureFlagHook';

const flagsOfSpain = Object.entries({
  'Config.CurrencyType': 'es-ES',
  'Config.CurrencyCode': 'EUR',
  'Config.CurrencyOnLeading': 'false',
}).map(([key, enable]) => ({ uid: `FF.Spain.${key}`, enable }));

function useIn<Result>(hook: () => Result, featureFlags = flagsOfSpain) {
  const store = createTestStore({ global: { featureFlags } });
  return { store, ...renderHook(hook, { wrapper: appProviders(store, ['enable-whatsapp-contact']) }) };
}

beforeEach(() => setMarket('Spain'));

test('screens see the flags of their market, and new ones when they are loaded', () => {
  const { result, store } = useIn(useFeatureFlagHook);
  // Basket_Deposits isn't in the list and reads false, while a missing Config_CurrencyCode reads
  // true further down: the fallback differs from flag to flag.
  expect(result.current).toMatchObject({
    Config_CurrencyCode: 'EUR',
    Basket_Deposits: false,
    isWhatsAPPEnabled: true,
  });
  // The new list replaces the old one whole, so EUR is gone with it.
  act(() => void store.dispatch(featureFlagsLoaded([{ uid: 'FF.Spain.Basket.Deposits', enable: 'true' }])));
  expect(result.current).toMatchObject({ Config_CurrencyCode: true, Basket_Deposits: true });
});

test('a flag can be read from a list that was loaded a moment ago', () => {
  const { getFlagValue } = useIn(useFeatureFlagHook).result.current;
  const key = featureFlagViews.Config_CurrencyCode;
  expect(getFlagValue(key)).toBe('EUR');
  expect(getFlagValue(key, [])).toBe(true);
  // Null counts as a list without the flag; only an omitted list means the one in the store.
  expect(getFlagValue(key, null, 'none')).toBe('none');
});

test('money is written as the market does it', () => {
  const { currencyFormat, pointFormat } = useIn(useCurrencyFormatter).result.current;
  // The flag for a leading currency is false, so the sign follows the amount, after a no-break
  // space. Points lose their fraction: 12.9 gives 12.
  expect([currencyFormat(1234.5), currencyFormat(false), pointFormat(12.9)]).toEqual(['1.234,50\u00a0€', '', '12']);
});
