/*
 * Checks on both offer screens that two quick taps on the code button send one order and that the
 * code then shows. The screens run inside a real navigator and store, with only the network
 * replaced, so the guard is tested together with the state that it relies on.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import type { RouteParameters } from '@/config/routes/routeParameters';
import { answerCalls } from '@/testing/answerCalls';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { InSafeArea } from '@/testing/InSafeArea';
import { setMarket } from '@/testing/setMarket';

import { LoyaltyDetailView } from './LoyaltyDetailView';
import { OffersView } from './OffersView';

jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

/**
 * The navigator is needed because the detail view reads its offer's id from the route.
 */
const Stack = createNativeStackNavigator<RouteParameters>();

// The same steps suit both screens because they share the test ids of the button and the code.
test.each(['Offers', 'LoyaltyDetail'] as const)('%s: two quick taps order one code', async screenName => {
  setMarket('Chile');
  // The code ABC comes only from this answer.
  const { mock } = answerCalls({ 'POST order': [200, { Internal: [{ orderId: '9', voucherCode: 'ABC' }] }] });
  // It has no coupon of its own, so a code on the screen proves that the order's answer reached
  // the offer.
  const offer = { id: '301', isCouponBasedLoyaltyReward: true };
  // The offer is in the store from the start, so the detail view can find 301 without the list
  // having been opened.
  const store = createTestStore({
    user: { loginstatus: true },
    store: { currentStore: { storeId: '100' }, currentStoreId: '100' },
    reward: { loyaltyRewards: [offer] },
  });
  const Providers = appProviders(store);
  render(
    <InSafeArea>
      <Providers>
        <NavigationContainer>
          <Stack.Navigator initialRouteName={screenName}>
            <Stack.Screen name="Offers" component={OffersView} />
            <Stack.Screen name="LoyaltyDetail" component={LoyaltyDetailView} initialParams={{ loyaltyId: '301' }} />
          </Stack.Navigator>
        </NavigationContainer>
      </Providers>
    </InSafeArea>,
  );
  // Lets the work that starts on mounting settle before the taps.
  await act(async () => {});
  // Both presses share one act, so no new render comes between them. A guard that relied on
  // rendered state alone would let the second through.
  await act(async () => {
    fireEvent.press(screen.getByTestId('btn_view_code'));
    fireEvent.press(screen.getByTestId('btn_view_code'));
  });
  // Counts only the order calls, as the screens may send others.
  expect(mock.calls.filter(([{ url }]) => url === 'order')).toHaveLength(1);
  expect(screen.getByTestId('vw_offer_code')).toHaveTextContent('ABC');
});
