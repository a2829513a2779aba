/*
 * Checks which button and screen each notification leads to, against a table keyed by type and
 * landing page. The table writes screens as slash-separated paths, and leadTo turns such a path
 * into the nested navigation target that kindOf should return. Picture and background are left out
 * of the comparison.
 */
import { NOTIFICATION_LANDING_PAGE, type NOTIFICATION_TYPE } from '@/state/notifications/notificationTypes';
import type { NotificationData } from '@/state/notifications/types';
import type { ValueOf } from '@/utils/values';

import { kindOf } from './notificationKinds';

type LandingPage = ValueOf<typeof NOTIFICATION_LANDING_PAGE>;
/**
 * As long as both constants hold literal types, a value added to either needs a row in the table
 * before this compiles.
 */
type Subject = ValueOf<typeof NOTIFICATION_TYPE> | LandingPage;

/**
 * The first part is the route; the others are screens, each nested in the one before.
 */
const home = 'bottomTab/HomeTab/Home';
const targets = 'bottomTab/RewardsTab/Rewards/Target';
const rewards = 'bottomTab/RewardsTab/Rewards/RewardsCatalogue';
const products = 'bottomTab/OrderTab/Order/BrowseBrands';
const promotions = 'bottomTab/OrderTab/Order/PromotionCatalogue';

/** The button of each type, and of each page that a message written by hand can name, with the screen behind it. */
const leads: Record<Subject, [button: string, path: string]> = {
  'Profile Management': ['Notification_authentication_button_label', home],
  'Digital Ordering': ['Notification_order_history', products],
  'Customer Engagement': ['Notification_Header_Text', 'YourRewardsView'],
  'Order In Progress': ['Notification_order_history', 'OrderHistory'],
  'Order Cancellation': ['Notification_order_history', 'OrderHistory'],
  'Order Delivered': ['Notification_order_history', 'OrderHistory'],
  'Order Rejection': ['Notification_order_history', 'OrderHistory'],
  'Order Partially Delivered': ['Notification_order_history', 'OrderHistory'],
  'Order Reminder': ['Notification_ProductCatalouge_Title', products],
  'Product Replacement': ['Notification_OrderHistory_Title', 'OrderHistory'],
  'New Promotion': ['Notification_goto_promotions', promotions],
  'Target Upload': ['Notification_target_upload_CTA_button_label', targets],
  'Target Reminder': ['Notification_target_upload_CTA_button_label', targets],
  'Target Achieved': ['Notification_goto_rewards', rewards],
  'Points Expiry': ['Notification_points_expiry', 'PointsBreakdown'],
  'Points expiring notification': ['Notification_goto_rewards', rewards],
  'Customer Support Opened': ['Notification_CheckYourStatus_Button_Title', home],
  'Customer Support Closed': ['Notification_Customer_rate_order', home],
  'Non Active User': ['Notification_authentication_button_label', 'Login'],
  'Non Active Users': ['Notification_authentication_button_label', home],
  'Vistrel Target Completion': ['SettingNotification_Notification_Vistrel_Button', 'ExecutionVisualDetailView'],
  'Manual Push': ['Notification_HomePage_Title', home],
  PUSH: ['Notification_HomePage_Title', home],

  Homepage: ['Notification_HomePage_Title', home],
  Targets: ['Notification_Targets_Title', targets],
  'Rewards Catalogue': ['Notification_RewardsCatalouge_Title', rewards],
  Activities: ['Notification_Activity_Title', 'bottomTab/ActivityTab/Activity'],
  'Product Catalogue': ['Notification_ProductCatalouge_Title', products],
  'Promotion Page': ['Notification_PromotionPage_Title', promotions],
  'Order History': ['Notification_OrderHistory_Title', 'OrderHistory'],
  'Check Your Status': ['Notification_HomePage_Title', home],
};

/**
 * Tells the table's landing pages from its types, since both are keys of the same record.
 */
const pages: readonly string[] = Object.values(NOTIFICATION_LANDING_PAGE);

/**
 * Fills in what a notification must have and fixes the market to one outside Mexico. The empty
 * type is a default for the callers here to override.
 */
const leadOf = (more: Partial<NotificationData>, hasManyStores = false) => {
  const { button, target } = kindOf({ id: 1, type: '', title: '', ...more }, { isMexico: false, hasManyStores });
  return { button, target };
};

/**
 * ['HomeTab', 'Home'] becomes { screen: 'HomeTab', params: { screen: 'Home' } }; the last screen
 * gets no params of its own.
 */
const nested = ([screen, ...rest]: string[]): object => ({ screen, ...(rest.length > 0 && { params: nested(rest) }) });

/**
 * 'OrderHistory' has no further screens, so its target is the bare route, plus the given params if
 * there are any. For a longer path the params come from the nesting and the given ones are
 * ignored.
 */
function leadTo([button, path]: [button: string, path: string], params?: object) {
  const [route, ...screens] = path.split('/');
  return { button, target: { route, ...(screens.length > 0 ? { params: nested(screens) } : params && { params }) } };
}

test.each(Object.entries(leads))('"%s" has the button and the screen %p', (subject, lead) => {
  // A landing page counts only in a message written by hand, so it is tried with both types that
  // stand for one.
  if (pages.includes(subject)) {
    expect(leadOf({ type: 'Manual Push', landingPage: subject })).toEqual(leadTo(lead));
    expect(leadOf({ type: 'PUSH', landingPage: subject })).toEqual(leadTo(lead));
  } else {
    // Every type is given an execution id, which shows that only the Vistrel type passes it on to
    // its screen.
    const executionId = 7;
    const params = subject === 'Vistrel Target Completion' ? { executionId, pushNotification: true } : undefined;
    expect(leadOf({ type: subject, executionId })).toEqual(leadTo(lead, params));
  }
});

test('unknown texts lead home, as does what is about one of several stores', () => {
  // Matching is exact, capitals included: 'order rejection' is not 'Order Rejection' and gets the
  // default account lead, whose button differs from the plain home page's.
  expect(leadOf({ type: 'order rejection' })).toEqual(leadTo(leads['Profile Management']));
  expect(leadOf({ type: 'PUSH', landingPage: 'order history' })).toEqual(leadTo(leads.PUSH));
  for (const type of ['Product Replacement', 'Vistrel Target Completion']) {
    // The equality also shows that the execution id does not travel along to the home screen.
    expect(leadOf({ type, executionId: 7 }, true)).toEqual(leadTo(leads.Homepage));
  }
});
