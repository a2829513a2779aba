/*
 * Checks the wording of the popup and the effect of its cancel button. The first table calls
 * headerOf and bodyOf directly with a market and a popup kind; the second renders the popup and
 * records which callback a press reaches. A key that is not listed in the translations is expected
 * back as its own name, which shows which text was chosen.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { CountrySiteId, type Market } from '@/config/markets';
import { namedTexts } from '@/testing/namedTexts';

import { bodyOf, headerOf, type PopUpSubject } from './popUpTexts';
import { SuggestedOrderPopUp } from './SuggestedOrderPopUp';

const translate = namedTexts({
  Easyorders_one_click_order: 'Order {categoryType}',
  Already_In_Basket_Snacks: 'snacks',
  Easyorders_express_order: 'Express',
  Easyorders_switching_category_title: 'Switch',
  Easyorders_express_order_message: '{quantity} for {price}',
  Easyorders_express_order_so_message: 'Suggested: {quantity}',
  Easyorders_switching_category_message_replacement: 'To <b>{categoryName}</b>',
});

// A count of 0 selects the text without a recommendation, while "999+" counts as units and is
// filled in as written. In the Mexico row the category name is escaped but the bold tags of the
// template survive.
test.each<[Market, PopUpSubject['PopupType'], Partial<PopUpSubject>, string, string]>([
  ['Spain', 'ExpressOrder', { count: 0 }, 'Express', 'Easyorders_No_Recommendation'],
  ['Spain', 'SOExpressOrder', { count: '999+', totalAmount: 'R$ 5' }, 'Express', '999+ for R$ 5'],
  ['Turkey', 'SOExpressOrder', { count: 12 }, 'Order snacks', 'Suggested: 12'],
  ['Mexico', 'SwitchingCategory', { extraData: { categoryName: 'A&<i>' } }, 'Switch', 'To <b>A&amp;&lt;i&gt;</b>'],
  ['Chile', 'SwitchingCategory', {}, 'Express', 'Easyorders_switching_category_message'],
  ['Chile', 'AddingProductsFromOtherCategory', {}, 'Switch', 'Easyorders_switching_category_message'],
])('%s, %s', (market, PopupType, more, header, message) => {
  const subject = { PopupType, translate, API_SITE_ID: CountrySiteId[market], ...more };
  expect([headerOf(subject), bodyOf(subject).message]).toEqual([header, message]);
});

test.each([
  { kind: 'ExpressOrder', called: 'continue', hasBadge: true },
  { kind: 'RepeatExpressOrder', called: 'dismiss', hasBadge: false },
] as const)('cancelling $kind calls $called', ({ kind, called, hasBadge }) => {
  // The whole list is compared, so a callback that runs twice, or the other one running as well,
  // fails the test.
  const calls: string[] = [];
  render(
    <SuggestedOrderPopUp
      visible
      PopupType={kind}
      count="999+"
      translate={translate}
      API_SITE_ID={CountrySiteId.Spain}
      onContinueShoppingClick={() => calls.push('continue')}
      onDismiss={() => calls.push('dismiss')}
    />,
  );
  fireEvent.press(screen.getByTestId('btn_ContinueShoppingBtn'));
  expect([calls, screen.queryByText('999+') !== null]).toEqual([[called], hasBadge]);
});
