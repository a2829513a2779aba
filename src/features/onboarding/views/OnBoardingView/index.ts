export { OnBoardingView } from './OnBoardingView';
