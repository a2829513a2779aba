/*
 * Walks through the rewards of three markets: a coupon in Spain, a payment page in Turkey, a
 * target and a campaign in Poland. The first two share `walkToOrder`, which logs in, confirms a
 * code and places the order. It returns the phone together with a reader of the points, which come
 * from the site's data and not from the screen.
 */
import { openPhone } from './openPhone';
import { walkToHome } from './walkToHome';

async function walkToOrder(market: 'Spain' | 'Turkey', mobile: string) {
  const phone = await openPhone({ market });
  const { site, screen, find, press, type, fire } = phone;
  await walkToHome(phone, mobile);
  await press('redeem_now_btn_101');
  await press('vw_RewardDetail_AddToBag_btn');
  await press('vw_checkout_btn');
  await find('txt_default_number_input_field_code');
  await type('txt_default_number_input_field_code', site.outbox.at(-1)?.text.match(/\d{6}/)?.[0] ?? '');
  await press('pop_verify_default__btn_verify');
  await find('checkbox_text_terms_and_conditions');
  // The boxes share one id, and `press` would reach only the first of them.
  for (const box of screen.getAllByTestId('checkbox_text_terms_and_conditions')) fire.press(box);
  await press('place_reward_Order_Button');
  // A function, so that each call reads the points of that moment.
  return { ...phone, balance: () => site.world.users[0]?.customer.contact[0]?.points };
}

test('Spain: from Home to a redeemed coupon and on to the history', async () => {
  const { screen, until, find, press, balance } = await walkToOrder('Spain', '612345101');
  await until(() => screen.getByText(/RW\d{4}-11/));
  expect(balance()).toBe(1160);
  await press('confirmation_modal_try_again');
  await find('vw_reward_history_list');
});

test('Turkey: the payment page gets the order once, and the back button frees its points', async () => {
  const { find, fire, until, pressBack, balance } = await walkToOrder('Turkey', '5321234101');
  const page = await find('webView_payment_gateway');
  const loaded = { nativeEvent: { data: '{"eventName":"onLoadIFrame"}', url: 'about:blank' } };
  fire(page, 'message', loaded);
  // The page reports its loading a second time, yet the check below allows only one script with
  // the order.
  fire(page, 'message', loaded);
  expect(page.props.scripts).toEqual([expect.stringMatching(/^initiateWebView\(\{.*"totalPaidPoints":100\b/)]);
  expect(balance()).toBe(1160);
  await pressBack();
  // The order held 100 points, so going back raises the balance from 1160 to 1260.
  await until(() => expect(balance()).toBe(1260));
  await find('vw_flatlist_rewards_cat');
});

test('Poland: a monthly target is joined, and a campaign shows its conditions and its products', async () => {
  const phone = await openPhone({ market: 'Poland' });
  await walkToHome(phone, '501234101');
  await phone.press('RewardsTab');
  await phone.press('btn_monthly_target_join');
  await phone.press('btn_target_campaign_conditions_vw_campaign');
  await phone.press('btn_campaign_conditions_close');
  await phone.press('btn_target_campaign_products_vw_campaign');
  await phone.find('vw_flatlist_campaign_products');
});
