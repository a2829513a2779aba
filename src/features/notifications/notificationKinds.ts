/*
 * Decides how a notification looks and where its button leads, from its type, its landing page and
 * the user's situation. kindOf starts from a few shared base kinds and overrides parts of them by
 * spreading. The targets are shared constants too, since newsBehind is keyed by the target objects
 * themselves: whoever has a kind can look up in that map which data the message may have made
 * stale.
 */
import { AppImagesId } from '@/config/constants/images';
import type { Destination, RouteName } from '@/config/routes/routeParameters';
import { inTab } from '@/config/routes/tabPath';
import { type modalViews, stackViews, views } from '@/config/routes/views';
import type { NewsSubject } from '@/state/notifications/news';
import { NOTIFICATION_LANDING_PAGE, NOTIFICATION_TYPE } from '@/state/notifications/notificationTypes';
import type { NotificationData } from '@/state/notifications/types';
import { color } from '@/theme';
import type { NotificationTranslation } from '@/translations/texts/targets';
import type { ValueOf } from '@/utils/values';

/**
 * Modal views are excluded by type, so no lead can name one as its route.
 */
type Target = Destination<Exclude<RouteName, ValueOf<typeof modalViews>>>;

/** The button that leads to what a notification is about. */
interface Lead {
  button: keyof typeof NotificationTranslation;
  target: Target;
}

/**
 * Without a picture here and without an image of its own, a notification shows none.
 */
interface Kind extends Lead {
  /** For notifications without a picture of their own; the content service has all but the market's logo. */
  picture?: ValueOf<typeof AppImagesId> | 'marketLogo';
  background: string;
}

interface Situation {
  isMexico: boolean;
  hasManyStores: boolean;
}

/**
 * Leads must use these very objects. A Map compares object keys by identity, so an equal copy of
 * targets or promotions would navigate just as well but find no news in newsBehind.
 */
const home = inTab(stackViews.homeTab, views.home);
const targets = inTab(stackViews.rewardsTab, views.rewards, views.target);
const rewards = inTab(stackViews.rewardsTab, views.rewards, views.rewardsCatalogue);
const activities = inTab(stackViews.activityTab, views.activity);
const products = inTab(stackViews.orderTab, views.order, views.browseBrands);
const promotions = inTab(stackViews.orderTab, views.order, views.promotionCatalogue);
const orderHistory: Target = { route: views.orderHistory };

/** What a message that leads there tells of. The histories begin anew by themselves. */
export const newsBehind = new Map<Target, NewsSubject>([
  [targets, 'targets'],
  [promotions, 'promotions'],
]);

/**
 * Button and target belong together, so that spreading this over a kind replaces both and the
 * button's text still fits the screen.
 */
const toHome: Lead = { button: 'Notification_HomePage_Title', target: home };

/** Where the sender of a message that was written by hand can lead. */
const landingPages = new Map<string | undefined, Lead>([
  [NOTIFICATION_LANDING_PAGE.Targets, { button: 'Notification_Targets_Title', target: targets }],
  [NOTIFICATION_LANDING_PAGE.RewardsCatalogue, { button: 'Notification_RewardsCatalouge_Title', target: rewards }],
  [NOTIFICATION_LANDING_PAGE.Activities, { button: 'Notification_Activity_Title', target: activities }],
  [NOTIFICATION_LANDING_PAGE.ProductCatalogue, { button: 'Notification_ProductCatalouge_Title', target: products }],
  [NOTIFICATION_LANDING_PAGE.PromotionPage, { button: 'Notification_PromotionPage_Title', target: promotions }],
  [NOTIFICATION_LANDING_PAGE.OrderHistory, { button: 'Notification_OrderHistory_Title', target: orderHistory }],
]);

const { PMPushImage, CEPushImage, DOPushImage, RedeemRewardsImage, ManualPushImage } = AppImagesId;

/**
 * The look and lead for types without a case of their own, and the base for several others.
 */
const account: Kind = {
  picture: PMPushImage,
  background: color._f2f8fd,
  button: 'Notification_authentication_button_label',
  target: home,
};
/**
 * The base for what concerns orders; cases that lead elsewhere override the target and, mostly,
 * the button.
 */
const order: Kind = {
  picture: DOPushImage,
  background: color._FFFCED,
  button: 'Notification_order_history',
  target: orderHistory,
};
/**
 * The base for targets, also borrowed for its look by the notifications about expiring points.
 */
const target: Kind = {
  picture: CEPushImage,
  background: color._F7F2FD,
  button: 'Notification_target_upload_CTA_button_label',
  target: targets,
};

/** How a notification looks without a picture of its own, and where it leads. Types that the app does not know lead home. */
export function kindOf(notification: NotificationData, { isMexico, hasManyStores }: Situation): Kind {
  const { type, landingPage, executionId } = notification;
  // Types are compared exactly, so other spelling or capitals end in the default case.
  switch (type) {
    case NOTIFICATION_TYPE.CE:
      return {
        picture: CEPushImage,
        background: color._Tinted_Purple,
        button: 'Notification_Header_Text',
        target: { route: views.yourRewardsView },
      };
    case NOTIFICATION_TYPE.OrderInProgress:
    case NOTIFICATION_TYPE.OrderDelivered:
    case NOTIFICATION_TYPE.OrderPartiallyDelivered:
    case NOTIFICATION_TYPE.OrderRejection:
    case NOTIFICATION_TYPE.OrderCancellation:
      // The shared object itself is returned, not a copy, so callers must not change it.
      return order;
    case NOTIFICATION_TYPE.DO:
      // Only the target differs: the button keeps the text of the order history while it leads to
      // the products.
      return { ...order, target: products };
    // The lead is spread last and replaces both button and target. With one store the button is
    // therefore the landing page's 'Notification_OrderHistory_Title', not the one from order.
    case NOTIFICATION_TYPE.ProductReplacement:
      // Whoever has several stores chooses the right one first.
      return { ...order, ...(hasManyStores ? toHome : landingPages.get(NOTIFICATION_LANDING_PAGE.OrderHistory)) };
    // Outside Mexico the picture is the market's logo, which is not fetched by id like the others.
    case NOTIFICATION_TYPE.OrderReminder:
      return {
        ...order,
        picture: isMexico ? DOPushImage : 'marketLogo',
        button: 'Notification_ProductCatalouge_Title',
        target: products,
      };
    case NOTIFICATION_TYPE.NewPromotion:
      return { ...order, button: 'Notification_goto_promotions', target: promotions };
    case NOTIFICATION_TYPE.TargetUpload:
    case NOTIFICATION_TYPE.TargetReminder:
      return target;
    // Mexico gets the picture and background that the target kind uses; the lead to the rewards is
    // the same everywhere.
    case NOTIFICATION_TYPE.TargetAchieved:
      return {
        picture: isMexico ? CEPushImage : RedeemRewardsImage,
        background: isMexico ? color._F7F2FD : color._Tinted_Purple,
        button: 'Notification_goto_rewards',
        target: rewards,
      };
    case NOTIFICATION_TYPE.PointsExpiry:
      return { ...target, button: 'Notification_points_expiry', target: { route: views.pointsBreakdown } };
    case NOTIFICATION_TYPE.PointsExpiringNotification:
      return { ...target, button: 'Notification_goto_rewards', target: rewards };
    // The one case here that leads to the login screen.
    case NOTIFICATION_TYPE.NonActiveUser:
      return { ...account, background: color._F7F2FD, target: { route: views.login } };
    // The landing page picks the lead: 'Targets' gives the targets button and screen, and through
    // newsBehind the 'targets' news. A missing or unknown page gives toHome, while picture and
    // background stay the same.
    case NOTIFICATION_TYPE.ManualPush:
    case NOTIFICATION_TYPE.WMRManualPush:
      return { ...account, picture: ManualPushImage, ...(landingPages.get(landingPage) ?? toHome) };
    case NOTIFICATION_TYPE.CustomerSupportOpened:
      return { ...account, button: 'Notification_CheckYourStatus_Button_Title' };
    case NOTIFICATION_TYPE.CustomerSupportClosed:
      return { ...account, button: 'Notification_Customer_rate_order' };
    // toHome comes last so that it replaces the target as a whole, params included. With one store
    // the spread value is false, which adds nothing.
    case NOTIFICATION_TYPE.VistrelTargetCompletion:
      return {
        background: color._F7F2FD,
        button: 'SettingNotification_Notification_Vistrel_Button',
        target: { route: views.executionVisualDetailView, params: { executionId, pushNotification: true } },
        // The task can be another store's.
        ...(hasManyStores && toHome),
      };
    // Known types can end here too: 'Profile Management' and 'Non Active Users' have no case and
    // share this lead.
    default:
      return account;
  }
}
