export { EnrolmentBanner } from './EnrolmentBanner';
