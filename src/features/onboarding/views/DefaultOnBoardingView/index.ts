export { DefaultOnBoardingView } from './DefaultOnBoardingView';
