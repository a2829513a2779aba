export { notificationPermission, notifiesUnasked } from './pushPermission';
