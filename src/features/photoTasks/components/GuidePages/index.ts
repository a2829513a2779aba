export { GuidelinesPage, IntroductionPage } from './GuidePages';
export { LightStatusBar } from './LightStatusBar';
