/** What the store owner is told by text message while that is switched on. */
export const SMSSettings = [
  'Promotions',
  'Marketing',
  'Order Notifications',
  'Order Confirmation',
  'NewOrder',
  'ShippingConfirmation',
  'OrderStatusChanged',
  'OrderCancelled',
  'OrderShipped',
] as const;

/** The same for e-mail. The back end knows the first topic in this spelling. */
export const EmailSettings = ['New Product anouncements', ...SMSSettings] as const;
