export { CalendarModal, type CalendarModalProps } from './CalendarModal';
