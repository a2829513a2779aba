/*
 * Holds the fixed texts for a notification's type, landing page and read state, and builds the
 * read-state choices of the list's filter. The values, not the keys, are what notifications carry,
 * so a changed value no longer matches the data. The filter options carry a state that
 * fetchFilteredNotifications understands.
 */
import type { FilterOption, Texts } from '@/filters/filterTypes';
import type { ValueOf } from '@/utils/values';

/** What a notification is about, as the back end and the push service write it. */
export const NOTIFICATION_TYPE = {
  PM: 'Profile Management',
  DO: 'Digital Ordering',
  CE: 'Customer Engagement',
  OrderInProgress: 'Order In Progress',
  OrderCancellation: 'Order Cancellation',
  TargetUpload: 'Target Upload',
  TargetAchieved: 'Target Achieved',
  TargetReminder: 'Target Reminder',
  OrderDelivered: 'Order Delivered',
  OrderRejection: 'Order Rejection',
  OrderPartiallyDelivered: 'Order Partially Delivered',
  OrderReminder: 'Order Reminder',
  ManualPush: 'Manual Push',
  NewPromotion: 'New Promotion',
  CustomerSupportOpened: 'Customer Support Opened',
  PointsExpiry: 'Points Expiry',
  NonActiveUser: 'Non Active User',
  CustomerSupportClosed: 'Customer Support Closed',
  NonActiveUsers: 'Non Active Users',
  PointsExpiringNotification: 'Points expiring notification',
  ProductReplacement: 'Product Replacement',
  VistrelTargetCompletion: 'Vistrel Target Completion',
  WMRManualPush: 'PUSH',
} as const;

/** Where a push message that was written by hand leads. */
export const NOTIFICATION_LANDING_PAGE = {
  Homepage: 'Homepage',
  Targets: 'Targets',
  RewardsCatalogue: 'Rewards Catalogue',
  Activities: 'Activities',
  ProductCatalogue: 'Product Catalogue',
  PromotionPage: 'Promotion Page',
  CheckYourStatus: 'Check Your Status',
  OrderHistory: 'Order History',
} as const;

/**
 * ALL is no state of a notification: it tells the filter to let everything through, also what has
 * no read state.
 */
export const NOTIFICATION_STATE = { ALL: 'ALL', READ: 'READ', UNREAD: 'UNREAD' } as const;

/**
 * Derived from the object above, so a state added there is accepted here as well.
 */
export type NotificationState = ValueOf<typeof NOTIFICATION_STATE>;

/**
 * Names just the texts used below, so a caller need not hand over the whole set.
 */
type StateTexts = Texts<
  | 'NotificationScreen_Filter_State_All'
  | 'NotificationScreen_Filter_State_Read'
  | 'NotificationScreen_Filter_State_Unread'
>;

/** The choices of the read state in the list's filter. The first one filters nothing and shows no chip. */
export function NotificationTypeFilterOptionArr(texts: StateTexts): (FilterOption & { hideChip?: boolean })[] {
  // The number serves as id and as place in the order, and the state as filterType and value: the
  // second option has id 2, sequence 2 and 'READ' twice.
  const option = (id: number, title: string | undefined, state: NotificationState) => ({
    id,
    sequence: id,
    title,
    label: title,
    filterType: state,
    value: state,
  });
  return [
    { ...option(1, texts.NotificationScreen_Filter_State_All, NOTIFICATION_STATE.ALL), hideChip: true },
    option(2, texts.NotificationScreen_Filter_State_Read, NOTIFICATION_STATE.READ),
    option(3, texts.NotificationScreen_Filter_State_Unread, NOTIFICATION_STATE.UNREAD),
  ];
}
