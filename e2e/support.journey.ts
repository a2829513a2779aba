/*
 * Covers the ways to get help: support tickets, their ratings, the questions and answers, and the
 * feedback form. Most tests begin with openAs, which opens a market and signs an owner in, and
 * returns the app together with the owner's ids. They then work through the page and compare the
 * result with the requests or the world that the sandbox keeps. Where a test changes that world
 * behind the app's back, it reloads or returns to the page so that the app reads it again.
 */
import { closeTicket } from '@sandbox/world/support/support';
import type { Locator, Page } from 'playwright-core';

import type { Market } from '@/config/markets';

import { comeBackAfter } from './comeBack';
import { shown } from './fillBasket';
import { closeError } from './landmarks';
import { atLeisure, openApp } from './openApp';
import { signIn } from './signIn';

/**
 * Derived from openApp, so the helpers follow whatever it returns.
 */
type App = Awaited<ReturnType<typeof openApp>>;

/** Signs in at the owner's first store, and tells the ids of all. */
async function signInAs({ page, site }: App, number: string, remembered?: string) {
  // The last digits are enough to find an owner: '101' matches a phone that ends in 101.
  const owner = site.world.users.find(({ customer }) => customer.phone.endsWith(number))?.customer;
  const storeIds = owner?.contact.map(({ storeId }) => storeId) ?? [];
  await signIn(page, { mobile: owner?.phone ?? '', remembered });
  // The choice of a store is expected only from owners with more than one; others go straight to
  // Home.
  if (storeIds.length > 1) {
    await page.getByTestId(`store_selection_option_${storeIds[0]}`).click();
    await page.getByTestId('store_selection_next_step').click();
  }
  await page.getByTestId('home_view_header').waitFor();
  return { storeIds, phone: owner?.phone, userId: owner?.userId };
}

async function openAs(market: Market, number: string) {
  const app = await openApp({ market });
  const owner = await signInAs(app, number);
  return { ...app, ...owner };
}

async function openTickets(page: Page) {
  await shown(page, 'btn_floating_help').click();
  await page.getByText('Atención al cliente').click();
  await page.getByTestId('header_customer_support').waitFor();
}

/**
 * Gives the locator without pressing it, so that callers can wait for a card as well as open it.
 */
const openCard = (page: Page, id: number) =>
  page.getByTestId(`pressable_customer_support_card_customer_support_card_${id}`);

test('Mexico: from the help sheet to a new ticket, into the list and back to the open sheet', async () => {
  const { page, site, storeIds, userId, expectErrors } = await openAs('Mexico', '101');
  await openTickets(page);
  await openCard(page, 1000).click();
  await page.getByText('Pedido dañado o equivocado').waitFor();
  // An open ticket has no closing date. The wait for its text comes first, because the count is
  // taken at once.
  expect(await page.getByText('Fecha de cierre').count()).toBe(0);
  await page.getByTestId('btn_modal_close').click();
  await page.getByText('Cerradas').click();
  await page.getByTestId('vw_customer_supportCard_title_998').getByText('Producto faltante').waitFor();
  await page.getByText('Abiertas').click();

  await page.getByTestId('customer_support_modal_try_again').first().click();
  await page.getByTestId('vw_radio_card_main_container').getByText('Atención de mi vendedor').click();
  expect(await page.getByTestId('vw_radio_card_main_container').count()).toBe(3);
  await page.getByTestId('provider-value').click();
  await page.getByTestId('provider-item-3').click();
  await page.getByTestId('closeIcon').click();
  // The outer spaces are deliberate: the request below must carry the text untrimmed.
  await page.getByTestId('txtInput_ticket_description').fill(' No respetó el 2x1. ');
  const confirm = page.getByLabel('touchable_container_checkout_View_button');
  // Description and provider are filled in, but the reason is still missing.
  expect(await confirm.getAttribute('aria-disabled')).toBe('true');
  await page.getByTestId('reason-value').click();
  await page.getByTestId('reason-item-32').click();
  await page.getByTestId('manualButton').click();

  // The token has run out: it is replaced, and one press files the ticket, which a second one does not double.
  await atLeisure(page);
  expectErrors(/status of 401/);
  // With no sessions left in the sandbox, the next request is answered with 401.
  site.world.identity.sessions = [];
  // A trial click waits until the button can be pressed but does not press it. The scripted clicks
  // that follow have no such wait of their own.
  await confirm.click({ trial: true });
  // Both clicks happen in one call inside the page, closer together than two Playwright clicks
  // could be.
  await confirm.evaluate((button: HTMLElement) => {
    button.click();
    button.click();
  });
  await page.getByTestId('vw_messagemodal_container').getByTestId('checkout_button').click();
  await openCard(page, 1002).waitFor();
  // Provider item 3 and reason item 32 from the form come back here, the provider as text and the
  // reason as a number.
  const request = {
    customerId: storeIds[0],
    reason: 32,
    description: ' No respetó el 2x1. ',
    additionalInfo: { idempresa: '3' },
    createdBy: userId,
  };
  // The same body goes out twice, first refused and then accepted. A ticket filed double would add
  // further entries.
  expect(site.requests('POST', 'support/*/ticket/').map(({ status, body }) => [status, body])).toEqual([
    [401, request],
    [200, request],
  ]);

  await shown(page, 'btn_header_left').click();
  await page.getByTestId('btn_modal_close_racks_and_coolers').waitFor();
});

test('Mexico: a closed ticket asks for its rating until the service has it', async () => {
  const { page, site, expectErrors } = await openAs('Mexico', '101');
  const form = page.getByTestId('vw_share_feedback');
  const send = page.getByTestId('btn_send_ticket_feedback');
  // The wait for the response is set up before the return to the page triggers it. The response is
  // the first element of the result, which the last check reads.
  const check = () => Promise.all([page.waitForResponse(/feedbackSubmitted=false/), comeBackAfter(page, 2)]);
  // Nothing has been asked of the support service so far; the rating appears only after a ticket
  // is closed and the page reloaded.
  expect(site.requests('GET', 'support/*')).toEqual([]);
  closeTicket(site.world.support, '999');
  await page.reload();
  await form.getByText('Buena').waitFor();
  // Sending needs a rating first.
  expect(await send.getAttribute('aria-disabled')).toBe('true');
  await page.getByTestId('btn_modal_close').click();
  await form.waitFor({ state: 'hidden' });

  // Closing the form without an answer does not settle it: the next return to the app brings it
  // back.
  await check();
  await form.getByText('Buena').click();
  await page.getByTestId('txtInput_ticket_feedback').fill('Ya vino. ');
  expectErrors(/status of 500/);
  site.faults = [{ path: 'support/*/feedback', kind: 'fail', status: 500 }];
  await send.click();
  await closeError(page);
  site.faults = [];
  // Nothing is filled in again, so the rating and comment must have survived the failed attempt.
  await send.click();
  await page.getByTestId('btn_messagemodal_button').click();
  const rated = site.world.support.tickets.find(({ ticketId }) => ticketId === '999');
  expect(rated?.feedback).toEqual({ ratingId: 3, comments: 'Ya vino. ' });

  // With the rating stored, the same check gets 204, which has no content, and no form opens.
  const [answer] = await check();
  expect(answer.status()).toBe(204);
  expect(await form.count()).toBe(0);
});

test("Mexico: neither the next user nor another store sees a store's tickets", async () => {
  const app = await openAs('Mexico', '101');
  const { page } = app;
  await openTickets(page);
  await openCard(page, 1000).waitFor();
  await shown(page, 'btn_header_left').click();
  await page.getByTestId('btn_modal_close_racks_and_coolers').click();
  await shown(page, 'btn_header_right').click();
  await page.getByText('Cerrar sesión').click();
  await page.getByTestId('confirmation_modal_try_again').first().click();

  // The first sign-in ticked the box, so the form now shows that owner's phone. Passing it makes
  // submitForm wait for the number before typing over it, and keeps signIn from pressing the box
  // again.
  const { storeIds } = await signInAs(app, '202', app.phone);
  // Matches a card of any ticket, so the counts also catch those of another user or store.
  const cards = page.getByTestId(/^pressable_customer_support_card_/);
  await openTickets(page);
  await openCard(page, 1001).waitFor();
  expect(await cards.count()).toBe(1);
  await page.getByTestId('header_customer_support').getByTestId('test-onPickerClick').click();
  await page.getByTestId(`store_selection_option_${storeIds[1]}`).click();
  // The answer for the newly chosen store must be in before the list is judged. The question mark
  // is escaped because this is a pattern.
  await Promise.all([
    page.waitForResponse(new RegExp(`tickets\\?customerId=${storeIds[1]}`)),
    page.getByTestId('btn_ConfirmStore').click(),
  ]);
  // The count alone could be zero while the list is still loading; this text shows that it is
  // finished.
  await page.getByText('No tienes solicitudes aquí').waitFor();
  expect(await cards.count()).toBe(0);
});

async function openFaq(page: Page) {
  await shown(page, 'btn_header_right').click();
  // Covers the Polish and the Romanian label, the languages of the tests that use this.
  await page.getByText(/^(Odpowiedzi na|Răspunsuri la) /).click();
  await page.getByTestId('vw_faq_headingfaq').first().waitFor();
}

test('Poland: the questions for the store, and where their links lead', async () => {
  const { page } = await openAs('Poland', '101');
  await openFaq(page);
  const headings = page.getByTestId('vw_faq_headingfaq');
  expect(await headings.allTextContents()).toEqual([
    'Zamówienia i dostawy',
    'Punkty',
    'Punkty za zamówienia',
    'Twoje konto',
  ]);
  expect(await page.getByTestId('faq_contact_us_btn').count()).toBe(0);
  for (const place of [0, 1, 3]) await headings.nth(place).click();
  await page.getByText('Prywatność', { exact: true }).click();
  await page.getByText('O nas', { exact: true }).click();
  // The question about Sundays has no Polish answer.
  expect(await page.getByTestId('vw_faq_question_container_faq').count()).toBe(5);

  const link = (text: string) => page.getByTestId('vw_faq_answer_title_faq').getByText(text, { exact: true });
  // Requests to the outside site get an empty answer here, so the test needs no real one.
  await page.context().route(/dalvero\.example/, route => route.fulfill({ body: '' }));
  await link('Zadzwoń').click();
  await link('naszej stronie').click();
  // Addresses the app hands over for opening are gathered in this global: first the phone call,
  // then the website.
  expect(await page.evaluate(() => globalThis.openedAddresses)).toEqual([
    expect.stringMatching(/^tel:\+?\d{6,}$/),
    expect.stringMatching(/^https:\/\/www\.dalvero\.example/),
  ]);
  for (const [text, title] of [
    ['historii punktów', /Historia punktów/],
    ['polityka prywatności', /danych/],
  ] as const) {
    // The second link is pressed without opening its question again, so the opened answers must
    // outlast the visit to another screen.
    await link(text).click();
    await page.getByTestId('vw_faq_container').waitFor({ state: 'hidden' });
    await page.getByText(title).locator('visible=true').first().waitFor();
    await shown(page, 'btn_header_left').click();
  }

  // Closes the fourth heading and opens it again. The count falls from 5 to 3, so what had been
  // opened below it does not reopen by itself.
  await headings.nth(3).click();
  await headings.nth(3).click();
  await page.getByText('O nas', { exact: true }).waitFor();
  expect(await page.getByTestId('vw_faq_question_container_faq').count()).toBe(3);
});

test('Romania: from the questions to a message that fails, and then arrives once', async () => {
  const { page, site, storeIds, expectErrors } = await openAs('Romania', '101');
  await openFaq(page);
  await page.getByTestId('faq_contact_us_btn').click();
  const field = page.getByTestId('txtInput_user_feedback');
  const send = page.getByLabel('touchable_container_send_feedback_right_arrow');
  const isDisabled = send.and(page.locator('[aria-disabled=true]'));
  await field.fill('   ');
  // Spaces alone are no message: pressing send empties the field and disables the button.
  await send.click();
  await isDisabled.waitFor();
  expect(await field.inputValue()).toBe('');
  // The longest note allowed: 6 characters and 994 exclamation marks make 1,000. One more disables
  // sending, and Backspace enables it again.
  const note = ' Bine '.padEnd(1000, '!');
  await field.fill(note);
  await isDisabled.waitFor({ state: 'hidden' });
  // No difference in height means that the field has grown with its text and nothing needs
  // scrolling.
  expect(await field.evaluate(box => box.scrollHeight - box.clientHeight)).toBe(0);
  await field.press('!');
  await isDisabled.waitFor();
  await field.press('Backspace');

  expectErrors(/status of 500/);
  site.faults = [{ path: 'main/sendFeedbackForm', kind: 'fail', status: 500 }];
  await send.click();
  await page.getByTestId('vw_clear_all_yes_user_feedback_error').click();
  site.faults = [];
  await send.click({ trial: true });
  await send.evaluate((button: HTMLElement) => {
    button.click();
    button.click();
  });
  const thanks = page.getByTestId('vw_feedBackSendConfirmationModal_Popup');
  await thanks.getByTestId('confirmation_modal_try_again').last().click();
  await thanks.waitFor({ state: 'hidden' });
  await page.getByTestId('home_view_header').waitFor();
  // Exactly one note despite the failure and the double press, with its leading space kept.
  expect(site.world.support.notes).toEqual([{ storeId: storeIds[0], storeName: expect.any(String), note }]);
});

test('Poland: a store without points is led to the questions from wherever its points show', async () => {
  const { page, site } = await openAs('Poland', '101');
  // Changes the sandbox's stores, which the app learns of with the reload.
  for (const store of site.world.users[0]?.customer.contact ?? []) store.points = 0;
  await page.reload();
  const learn = async () => {
    // Other screens may hold the same text unseen, so hidden matches are dropped before the last
    // is taken.
    await page.getByText('Zacznij zdobywać punkty').locator('visible=true').last().click();
    await page.getByTestId('vw_faq_headingfaq').first().waitFor();
    await shown(page, 'btn_header_left').click();
  };
  for (const tab of ['RewardsTab', 'ActivityTab', 'HomeTab']) {
    await page.getByTestId(tab).click();
    await learn();
  }
  await shown(page, 'btn_header_right').click();
  for (const row of [/^Historia punktów_account_menu_row_section/, /^Mój sklep_account_menu_row_section/]) {
    await page.getByTestId(row).first().click();
    await learn();
    // The second step back: learn has returned to the row's page, and this returns to the menu for
    // the next row.
    await shown(page, 'btn_header_left').click();
  }
});

/** Presses a way to the questions, reads them with no popup above, and goes back. */
async function followToFaq(page: Page, way: Locator) {
  await way.click();
  // Playwright clicks only what nothing else covers, so a popup left above the questions would
  // fail here.
  await page.getByTestId('vw_faq_headingfaq').first().click();
  await page.getByTestId('vw_faq_question_container_faq').first().waitFor();
  await shown(page, 'btn_header_left').click();
  // Waits until the page is gone and not merely hidden, so a later call cannot take these
  // questions for its own.
  await page.getByTestId('vw_faq_container').waitFor({ state: 'detached' });
}

test("Poland: a campaign's products, a reward that is too dear and a full bag lead to the questions", async () => {
  const { page, site, storeIds } = await openAs('Poland', '303');
  const store = site.world.users.flatMap(user => user.customer.contact).find(({ storeId }) => storeId === storeIds[0]);
  const reward = site.world.rewards.catalogue.find(({ id }) => id === 102);
  // Exactly the price of reward 102, so the points cover it once and not twice.
  if (store) store.points = reward?.points ?? 0;
  await page.reload();
  await page.getByTestId('RewardsTab').click();
  await shown(page, 'btn_target_campaign_products_vw_campaign').first().click();
  await followToFaq(page, page.getByTestId('btn_secondary_link_btn_btn_discover_products_find_out_more'));

  await shown(page, 'vw_trade_point_button').click();
  await shown(page, 'RewardCatalog_redeem_now_btn_102').click();
  await shown(page, 'vw_RewardDetail_AddToBag_btn').click();
  await followToFaq(page, page.getByTestId('vw_btn_show_how_to_earn_pts'));
  // Pressed a second time for the same reward: two would cost double the balance, and the way to
  // the questions is now in a popup.
  await shown(page, 'vw_RewardDetail_AddToBag_btn').click();
  await followToFaq(page, page.getByTestId('confirmation_modal_try_again').first());
});

test('Chile: the offers of a store without points lead to the questions', async () => {
  const { page, site } = await openAs('Chile', '303');
  // Empties the stores of all users, so it does not matter which one is signed in.
  for (const store of site.world.users.flatMap(user => user.customer.contact)) store.points = 0;
  await page.reload();
  await page.getByTestId('RewardsTab').click();
  await page.getByText('Ofertas', { exact: true }).click();
  await page.getByTestId('vw_offer_301').waitFor();
  await followToFaq(page, shown(page, 'vw_trade_point_button').last());
});

test('Spain: the banner of a contractual discount leads to the questions', async () => {
  const { page } = await openAs('Spain', '202');
  await page.getByTestId('OrderTab').click();
  await atLeisure(page);
  await shown(page, 'pressable_brand_card_bbv_brandCard_104').click();
  // Aims at the text inside the button rather than at the middle of the button itself.
  await followToFaq(page, shown(page, 'vw_btn_banner_discount_learn_more_button').getByText(/./));
});
