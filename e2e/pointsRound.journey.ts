/*
 * Follows one store's points through signing in, an order, a game, a transfer and a reward, and
 * checks after each step that all places showing them agree. The test keeps its own running
 * balance, which expectBalance moves by the expected change and then compares with Home, the
 * history and the back end. The steps build on each other: each starts from the balance and the
 * screen that the last one left, so none can be moved or dropped alone.
 */
import { settleOrder } from '@sandbox/world/orders/pastOrders/settle';

import { addToBasket, openCheckout, shown } from './fillBasket';
import { lastCode } from './landmarks';
import { follow, openApp } from './openApp';
import { signIn } from './signIn';

/**
 * The minus sign is kept, so "-40 pts" gives -40 and spending can be told from earning. A text
 * without digits gives 0.
 */
const numberIn = (text = '') => Number(text.replace(/[^\d-]/g, ''));

test("a store's points agree on screen, in the history and at the back end, whatever earns or spends them", async () => {
  const { page, site } = await openApp({
    market: 'Poland',
    // The world is changed before the app starts. With no store greeted yet, the sign-in brings
    // its points and their pop-up.
    before: ({ site: { world } }) => {
      for (const user of world.users) user.greetedStores = [];
    },
  });
  const [store, otherStore] = site.world.users[1]?.customer.contact ?? [];
  if (!store || !otherStore) throw new Error('The second user has two stores.');
  const tap = (id: string | RegExp) => shown(page, id).last().click();
  const balanceCard = shown(page, 'txt_points_sub_title').last();
  let balance = store.points ?? 0;
  const otherBalance = otherStore.points ?? 0;

  async function openHistory() {
    await tap('HomeTab');
    await tap('btn_header_right');
    await page.getByText('Historia punktów').click();
    await shown(page, 'vw_points_row').first().waitFor();
  }

  /** From a tab, by way of the history, to Home. */
  async function expectBalance({ change, lastEntry = change }: { change: number; lastEntry?: number }) {
    balance += change;
    // One character that isn't a digit may stand between any two digits, so 1250 is found as
    // "1250" and as "1 250". The blank at the end keeps it from matching the start of a longer
    // number.
    const shownBalance = new RegExp(`^${[...String(balance)].join('\\D?')} `);
    await tap('HomeTab');
    await shown(page, 'vw_home_points_section').getByText(shownBalance).last().waitFor();

    await openHistory();
    const rows = await shown(page, 'vw_points_row').allInnerTexts();
    // The points stand in the last line but one of a row's text.
    const entries = rows.map(row => numberIn(row.split('\n').at(-2)));
    // The values are compared as one object, so a failure shows at once which of the places
    // disagree.
    expect({
      card: numberIn(await balanceCard.innerText()),
      lastEntry: entries[0],
      sumOfEntries: entries.reduce((sum, points) => sum + points),
      backEnd: store?.points,
    }).toEqual({ card: balance, lastEntry, sumOfEntries: balance, backEnd: balance });
    await follow(page, 'Home');
  }

  await signIn(page, '501234202');
  await tap(`store_selection_option_${store.storeId}`);
  await tap('store_selection_next_step');
  await page.getByTestId('login_points_popup').getByTestId('touchable_text_container').click();
  const forSigningIn = 10;
  await expectBalance({ change: forSigningIn });

  // An order's points are promised at the checkout, and come with its delivery.
  await addToBasket(page, 'crisps-salt-40', 12);
  await openCheckout(page);
  const promise = await shown(page, /^system_info_description_card_text_.*checkout_points/)
    .first()
    .innerText();
  // The estimate is read from the screen and not worked out here. The order's confirmation and the
  // later booking must then both match it.
  const estimate = Number(promise.match(/\d+/)?.[0]);
  expect(estimate).toBeGreaterThan(0);
  await tap('place_order_button');
  await page
    .getByTestId('step_description_text')
    .getByText(new RegExp(`\\b${estimate}\\b`))
    .waitFor();
  await tap('go_to_homepage_modal');
  // Placing the order books nothing yet, so the balance stays and the entry for signing in is
  // still the newest.
  await expectBalance({ change: 0, lastEntry: forSigningIn });
  settleOrder(site.world, String(site.world.orders.get(store.storeId)?.[0]?.id), 'delivered');
  // The delivery is settled directly in the world, so the app is loaded anew before the points are
  // looked for.
  await page.reload();
  await expectBalance({ change: estimate });

  await tap('ActivityTab');
  await page.getByText('Gry', { exact: true }).click();
  // The wheel's result is fixed in advance, because the steps below rely on it leading to the
  // quiz.
  site.world.activities.nextSlice = 3;
  await page.getByTestId('btn_play_now_Spin_The_wheel').first().click();
  await tap('wheelOfFortune_spin_btn');
  await tap('confirmation_modal_try_again');
  await page.getByText('Na wysokości oczu', { exact: true }).click();
  await tap('games_quiz_submit');
  // balance is raised only in expectBalance, so it still lacks the 25 points at this moment.
  await page.getByText(`Masz teraz ${balance + 25} pkt`).waitFor();
  await tap('confirmation_modal_try_again');
  await expectBalance({ change: 25 });

  await openHistory();
  await tap('btn_transfer_points');
  await tap('transfer_receiver');
  await tap(`store_selection_option_${otherStore.storeId}`);
  await tap('btn_ConfirmStore');
  await page.getByTestId('transfer_points-input-field').fill('40');
  await tap('btn_transfer');
  await tap('vw_clear_all_no_transfer');
  await page.getByText('Punkty zostały przeniesione').waitFor();
  await tap('confirmation_modal_try_again');
  await expectBalance({ change: -40 });
  // The other store's history isn't opened, so its side of the transfer is checked in the world
  // alone.
  expect(otherStore.points).toBe(otherBalance + 40);

  await tap('redeem_now_btn_101');
  await tap('vw_RewardDetail_AddToBag_btn');
  await tap('vw_checkout_btn');
  const codeField = page.getByTestId('txt_default_number_input_field_code');
  await codeField.waitFor();
  await codeField.fill(lastCode(site));
  await tap(/^pop_verify_default_(number)?_btn_verify$/);
  const boxes = shown(page, 'checkbox_text_terms_and_conditions');
  await boxes.first().waitFor();
  // Each of the boxes shown is ticked before the order is placed, however many there are.
  for (const box of await boxes.all()) await box.click();
  await tap('place_reward_Order_Button');
  await page.getByTestId('confirmation_modal_try_again').nth(1).click();
  await expectBalance({ change: -100 });
});
