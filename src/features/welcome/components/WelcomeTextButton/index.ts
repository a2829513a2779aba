export { WelcomeTextButton } from './WelcomeTextButton';
