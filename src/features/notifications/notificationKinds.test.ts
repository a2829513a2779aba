import { kindOf } from './notificationKinds';

const tab = (...[screen, ...rest]: string[]): object => ({ screen, ...(rest.length > 0 && { params: tab(...rest) }) });

interface Case {
  type: string;
  landingPage?: string;
  stores?: number;
  market?: string;
  button: string;
  route: string;
  params?: object;
}

const home = { route: 'bottomTab', params: tab('HomeTab', 'Home') };

test.each<Case>([
  { type: 'Order Rejection', button: 'Notification_order_history', route: 'OrderHistory' },
  { type: 'Product Replacement', stores: 2, button: 'Notification_HomePage_Title', ...home },
  { type: 'Product Replacement', stores: 1, button: 'Notification_OrderHistory_Title', route: 'OrderHistory' },
  { type: 'Customer Support Opened', button: 'Notification_CheckYourStatus_Button_Title', ...home },
  { type: 'Non Active User', button: 'Notification_authentication_button_label', route: 'Login' },
  { type: 'Non Active Users', button: 'Notification_authentication_button_label', ...home },
  { type: 'order rejection', button: 'Notification_authentication_button_label', ...home },
  { type: 'PUSH', button: 'Notification_HomePage_Title', ...home },
  { type: 'PUSH', landingPage: 'Order History', button: 'Notification_OrderHistory_Title', route: 'OrderHistory' },
  { type: 'Manual Push', landingPage: 'Check Your Status', button: 'Notification_HomePage_Title', ...home },
  {
    type: 'Manual Push',
    landingPage: 'Activities',
    button: 'Notification_Activity_Title',
    route: 'bottomTab',
    params: tab('ActivityTab', 'Activity'),
  },
  {
    type: 'New Promotion',
    button: 'Notification_goto_promotions',
    route: 'bottomTab',
    params: tab('OrderTab', 'Order', 'PromotionCatalogue'),
  },
  {
    type: 'Vistrel Target Completion',
    button: 'SettingNotification_Notification_Vistrel_Button',
    route: 'ExecutionVisualDetailView',
    params: { pushNotification: true },
  },
])('$type to "$landingPage" for $stores stores leads to $route', ({ type, landingPage, stores, ...lead }) => {
  const { button, target } = kindOf(
    { id: 1, type, title: '', landingPage },
    { isMexico: false, hasManyStores: stores === 2 },
  );
  expect({ button, ...target }).toEqual(lead);
});
