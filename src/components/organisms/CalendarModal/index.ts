export { CalendarModal, type CalendarModalProps } from './CalendarModal';
export type { CalendarTexts } from './CalendarModalFooter';
