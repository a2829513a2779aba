export { QuickActionButton } from './QuickActionButton';
