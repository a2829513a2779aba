/*
 * Sends a support ticket from the floating help button and opens its details, then compares it
 * with what the site has stored. The mobile for the log-in is that of the first user in the site's
 * data.
 */
import { openPhone } from './openPhone';
import { walkToHome } from './walkToHome';

test('Mexico: from the help sheet to a ticket and its details', async () => {
  const phone = await openPhone({ market: 'Mexico' });
  const { site, find, press, type } = phone;
  await walkToHome(phone, site.world.users[0]?.customer.phone ?? '');
  await press('btn_floating_help');
  await press('svg_image_Atención al cliente');
  await press('customer_support_modal_try_again');
  await press('rb_selection');
  await press('dropDownPress');
  await press('provider-item-1');
  await press('closeIcon');
  await type('txtInput_ticket_description', 'Llegó abierto.');
  await press('checkout_button');
  await press('btn_overlay_modal_close');
  await press('pressable_customer_support_card_customer_support_card_1002');
  await find('category_card_title_');
  // The last ticket is the one just sent. `toMatchObject` leaves its other fields open.
  expect(site.world.support.tickets.at(-1)).toMatchObject({ reason: 11, description: 'Llegó abierto.' });
});
