export { NavigationModalWrapper } from './NavigationModalWrapper';
