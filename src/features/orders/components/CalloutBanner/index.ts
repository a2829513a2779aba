export { CalloutBanner } from './CalloutBanner';
