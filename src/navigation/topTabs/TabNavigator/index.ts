export { TabNavigator, type TopTabRouter, type TopTabScreen } from './TabNavigator';
