export { DefaultWelcomeView } from './DefaultWelcomeView';
