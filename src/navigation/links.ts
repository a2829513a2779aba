import { DeepLinkScheme, RedirectionFAQLinks } from '@/config/constants/screens';
import type { RouteName } from '@/config/routes/routeParameters';
import { inTab } from '@/config/routes/tabPath';
import { stackViews, views } from '@/config/routes/views';

/** Where a link leads: to a screen, or to a phone number. */
export type LinkTarget = { route: RouteName; params?: object } | { dial: string };

interface User {
  signedIn: boolean;
  storeType?: string;
  /** New terms or the first choice of a store wait for the user. */
  isAtGate?: boolean;
}

const prefix = `${DeepLinkScheme.Consumer}://app/`;

const onPage = (tab: string, screen: string, pages: string[]) =>
  pages.map((page): [string, () => LinkTarget] => [page, () => inTab(tab, screen, page)]);

/** What the last segment of a link stands for. */
const screens = new Map<string, (user: User) => LinkTarget>([
  ...[
    views.pointsBreakdown,
    views.yourRewardsView,
    views.login,
    views.settingNotification,
    views.legalPolicy,
    views.htmlContent,
    views.myStores,
    views.editProfile,
  ].map((route): [string, () => LinkTarget] => [route, () => ({ route, params: {} })]),
  [views.orderHistory, ({ storeType }) => ({ route: views.orderHistory, params: { permission: storeType } })],
  [views.home, () => inTab(stackViews.homeTab, views.home)],
  ...onPage(stackViews.rewardsTab, views.rewards, [views.rewardsCatalogue, views.target]),
  ...onPage(stackViews.activityTab, views.activity, [views.games, views.videos, views.surveys, views.sellMore]),
  ...onPage(stackViews.orderTab, views.order, [
    views.yourFavourites,
    views.promotionCatalogue,
    views.easyOrderSOContainer,
    views.productCatalogue,
    views.browseBrands,
  ]),
]);

const legalDocuments = new Set<RouteName>([views.htmlContent, views.legalPolicy]);

/** Screens of an account or a store open for those who are signed in, and not past a gate; the others are asked to sign in. */
function allowed(target: LinkTarget, { signedIn, isAtGate }: User): LinkTarget | undefined {
  if ('dial' in target || legalDocuments.has(target.route)) return target;
  if (!signedIn) return { route: views.login, params: {} };
  return isAtGate ? undefined : target;
}

/** Where a link that arrives while the app runs leads, in the order to go there. */
export function targetsOf(address: string, user: User): LinkTarget[] {
  const segments = address.split('/');
  const last = segments.at(-1) ?? '';
  const before = segments.at(-2);

  const targets: LinkTarget[] = [];
  const screen = screens.get(last);
  if (screen) targets.push(screen(user));
  if (before === RedirectionFAQLinks.HtmlContent) {
    targets.push({ route: views.htmlContent, params: { contentTag: last } });
  } else if (before === RedirectionFAQLinks.CallCenter && last) {
    targets.push({ dial: last.replace(/[- ()]/g, '') });
  }
  return targets.flatMap(target => allowed(target, user) ?? []);
}

/** Only these screens can be the first one. */
const starting = new Map<string, RouteName>([
  ['PointsBreakdown', views.pointsBreakdown],
  ['RewardsCatalogue', views.rewardsCatalogue],
  ['Login', views.login],
  ['YourRewardsView', views.yourRewardsView],
  ['HtmlContent', views.htmlContent],
  ['OrderHistory', views.orderHistory],
]);

/** The screen that a link starts the app with, nothing when it just starts it. */
export function startTargetOf(address: string, user: User): LinkTarget | undefined {
  const route = address.startsWith(prefix) ? starting.get(address.slice(prefix.length)) : undefined;
  if (!route) return undefined;
  return allowed({ route, params: route === views.orderHistory ? { permission: user.storeType } : {} }, user);
}
