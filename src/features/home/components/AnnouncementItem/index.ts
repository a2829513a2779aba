export { AnnouncementItem } from './AnnouncementItem';
