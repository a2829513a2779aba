export { WarningBanner } from './WarningBanner';
