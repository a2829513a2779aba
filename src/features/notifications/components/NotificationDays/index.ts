export { NotificationDays } from './NotificationDays';
