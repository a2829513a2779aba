/*
 * Renders the notice on its own to check two choices it makes from its props: which bullet lines
 * follow the description, and whether a club logo replaces the picture. The logo reaches the
 * notice through the `KitSlots` context, so a small component given there is enough.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { KitSlots } from '@/components/KitSlots';

import { SystemInfoDescription } from './SystemInfoDescription';

const ClubLoyaltyCardLogo = ({ totalRewardPoints }: { totalRewardPoints?: number | null }) => (
  <Text>{`club ${totalRewardPoints}`}</Text>
);

/**
 * The description and the bullet lines share one test id, so this returns them together, in the
 * order drawn.
 */
const lines = () => screen.getAllByTestId('system_info_description_card_text_order').map(line => line.props.children);

test.each([
  { totalRewardPoints: 0, expected: ['After delivery', 'promotions'] },
  { totalRewardPoints: 120, expected: ['After delivery', 'order', 'promotions'] },
])("tells of the order's $totalRewardPoints points only when there are some", ({ totalRewardPoints, expected }) => {
  render(
    <SystemInfoDescription
      testID="order"
      description="After delivery"
      showPromoOrderMessages
      totalRewardPoints={totalRewardPoints}
      orderPointsMessage="order"
      promoPointsMessage="promotions"
    />,
  );
  expect(lines()).toEqual(expected);
});

test('members of the club see its logo with their points, and no picture', () => {
  render(
    <KitSlots value={{ ClubLoyaltyCardLogo }}>
      <SystemInfoDescription ClubLoyalty_Program totalRewardPoints={120} imagePath="https://example.com/a.png" />
    </KitSlots>,
  );
  expect(screen.getByText('club 120')).toBeTruthy();
  // An image address was given above, so its absence shows that the club flag wins over it.
  expect(screen.queryByTestId(/img_fast_image/)).toBeNull();
});
