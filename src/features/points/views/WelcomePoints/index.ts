export { WelcomePoints } from './WelcomePoints';
