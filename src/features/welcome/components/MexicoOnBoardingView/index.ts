export { MexicoOnBoardingView } from './MexicoOnBoardingView';
