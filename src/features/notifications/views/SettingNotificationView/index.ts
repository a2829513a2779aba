export { SettingNotificationView } from './SettingNotificationView';
