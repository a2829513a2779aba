/*
 * Checks the points history and the transfer of points between two stores of one user, mostly
 * where answers fail, come late or never reach the app. Every test begins with openHistory, which
 * signs in and hands back a restart function for loading the history afresh. The tests steer the
 * back end through the site's faults and world, act on the page, and then compare the screen with
 * the logged requests and the stored accounts. Faults stay in force until they are replaced, so a
 * test clears them before it expects a load to succeed.
 */
import type { Page } from 'playwright-core';

import type { Market } from '@/config/markets';

import { closeError } from './landmarks';
import { openApp, restartBeforeAnswer } from './openApp';
import { signIn } from './signIn';

const historyLink = 'dalveroconsumer://app/PointsBreakdown';
const historyPath = 'main/activity/history/*';

/** Signs in and starts the app anew with the history as its first screen. */
async function openHistory(market: Market, mobile: string) {
  const app = await openApp({ market });
  const { page, site } = app;
  await signIn(page, mobile);
  // The user with this number has several stores and is asked to choose one before the tabs
  // appear. The first store is taken, which is the sender in the transfer tests.
  if (mobile.endsWith('202')) {
    await page.getByTestId(`store_selection_option_${site.world.users[1]?.customer.contact[0]?.storeId}`).click();
    await page.getByTestId('store_selection_next_step').click();
  }
  await page.getByTestId('RewardsTab').waitFor();
  const restart = async () => {
    // The old query is cut off first, so a second restart doesn't pile another link onto the
    // address.
    await page.goto(`${page.url().split('?')[0]}?link=${historyLink}`);
    await page.getByTestId('vw_points_row').first().waitFor();
  };
  await restart();
  return { ...app, restart };
}

/**
 * The word boundary keeps a count of 2 from matching a text that starts with 20.
 */
const results = (page: Page, count: number) =>
  page
    .getByTestId('vw_subCategoryInfoContainer')
    .getByText(new RegExp(`^${count}\\b`))
    .first()
    .waitFor();

async function scrollTo(page: Page, top: number) {
  await page
    .getByTestId('vw_points_row')
    .first()
    .evaluate((row, offset) => {
      // Each ancestor of the row is scrolled, so the test needn't know which one is the scrolling
      // box. Boxes that can't scroll ignore it, and the browser limits a value that is too large,
      // so 9999 simply means the end.
      for (let box = row.parentElement; box; box = box.parentElement) box.scrollTop = offset;
    }, top);
  await page.waitForTimeout(300);
}

async function filterBy(page: Page, group: number, choice: string) {
  await page.getByTestId('vw_rewards_FilterSort_container').click();
  await page.getByTestId(`accordion_${group}`).click();
  const row = page.getByTestId(/^vw_filterItemContainer/).filter({ hasText: choice });
  // The first group's choices are tapped by their text, while those of the other groups have a
  // checkbox in the row.
  await (group === 1 ? page.getByText(choice) : row.getByTestId(/^checkbox_btn_/)).click();
  await page.getByTestId('filterBottomSheet_Footer').click();
}

test('a failed further page keeps the rows and is asked for again at the next end', async () => {
  const { page, site, expectErrors } = await openHistory('NewZealand', '0211234101');
  expectErrors(/500/);
  // A function and not a list, so that each call reads the requests made up to then.
  const offsets = () => site.requests('GET', historyPath).map(({ query }) => query.offset);
  site.faults = [{ path: historyPath, kind: 'fail', status: 500 }];
  await scrollTo(page, 9999);
  await closeError(page);
  expect(offsets()).toEqual(['0', '20']);
  await results(page, 20);

  site.faults = [];
  // Setting a box to the position it already has fires no scroll event, so the list goes to the
  // top before it can reach its end again.
  await scrollTo(page, 0);
  await scrollTo(page, 9999);
  await results(page, 40);
  // The offset 20 is asked for twice and 40 not at all: the failed page must not be skipped.
  expect(offsets()).toEqual(['0', '20', '20']);

  await page.getByTestId('vw_trade_point_button').click();
  await page.getByTestId('RewardsTab').waitFor();
});

test('a type is found beyond the first page, and a late page of an earlier period is dropped', async () => {
  const { page, site, restart } = await openHistory('NewZealand', '0211234101');
  // Two rewards, which were redeemed long ago.
  for (const [storeId, entries] of site.world.pointsAccounts) {
    // Only the 21st and 22nd redemptions of each store stay, along with all entries of other
    // types. An account with fewer than 21 redemptions loses them all.
    const kept = entries.filter(({ type }) => type === 'redemption').slice(20, 22);
    site.world.pointsAccounts.set(
      storeId,
      entries.filter(entry => entry.type !== 'redemption' || kept.includes(entry)),
    );
  }
  // The sign-in has already loaded the history once. Emptying the log makes the list of requests
  // at the end start with the restart.
  site.log.length = 0;
  await restart();

  let answerLate = () => {};
  const held = new Promise<void>(resolve => {
    answerLate = resolve;
  });
  // The back end answers straight away, but the answer is held until answerLate is called. That
  // makes it certain that the page arrives after the period has changed.
  await page.route(/offset=40/, async route => {
    const response = await route.fetch();
    await held;
    await route.fulfill({ response });
  });
  // Both waits are set up before the filter is touched, because the request can leave as soon as
  // the filter is applied.
  const [asked, late] = [page.waitForRequest(/offset=40/), page.waitForResponse(/offset=40/)];
  await filterBy(page, 3, 'Redeemed rewards');
  await results(page, 2);
  // Two rows leave the end of the list in sight.
  await asked;
  await filterBy(page, 3, 'Activities');
  const ofThisMonth = page.waitForResponse(/date=/);
  await filterBy(page, 1, 'This month');
  await ofThisMonth;
  answerLate();
  await late;
  await page.waitForTimeout(300);
  expect(await page.getByText('Opening balance').count()).toBe(0);
  // The date differs from day to day, so only its presence is compared. The type filters add no
  // request with offset 0, while the new period starts over from there.
  expect(site.requests('GET', historyPath).map(({ query }) => [query.offset, !!query.date])).toEqual([
    ['0', false],
    ['20', false],
    ['40', false],
    ['0', true],
  ]);
});

test('the whole balance moves once, and neither a refused nor a failed transfer moves any', async () => {
  const { page, site, expectErrors, restart } = await openHistory('Poland', '501234202');
  expectErrors(/500/);
  const [from, to] = site.world.users[1]?.customer.contact ?? [];
  // The numbers are copied before anything moves, because the store objects are those of the world
  // and change with it.
  const [balance = 0, before = 0] = [from?.points, to?.points];
  await page.getByTestId('btn_transfer_points').click();
  await page.getByTestId('transfer_receiver').click();
  await page.getByTestId(`store_selection_option_${to?.storeId}`).click();
  await page.getByTestId('btn_ConfirmStore').click();
  await page.getByTestId('transfer_points-input-field').fill(String(balance));
  const confirm = page.getByTestId('vw_clear_all_no_transfer');
  // Takes the last line of the element's text and keeps its digits, so a last line of "1 234 pts"
  // is read as 1234.
  const shown = async (id: string) =>
    Number((await page.getByTestId(id).innerText()).split('\n').at(-1)?.replace(/\D/g, ''));

  // The first answer is a refusal, delivered with status 200 and success false, the second a plain
  // failure. Both must leave the sender's balance on screen as it was.
  for (const answer of [{ status: 200, body: { success: false } }, { status: 500 }]) {
    site.faults = [{ path: 'main/points/transfer', kind: 'fail', ...answer }];
    await page.getByTestId('btn_transfer').click();
    // The response is awaited together with the click, as it could arrive before a wait that
    // starts afterwards.
    await Promise.all([page.waitForResponse(/points\/transfer/), confirm.click()]);
    await closeError(page);
    await page.getByTestId('rn_modal').waitFor({ state: 'detached' });
    expect(await shown('txt_transfer_from')).toBe(balance);
  }

  // Also when the balance can't be loaded afterwards.
  site.faults = [{ method: 'GET', path: 'main/points/*', kind: 'fail', status: 500 }];
  await page.getByTestId('btn_transfer').click();
  // Both clicks happen in one go inside the browser, with no pause between them as two separate
  // Playwright clicks would have.
  await confirm.evaluate((button: HTMLElement) => {
    button.click();
    button.click();
  });
  await page.getByTestId('rn_modal').waitFor();
  // Two faulty attempts and one that worked make three. A second click that got through would make
  // it four.
  expect(site.requests('POST', 'main/points/transfer')).toHaveLength(3);
  expect([await shown('txt_transfer_from'), await shown('txt_transfer_to')]).toEqual([0, before + balance]);
  // New entries are added at the end of an account, so the last one is the receipt of this
  // transfer.
  expect(site.world.pointsAccounts.get(to?.storeId ?? '')?.at(-1)).toMatchObject({
    tags: 'Transfer In',
    points: balance,
  });

  site.faults = [];
  await restart();
  expect(await page.getByTestId('txt_points_balance').last().innerText()).toMatch(/^0 /);
  expect(await page.getByTestId('vw_points_row').first().innerText()).toContain(to?.name);
});

test('a transfer that arrives while the app ends is not made again', async () => {
  const { page, site, restart } = await openHistory('Poland', '501234202');
  const [from, to] = site.world.users[1]?.customer.contact ?? [];
  const [sent = 0, received = 0] = [from?.points, to?.points];
  const tap = (id: string) => page.getByTestId(id).click();
  async function transfer() {
    await tap('btn_transfer_points');
    await tap('transfer_receiver');
    await tap(`store_selection_option_${to?.storeId}`);
    await tap('btn_ConfirmStore');
    await page.getByTestId('transfer_points-input-field').fill('40');
    await tap('btn_transfer');
    await tap('vw_clear_all_no_transfer');
  }
  // The first transfer reaches the back end, but the app is restarted before it gets the answer.
  // The same transfer is then entered again by hand, and must end in the success message without a
  // second request.
  await restartBeforeAnswer(page, /points\/transfer$/, transfer);
  await restart();
  await transfer();

  await page.getByText('Punkty zostały przeniesione').waitFor();
  // Everything but digits and line breaks is removed first, so a balance grouped as "1 234" stays
  // one number.
  const numbers = (await page.getByTestId('rn_modal').innerText()).replace(/[^\d\n]/g, '').match(/\d+/g);
  expect(numbers).toEqual([String(sent - 40), String(received + 40)]);
  // The sender's points are read from the world here, while sent still holds the number from the
  // start. Only one deduction of 40 may lie between them.
  expect([site.requests('POST', 'main/points/transfer').length, from?.points]).toEqual([1, sent - 40]);
});
