export { WelcomeSection } from './WelcomeSection';
