/*
 * Opens five bottom tabs and the top tabs found in each, and goes on only when a tab says it is
 * selected and the site has no open request. The top tabs are counted on the way and compared at
 * the end, so one that is missing fails the walk.
 */
import { openPhone } from './openPhone';
import { walkToHome } from './walkToHome';

// Mexico has the club, and orders begin there with the choice of a category.
test.each([
  { market: 'Poland', mobile: '501234101', orderTabs: 4 },
  { market: 'Mexico', mobile: '5512345101', orderTabs: 0 },
] as const)('$market: every tab and every top tab opens', async ({ market, mobile, orderTabs }) => {
  const phone = await openPhone({ market });
  const { site, screen, until, press, fire } = phone;
  const isOpen = (name: string) =>
    until(() => expect(screen.getByLabelText(name).props.accessibilityState.selected).toBe(true));
  // An entry without a status counts as not yet answered.
  const isAnswered = () => until(() => expect(site.log.filter(({ status }) => !status)).toEqual([]));
  // Keeps the labels and not the elements, which can be drawn anew between two presses.
  const topTabs = () => screen.queryAllByLabelText(/^TabMenu_/).map(tab => String(tab.props.accessibilityLabel));
  await walkToHome(phone, mobile);

  const opened: Record<string, number> = {};
  // Home comes last because the walk begins there, and a press on it first would change nothing.
  for (const tab of ['RewardsTab', 'ActivityTab', 'OrderTab', 'BasketTab', 'HomeTab']) {
    await press(tab);
    await isOpen(tab);
    await isAnswered();
    const names = topTabs();
    for (const name of names) {
      fire.press(screen.getByLabelText(name));
      await isOpen(name);
      await isAnswered();
    }
    opened[tab] = names.length;
  }
  expect(opened).toEqual({ RewardsTab: 2, ActivityTab: 4, OrderTab: orderTabs, BasketTab: 0, HomeTab: 0 });
});
