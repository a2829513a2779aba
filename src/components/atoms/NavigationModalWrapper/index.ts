export { NavigationModalWrapper, type NavigationModalWrapperProps } from './NavigationModalWrapper';
