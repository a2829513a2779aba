/*
 * Two walks in the Spanish market that both put a product in the basket, one by way of a brand
 * card and one by way of the search. Each opens its own phone and logs in first, and takes the
 * counter card as the sign that the product was added.
 */
import { openPhone } from './openPhone';
import { walkToHome } from './walkToHome';

test('Spain: from a brand to a product in the basket, and the filter sheet', async () => {
  const phone = await openPhone({ market: 'Spain' });
  await walkToHome(phone, '612345101');
  await phone.press('OrderTab');
  await phone.press('pressable_brand_card_bbv_brandCard_101');
  await phone.press(/add_to_basket_btn/);
  await phone.find('vw_text_input_increment_counter_card');
  await phone.press('show_filter_button');
  await phone.find('vw_filter_footer');
});

test('Spain: from a search to a product in the basket', async () => {
  const phone = await openPhone({ market: 'Spain' });
  await walkToHome(phone, '612345101');
  await phone.press('OrderTab');
  await phone.press('btn_header_Search_right');
  await phone.find('txt_emptyBasketTitle');
  // Nothing is typed yet, so no results may show. Otherwise the wait for them below would be met
  // without a search.
  expect(phone.screen.queryByTestId('vw_flatlist_searched_product')).toBeNull();
  await phone.type('textInput_search_header', 'cola');
  await phone.find('vw_flatlist_searched_product');
  await phone.press(/add_to_basket_btn/);
  await phone.find('vw_text_input_increment_counter_card');
});
