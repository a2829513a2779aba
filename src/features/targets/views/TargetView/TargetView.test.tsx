/*
 * Guards the memoized cards of the tab. It loads one target of each of four types, then changes
 * the points and the basket and opens the conditions, and expects no card to be drawn again. Two
 * components are replaced by mocks that draw nothing: the calls of TargetOrderType count the
 * drawings of the cards, and the props of CampaignTCModal tell whether the popup is open.
 */
import 'react-native-gesture-handler/jestSetup';

import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { targetTypes as types } from '@/config/codes/targetTypes';
import { updateCartAction } from '@/features/basket/actions';
import { item, shop } from '@/features/basket/testShop';
import { updateRewardPointsAction } from '@/features/session/stores/points';
import { CampaignTCModal } from '@/features/targets/components/CampaignTCModal';
import { TargetOrderType } from '@/features/targets/components/TargetOrderType';
import { answerCalls } from '@/testing/answerCalls';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { InSafeArea } from '@/testing/InSafeArea';
import { setMarket } from '@/testing/setMarket';

import { TargetView } from './TargetView';

jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));
// Nothing in this test navigates. A press that tried to would fail, as the object has no
// RedirectToView.
jest.mock('@/hooks/navigation/useNavigate', () => ({ useNavigate: () => ({}) }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // Runs the focus effect as a plain effect, as no navigator is there to give the focus.
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
  useNavigation: () => mockNavigation,
}));
const mockNavigation = { isFocused: () => true };
jest.mock('@/features/targets/components/CampaignTCModal', () => ({ CampaignTCModal: jest.fn(() => null) }));
// Every card draws these tags, so they count the cards' drawings.
jest.mock('@/features/targets/components/TargetOrderType', () => ({ TargetOrderType: jest.fn(() => null) }));

test('a change of the balance or of the basket, or a popup, draws no card again', async () => {
  setMarket('Poland');
  // The position in the list becomes the id, so the four targets get the ids 0 to 3.
  const data = [types.monthlyTarget, types.monthlyTargetLayered, types.productTarget, types.layeredTarget].map(
    (type, salesTargetId) => ({ type, salesTargetId, displayStartDate: '2000-01-01', displayEndDate: '2999-01-01' }),
  );
  answerCalls({ 'targets/1': [200, { data }] });
  const store = createTestStore({
    productCart: shop,
    user: { loginstatus: true },
    store: { currentStore: { storeId: '1' }, currentStoreId: '1' },
  });
  await render(
    <InSafeArea>
      <TargetView />
    </InSafeArea>,
    { wrapper: appProviders(store) },
  );
  // Waiting for the links also waits for the targets to be loaded and drawn.
  const links = await screen.findAllByTestId(/btn_target_campaign_conditions/);
  const drawings = jest.mocked(TargetOrderType);
  // Counts different targets and not calls, as a card may be drawn more than once while the tab
  // loads. Four means that the mock sees each of the cards; otherwise a redraw of one could go
  // unnoticed below.
  expect(new Set(drawings.mock.calls.map(([{ target }]) => target)).size).toBe(4);
  // Forgets the first drawings, so whatever is counted from here on comes from the changes below.
  drawings.mockClear();

  // Both changes are made inside act, so the redraws that they cause are finished before the links
  // are pressed.
  await act(async () => {
    store.dispatch(updateRewardPointsAction(50));
    store.dispatch(updateCartAction({ id: 'cola', item: item('cola'), quantity: 1 }));
  });
  for (const link of links) await fireEvent.press(link);

  // This and the next expectation show that the basket did change and the popup did open. Without
  // them the test would also pass if nothing had happened.
  expect(store.getState().productCart.productsCount).toBe(1);
  expect(jest.mocked(CampaignTCModal).mock.lastCall?.[0].isVisible).toBe(true);
  expect(drawings).not.toHaveBeenCalled();
});
