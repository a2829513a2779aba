export { AppIntroSliderWithAutoPlay } from './AppIntroSliderWithAutoPlay';
