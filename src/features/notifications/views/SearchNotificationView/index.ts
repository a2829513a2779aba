export { SearchNotificationView } from './SearchNotificationView';
