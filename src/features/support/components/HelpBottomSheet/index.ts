export { HelpBottomSheet } from './HelpBottomSheet';
