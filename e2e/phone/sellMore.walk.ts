/*
 * One walk through several challenges of the activity tab and on to a tip. It opens a thumbnail,
 * uses its screen and goes back before the next, so the order of the steps matters. `pressBack`
 * sends its event at once, and the press or find after it waits for the screen that follows.
 */
import { productId } from '@sandbox/world/catalogue/range';

import { openPhone } from './openPhone';
import { walkToHome } from './walkToHome';

test('the screens of the challenges and the tips', async () => {
  const phone = await openPhone({ market: 'Poland' });
  const { press, find, pressBack } = phone;
  await walkToHome(phone, '501234101');
  await press('ActivityTab');

  await press('musthaves_thumbnail_container_product-group_3');
  await press('btn_order_now');
  await press(/^hero_sku_product_add_to_basket_btn/);
  await press('btn_overlay_modal_close');
  pressBack();
  await press('musthaves_thumbnail_container_product-layered_2');
  await find(`vw_product_info_container_${productId('biscuits-oat-75')}`);
  pressBack();

  await press('availability_thumbnail_container_Snacks Racks With Min Threshold_0');
  await press('button_check_rack');
  await press('rack_cooler_btn_check_display');
  await press('btn_modal_close_racks_and_coolers');
  // There are two screens to leave here. The wait between the two steps back makes sure that the
  // first has arrived before the second is sent.
  pressBack();
  await find('button_check_rack');
  pressBack();

  await press('availability_thumbnail_container_Cooler Shelf Participation_0');
  await press('btn_view_monthly_progress');
  await press('trouble_login_close_button');
  pressBack();
  await press('firstpositionchallenge_thumbnail_container__0');
  await find('vw_first_position_carousel_index');
  pressBack();

  await press('bt_recommendation_more');
  await find('carousel-announcements-text-tip-pairs');
});
