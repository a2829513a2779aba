export { MexicoWelcomeView } from './MexicoWelcomeView';
