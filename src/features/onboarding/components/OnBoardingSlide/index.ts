export { OnBoardingSlide } from './OnBoardingSlide';
