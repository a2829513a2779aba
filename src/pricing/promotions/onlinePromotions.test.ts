/*
 * Checks how online discounts are marked on promotions, including which objects are shared with
 * the input.
 */
import { applyOnlineFixedDiscountOnPromotion } from './onlinePromotions';

test('promotions are marked in place and come back in a new list; the last content for one counts', () => {
  const promotions = [{ id: 1 }, { id: 2 }];
  const contents = [
    { promotionID: 1, hideBanner: true },
    { promotionID: 2, hideBanner: true },
    { promotionID: 2, hideBanner: false },
  ];
  const marked = applyOnlineFixedDiscountOnPromotion(contents, promotions);
  // Promotion 2 stays unmarked because its later content, with hideBanner false, replaces the
  // earlier one.
  expect(marked).toEqual([{ id: 1, isOnlineFixedPromo: true }, { id: 2 }]);
  expect(marked).not.toBe(promotions);
  expect(marked[0]).toBe(promotions[0]);
  expect(applyOnlineFixedDiscountOnPromotion([], promotions)).toBe(promotions);
});
