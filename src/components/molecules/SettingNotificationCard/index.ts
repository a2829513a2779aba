export { SettingNotificationCard } from './SettingNotificationCard';
