export { NotificationModalView } from './NotificationModalView';
