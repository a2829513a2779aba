/*
 * Logs in as the first user in the site's data and goes through the account menu to the orders,
 * where the chart and then an order's price lines must show.
 */
import { openPhone } from './openPhone';
import { walkToHome } from './walkToHome';

test('Mexico: from the account past the chart to the lines of an order', async () => {
  const phone = await openPhone({ market: 'Mexico' });
  await walkToHome(phone, phone.site.world.users[0]?.customer.phone ?? '');
  await phone.press('btn_header_right');
  await phone.press('Tus pedidos_account_menu_row_section');
  await phone.find('vw_weekly_chart');
  await phone.press('btn_order_products');
  await phone.find(/^txt_order_line_price_/);
});
