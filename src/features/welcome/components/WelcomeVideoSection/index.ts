export { WelcomeVideoSection } from './WelcomeVideoSection';
