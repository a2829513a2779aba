/*
 * Presses each row of the legal menu inside a real navigator and compares the outcomes with the
 * list expected for the market. A row gives the parameters of HtmlContent if it led there, else
 * the address or domain that a mock recorded, else 'nothing'. The expected lists follow the order
 * of the rows.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import type { Market } from '@/config/markets';
import type { RouteParameters } from '@/config/routes/routeParameters';
import { navigationRef } from '@/hooks/navigation/navigationRef';
import { consentManager } from '@/platform/consent';
import { links } from '@/platform/links';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';

import { useLegalPolicy } from './useLegalPolicy';

const Stack = createNativeStackNavigator<RouteParameters>();

/**
 * Poland and New Zealand show one row for each of these five ids. Spain shows the fixed menu
 * instead, so its lists have one or two entries.
 */
const remoteMenu = ['menutermsofuse', 'menusalesagreement', 'menucookiespreference', 'privacypolicy', 'news'];

/** What each row of the menu opens. */
function openedBy(market: Market, settings: Record<string, string>) {
  // Comes before the hook is rendered, because the menu is built in the first render and then
  // kept.
  setMarket(market);
  const opened: unknown[] = [];
  // `push` returns the new length, so the comparison makes the mock resolve to true.
  jest.spyOn(links, 'open').mockImplementation(async address => opened.push(address) > 0);
  jest.spyOn(consentManager, 'openCM').mockImplementation(domain => void opened.push(domain));
  const store = createTestStore({
    global: {
      contentData: remoteMenu.map(id => ({ id, tags: ['LegalPolicyMenu'] })),
      featureFlags: Object.entries(settings).map(([key, enable]) => ({ uid: `FF.${market}.${key}`, enable })),
    },
  });
  const Providers = appProviders(store);
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Providers>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="legalPolicy">{() => children}</Stack.Screen>
          <Stack.Screen name="HtmlContent">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Providers>
  );
  const { result, unmount } = renderHook(useLegalPolicy, { wrapper });
  const rows = result.current.legalPolicyContent.map(({ onPress }) => {
    // Emptied for each row, or the record of an earlier press would pass for this one's.
    opened.length = 0;
    act(onPress);
    const { name, params } = navigationRef.getCurrentRoute() ?? {};
    if (name !== 'HtmlContent') return opened[0] ?? 'nothing';
    // Returns to the menu. Otherwise a next row that opens nothing would still find HtmlContent as
    // the current route.
    act(() => navigationRef.goBack());
    // The fixed policy row navigates without parameters, which is told apart here by a text of its
    // own.
    return params ?? 'the legal policy';
  });
  unmount();
  return rows;
}

const document = (contentTag: string) => ({ contentTag });
const cookies = { 'LegalPolicy.ShowCookiePreference': 'true' };
const sales = { 'LegalPolicy.SalesAgreementLink': 'https://sales.test' };

test.each<[Market, Record<string, string>, unknown[]]>([
  ['Poland', sales, [document('T&C'), 'https://sales.test', 'tarnix.dalvero.com', 'nothing', 'nothing']],
  ['NewZealand', {}, [document('T&C'), document('Sales Agreement'), 'nothing', 'nothing', 'nothing']],
  ['Spain', {}, ['the legal policy']],
  ['Spain', cookies, ['the legal policy', 'brivanta.dalvero.com']],
])('the menu of %s with %p opens %p', (market, settings, rows) => {
  expect(openedBy(market, settings)).toEqual(rows);
});
