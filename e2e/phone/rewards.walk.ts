import { openPhone } from './openPhone';
import { walkToHome } from './walkToHome';

test('Poland: from the rewards on Home through the catalogue and the bag to the code', async () => {
  const phone = await openPhone({ market: 'Poland' });
  await walkToHome(phone, '501234101');
  await phone.press('redeem_now_btn_201');
  await phone.find('reward_proof_primary_title');
  await phone.press('btn_header_left');
  await phone.press('vw_btn_showall_brands');
  await phone.press('RewardCatalog_redeem_now_btn_106');
  await phone.press('vw_RewardDetail_AddToBag_btn');
  await phone.press('vw_checkout_btn');
  await phone.find('txt_default_number_input_field_code');
});

test('Poland: the redeemed rewards open', async () => {
  const phone = await openPhone({ market: 'Poland' });
  await walkToHome(phone, '501234101');
  await phone.press('btn_header_right');
  await phone.press(/Moje nagrody_account_menu_row_section/);
  await phone.press('icon-down');
  await phone.find(/^vw_reward_history_counponInfo_/);
});
