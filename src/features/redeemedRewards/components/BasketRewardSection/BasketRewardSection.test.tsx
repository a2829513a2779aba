/*
 * Renders the section without redeemed products for two store types, and checks that one sees the
 * points card and the other sees nothing.
 */
import { render, screen } from '@testing-library/react-native';

import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { namedTexts } from '@/testing/namedTexts';
import { setMarket } from '@/testing/setMarket';

import { BasketRewardSection } from './BasketRewardSection';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // Only this hook is replaced, so code beneath the section gets a dispatch without a real
  // navigator.
  useNavigation: () => ({ dispatch: jest.fn() }),
}));

test.each([
  ['CEDO', 1],
  ['DO', 0],
])(
  'a %s store without redeemed products sees %i sections with its points, which only the rewards tab can spend',
  (storeType, cards) => {
    // Set before the render, so the market is in place when the hooks first run.
    setMarket('Turkey');
    render(<BasketRewardSection rewardProducts={[]} translate={namedTexts()} />, {
      wrapper: appProviders(createTestStore({ store: { storeType } })),
    });
    expect(screen.queryAllByTestId('txt_points_balance')).toHaveLength(cards);
    // The id ends in an underscore because no testID is passed. A count of 0 shows that the whole
    // section is gone, not just its card.
    expect(screen.queryAllByTestId('vw_basket_reward_section_container_')).toHaveLength(cards);
  },
);
