/*
 * Registers a new customer in Chile with the tax id, store and mobile of a newcomer in the
 * sandbox's data. The code comes from the messages that the site sent.
 */
import { openPhone } from './openPhone';

test('Chile: from the RUT to an account', async () => {
  const { site, find, press, type, until } = await openPhone({ market: 'Chile' });
  const { taxId = '', storeId = '', mobile = '' } = site.world.newcomers[2]?.stores[0] ?? {};
  await press('btn_register_text');
  await type('rut-input-field-input-field', taxId);
  await type('customer-id-field-input-field-input-field', storeId);
  await press('next-step-button');
  await type('txt_mobile_verification', mobile);
  await press('vw_send_code_btn_inner');
  // `type` waits for the field too, but its arguments are worked out before it begins. Without
  // this wait the outbox would be read too early.
  await find('txt_default_number_input_field_code');
  await type('txt_default_number_input_field_code', site.outbox.at(-1)?.text.match(/\d{6}/)?.[0] ?? '');
  await press('pop_verify_default__btn_verify');

  await find('vw_list_footer');
  await type('txt_input_field_name', 'Ada');
  await type('txt_input_field_surname', 'Paz');
  await press('registration_checkbox_text_terms_and_conditions');
  await press('registration_checkbox_text_privacy_policy');
  await press('user_detail_next_step');
  await type('txt_create_password', 'Crisps2025');
  await type('txt_create_confirm_password', 'Crisps2025');
  await press('btn_create_password');
  // An empty list means that the app has not asked for the new store's points yet.
  await until(() => expect(site.requests('GET', `main/points/${storeId}`)).not.toEqual([]));
});
