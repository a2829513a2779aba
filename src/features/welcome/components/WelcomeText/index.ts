export { WelcomeText, type WelcomeTextProps } from './WelcomeText';
