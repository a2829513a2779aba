export { TabNavigator, type TopTabScreen } from './TabNavigator';
