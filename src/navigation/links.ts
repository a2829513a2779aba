import { DeepLinkScheme, RedirectionFAQLinks } from '@/config/constants/screens';
import type { Destination, RouteName } from '@/config/routes/routeParameters';
import { inTab } from '@/config/routes/tabPath';
import { stackViews, views } from '@/config/routes/views';

/** Where a link leads: to a screen, or to a phone number. */
export type LinkTarget = Destination | { dial: string };

interface User {
  signedIn: boolean;
  storeType?: string;
  /** New terms or the first choice of a store wait for the user. */
  isAtGate?: boolean;
}

const prefix = `${DeepLinkScheme.Consumer}://app/`;

const orderHistory = ({ storeType }: User): Destination => ({
  route: views.orderHistory,
  params: { permission: storeType },
});

/** What the last segment of a link stands for. */
const screens = new Map<string, (user: User) => Destination>([
  ...[
    views.pointsBreakdown,
    views.yourRewardsView,
    views.login,
    views.settingNotification,
    views.legalPolicy,
    views.htmlContent,
    views.myStores,
    views.editProfile,
  ].map(route => [route, () => ({ route })] as const),
  [views.orderHistory, orderHistory],
  [views.home, () => inTab(stackViews.homeTab, views.home)],
  ...[views.rewardsCatalogue, views.target].map(
    page => [page, () => inTab(stackViews.rewardsTab, views.rewards, page)] as const,
  ),
  ...[views.games, views.videos, views.surveys, views.sellMore].map(
    page => [page, () => inTab(stackViews.activityTab, views.activity, page)] as const,
  ),
  ...[
    views.yourFavourites,
    views.promotionCatalogue,
    views.easyOrderSOContainer,
    views.productCatalogue,
    views.browseBrands,
  ].map(page => [page, () => inTab(stackViews.orderTab, views.order, page)] as const),
]);

const legalDocuments = new Set<RouteName>([views.htmlContent, views.legalPolicy]);

/** Screens of an account or a store open for those who are signed in, and not past a gate; the others are asked to sign in. */
function allowed(target: LinkTarget, { signedIn, isAtGate }: User): LinkTarget | undefined {
  if ('dial' in target || legalDocuments.has(target.route)) return target;
  if (!signedIn) return { route: views.login };
  return isAtGate ? undefined : target;
}

/** A blank arrives as "%20". */
function decoded(segment: string): string {
  try {
    return decodeURIComponent(segment);
  } catch {
    return segment; // a "%" that stands for itself
  }
}

/** Where a link that arrives while the app runs leads, in the order to go there. */
export function targetsOf(address: string, user: User): LinkTarget[] {
  const segments = address.split('/').map(decoded);
  const last = segments.at(-1) ?? '';
  const before = segments.at(-2);

  const targets: LinkTarget[] = [];
  const screen = screens.get(last);
  if (screen) targets.push(screen(user));
  if (before === RedirectionFAQLinks.HtmlContent) {
    targets.push({ route: views.htmlContent, params: { contentTag: last } });
  } else if (before === RedirectionFAQLinks.CallCenter && last) {
    // It becomes an address again, which a "#" would end.
    targets.push({ dial: last.replace(/[- ()]/g, '').replaceAll('#', '%23') });
  }
  return targets.flatMap(target => allowed(target, user) ?? []);
}

/** Only these screens can be the first one. */
const starting = new Map<string, (user: User) => Destination>([
  ...[views.pointsBreakdown, views.rewardsCatalogue, views.login, views.yourRewardsView, views.htmlContent].map(
    route => [route, () => ({ route })] as const,
  ),
  [views.orderHistory, orderHistory],
]);

/** The screen that a link starts the app with, nothing when it just starts it. */
export function startTargetOf(address: string, user: User): LinkTarget | undefined {
  const screen = address.startsWith(prefix) ? starting.get(address.slice(prefix.length)) : undefined;
  return screen && allowed(screen(user), user);
}
