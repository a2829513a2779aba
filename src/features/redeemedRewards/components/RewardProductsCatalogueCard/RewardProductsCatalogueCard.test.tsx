/*
 * Checks through a real store and a rendered card that ticking a reward follows the basket's rule
 * on mixing categories in Turkey. The basket starts with two snacks. A snack reward joins it with
 * its full quantity, while a beverage reward is refused without a dialog.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { updateCartAction } from '@/features/basket/actions';
import { item, run, shop } from '@/features/basket/testShop';
import type { FreeGoodReward } from '@/features/orders/types';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { namedTexts } from '@/testing/namedTexts';
import { setMarket } from '@/testing/setMarket';

import { RewardProductsCatalogueCard } from './RewardProductsCatalogueCard';

/**
 * Only id and category vary between the cases; the quantity of 3 is what should turn up in the
 * basket.
 */
const redeemed = (
  id: string,
  categoryType: string,
): FreeGoodReward & { categoryType: string; routeTypeId: string } => ({
  id,
  categoryType,
  routeTypeId: 'van',
  quantity: 3,
  isRewardProduct: true,
  outStock: false,
  orderDate: '',
  orderNumber: '7',
  orderStatus: '',
  cancellationReason: '',
});

test.each([
  { reward: redeemed('nuts_7', 'SNACK'), isTicked: true, lines: ['2 crisps', '3 nuts_7'] },
  { reward: redeemed('cola_7', 'BEVERAGE'), isTicked: false, lines: ['2 crisps'] },
])(
  'in Turkey a basket of snacks holds $lines after a tick on $reward.id, and nobody is asked',
  ({ reward, isTicked, lines }) => {
    // The market comes first, so that the starting basket and the card are both made under its
    // rules.
    setMarket('Turkey');
    const crisps = updateCartAction({ id: 'crisps', item: item('crisps'), quantity: 2 });
    const store = createTestStore({ productCart: run(shop, crisps) });
    render(<RewardProductsCatalogueCard data={reward} translate={namedTexts()} currentLanguageCode="en" />, {
      wrapper: appProviders(store),
    });
    // Kept to prove that a refused tick returns the very same state object, not merely an equal
    // one.
    const before = store.getState().productCart;
    // A function, so that the box is looked up again after the press and its new state is read.
    const box = () => screen.getByTestId(`img_right_container_${reward.id}`);
    fireEvent.press(box());

    const basket = store.getState().productCart;
    expect(basket.productsData.map(({ id, quantity }) => `${quantity} ${id}`)).toEqual(lines);
    expect(box()).toHaveProp('accessibilityState', expect.objectContaining({ checked: isTicked }));
    expect(screen.queryByTestId('go_to_basket_button')).toBeNull();
    if (!isTicked) expect(basket).toBe(before);
  },
);
