/*
 * Adds a second store to a Polish account and waits until the app shows it by its id. The ids
 * typed in are those of a newcomer in the sandbox's own data.
 */
import { openPhone } from './openPhone';
import { walkToHome } from './walkToHome';

test('Poland: from the store’s details to a second store, which the header then offers', async () => {
  const phone = await openPhone({ market: 'Poland' });
  const { site, screen, find, press, type, until } = phone;
  // Without a newcomer both ids are empty texts, so this line itself does not throw.
  const { taxId = '', storeId = '' } = site.world.newcomers[0]?.stores[0] ?? {};
  await walkToHome(phone, '501234101');
  await press('btn_header_right');
  await press(/^Mój sklep_account_menu_row_section/);
  await find('vw_user_imagevw_store_image');

  await press('vw_btn_add_store');
  await type('txt_input_field_id', taxId);
  await type('txt_login_field_sap_number', storeId);
  await press('vw_registration_welcome_step1_btn_inner');
  await press('test-onPickerClick');
  await press(`store_selection_option_${storeId}`);
  await press('btn_ConfirmStore');
  await find('login_points_popup');
  await press('touchable_text_container');
  // `getByTestId` throws for no match and for several, so this waits until exactly one element has
  // the store's id.
  await until(() => expect(screen.getByTestId(`vw_store_info_storeid_${storeId}`)).toBeTruthy());
});
