export { NotificationListView } from './NotificationListView';
