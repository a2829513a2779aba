/*
 * Takes an order in Spain from the catalogue to the thank-you page, on a phone rendered by the
 * testing library. The basket is first too small and then large enough, so both answers of the
 * checkout button are met on the way.
 */
import { articleOf, productId } from '@sandbox/world/catalogue/range';

import { openPhone } from './openPhone';
import { walkToHome } from './walkToHome';

test('Spain: from the catalogue through the basket to a placed order', async () => {
  const phone = await openPhone({ market: 'Spain' });
  await walkToHome(phone, '612345101');
  await phone.press('OrderTab');
  await phone.press(
    new RegExp(`^pressable_brand_card_(bbv_brandCard_)?${articleOf('crisps-paprika-40').subCategoryId}$`),
  );
  await phone.press(`product_info_add_to_basket_btn${productId('crisps-paprika-40')}`);

  // What is typed on the product's page counts without a blur.
  await phone.press('pic_redirect_to_proof');
  // The test id sits on an element around the input, so the one that takes `onChangeText` is
  // searched for inside it.
  const quantity = await phone.find('product_proof_change_product_quantity');
  phone.fire.changeText(
    quantity.find(({ props }) => 'onChangeText' in props),
    '2',
  );
  await phone.pressBack();
  await phone.press('BasketTab');
  const count = await phone.find('product_display_count_pricecart_products');
  await phone.until(() => expect(String(count.props.children)).toBe('2'));
  await phone.press('checkout_button');
  await phone.find('txt_alert_title');
  await phone.press('btn_overlay_modal_close');

  // With 2 pieces the checkout button brought an alert; with 6 it goes on to the free offer.
  await phone.type('vw_text_input_increment_counter_card', '6');
  await phone.press('checkout_button');
  await phone.find(`vw_basket_free_offer_main${productId('crisps-salt-40')}`);
  const offer = () => phone.screen.getByTestId('vw_suggested_sku_main_container');
  // The offer must accept touches before its button is pressed.
  await phone.until(() => expect(offer().props.style).toMatchObject({ pointerEvents: 'auto' }));
  await phone.press('btn_GoToBasket');

  await phone.find('vw_title_checkout_summary');
  await phone.press('place_order_button');
  await phone.find('confirm_order_modal_thank_you_text');
  expect(phone.site.requests('POST', '*/order').map(({ status }) => status)).toEqual([200]);
  await phone.press('go_to_homepage_modal');
  await phone.until(() => expect(phone.screen.queryByTestId('vw_checkout_view_container')).toBeNull());
});
