/*
 * Checks where tapped messages and links lead when the app is signed out, just starting, or coming
 * back after a while. The tests deliver a message with push and a link with follow, and move time
 * with the helpers for coming back. What matters is the order of events: a message may arrive
 * before or after the return, and a token may have run out meanwhile. Each test then waits for the
 * page that the message or link must reach.
 */
import { comeBackAfter, passTime } from './comeBack';
import { shown } from './fillBasket';
import { landingPage } from './landmarks';
import { atLeisure, follow, openApp } from './openApp';
import { openSignedIn } from './signIn';

test('a tapped message asks someone who is signed out to sign in', async () => {
  const { page, push } = await openApp({ market: 'Poland' });
  await landingPage(page).waitFor();
  await push({ title: 'Your order has arrived', alert: '', extras: { type: 'Order Delivered' } });
  await page.getByTestId('vw_login').waitFor();
  // The sign-in screen is awaited first, so a count of zero shows that the message led there
  // directly, without a pop-up.
  expect(await page.getByTestId('notification_modal').count()).toBe(0);
});

test('one that starts the app shows over the first screen and leads on', async () => {
  const { page, site, push } = await openApp({ market: 'Mexico' });
  // The translations come a second late, which keeps the splash in view long enough for the
  // message to arrive during the start.
  site.faults.push({ kind: 'late', path: 'main*/translation', seconds: 1 });
  await page.reload();
  await page.getByTestId('main_splash_container').waitFor();
  await push({
    title: 'We miss you',
    alert: 'Your points are waiting.',
    extras: { type: 'Non Active User', messageId: '3' },
  });

  const popup = page.getByTestId('notification_modal');
  await popup.getByText('We miss you').waitFor();
  await popup.getByText('Your points are waiting.').waitFor();
  // The landing page has to be there beneath the pop-up, so the message neither replaces the first
  // screen nor holds it back.
  expect(await landingPage(page).count()).toBe(1);
  await page.screenshot({ path: 'dist/pictures/notification-Mexico.png' });

  await popup.getByTestId('notification_modal_try_again').click();
  await page.getByTestId('vw_login').waitFor();
  await popup.waitFor({ state: 'detached' });
});

test.each([
  { told: 'before', minutes: 5 },
  { told: 'after', minutes: 20 },
  { told: 'before', minutes: 45 },
  { told: 'after', minutes: 45 },
])(
  'a message and a link bring the user back after $minutes minutes, told $told the return',
  async ({ told, minutes }) => {
    const { page, push } = await openSignedIn({ market: 'Poland' });
    async function comeBackBy(tell: () => Promise<void>) {
      // A message told before the return is handed over for comeBackAfter to deliver. One told
      // after it is sent once that call has ended.
      await comeBackAfter(page, minutes, told === 'before' ? tell : undefined);
      if (told === 'after') await tell();
      await atLeisure(page);
    }
    await comeBackBy(() =>
      push({ title: 'It is here', alert: '', extras: { type: 'Order Delivered', messageId: '3' } }),
    );
    await page.getByTestId('notification_modal').getByText('It is here').waitFor();
    await page.getByTestId('notification_modal_try_again').click();
    await shown(page, 'order_history_FlatList').first().waitFor();

    // The second return starts from the order history, so the link has to leave a page that the
    // message opened.
    await comeBackBy(() => follow(page, 'YourRewardsView'));
    await shown(page, 'vw_reward_history_list').waitFor();
  },
);

test('a link that is told before the return leads to its page for good, though the token has just run out', async () => {
  const { page, site } = await openSignedIn({ market: 'Poland' });
  await passTime(page, 45);
  site.world.identity.sessions = [];
  // The log is emptied so that the search for refused calls covers only what follows the loss of
  // the sessions.
  site.log = [];
  // The wait is set up before the return, because the link is followed inside comeBackAfter and
  // its page may load there.
  const load = page.waitForResponse(/\/favorites$/);
  await comeBackAfter(page, 20, async () => {
    await follow(page, 'YourFavourites');
    await atLeisure(page);
  });
  expect((await load).status()).toBe(200);
  await atLeisure(page);
  // No call may have been refused, so the app has to renew its sign-in before it loads the page
  // and not after a 401.
  expect(site.log.filter(({ status }) => status === 401)).toEqual([]);
  // The page is looked for once everything has settled, so a later jump to another screen would be
  // noticed.
  await shown(page, 'vw_flatlist_product_catalogue').waitFor();
});
