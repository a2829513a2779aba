/*
 * Plays reward orders from the sign-in to their outcome, against a sandbox whose world and faults
 * the tests adjust as they go. checkOut prepares the world, signs the first user in, stops at the
 * checkout and hands back helpers bound to that page. The tests then compare what the screen shows
 * with what the site recorded: orders, points, messages and payment updates. The helpers share a
 * count of the codes already used, so a code dialog has to be answered through enterCode, or the
 * next call would take an old message for a new one.
 */
import { endAccessTokens } from '@sandbox/access/accessTokens';
import type { Site } from '@sandbox/serving/site';

import type { Market } from '@/config/markets';

import { comeBackAfter } from './comeBack';
import { addToBasket, shown } from './fillBasket';
import { atRest, landingPage, lastCode } from './landmarks';
import { atLeisure, follow, openApp, restartBeforeAnswer } from './openApp';
import { loginForm, signIn } from './signIn';

/** Signs in with 1,250 points, puts the reward into the bag and checks out. */
async function checkOut(
  market: Market,
  rewardId: number,
  prepare?: (site: Site) => void,
  options?: Parameters<typeof signIn>[2],
) {
  const app = await openApp({
    market,
    before({ site }) {
      const { rewards } = site.world;
      // Only the reward under test stays in the catalogue; bonus rewards and earlier reward orders
      // go too, so that nothing else shows up in lists and checks.
      rewards.catalogue = rewards.catalogue.filter(({ id }) => id === rewardId);
      rewards.bonusRewards = [];
      site.world.rewardOrders.clear();
      // Runs last, so that a test can override what was set above, and before the sign-in, so that
      // the app loads the changed world.
      prepare?.(site);
    },
  });
  const { page, site } = app;
  // A reference into the world, not a copy of the points: balance() gives them as they stand at
  // the time of the call.
  const customer = site.world.users[0]?.customer;
  const tap = (id: string | RegExp) => shown(page, id).last().click();
  const codeField = page.getByTestId('txt_default_number_input_field_code');
  // How many messages in the outbox have been answered so far. It is what tells a fresh code from
  // the previous one.
  let codesUsed = 0;

  async function goToCheckout() {
    await page.getByTestId('home_view_header').waitFor();
    await atLeisure(page);
    await tap(`redeem_now_btn_${rewardId}`);
    await tap('vw_RewardDetail_AddToBag_btn');
    await tap('vw_checkout_btn');
  }
  await signIn(page, customer?.phone ?? '', options);
  await goToCheckout();

  return {
    ...app,
    tap,
    /** From Home. */
    goToCheckout,
    // Hidden matches are dropped, so the same text on a screen that is out of view does not count.
    see: (text: string | RegExp) => page.getByText(text).filter({ visible: true }).first().waitFor(),
    balance: () => customer?.contact[0]?.points,
    // A request carries a list of orders, which is flattened here. Refused requests are included,
    // so this counts what was sent and not what was accepted.
    orders: () => site.requests('POST', 'main-v2/order').flatMap(({ body }) => body),
    // The test id is the prefix plus the key: 'txt_address_' with postalCode fills
    // txt_address_postalCode.
    async fill(prefix: string, values: Record<string, string>) {
      for (const [name, value] of Object.entries(values)) await page.getByTestId(prefix + name).fill(value);
    },
    async enterCode() {
      // Waits for a message beyond those already used. With one used, it goes on when the outbox
      // holds two, and takes the newest.
      while (site.outbox.length === codesUsed) await page.waitForTimeout(50);
      codesUsed = site.outbox.length;
      await page.waitForTimeout(400); // until the dialog before it begins to fade
      await atRest(page);
      await codeField.fill(lastCode(site));
      // Fits the dialog with and without 'number' in its id; without it two underscores meet, as
      // in pop_verify_default__btn_verify.
      await tap(/^pop_verify_default_(number)?_btn_verify$/);
    },
    async acceptTerms() {
      const boxes = shown(page, 'checkbox_text_terms_and_conditions');
      // all() does not wait and would give an empty list on a page that is not drawn yet, so the
      // first box is awaited.
      await boxes.first().waitFor();
      for (const box of await boxes.all()) await box.click();
    },
    async place() {
      await atLeisure(page); // the button moves from the end of the page to the window's as soon as the page is measured
      await tap('place_reward_Order_Button');
    },
    /** The main button of the success popup, or the second one. */
    leavePopup: (button: 0 | 1) => page.getByTestId('confirmation_modal_try_again').nth(button).click(),
  };
}

const street = { name: 'Aroha Smith', phone: '0219876543', addressLine: 'Queen Street', buildingNumber: '12' };

test('a gift goes to a new address, once for a double tap, and then stands in the history', async () => {
  const { page, tap, see, fill, enterCode, leavePopup, orders, balance } = await checkOut('NewZealand', 106);
  await enterCode();
  await tap('add_address');
  await fill('txt_address_', { ...street, district: 'Ponsonby', city: 'Auckland', province: 'Auckland' });
  // Everything but the postal code is filled in, and that alone has to keep the button disabled.
  expect(await page.getByTestId('btn_save_address').getAttribute('aria-disabled')).toBe('true');
  await fill('txt_address_', { postalCode: '1011' });
  await tap('btn_save_address');

  await shown(page, 'checkbox_text_terms_and_conditions').first().click();
  // The ticked box is not enough: the form behind the link has to be accepted as well before the
  // order can be placed.
  expect(await shown(page, 'place_reward_Order_Button').last().getAttribute('aria-disabled')).toBe('true');
  await page.getByText('preliminary information form').click();
  await page.getByText('Accept', { exact: true }).click();
  await shown(page, 'place_reward_Order_Button').last().dblclick();
  await see('Your gift is on its way!');
  // toEqual on the whole list, so the double tap must have sent a single order. The phone in
  // soldTo is not the one typed with the address, which was 0219876543.
  expect(orders()).toEqual([
    {
      orderType: 'REWARDS',
      orderDate: expect.any(String),
      totalPoints: 300,
      browserCart: true,
      cartItems: [{ id: 106, quantity: 1, deliveryMethod: 'Shipment' }],
      beneficiary: {},
      soldTo: expect.objectContaining({
        addressLine1: 'Queen Street',
        district: 'Ponsonby',
        phoneNumber: '0211234101',
      }),
    },
  ]);
  // 1250 points less the 300 of the reward.
  expect(balance()).toBe(950);

  await leavePopup(0);
  await page.getByTestId('vw_reward_history_list').getByText('Backpack').waitFor();
  await tap('btn_header_left');
  await shown(page, 'total_reward_points_number').last().getByText('950').waitFor();
  await shown(page, 'txt_no_product_text').last().waitFor();
});

test('a digital card needs its format, its holder and its own terms', async () => {
  const { page, site, fill, enterCode, acceptTerms, leavePopup, orders } = await checkOut('Thailand', 112);
  await enterCode();
  const button = shown(page, 'place_reward_Order_Button').last();
  expect(await button.getAttribute('aria-disabled')).toBe('true');
  await shown(page, 'vw_radio_btn_container').first().click();
  await fill('txt_input_field_', { id: 'B2946318Q' });
  await acceptTerms();
  // Format, id number and terms are given by now; the date of birth is still missing and has to
  // hold the order back.
  expect(await button.getAttribute('aria-disabled')).toBe('true');
  await page.getByTestId('txt_input_field_id_DOB-container').click();
  // Only the day is chosen, and month and year stay as the picker offers them. The check below
  // therefore fixes no more than '01' and a year that begins with 20.
  await page.getByText('1', { exact: true }).last().click();
  await page.getByText('ใช้', { exact: true }).click();
  await button.click();
  await leavePopup(1);

  // Expected twice: in the order that was sent, and as the newest entry among the terms the
  // customer has accepted.
  const termsAccepted = [{ contentId: 'visa-terms-and-conditions', version_number: 1 }];
  expect(orders()).toMatchObject([
    { soldTo: { IDNumber: 'B2946318Q', DOB: expect.stringMatching(/^01-.+-20\d\d$/) }, termsAccepted },
  ]);
  expect(site.world.users[0]?.customer.termsAccepted.slice(-1)).toMatchObject(termsAccepted);
  await shown(page, 'btn_header_right').waitFor();
  await shown(page, 'redeem_now_btn_112').waitFor();
});

/**
 * The blank after the name has to stay: the order is expected to carry 'Ana Silva' without it.
 */
const ana = { mobile: '3001112233', name: 'Ana Silva ', tax_id: '52123456' };

test('cash goes to a beneficiary, who was removed and brought back', async () => {
  const { page, site, tap, see, fill, enterCode, acceptTerms, orders, balance, place } = await checkOut(
    'Colombia',
    118,
  );
  await tap('RewardOrderAlternateBeneficiary_right_arrow_button');
  await fill('txt_beneficiary_', ana);
  await tap('btn_save_beneficiary');
  // The first attempt to save goes without the terms and has to be answered with this message.
  await see('Acepta los términos y condiciones');
  await tap('dropdown_beneficiary_id_type-value');
  await tap('dropdown_beneficiary_id_type-item-PA');
  await tap('checkbox_beneficiary_terms');
  await tap('btn_save_beneficiary');
  await enterCode();
  // One message so far, and it went to the beneficiary's phone.
  expect(site.outbox.map(({ to }) => to)).toEqual(['3001112233']);

  // Removes the beneficiary and takes that back at once; the order further down has to carry the
  // same details as before.
  await tap('edit_beneficiary');
  await tap('vw_clear_all_yes_edit_profile_view');
  await page.getByText('Deshacer').click();
  await see('Ana Silva (beneficiario)');
  await page.getByTestId('vw_vendor_inner_container_Punto Cerca').getByTestId('vw_radio_btn_container').click();
  await tap('RewardOrderSummary_continue_btn');
  await enterCode();
  await acceptTerms();
  await place();
  await shown(page, 'place_reward_ConfirmationModalPopup').waitFor();

  const beneficiary = {
    beneficiaryPhoneNumber: '3001112233',
    beneficiaryName: 'Ana Silva',
    beneficiaryIdType: 'PA',
    beneficiaryIdNumber: '52123456',
  };
  expect(orders()).toMatchObject([{ vendorId: 'Punto Cerca', totalPoints: 200, beneficiary }]);
  // 1250 points less 200.
  expect(balance()).toBe(1050);
});

test('two people share a phone: nobody reads the other’s password, or is offered who gets the other’s cash', async () => {
  const { page, site, tap, fill, enterCode, expectErrors, goToCheckout } = await checkOut('Colombia', 118);
  await tap('RewardOrderAlternateBeneficiary_right_arrow_button');
  await fill('txt_beneficiary_', ana);
  await tap('dropdown_beneficiary_id_type-value');
  await tap('dropdown_beneficiary_id_type-item-PA');
  await tap('checkbox_beneficiary_terms');
  await tap('btn_save_beneficiary');
  // The recipient is saved, and then the back end ends the session.
  expectErrors(/status of 401/);
  // Has to be in place before the code is entered, because confirming it is what sends the account
  // update that fails.
  site.faults = [{ method: 'PUT', path: '*/account', kind: 'fail', status: 401 }];
  await enterCode();
  await page.getByTestId('vw_close_container').click();
  site.faults = [];

  const { phone, password, submit } = loginForm(page);
  expect(await password.inputValue()).toBe('');
  // Looked up by a mark in the world, so the test does not depend on a phone number.
  const secondUser = site.world.users.find(({ accountRefusal }) => accountRefusal === '117')?.customer.phone ?? '';
  await phone.fill(secondUser);
  await password.fill('Snacks2024');
  await page.getByTestId('vw_remember_me').click();
  await submit.click();
  await goToCheckout();
  // The arrow for adding a beneficiary is offered again, so the one the first user saved is not
  // shown to the second.
  await shown(page, 'RewardOrderAlternateBeneficiary_right_arrow_button').waitFor();

  await page.reload();
  await tap('btn_header_right');
  await tap('log-in-image');
  await page.getByTestId('confirmation_modal_try_again').first().click();
  await landingPage(page).click();
  await page.locator(`input[value="${secondUser}"]`).waitFor();
  // The remembered password is filled in but stays masked, and the page has no password icon
  // beside it.
  expect([await password.inputValue(), await password.getAttribute('type')]).toEqual(['Snacks2024', 'password']);
  expect(await page.getByTestId(/password_icon_for/).count()).toBe(0);
});

test('another number counts after two codes, and only when the account has taken it', async () => {
  const { page, site, tap, see, fill, enterCode, expectErrors } = await checkOut('Brazil', 118);
  expectErrors(/status of 500/);
  // Saving takes two codes in a row. enterCode waits for a new message each time, so the second
  // call cannot type the first code again.
  async function save() {
    await tap('btn_save_changes');
    await enterCode();
    await enterCode();
  }
  await tap('RewardOrderAlternateNumber_right_arrow_button');
  await fill('input_txt_', { phone_number: '11900001777' });
  // The first attempt passes both codes and fails only at the account itself. After that the same
  // number, still in its field, is saved without the fault.
  site.faults = [{ method: 'PUT', path: '*/account', kind: 'fail', status: 500 }];
  await save();
  await tap('min_order_description_card_close_image_touchable');
  site.faults = [];
  await save();

  await tap('vw_radio_btn_container');
  await tap('RewardOrderSummary_continue_btn');
  // The last three digits of 11900001777, with an X for each of the eight before them.
  await see('XXXXXXXX777');
  await enterCode();
  await page.getByTestId('vw_reward_point_container').getByText('11900001777').waitFor();
  // The last two messages are the second code of the successful save, which goes to the new
  // number, and the code for the order, which goes to 11987654101.
  expect(site.outbox.slice(-2).map(({ to }) => to)).toEqual(['11900001777', '11987654101']);
});

test('in Turkey missing points are paid in money: cancelled, declined, and then paid', async () => {
  const { page, site, tap, see, fill, enterCode, orders, balance, expectErrors, place } = await checkOut(
    'Turkey',
    107,
    ({ world }) => {
      // Too few points for the reward, so that the rest, 42.00, has to be paid in money.
      Object.assign(world.users[0]?.customer.contact[0] ?? {}, { points: 250 });
    },
  );
  // Frame locators are resolved anew at each use, so these serve every payment page that the test
  // opens.
  const payment = page.frameLocator('[title=webView_payment_gateway]').frameLocator('#myiFrame');
  // Updates refused with 401 are left out, as one may be sent in vain once the session has run
  // out.
  const updates = () =>
    site.requests('POST', 'main/order/update').flatMap(({ status, body }) => (status === 401 ? [] : [body]));
  async function placeUnpaid() {
    await place();
    await payment.getByText('₺42,00').last().waitFor();
    // The points are gone as soon as the payment page is open, before any money is paid.
    expect(balance()).toBe(0);
  }
  async function pressBack() {
    await tap('vw_headerTitle_text'); // takes the keys away from the frame
    await page.keyboard.press('Escape');
  }
  async function checkOutAgain() {
    // Seeing 250 again shows that the order which came to nothing has given its points back. The
    // reward is still in the bag.
    await shown(page, 'total_reward_points_number').last().getByText('250').waitFor();
    await tap('vw_reward_bag');
    await tap('vw_checkout_btn');
    await enterCode();
  }

  await enterCode();
  await tap('add_address');
  await fill('txt_address_', { ...street, socialId: '12345678901', postalCode: '34710' });
  expect(await page.getByTestId('vw_input_error_text').count()).toBe(0);
  // The levels are chosen in the order written here. Inside the loop, place is the name of a town
  // or quarter and hides the helper of that name.
  for (const [level, place] of Object.entries({ city: 'İstanbul', province: 'Kadıköy', district: 'Göztepe' })) {
    await tap(`dropdown_address_${level}-value`);
    await tap(`dropdown_address_${level}-item-${place}`);
  }
  await tap('btn_save_address');
  await placeUnpaid();
  await payment.getByText('Ön bilgilendirme formu').click();
  await payment.locator('#pay').waitFor({ state: 'hidden' });
  // The first step back only closes the form and returns to the payment, with no update sent. The
  // second one, below, leaves the payment and cancels the order.
  await pressBack();
  await payment.locator('#pay').waitFor();
  expect(updates()).toEqual([]);
  await pressBack();

  await checkOutAgain();
  await placeUnpaid();
  await payment.locator('#decline').click();
  await tap('vw_clear_all_no_cmp_reward_order_summary');

  await checkOutAgain();
  await placeUnpaid();
  // The session runs out while the user looks for the bank's code elsewhere.
  expectErrors(/status of 401/);
  site.world.identity.sessions = [];
  await comeBackAfter(page, 45);
  await payment.locator('#pay').click();
  await see(/R&B\*RW\d{4}-11\*/);

  // The key isResereved is spelt the way the request carries it and has to match letter by letter.
  const order = {
    isResereved: true,
    pointDeduction: 250,
    topUpPaymentAmount: '42.00',
    soldTo: { socialId: '12345678901', city: 'İstanbul', district: 'Göztepe' },
  };
  // One order each for the payment that was cancelled, the one that was declined and the one that
  // went through.
  expect(orders()).toMatchObject([order, order, order]);
  // The last update may come after the success is on the screen, so the check waits until no
  // reservation is left.
  while (site.world.rewards.reservations.size > 0) await page.waitForTimeout(50);
  expect(updates()).toEqual([
    { orderId: expect.any(String), errors: null },
    expect.objectContaining({ status: 'failed', errors: [expect.objectContaining({ statusCode: '402' })] }),
    expect.objectContaining({ status: 'success', errors: null }),
  ]);
  // The points stay spent this time, as the order was paid.
  expect(balance()).toBe(0);
  await see(/R&B\*RW\d{4}-11\*/);
});

test('a reserved order goes on to its payment page at the same price, whenever the app has ended', async () => {
  const home = { name: 'Ayşe Kaya', addressLine1: 'Çınar Sokak 5', city: 'İstanbul', position: 0 };
  const prepare = ({ world }: Site) => {
    const { customer } = world.users[0] ?? {};
    Object.assign(customer ?? {}, { customAddresses: [home] });
    Object.assign(customer?.contact[0] ?? {}, { points: 250 });
  };
  const app = await checkOut('Turkey', 107, prepare, { remember: false });
  const { page, site, tap, see, enterCode, orders, balance, place, expectErrors } = app;
  const payment = page.frameLocator('[title=webView_payment_gateway]').frameLocator('#myiFrame');
  // Leads from any screen with tabs back to the payment page. One order and no points left mean
  // that the reserved order was taken up again, with no second one placed.
  async function goOn() {
    await tap('RewardsTab');
    await page.getByText('Ödül kataloğu').click();
    await tap('vw_reward_bag');
    await tap('vw_checkout_btn');
    await enterCode();
    await payment.getByText('₺42,00').last().waitFor();
    expect(await payment.locator('dl').textContent()).toMatch(/Ayşe Kaya.*Çınar Sokak 5/);
    expect([orders().length, balance()]).toEqual([1, 0]);
  }
  await enterCode();
  // The app restarts before it hears the answer to its order, but the site has the order by then,
  // as goOn confirms.
  await restartBeforeAnswer(page, /\/order$/, place);
  await goOn();
  // Who has left the payment for another page is led on from there like anyone.
  await atLeisure(page);
  await follow(page, 'SettingNotificationView');
  // The account update is answered a second late, so it may still be under way when the next page
  // opens.
  site.faults = [{ method: 'PUT', path: '*/account', kind: 'late', seconds: 1 }];
  await tap('vw_sms_setting_switch_btn_off');
  await follow(page, 'PointsBreakdown');
  await see('Puan geçmişi');
  site.faults = [];
  await page.reload();
  await goOn();
  // The session runs out in the bank's app, and the payment ends before the user is back.
  expectErrors(/status of 401/);
  endAccessTokens(site.world.identity);
  await comeBackAfter(page, 5, async () => {
    // The wait begins before the click, and the update is awaited inside the absence, so the
    // payment is over before the user is back.
    const update = page.waitForResponse(/order\/update/);
    await payment.locator('#pay').click();
    await update;
  });
  await see(/R&B\*RW\d{4}-11\*/);
  await atLeisure(page);
  // Checked a second time once the page has settled, because the success must not be replaced by
  // something that loads later.
  await see(/R&B\*RW\d{4}-11\*/);
});

test('a reward order that ends in the pocket shows its success after a long absence, and after the next one', async () => {
  const { page, site, acceptTerms, orders, place } = await checkOut('Portugal', 109);
  const success = page.getByTestId('place_reward_ConfirmationModalPopup');
  await acceptTerms();
  // The answer is held back for three seconds so that it arrives while the user is away.
  site.faults = [{ method: 'POST', path: '*/order', kind: 'late', seconds: 3 }];
  await place();
  await comeBackAfter(page, 45);
  await success.waitFor();
  await comeBackAfter(page, 45);
  await atLeisure(page);
  // isVisible answers at once, so the page has to settle first. One order in the list then shows
  // that coming back sent nothing again.
  expect(await success.isVisible()).toBe(true);
  expect(orders()).toHaveLength(1);
});

test('an order of what has just sold out says so, takes it out of the bag, and costs no points', async () => {
  const { page, site, tap, see, acceptTerms, orders, balance, place } = await checkOut('Portugal', 109);
  await acceptTerms();
  // The stock runs out only now, with the checkout already open, so the app learns of it from the
  // answer to its order.
  for (const reward of site.world.rewards.catalogue) reward.stock = 0;
  await place();
  await see(/esgot/);
  await tap('vw_clear_all_no_cmp_reward_order_summary');
  await shown(page, 'vw_flatlist_rewards_cat').waitFor();
  await shown(page, 'txt_total_product_text').last().waitFor({ state: 'hidden' });
  // The order for 500 points was sent, yet the balance below is still the full 1250.
  expect(orders()).toMatchObject([{ totalPoints: 500 }]);
  expect(balance()).toBe(1250);
});

test('a redeemed product waits in the basket as a free good', async () => {
  const { page, tap, enterCode, acceptTerms, place } = await checkOut('Poland', 102);
  await enterCode();
  await acceptTerms();
  await place();
  await page.getByTestId('rn_modal').getByTestId('vw_arrow_button_register').click();
  await page.getByText('Koszyk jest pusty').waitFor();
  // The basket counts as empty while it holds nothing but the redeemed product; the reward card is
  // looked for once an ordinary product is in.
  await addToBasket(page, 'crisps-salt-40', 1);
  await tap('BasketTab');
  await shown(page, /^vw_basket_rewards_available_card_container/).waitFor();
});
