/*
 * Checks that a card picks its corner icon by the kind of reward, in any mix of capitals.
 */
import { render, screen } from '@testing-library/react-native';

import { CarouselCard } from './CarouselCard';

jest.mock('@/resources/images', () => ({ images: { placeholder: 1, digitalCouponIcon: 2, bonusRewardIcon: 3 } }));

test.each([
  { rewardType: 'DIGITAL PRE-ORDER', icon: 2 },
  { rewardType: 'bonus products', icon: 3 },
  { rewardType: 'Cash', icon: undefined },
])('the icon of a reward of the kind $rewardType', ({ rewardType, icon }) => {
  render(<CarouselCard rewardType={rewardType} />);
  // Without an icon the query gives null, and the optional chain undefined.
  expect(screen.queryByTestId('img_fast_image_digital_coupon_icon')?.props.source).toBe(icon);
});
