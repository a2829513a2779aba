import { inTab } from '@/config/routes/tabPath';
import { stackViews, views } from '@/config/routes/views';
import { navigateToScreen } from '@/hooks/navigation/navigationRef';
import { isClosingLeft } from '@/platform/window';

// Through the container: the screen of the order is gone after the first step.

export function openCatalogue(): void {
  const { route, params } = inTab(stackViews.rewardsTab, views.rewards, views.rewardsCatalogue);
  navigateToScreen(route, params);
}

export function openBasket(): void {
  const { route, params } = inTab(stackViews.basketTab, views.basket);
  navigateToScreen(route, params);
}

/** Puts the Rewards tab back to its catalogue first. Two ways into the tabs in one turn would count as the last one. */
export function afterCatalogue(goOn: () => void): void {
  if (isClosingLeft()) return;
  setTimeout(() => {
    openCatalogue();
    setTimeout(goOn);
  });
}
