export { YourOrdersTab } from './YourOrdersTab';
